using Orvanta.Zones;

namespace Orvanta.Kinetra.Modules.Builders;

/// <summary>The studio's crews of builders.</summary>
public interface IBuildersSystem
{
    bool ThereIsAnyIdle { get; }

    BuilderController? AnyIdle { get; }

    /// <summary>False without a builder, and for one who works already.</summary>
    bool PutToWork(BuilderController? builder, ZoneController zone);

    /// <summary>Sends home whoever works on a building.</summary>
    bool Release(ZoneController zone);

    /// <summary>Whether nobody works on the building of that id.</summary>
    bool IsZoneFree(string id);
}

/// <summary>A crew of builders.</summary>
public sealed class BuilderController
{
    public ZoneController? WorkingZone { get; set; }
}
