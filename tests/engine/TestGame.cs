namespace Orvanta.Engine.Tests;

/// <summary>An engine with an empty scene, whose log can be read.</summary>
sealed class TestGame : IDisposable
{
    public TestGame()
    {
        Engine = new GameEngine(new EngineServices { Random = new Random(1) });
        Engine.Log.Written += entry => Log.Add(entry.Message);
        Engine.Scenes.Register("Test", _ => { });
        Scene = Engine.Scenes.Load("Test");
    }

    public GameEngine Engine { get; }

    public Scene Scene { get; }

    public List<string> Log { get; } = [];

    /// <summary>A root canvas as large as the default window, with one unit for a pixel.</summary>
    public UIObject AddCanvas()
    {
        var root = new UIObject("Canvas") { new Canvas(), new CanvasScaler { ReferenceSize = Engine.Screen.Size } };
        Scene.Add(root);
        return root;
    }

    public void Step(int frames = 1, float seconds = .1f)
    {
        for (var i = 0; i < frames; i++)
            Engine.Step(seconds);
    }

    public void Dispose() => Engine.Dispose();
}
