/*
 * Starts building a werewolf set on the first built film set, and unloads it on request. The zone
 * is kept in a field between the two calls, so unloading does nothing before a start that found
 * one.
 */
using Orvanta.Kinetra.Modules.Thematics;
using Orvanta.Kinetra.Modules.Zones;
using Orvanta.Zones;

namespace Orvanta.Kinetra.Game.HackShortcuts;

/// <summary>Puts up scenery on a film set without a film, and takes it down.</summary>
public sealed class LocalZoneHacks : Hacks
{
    const float BuildingTime = 10;

    LocalZoneController? local;

    [Inject]
    IZonesSystem Zones { get; set; } = null!;

    [Inject]
    IThematicSystem Thematics { get; set; } = null!;

    public void StartZoneThematicSetTimedJob()
    {
        // The field is assigned even when nothing is found, so a failed start also forgets the
        // earlier zone.
        if ((local = Zones.FindFirst<LocalZoneController>(set => set.IsBuilt)) is null)
            return;
        Thematics.Thematics[eThematicType.WEREWOLF].LevelUp();
        local.ZoneThematicSet.SetMainThematic(eThematicType.WEREWOLF);
        local.ZoneThematicSet.StartBuildingSet(BuildingTime);
    }

    public void UnloadThematicSet() => local?.ZoneThematicSet.UnloadThematicVisuals();
}
