/*
 * Turns each ZonePlan into a scene object with its view, colliders and workplaces, and places it
 * on the grid of blocks. Lay makes the points that buildings and workplaces have in common and
 * returns them as a ZoneLayout. CreateBuilding and CreateWorkplace adjust that layout and only
 * then hand it to a view; for a stage, CreateFilmSet adds the points that a film set needs.
 * Workplaces are children of their building, so they move with it.
 */
using System.Numerics;
using Orvanta.Core;
using Orvanta.Kinetra.Look;
using Orvanta.Kinetra.Modules.FilmResources;
using Orvanta.Kinetra.Modules.Vehicles;
using Orvanta.Kinetra.Modules.Zones;
using Orvanta.Zones;
using static Orvanta.Kinetra.Look.CityMeasures;

namespace Orvanta.Kinetra.Modules.Cities;

/// <summary>Puts the studio's buildings on their plots, each with its workplaces in front.</summary>
sealed class CityBuildings(CityPlan plan, ModelCatalogue models)
{
    /// <summary>The layers of a building. Film sets have one more, for whatever is shot there.</summary>
    public const string Exterior = "Exterior", Works = "Works", Scenery = "Scenery";

    const float SignHeight = 7.5f, WorkplaceSignHeight = 3.2f, WorkplaceSignScale = .75f;

    /// <summary>Of the star for an upgrade, at the front of the plot and beside the hedge.</summary>
    const float StarX = 7.1f, StarZ = 7, StarTurn = 35;

    /// <summary>A menu's camera looks at a place behind the building: so the header leaves the sign over its roof free.</summary>
    static readonly Vector3 behind = Vector3.Normalize(LotCamera.TowardsEye with { Y = 0 }) * -7;

    public void AddAll(SceneObject city)
    {
        foreach (var zone in plan.zones)
            city.Add(CreateBuilding(zone));
    }

    /// <summary>
    /// The zone's id becomes the object's name, and Lay takes the layout's id from that name, so
    /// renaming the object would rename the zone.
    /// </summary>
    SceneObject CreateBuilding(ZonePlan zone)
    {
        var building = new SceneObject(zone.id);
        var isWest = zone.side == PlotSide.west;
        // Mirrored, so that on either plot the star is on the side towards the middle of the
        // block.
        var star = building.AddPoint("PremiumUpgrade", new Vector3(isWest ? StarX : -StarX, 0, StarZ));
        star.Transform.Yaw = StarTurn;
        star.Add(new ModelRenderer { Mesh = models.Get("gold_star") });
        // Starts hidden; the view gets hold of it through the layout's PremiumUpgrade.
        star.IsActive = false;
        var layout = Lay(building, zone.template ?? zone.id, zone.building, zone.level, SignHeight, zone.zoom);
        // Must come before the view is created, since "with" makes a new layout and a view given
        // the earlier one would have no star.
        layout = layout with { PremiumUpgrade = star };
        var isFilmSet = zone.building == "stage";
        building.Add(isFilmSet ? CreateFilmSet(building, layout, zone.backdrop) : new KinetraZoneView(layout));
        var side = isWest ? -PlotOffset : PlotOffset;
        // Steps by whole blocks, then to the side for the plot: block [2, 1] on the west side lies
        // at 2 * BlockPitchX - PlotOffset eastwards and BlockPitchZ southwards.
        building.Transform.LocalPosition = new Vector3(zone.block[0] * BlockPitchX + side, 0, zone.block[1] * BlockPitchZ);
        building.Layer = SelectService.LAYER_MASK_NAME;
        // Reaches from the ground to a height of 6 and stops half a meter short of each edge of
        // the plot.
        building.Add(new BoxCollider { Center = new Vector3(0, 3, 0), Size = new Vector3(PlotSize - 1, 6, PlotSize - 1) });
        // The emblem on the roof; a film set has none.
        if (!isFilmSet)
            building.Add(new BoxCollider { Center = new Vector3(0, 10, 0), Size = new Vector3(4, 8, 4) });
        building.Add(BuildingInvitation.Create());
        // A zone without workplaces has null here, which counts as an empty list. The index
        // decides both the starting level and the spot of each.
        foreach (var (index, id) in (zone.workplaces ?? []).Index())
            building.Add(CreateWorkplace(zone, index, id));
        return building;
    }

    SceneObject CreateWorkplace(ZonePlan zone, int index, string id)
    {
        var workplace = new SceneObject(id);
        // With staffed at 2, the workplaces 0 and 1 begin at level 1 and the rest at level 0.
        var level = index < zone.staffed ? 1 : 0;
        var layout = Lay(workplace, id, BuildingTemplates.WorkplaceOf(zone.building), level, WorkplaceSignHeight, zone.zoom);
        layout = layout with { BuildIndicatorScale = WorkplaceSignScale };
        // A workplace that produces nothing for films gets the plain view. The others get a
        // generator view, whose job display hangs at the sign and whose units start from a point
        // of their own.
        workplace.Add(zone.produces == eFilmResourceType.UNKNOWN ? new KinetraZoneView(layout) : new ResourceGeneratorZoneView(layout)
        {
            FilmResourceType = zone.produces,
            TimedJobView = layout.Sign.Transform,
            ResourceTokenSpawnPositions = [workplace.AddPoint("Tokens", plan.tokenStart).Transform],
        });
        // The plan needs at least as many spots for this kind of building, or in its "building"
        // fallback, as the zone has workplaces; with fewer, the index runs past the end and
        // building the city fails.
        workplace.Put(plan.WorkplacesOf(zone.building)[index]);
        return workplace;
    }

    LocalZoneView CreateFilmSet(SceneObject set, ZoneLayout layout, int backdrop)
    {
        var points = plan.filmSet;
        // Moves the sign that Lay has hung over the middle of the plot to the place planned for
        // film sets.
        layout.Sign.Put(points.works);
        // One point serves two widgets, the one for a ready set and the one for a film in process.
        var sign = set.AddPoint("FilmSign", points.sign).Transform;
        return new LocalZoneView(layout)
        {
            ThematicSetParent = set.AddPoint(Scenery, Vector3.Zero),
            Backdrop = backdrop,
            TimedJobView = set.AddPoint("Gauge", points.gauge).Transform,
            MovieWorkersSpawnPoint = set.AddPoint("Crew", points.crew).Transform,
            EntryRoad = set.AddRoad("EntryRoad", points.entryRoad),
            ExitRoad = set.AddRoad("ExitRoad", points.exitRoad),
            Spots = [.. points.parking.Select((spot, id) => set.AddPoint("Parking", spot).Adding(new ParkingSpotView(id)))],
            LocalReadyWidgetParent = sign,
            FilmInProcessWidgetParent = sign,
            ResourceTokenSpawnPoints = [.. points.tokens.Select(spot => set.AddPoint("Tokens", spot).Transform)],
        };
    }

    /// <summary>
    /// Adds the points to the zone as well as to the layout, so call it once per zone object. The
    /// template names the zone's game data, while the building decides which folder and prefix its
    /// models are looked up by; the two may differ.
    /// </summary>
    static ZoneLayout Lay(SceneObject zone, string template, string building, int level, float signHeight, float zoom)
    {
        var layout = new ZoneLayout(zone.Name, template, zone.AddPoint(Exterior, Vector3.Zero), zone.AddPoint(Works, Vector3.Zero))
        {
            InitialLevel = level,
            ExteriorPrefabFolder = BuildingTemplates.FolderOf(building),
            ExteriorPrefabPrefix = BuildingTemplates.PrefixOf(building),
            Sign = zone.AddPoint("Sign", new Vector3(0, signHeight, 0)),
            ZoomPoint = zone.AddPoint("ZoomPoint", behind).Adding(new ZoneZoomPoint { zoom = zoom }),
        };
        zone.Add(BuildingNews.Create(signHeight));
        return layout;
    }
}
