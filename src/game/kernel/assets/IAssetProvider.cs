namespace Orvanta.Core;

/// <summary>When a bundle that was opened for an asset is released: at the end of the scene, or by the caller.</summary>
public enum CleanType { ON_EXIT_SCENE, MANUAL }

/// <summary>Finds pictures, templates and all else that is made by artists, by name alone.</summary>
public interface IAssetProvider
{
    /// <param name="closeBundle">A bundle that has to be opened for it is closed at once; the asset stays.</param>
    T? ProvideResourceByName<T>(string name, bool closeBundle = false, CleanType cleanType = CleanType.ON_EXIT_SCENE) where T : class;

    /// <summary>Releases an asset, and returns whether any provider held it.</summary>
    bool UnloadResource(string name);
}
