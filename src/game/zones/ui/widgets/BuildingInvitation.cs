/*
 * Chooses at most one of four signs to show over a building, and lets all but the goal sign hop.
 * Update counts the time and calls Look every quarter of a second; Look asks FindSign, which
 * returns a sign with its text already written, or null, and then activates that sign alone. The
 * constructor builds the signs but only Create puts them into the scene, so an invitation has to
 * be made through Create.
 */
using System.Numerics;
using Orvanta.Core;
using Orvanta.Kinetra.Look;
using Orvanta.Kinetra.Modules.Currency;
using Orvanta.Kinetra.Modules.Tutorials;
using Orvanta.Kinetra.UI;
using Orvanta.Zones;

namespace Orvanta.Kinetra.Modules.Zones;

/// <summary>
/// Says over a building what the player can do there right now: build on a free lot, staff a workplace, or raise the building.
/// A lot keeps its price tag while the player still saves for it, and before that names the building or the research that opens it.
/// </summary>
public sealed class BuildingInvitation : Component, IUpdated
{
    const float SecondsBetweenLooks = .25f, HopHeight = .35f, HopsPerSecond = .8f;

    /// <summary>Over the ground, and over most roofs; over the highest, <see cref="Clearance"/> is kept.</summary>
    const float LotHeight = 3, RoofHeight = 10;

    const float Clearance = 1.5f;

    readonly LotSign goal = new(), price = new();
    readonly SceneObject goalSign, lotSign, hireSign, riseSign;
    readonly SceneObject[] signs;

    /// <summary>
    /// Starts full, so that the first Update looks at once.
    /// </summary>
    float sinceLook = SecondsBetweenLooks;
    /// <summary>
    /// Holds for the hire and rise signs until Look finds a mesh to measure.
    /// </summary>
    float height = RoofHeight;

    public BuildingInvitation()
    {
        goalSign = goal.Build("GoalSign", Icon.Glyph("lock", Palette.SecondInk, 30), Text.Small(), SignRank.Goal);
        lotSign = price.Build("LotSign", new Icon("icon_money", 44), Text.Number(), SignRank.Invitation);
        hireSign = CreateMark("HireSign", new Icon("staff", 60), Palette.Gold);
        riseSign = CreateMark("RiseSign", Icon.Glyph("up", Palette.White, 52), Palette.Green);
        // The goal sign is placed once and stays still; Update moves the other three.
        goalSign.Transform.LocalPosition = new Vector3(0, LotHeight, 0);
        signs = [goalSign, lotSign, hireSign, riseSign];
        foreach (var sign in signs)
            sign.IsActive = false;
    }

    /// <summary>
    /// Looked up on first use, since neither the injected system nor the parent view is there in
    /// the constructor. A null isn't kept, so a failed search is repeated on the next read. The
    /// component has to sit below a KinetraZoneView.
    /// </summary>
    KinetraZoneController? Zone => field ??= Zones.Find(Object.GetInParents<KinetraZoneView>()!.Id) as KinetraZoneController;

    [Inject]
    IZonesSystem Zones { get; set; } = null!;

    [Inject]
    ZoneLevelUpService LevelUps { get; set; } = null!;

    [Inject]
    ICurrencyService Currencies { get; set; } = null!;

    [Inject]
    LotGoals Goals { get; set; } = null!;

    [Inject]
    KinetraUISystem UI { get; set; } = null!;

    [Inject]
    ITutorialsService Tutorials { get; set; } = null!;

    /// <summary>An object that holds all its signs.</summary>
    public static SceneObject Create()
    {
        var invitation = new BuildingInvitation();
        var made = new SceneObject("Invitation") { invitation };
        foreach (var sign in invitation.signs)
            made.Add(sign);
        return made;
    }

    public void Update(float delta)
    {
        sinceLook += delta;
        if (sinceLook >= SecondsBetweenLooks)
            Look();
        // The absolute sine bounces off zero instead of swinging below it. At .8 hops per second
        // one hop takes 1.25 seconds and reaches its top of .35 halfway. The engine's clock drives
        // it, so the signs of different buildings hop in step.
        var hop = HopHeight * (float)Math.Abs(Math.Sin(Engine.Time.Now * Math.PI * HopsPerSecond));
        lotSign.Transform.LocalPosition = new Vector3(0, LotHeight + hop, 0);
        hireSign.Transform.LocalPosition = riseSign.Transform.LocalPosition = new Vector3(0, height + hop, 0);
    }

    static SceneObject CreateMark(string name, Icon icon, SkiaSharp.SKColor color) => new(name)
    {
        new HangingSign(new UIObject("Mark", Anchors.BottomLeft, new Vector2(84), pivot: new Vector2(.5f, 0))
        {
            new Canvas { SortingLayer = "World" },
            new Painted((canvas, bounds) => BadgeLook.Paint(canvas, bounds, color), Painted.CardShadow) { IsPointerTarget = false },
            icon,
        }, SignRank.Invitation, canBeTapped: true),
    };

    void Look()
    {
        sinceLook = 0;
        // A mesh 7 high leaves the sign at 10, one 12 high lifts it to 13.5. Without a mesh the
        // last height stays.
        if ((Zone?.View as KinetraZoneView)?.ExteriorInstance?.Get<ModelRenderer>()?.Mesh is { } house)
            height = Math.Max(RoofHeight, house.Max.Y + Clearance);
        var isPlayerFree = UI.IsOnMainMenu && !Tutorials.IsAnyTutorialRunning;
        var invited = isPlayerFree && Zone is { } zone && !HasOtherSign(zone) ? FindSign(zone) : null;
        // A null matches none of the signs, so it hides them all.
        foreach (var sign in signs)
            sign.IsActive = sign == invited;
    }

    static bool HasOtherSign(KinetraZoneController zone) =>
        zone.IsBuilding || zone.InProgress.IsShowing || zone is LocalZoneController { IsFilming: true };

    /// <summary>
    /// The order ranks the invitations: an unbuilt lot gets its price or its goal, and in a built
    /// one a workplace that can be staffed goes before raising the building. If both are
    /// affordable, the hire sign shows.
    /// </summary>
    SceneObject? FindSign(KinetraZoneController zone)
    {
        if (!zone.IsBuilt)
            return zone.IsBuildable ? WritePrice(zone) : WriteGoal(zone);
        foreach (var child in zone.Hierarchy.Children)
            if (child is KinetraZoneController { IsBuilt: false } workplace && CanBegin(workplace))
                return hireSign;
        return CanBegin(zone) ? riseSign : null;
    }

    SceneObject? WriteGoal(KinetraZoneController lot)
    {
        if (FindGoal(lot) is not { } text)
            return null;
        goal.Write(lot, text, Palette.SecondInk);
        return goalSign;
    }

    string? FindGoal(KinetraZoneController lot)
    {
        // Research goes first: a lot that waits for research and for a building names just the
        // research.
        if (Goals.FindResearch(lot) is { } research)
            return string.Format(Engine.Texts.Get("UI_LOT_NEEDS_RESEARCH"), research.Name);
        // The text asks for one level more than the building has: at level 2 it says 3.
        return Goals.FindBuilding(lot) is { } building
            ? string.Format(Engine.Texts.Get("UI_LOT_NEEDS_LEVEL"), Engine.Texts.Get($"UI_{building.ID}_NAME"), building.Level + 1)
            : null;
    }

    SceneObject WritePrice(KinetraZoneController lot)
    {
        // The price is written whether or not it can be paid; green means that the level-up could
        // begin now.
        price.Write(lot, MoneyUtils.ToReadableMoney(lot.GetLevelUpCost()), CanBegin(lot) ? Palette.Green : Palette.SecondInk);
        return lotSign;
    }

    /// <summary>
    /// Asks for the service's conditions and the player's money together. The price colour and the
    /// hire and rise signs all rest on this answer, so they agree.
    /// </summary>
    bool CanBegin(KinetraZoneController zone) => LevelUps.CanStartLevelUp(zone) && Currencies.CanAffordMoneyPrice(zone.GetLevelUpCost());
}
