namespace Orvanta.Zones;

/// <summary>What designers decide about a kind of zone. The lists per level begin with what is needed to reach level 1.</summary>
public class ZoneStaticModel
{
    public string id = "";

    /// <summary>What people look for when they look for a zone like this.</summary>
    public string zoneType = "";

    public int maxLevel;

    /// <summary>Seconds.</summary>
    public float[] buildDuration = [];

    /// <summary>Seconds.</summary>
    public float[]? jobDuration;

    /// <summary>Which look belongs to which level.</summary>
    public int[]? visualLevels;

    /// <summary>The zone's view is left alone until something of it is built.</summary>
    public bool manualLoad;
}
