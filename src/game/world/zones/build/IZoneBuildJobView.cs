/*
 * Separates the display of a build from its logic: ZoneBuildSubController spawns a view when work
 * starts, binds it to the zone and despawns it at the end.
 */
namespace Orvanta.Zones;

/// <summary>Shows over a zone how far its builders are.</summary>
public interface IZoneBuildJobView
{
    ZoneController? Zone { get; }

    void Initialize();

    void Dispose();

    void BindTo(ZoneController zone);

    void ShowSpeed(int speed);

    void ShowProgress(float progress);

    void ShowRemainingTime(float remainingTime);

    void Show();

    void Hide();
}

public interface IZoneBuildJobViewsPool
{
    IZoneBuildJobView Spawn();

    void Despawn(IZoneBuildJobView view);
}
