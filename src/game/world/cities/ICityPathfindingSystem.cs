namespace Orvanta.Cities;

/// <summary>The ways through the open city.</summary>
public interface ICityPathfindingSystem
{
    /// <summary>Looks for them anew after something has been built or taken away.</summary>
    void Rebuild();
}
