namespace Orvanta.Kinetra.Modules.Thematics;

/// <summary>One theme in the save.</summary>
public sealed class ThematicPersistentModel
{
    public string id = "";
    public int level;
    public eThematicState state;
    public int startTimestamp;
}

/// <summary>All themes in the save, by id.</summary>
public sealed class ThematicSystemPersistentModel
{
    public Dictionary<string, ThematicPersistentModel>? thematics = [];
}
