/*
 * Builds the scene objects for plots and workplaces on request, by template path. Register hooks
 * Create into the "Buildings/" family; Create reads the end of the name as a look and picks a lot,
 * a building site, crates or a numbered level. Nearly all of them go through Show, which pairs a
 * model with the places for people that the plan lists. FolderOf, PrefixOf and WorkplaceOf spell
 * the same paths for the code that lays out the zones, so both sides must change together.
 */
using System.Numerics;
using Orvanta.Kinetra.Look;
using Orvanta.Kinetra.Modules.Employees;
using Orvanta.Kinetra.Modules.Stats;
using Orvanta.Kinetra.Modules.Zones;

namespace Orvanta.Kinetra.Modules.Cities;

/// <summary>
/// Everything that may stand on a plot: the empty lot, the building at each of its levels, and the works around it. Each brings
/// the places where people stand.
/// </summary>
public sealed class BuildingTemplates(ModelCatalogue models, CityPlan plan)
{
    const string Root = "Buildings/", LevelMark = "_lvl_", Workplace = "workplace_";

    public static string FolderOf(string building) => Root + building;

    public static string PrefixOf(string building) => building + LevelMark;

    public static string WorkplaceOf(string building) => Workplace + building;

    /// <summary>The templates of a building are found as "Buildings/photo/photo_lvl_03".</summary>
    public void Register(Templates templates) => templates.RegisterFamily(Root, path =>
        path.Split('/') is [var building, var name] && name.StartsWith(PrefixOf(building), StringComparison.Ordinal)
            ? Create(building, name[PrefixOf(building).Length..])
            : null);

    /// <summary>
    /// The order of the cases matters: "00" has to be caught before the last one, where
    /// int.TryParse would read it as level 0. For "photo_lvl_03" the look is "03", which falls
    /// through to the last case and gives level 3. A look that is neither listed nor a number
    /// yields null.
    /// </summary>
    SceneObject? Create(string building, string look) => (look, building.StartsWith(Workplace, StringComparison.Ordinal)) switch
    {
        ("00", true) => new SceneObject(),
        ("00_buildable" or "building" or "upgrading", true) => Show("crates"),
        ("00", false) => Show("lot_empty"),
        ("00_buildable", false) => Show("lot_buildable"),
        ("building", false) => CreateSite(),
        ("upgrading", false) => Show("lot_upgrading"),
        var (level, isWorkplace) => int.TryParse(level, out var number) ? CreateLevel(building, number, isWorkplace) : null,
    };

    SceneObject CreateLevel(string building, int level, bool isWorkplace)
    {
        // Workplaces share the places listed under "workplace", whatever their building; a
        // building asks for those under its own name.
        var shown = Show(building, level, isWorkplace ? "workplace" : building);
        foreach (var mark in models.Get(building, level).Marks)
            if (mark.Name == OpenDoor.Mark)
                shown.Add(StudioDoor.Create(mark));
        // The workplaces of a stage are named "workplace_stage" and so get no resting set.
        if (building == "stage")
            shown.Add(new SceneObject("RestingSet") { new ModelRenderer(), new RestingSet(models) });
        return shown;
    }

    /// <summary>The crane's arm swings over the half-finished walls.</summary>
    SceneObject CreateSite()
    {
        // The site shows level 2 of the "lot_building" model, whatever level the building is about
        // to reach.
        const int halfDone = 2;
        var site = Show("lot_building", halfDone);
        site.Add(new SiteClearing());
        var crane = new SceneObject("Crane")
        {
            new ModelRenderer { Mesh = models.Get("crane_tower"), CastsShadow = false },
            new SceneObject("Arm")
            {
                new ModelRenderer { Mesh = models.Get("crane_arm"), IsMoving = true, CastsShadow = false },
                new SwingingArm(),
            },
        };
        crane.Transform.LocalPosition = new Vector3(5.6f, 0, -5.6f);
        site.Add(crane);
        return site;
    }

    /// <param name="kind">Whose places for people it has; its own without one.</param>
    SceneObject Show(string model, int level = 1, string? kind = null)
    {
        // With a kind, PlacesOf falls back to the plan's "building" list when that kind has none.
        // Without one, places are added only if the plan names the model itself, so that an empty
        // lot doesn't inherit the people of an ordinary building.
        var shown = new SceneObject(model) { new ModelRenderer { Mesh = models.Get(model, level) } };
        if (kind is not null || plan.places.ContainsKey(model))
            foreach (var place in plan.PlacesOf(kind ?? model))
                shown.Add(CreatePlace(place));
        return shown;
    }

    /// <summary>
    /// Turns a planned place into a slot whose view suits its type. An employee uses the planned
    /// motions for work and the same ones plus "idle" for idling, so a place without motions still
    /// has something to idle with. An actor gets the same motions for every genre, and other types
    /// pick from them at random.
    /// </summary>
    static SceneObject CreatePlace(PlacePlan place)
    {
        var motions = place.does ?? [];
        var view = place.type switch
        {
            eSlotType.EMPLOYEE => new EmployeeSlotView
            {
                stateAnimations = [new(eEmployeeState.WORKING, motions), new(eEmployeeState.IDLE, ["idle", .. motions])],
            },
            eSlotType.ACTOR => new ActorSlotView
            {
                genreSpecificAnimations = [.. StatsExtensions.GetAllGenres().Select(genre => new GenreSpecificAnimations(genre, motions))],
            },
            _ => new KinetraSlotView { type = place.type, playRandomAnimation = true, animationNames = motions },
        };
        var made = new SceneObject(place.type.ToString()) { view };
        made.Put(place);
        return made;
    }
}
