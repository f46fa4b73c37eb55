namespace Orvanta.Kinetra.Modules.Zones;

/// <summary>What a building does to its surroundings while it is in use.</summary>
public interface IZonesActivationEffectsService
{
    void OnZoneActivated(KinetraZoneController zone);

    void OnZoneDeactivated(KinetraZoneController zone);
}

/// <summary>The studio's buildings keep to themselves.</summary>
public sealed class ZonesActivationEffectsService : IZonesActivationEffectsService
{
    public void OnZoneActivated(KinetraZoneController zone) { }

    public void OnZoneDeactivated(KinetraZoneController zone) { }
}
