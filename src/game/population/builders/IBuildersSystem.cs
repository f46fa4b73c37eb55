using Orvanta.Zones;

namespace Orvanta.Kinetra.Modules.Builders;

/// <summary>The studio's construction crews. A building that is built or raised needs one of them.</summary>
public interface IBuildersSystem
{
    int MaxBuilders { get; }

    IReadOnlyList<BuilderController> Builders { get; }

    List<BuilderController> IdleBuilders { get; }

    BuilderController? AnyIdle { get; }

    bool ThereIsAnyIdle { get; }

    List<BuilderController> BusyBuilders { get; }

    bool HasMaxBuilders { get; }

    void Initialize();

    /// <summary>One more crew, or nothing when there are enough.</summary>
    BuilderController? CreateBuilder();

    /// <summary>False when there is nobody, or somebody who is busy.</summary>
    bool PutToWork(BuilderController? builder, ZoneController zone);

    bool Release(BuilderController builder);

    /// <summary>Sends home whoever works there.</summary>
    bool Release(ZoneController zone);

    bool AreEnoughBuildersIdle(int num);

    /// <summary>Whether nobody works there.</summary>
    bool IsZoneFree(string id);

    void Dispose();
}
