using Orvanta.Kinetra.Look;

namespace Orvanta.Kinetra.Game;

/// <summary>Where the program hands over to the game.</summary>
public static class KinetraGame
{
    public static void Start(GameEngine engine, GameOptions options)
    {
        engine.Scenes.Register("SampleLot", SampleLot.Build);
        engine.Scenes.Load("SampleLot");
    }
}
