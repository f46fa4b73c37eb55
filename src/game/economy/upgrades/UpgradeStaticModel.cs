using Orvanta.Core;
using Orvanta.Kinetra.Modules.Bonus;

namespace Orvanta.Kinetra.Modules.Upgrades;

/// <summary>An improvement that zones buy level by level: what it costs, and which bonus it gives.</summary>
public sealed class UpgradeStaticModel
{
    public string id = "";
    public int maxLevel;

    /// <summary>How far each tier lets the upgrade rise.</summary>
    public int[]? maxLevelPerTier;

    public string systemTypeRaw { get; set => systemType = (field = value).ToEnumType<eSystemType>(); } = "";

    public eSystemType systemType { get; private set; }

    public string subsystemTypeRaw { get; set => subSystemType = (field = value).ToEnumType<eSubSystemType>(); } = "";

    public eSubSystemType subSystemType { get; private set; }

    public string resourceTypeRaw { get; set => resourceType = (field = value).ToEnumType<eResourceType>(); } = "";

    public eResourceType resourceType { get; private set; }

    public string scopeTypeRaw { get; set => scopeType = (field = value).ToEnumType<eScopeType>(); } = "";

    public eScopeType scopeType { get; private set; }

    /// <summary>The price is in gems.</summary>
    public bool isPremium;

    public bool isExtra;

    /// <summary>Price of the step from each level to the next.</summary>
    public float[] levelUpCost = [];

    /// <summary>The bonus at each level.</summary>
    public float[] bonusValue = [];

    public string valueTypeRaw { get; set => valueType = (field = value).ToEnumType<eValueType>(); } = "";

    public eValueType valueType { get; private set; }
}
