using System.Numerics;
using Orvanta.Core;

namespace Orvanta.Kinetra.Modules.Zones;

/// <summary>Tells the player over a film set that its film waits for the release.</summary>
public interface ILocalReadyWidget
{
    Vector3 Position { get; set; }

    /// <summary>Degrees about each axis.</summary>
    Vector3 Rotation { get; set; }

    int FilmID { get; }

    void SetData(int filmID);

    void Show();

    void Hide();

    /// <summary>Hears when the sign is gone.</summary>
    void SetExternalListener(IAnimationFinishedListener listener);
}

public interface ILocalReadyWidgetsPool
{
    ILocalReadyWidget Spawn();

    void Despawn(ILocalReadyWidget widget);
}
