namespace Orvanta.Kinetra.Game;

/// <summary>Where the program hands over to the game.</summary>
public static class KinetraGame
{
    public static void Start(GameEngine engine, GameOptions options)
    {
        StudioProgram.Open(engine, options);
    }
}
