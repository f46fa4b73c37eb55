using Orvanta.Core;

namespace Orvanta.Kinetra.Game;

/// <summary>Where the program hands over to the game.</summary>
public static class KinetraGame
{
    public static void Start(GameEngine engine, GameOptions options) => StudioProgram.Open(engine, options);

    /// <summary>Whether the start screen has given way to the city.</summary>
    public static bool IsOpen(GameEngine engine) => !engine.Scenes.IsLoaded(KernelScene.StartSceneName);
}
