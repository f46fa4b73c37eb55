using System.Collections;

namespace Orvanta.Core;

/// <summary>One bundle of assets that is fetched while the game runs.</summary>
public sealed class BundleRepository(RepositoryConfig config)
{
    BundleRequest? www;
    AssetBundle? assetBundle;

    public string Name => config.bundleName;

    public uint Version => config.version;

    /// <summary>Whether the last download has succeeded.</summary>
    public bool Initialized { get; private set; }

    /// <summary>0 to 1 while a download runs, and 0 otherwise.</summary>
    public float Progress => www?.Progress ?? 0;

    /// <summary>Fetches the bundle once it is run.</summary>
    public Promise InitializeRepositoryTask() =>
        MicroTaskFactory.CreateCoroutineMicroTask(config.monoB, DownloadBundle, error => config.taskOnError?.Invoke(error));

    public IEnumerator DownloadBundle(Action<Exception> taskOnError)
    {
        www = config.monoB.Engine.Bundles.Request(config.url, config.hash, config.crc);
        yield return www;
        var (bundle, error) = (www.Bundle, www.Error);
        www = null;
        Initialized = bundle != null;
        if (bundle == null)
            taskOnError(new IOException($"WWW download had an error:{error} (url:{config.url})"));
        else
            assetBundle = bundle;
    }

    public string[] GetAssetNames() => assetBundle?.GetAllAssetNames() ?? [];

    public Template? GetResourceByName(string name) => GetResourceByType<Template>(name);

    public T? GetResourceByType<T>(string name) where T : class => assetBundle?.LoadAsset<T>(name);

    /// <summary>Nothing when no bundle is there.</summary>
    public T[]? GetResourcesByType<T>() where T : class => assetBundle?.LoadAllAssets<T>();

    /// <summary>Lets go of the bundle; what somebody already uses of it stays.</summary>
    public void FreeResources() => assetBundle = null;
}
