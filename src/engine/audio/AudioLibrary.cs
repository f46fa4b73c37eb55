using Orvanta.Engine.Synthesis;

namespace Orvanta.Engine;

/// <summary>All sound effects and songs, synthesized from the recipes in a folder.</summary>
public sealed class AudioLibrary
{
    readonly Dictionary<string, AudioClip> clips = [];
    readonly string folder;
    readonly EngineLog log;

    /// <summary>A recipe that cannot be played is logged with its file and field, and left out.</summary>
    public AudioLibrary(string folder, EngineLog log)
    {
        this.folder = folder;
        this.log = log;
        var book = new RecipeBook(folder, log);
        Effects = [.. book.ReadEffects()];
        Songs = [.. book.ReadSongs()];
        foreach (var clip in Effects.Concat(Songs))
            clips.TryAdd(clip.Name, clip);
    }

    public IReadOnlyList<AudioClip> Effects { get; }

    public IReadOnlyList<AudioClip> Songs { get; }

    /// <summary>The clip of this name. One that does not exist is silent, and the log says so once.</summary>
    public AudioClip Get(string name)
    {
        if (clips.TryGetValue(name, out var clip))
            return clip;

        log.Warning($"#Audio# There is no clip \"{name}\" in {folder}.");
        return clips[name] = new SilentClip(name);
    }

    /// <summary>Synthesizes all effects in the background, so that none has to be made on the audio thread.</summary>
    public Task PrepareEffects() => Task.Run(() =>
    {
        foreach (var effect in Effects)
            effect.Prepare();
    });
}
