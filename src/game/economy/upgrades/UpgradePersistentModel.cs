namespace Orvanta.Kinetra.Modules.Upgrades;

/// <summary>An upgrade as it is stored.</summary>
public sealed class UpgradePersistentModel
{
    public string id = "";
    public int level;
}

/// <summary>A tier as it is stored.</summary>
public sealed class UpgradeTierPersistentModel
{
    public string id = "";
    public List<UpgradePersistentModel> upgrades = [];
}
