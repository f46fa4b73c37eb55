/*
 * Both operations level up thematics over a list made beforehand, and level 0 counts as locked.
 */
using Orvanta.Kinetra.Modules.Thematics;

namespace Orvanta.Kinetra.Game.HackShortcuts;

/// <summary>Unlocks and raises all thematics for free.</summary>
public sealed class ThematicHacks : Hacks
{
    [Inject]
    IThematicSystem Thematics { get; set; } = null!;

    public void UnlockAllThematics()
    {
        // ToList settles the choice before the first change, so each locked thematic rises by one
        // level only.
        foreach (var thematic in Thematics.Thematics.Values.Where(thematic => thematic.Level == 0).ToList())
            thematic.LevelUp();
        Log.Info("#HACK# All thematics unlocked");
    }

    public void UpgradeAllThematicsOneLevel()
    {
        // Locked ones are included, so this unlocks them as well.
        foreach (var thematic in Thematics.Thematics.Values.ToList())
            thematic.LevelUp();
    }
}
