namespace Orvanta.Core;

/// <summary>A kind of chest and how long it takes to open.</summary>
public sealed class ChestStaticModel
{
    public string id = "";
    public string gacha = "";

    /// <summary>Seconds.</summary>
    public int time_to_open;

    public string icon = "";
    public string name = "";
}
