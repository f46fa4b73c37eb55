/*
 * Keeps one BundleRepository per bundle name and passes lookups on to it, so an unknown name
 * yields null, 0 or an empty list instead of an exception. A repository is registered before its
 * download, which the caller has to start on the returned object. Until that succeeds, lookups
 * find no asset.
 */
namespace Orvanta.Core;

/// <summary>Hands out assets of bundles by the bundle's name. What isn't there is nothing.</summary>
public sealed class BundleRepositories
{
    readonly Dictionary<string, BundleRepository> bundles = [];

    /// <summary>Nothing when the name is taken.</summary>
    public BundleRepository? CreateNewBundleRepositoryWithConfig(RepositoryConfig config)
    {
        var made = new BundleRepository(config);
        // On a taken name the first repository stays and the new one is dropped.
        return bundles.TryAdd(config.bundleName, made) ? made : null;
    }

    public bool IsRepositoryInitializated(string name) => Find(name) is { Initialized: true };

    /// <summary>
    /// Only forgets the repository, without calling FreeResources; its name can then be registered
    /// again.
    /// </summary>
    public bool UnloadRepository(string name) => bundles.Remove(name);

    public Template? GetResourceFromBundle(string bundleName, string resourceName) => Find(bundleName)?.GetResourceByName(resourceName);

    public T? GetResourceFromBundle<T>(string bundleName, string resourceName) where T : class =>
        Find(bundleName)?.GetResourceByType<T>(resourceName);

    public T[]? GetResourcesFromBundle<T>(string bundleName) where T : class => Find(bundleName)?.GetResourcesByType<T>();

    /// <summary>Templates whose objects bear such a component.</summary>
    public List<Template> GetResourcesFromBundleWithComponent<T>(string bundleName) where T : class =>
        IsRepositoryInitializated(bundleName) && GetResourcesFromBundle<Template>(bundleName) is { } templates
            ? [.. templates.Where(template => template.Create().Get<T>() != null)]
            : [];

    /// <summary>
    /// The repository stays registered and its Initialized flag is untouched, so after this a true
    /// flag doesn't prove that assets are there.
    /// </summary>
    public void FreeBundleResourcesByName(string bundleName) => Find(bundleName)?.FreeResources();

    public void FreeBundlesResources()
    {
        foreach (var repository in bundles.Values)
            repository.FreeResources();
    }

    /// <summary>
    /// A finished download reads 0 again, just like one not yet begun, so wait on
    /// IsRepositoryInitializated rather than for 1.
    /// </summary>
    public float GetBundleProgress(string bundleName) => Find(bundleName)?.Progress ?? 0;

    BundleRepository? Find(string name) => bundles.GetValueOrDefault(name);
}
