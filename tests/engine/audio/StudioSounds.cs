namespace Orvanta.Engine.Tests.Audio;

/// <summary>The sounds that the game ships, read once for all tests.</summary>
public sealed class StudioSounds
{
    public StudioSounds()
    {
        var log = new EngineLog();
        log.Written += entry => Log.Add(entry.Message);
        Library = new(Path.Combine(AppContext.BaseDirectory, "content", "sounds"), log);
    }

    public AudioLibrary Library { get; }

    public List<string> Log { get; } = [];
}
