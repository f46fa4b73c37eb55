/*
 * Picks the next thing for the monkey to click by a weighted draw. Choose gathers the buttons on
 * the screen, and the buildings when no menu is open, weighs them by name and by how often each
 * was chosen, and draws until one of them has a free pixel. During a tutorial it mostly obeys the
 * pointer instead. The counts last until Renew is called, so a caller decides how long something
 * stays familiar.
 */
using System.Numerics;
using Orvanta.Core;
using Orvanta.Game.Tests.City;
using Orvanta.Game.Tests.Guidance;

namespace Orvanta.Game.Tests.Monkeys;

/// <summary>Chooses among what can be clicked: rather the new than the known, and rather the way on than the way out.</summary>
sealed class Curiosity(OpenedStudio studio, Random luck)
{
    /// <summary>
    /// Also serves as a mark: AppealOf compares with it exactly, so a name given this number never
    /// grows stale with use.
    /// </summary>
    const double WayOn = 40;

    /// <summary>By the start of a name; all else has 1. A way on is tried again as soon as anything else has been.</summary>
    static readonly (string Start, double Appeal)[] appeals =
    [
        ("Backdrop", .02), ("Previous", .02), ("Reset", .02), ("Gems", .02), ("Close", .05), ("Balance", .05), ("Remove", .1),
        ("Info", .1), ("Stat", .1), ("Cancel", .2), ("Settings", .2), ("Buy_GACHA", 2), ("Buy_", .3), ("Shop", .5),
        ("Finish", 3), ("Research", 3), ("Production", 3), ("AVATAR", 5), ("Build", 5), ("Upgrade", 5), ("Analyze", 5),
        ("F01_MARKETING", 20), ("Launch", 20), ("Investigate", 10), ("Create", 8), ("LocalButton", 8), ("FilmInProcess", 10),
        ("Claim", 20), ("Booster", 60), ("SpecialEvent", 60),
        ("SelectableButton_CLIP", 20), ("SelectableButton_ACTION", 10), ("SelectableButton_WESTERN", 10),
        ("Length", 30), ("Genre", 30), ("Theme", 30), ("Randomizer", 30), ("Spread", 30), ("DirectorButton", 30), ("ActorButton", 30),
        ("AcceptButton", WayOn), ("NextButton", WayOn), ("SelectButton", WayOn), ("ActionButton", WayOn), ("ReleaseButton", WayOn),
        ("LocalReady", WayOn), ("SelectContact", WayOn), ("BoxesTab", 5),
    ];

    /// <summary>
    /// Counts by object and not by name, so a button that is built anew is new again.
    /// </summary>
    readonly Dictionary<SceneObject, int> timesChosen = [];
    SceneObject? last;

    public SortedSet<string> MenusSeen { get; } = [];

    GameEngine Engine => studio.Game.Engine;

    /// <summary>Everything is new again.</summary>
    public void Renew() => timesChosen.Clear();

    /// <summary>Null when there is nothing to click.</summary>
    public (string Name, Vector2 Pixel)? Choose()
    {
        var menu = studio.ShowsCity ? studio.Game.Get<UISystem>().TopMostMenu?.Object.Name ?? "City" : "Start";
        MenusSeen.Add(menu);
        // Obeys four times in five; the fifth time it tries whatever else can be clicked.
        if (studio.ShowsCity && new Pupil(studio).FindNextPixel() is { } pointedAt && luck.Next(5) > 0)
            return ("what the tutorial wants", pointedAt);

        // Buildings are left out while a menu is open.
        var targets = Buttons().Concat(menu == "City" ? Places() : []).Select(each => (Target: each, Appeal: AppealOf(each))).ToList();
        while (targets.Count > 0)
        {
            var (target, _) = luck.Pick(targets, each => each.Appeal);
            // Drawn without putting back, so covered targets can't hold up the loop: it ends with
            // a pixel or an empty list.
            targets.RemoveAll(each => each.Target == target);
            if (FindPixel(target) is not { } pixel)
                continue;
            // Counted only once a pixel is found; a covered target keeps its appeal.
            timesChosen[target] = timesChosen.GetValueOrDefault(target) + 1;
            last = target;
            return (target.Name, pixel);
        }
        return null;
    }

    double AppealOf(SceneObject target)
    {
        if (target.Get<ButtonBase>() is { Interactable: false })
            return .02;
        // The first match wins, so a longer start must stand before a shorter one: "Buy_GACHA"
        // comes before "Buy_", or it would get .3 instead of 2.
        var appeal = appeals.FirstOrDefault(each => target.Name.StartsWith(each.Start), (Start: "", Appeal: 1)).Appeal;
        if (appeal == WayOn)
            return target == last ? 1 : WayOn;
        // Falls with the cube: an appeal of 20 is 2.5 after one choice (20 / 8) and about .74
        // after two (20 / 27).
        return appeal / Math.Pow(1 + timesChosen.GetValueOrDefault(target), 3);
    }

    /// <summary>
    /// The canvas is asked of all three kinds, and FindPixel relies on it for its cast. An object
    /// with two such components comes twice and has double the chance.
    /// </summary>
    IEnumerable<SceneObject> Buttons() =>
        from component in Engine.Scenes.FindAll<Component>()
        where component is ButtonBase or IPointerClick or Slider && component.Object is UIObject { Canvas: not null }
        select component.Object;

    IEnumerable<SceneObject> Places() =>
        from area in Engine.Scenes.FindAll<BoxCollider>()
        where area.Object.Layer == SelectService.LAYER_MASK_NAME
        select area.Object;

    /// <summary>Null when it is covered or outside the window.</summary>
    Vector2? FindPixel(SceneObject target)
    {
        var area = target.Get<BoxCollider>();
        var pixel = area is null
            ? Engine.PixelOf((UIObject)target)
            : Engine.World.Camera!.ToScreen(area.Transform.ToWorldPoint(area.Center));
        var isFree = area is null ? Engine.IsInReach((UIObject)target) : !Engine.Input.IsOverInterfaceAt(pixel);
        // A pixel equals its clamped self only within the window: at a width of 1280, x = 1300
        // becomes 1280 and gives null.
        return isFree && pixel == Vector2.Clamp(pixel, Vector2.Zero, Engine.Screen.Size) ? pixel : null;
    }
}
