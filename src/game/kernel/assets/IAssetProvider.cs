namespace Orvanta.Core;

/// <summary>Finds a picture or a template by its name alone.</summary>
public interface IAssetProvider
{
    T? ProvideResourceByName<T>(string name) where T : class;
}
