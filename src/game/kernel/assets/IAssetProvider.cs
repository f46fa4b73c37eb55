namespace Orvanta.Core;

/// <summary>Who looks after a bundle that was opened for an asset: the end of the scene, or whoever asked for it.</summary>
public enum CleanType { ON_EXIT_SCENE, MANUAL }

/// <summary>Finds pictures, templates and all else that is made by artists, by name alone.</summary>
public interface IAssetProvider
{
    /// <param name="closeBundle">A bundle that has to be opened for it is closed at once; the asset stays.</param>
    T? ProvideResourceByName<T>(string name, bool closeBundle = false, CleanType cleanType = CleanType.ON_EXIT_SCENE) where T : class;

    /// <summary>The asset isn't needed any more; answers whether anybody had to let go of something.</summary>
    bool UnloadResource(string name);
}
