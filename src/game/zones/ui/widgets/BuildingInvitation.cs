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
/// A lot keeps its price tag while the player still saves for it, and names the level of the headquarters that opens it.
/// </summary>
public sealed class BuildingInvitation : Component, IUpdated
{
    const float SecondsBetweenLooks = .25f, HopHeight = .35f, HopsPerSecond = .8f;

    /// <summary>Over the ground, and over most roofs; over the highest, <see cref="Clearance"/> is kept.</summary>
    const float LotHeight = 3, RoofHeight = 10;

    const float Clearance = 1.5f;

    const string LevelStatistic = "_LVL";

    readonly SceneObject goalSign, lotSign, hireSign, riseSign;
    readonly SceneObject[] signs;

    Label goalLabel = null!;
    Label priceLabel = null!;
    float sinceLook = SecondsBetweenLooks;
    float height = RoofHeight;

    public BuildingInvitation()
    {
        goalSign = new SceneObject("GoalSign")
        {
            new HangingSign(new Sign(width: 300)
            {
                Icon.Glyph("lock", Palette.SecondInk, 44), new Icon("headquarters", 64), Text.Strong().As(out goalLabel).Grow(),
            }),
        };
        lotSign = new SceneObject("LotSign")
        {
            new HangingSign(new Sign { new Icon("icon_builder", 76), new Icon("icon_money", 52), Text.Number().As(out priceLabel) }),
        };
        hireSign = CreateMark("HireSign", new Icon("staff", 60), Palette.Gold);
        riseSign = CreateMark("RiseSign", Icon.Glyph("up", Palette.White, 52), Palette.Green);
        goalSign.Transform.LocalPosition = new Vector3(0, LotHeight, 0);
        signs = [goalSign, lotSign, hireSign, riseSign];
        foreach (var sign in signs)
            sign.IsActive = false;
    }

    KinetraZoneController? Zone => field ??= Zones.Find(Object.GetInParents<KinetraZoneView>()!.Id) as KinetraZoneController;

    [Inject]
    IZonesSystem Zones { get; set; } = null!;

    [Inject]
    ZoneLevelUpService LevelUps { get; set; } = null!;

    [Inject]
    ICurrencyService Currencies { get; set; } = null!;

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
        var hop = HopHeight * MathF.Abs(MathF.Sin((float)Engine.Time.Now * MathF.PI * HopsPerSecond));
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
        }),
    };

    void Look()
    {
        sinceLook = 0;
        if ((Zone?.View as KinetraZoneView)?.ExteriorInstance?.Get<ModelRenderer>()?.Mesh is { } house)
            height = Math.Max(RoofHeight, house.Max.Y + Clearance);
        var isPlayerFree = UI.IsOnMainMenu && !Tutorials.IsAnyTutorialRunning;
        var invited = isPlayerFree && Zone is { } zone && !HasOtherSign(zone) ? FindSign(zone) : null;
        foreach (var sign in signs)
            sign.IsActive = sign == invited;
    }

    static bool HasOtherSign(KinetraZoneController zone) =>
        zone.IsBuilding || zone.InProgress.IsShowing || zone is LocalZoneController { IsFilming: true };

    SceneObject? FindSign(KinetraZoneController zone)
    {
        if (!zone.IsBuilt)
            return zone.IsBuildable ? WritePrice(zone) : WriteGoal(zone);
        foreach (var child in zone.Hierarchy.Children)
            if (child is KinetraZoneController { IsBuilt: false } workplace && CanBegin(workplace))
                return hireSign;
        return CanBegin(zone) ? riseSign : null;
    }

    /// <summary>Only what the next level opens is near enough to be a goal.</summary>
    SceneObject? WriteGoal(KinetraZoneController lot)
    {
        var headquarters = Zones.FindFirst<KinetraZoneController>(zone => zone.StaticModel.kinetraZoneType == eKinetraZoneType.HEADQUARTERS);
        var level = headquarters?.Level + 1;
        if (lot.PrerequisitesByLevel.GetValueOrDefault(1) is not { names: [var name], values: [var value] }
            || name != headquarters?.ID + LevelStatistic || value != level)
            return null;
        goalLabel.Text = string.Format(Engine.Texts.Get("UI_LEVEL_X"), level);
        return goalSign;
    }

    SceneObject WritePrice(KinetraZoneController lot)
    {
        priceLabel.Text = MoneyUtils.ToReadableMoney(lot.GetLevelUpCost());
        priceLabel.Color = CanBegin(lot) ? Palette.Green : Palette.SecondInk;
        return lotSign;
    }

    bool CanBegin(KinetraZoneController zone) => LevelUps.CanStartLevelUp(zone) && Currencies.CanAffordMoneyPrice(zone.GetLevelUpCost());
}
