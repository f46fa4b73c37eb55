namespace Orvanta.Kinetra.Modules.Upgrades;

/// <summary>The upgrades that a zone offers at one of its levels, and the prizes on the way to completing them.</summary>
public sealed class UpgradeTierStaticModel
{
    public string id = "";
    public string[] upgrades = [];

    /// <summary>The progress, from 0 to 1, at which each prize is due.</summary>
    public float[] progressPrizes = [];

    public int[] prize = [];
    public string[] prizeResource = [];

    /// <summary>The lines of the tier's summary.</summary>
    public string[] infoData = [];
}
