/*
 * Looks up an object by tag, then a T on it, and injects that on request; either lookup failing
 * logs an error and returns null, so callers must check.
 */
namespace Orvanta.Core;

/// <summary>Finds what a scene brings along, by the tag of its object.</summary>
public interface ISceneFinderService
{
    T? FindImplementationWithTag<T>(string tag, bool inject) where T : class;
}

public sealed class SceneFinderService(Scenes scenes, IInjector injector, EngineLog log) : ISceneFinderService
{
    public T? FindImplementationWithTag<T>(string tag, bool inject) where T : class
    {
        if (scenes.FindTagged(tag) is not { } tagged)
        {
            log.Error("FATAL: Unable to find gameobject with tag " + tag);
            return null;
        }
        // Only the object found is asked; no other with the same tag is tried.
        if (tagged.Get<T>() is not { } found)
        {
            log.Error($"FATAL: Unable to find gameobject with tag {tag} with type {typeof(T).FullName}");
            return null;
        }
        if (inject)
            injector.Inject(found);
        return found;
    }
}
