/*
 * Stands in for a zone's picture and writes down, in order, the main things it is told to show. A
 * test acts on the zone and then calls Look, which hands over the entries and empties the list, so
 * the next call tells just what came after. TestPlace supplies the fixed slots where an employee
 * and the builders stand.
 */
using System.Numerics;
using Orvanta.Kinetra.Modules.Zones;
using Orvanta.Zones;

namespace Orvanta.Game.Tests.Zones;

/// <summary>A fake zone view that records what it is asked to show. It has one slot for an employee and one for builders.</summary>
sealed class TestZoneView : IKinetraZoneView
{
    public string Id { get; init; } = "";

    public string TemplateId { get; init; } = "";

    public int InitialLevel { get; init; }

    /// <summary>What was shown since the last read.</summary>
    public List<string> Shown { get; } = [];

    public IZoneView? ParentZoneView => null;

    public IReadOnlyList<ISlotView> Slots { get; init; } = [new TestPlace(eSlotType.BUILD_ZONE), new TestPlace(eSlotType.EMPLOYEE)];

    public SceneObject? InProcessWidgetParent { get; init; }

    public string[] Look()
    {
        // Copied before the list is cleared, as the caller would otherwise get an empty result.
        string[] shown = [.. Shown];
        Shown.Clear();
        return shown;
    }

    public void Initialize() => Shown.Add("initialized");

    public void Dispose() { }

    /// <summary>
    /// Leaves no entry, unlike ShowLevel, so expected lists name just the levels that were shown.
    /// </summary>
    public void SetLevel(int level) { }

    public void ShowLevel(int level) => Shown.Add("level " + level);

    public void ShowBuildable() => Shown.Add("buildable lot");

    public void ShowBuilding() => Shown.Add("construction");

    /// <summary>
    /// Progress is not noted, which keeps expected lists independent of the number of ticks.
    /// </summary>
    public void ShowBuildingProgress(float progress) { }

    public void ShowUpgrading() => Shown.Add("scaffolding");

    public void ShowUpgradeProgress(float progress) { }

    public void HideBuilding() => Shown.Add("no scaffolding");

    public void ActivePremiumUpgrade() => Shown.Add("premium upgrade");

    public void Show() { }

    public void Hide() { }

    public void OnUseStarted() { }

    public void OnUseFinished() { }

    public void SetVisualOverrides(int[]? levels) { }

    public void ClearVisualOverrides() { }

    public void RefreshSlots() { }
}

sealed class TestPlace(eSlotType type) : ISlotView
{
    public int Type => (int)type;

    /// <summary>
    /// Lies 5 units from the origin (9 + 16 = 25), so a walk from there takes time: 2.5 seconds at
    /// a speed of 2.
    /// </summary>
    public Vector3 Position { get; } = new(3, 0, 4);

    public Quaternion Rotation => Quaternion.Identity;

    public ISlotView? SlotDependency => null;
}
