/*
 * Registers a builder for each planned city and, when a scene is wanted, assembles it from the
 * plan. Build lays the ground, then adds buildings, traffic, passers-by and the clock of the day
 * to one "City" object. CreateView then makes a separate "CityView" object with the camera's
 * limits, the roads and the managers. The CityWays instance is shared by all cities: the ground
 * fills it, and unloading the scene clears it.
 */
using System.Numerics;
using Orvanta.Core;
using Orvanta.Kinetra.Look;
using Orvanta.Kinetra.Modules.People;
using Orvanta.Times;
using Orvanta.UnitWalk;

namespace Orvanta.Kinetra.Modules.Cities;

/// <summary>Knows how to build the scene of every city that has been planned.</summary>
public sealed class CityScenes(
    GameEngine engine, IReadOnlyDictionary<string, CityPlan> plans, ModelCatalogue models, CityWays ways, IInjector injector)
    : IInitializable
{
    /// <summary>
    /// How far the player may look about, to the sides and up and down the picture. At the right, a building's menu needs room beside
    /// the last building.
    /// </summary>
    const float ReachLeft = 100, ReachRight = 175, ReachUpwards = 140;

    /// <summary>A new studio's first evening comes after ten minutes.</summary>
    const float SecondsOfDay = 36 * 60;

    public void Initialize()
    {
        // Nothing is built yet: each name is tied to its own plan, and Build runs when the scene
        // is loaded.
        foreach (var (name, plan) in plans)
            engine.Scenes.Register(name, scene => Build(scene, plan));
    }

    /// <summary>
    /// Being an iterator, it does nothing until it is stepped through, and pauses at the yield
    /// between the ground and the buildings. The city joins the scene only near the end, once its
    /// parts are in it.
    /// </summary>
    IEnumerable<float> Build(Scene scene, CityPlan plan)
    {
        scene.Injector = injector;
        // Without this, the pavements of an unloaded city would still be in the shared ways when
        // the next one is laid out.
        scene.OnUnloaded = ways.Clear;
        new BuildingTemplates(models, plan).Register(engine.Templates);
        new SceneryTemplates(models).Register(engine.Templates);
        var city = new SceneObject("City");
        new CityGround(plan, models, ways).AddAll(city);
        yield return .5f;
        new CityBuildings(plan, models).AddAll(city);
        var traffic = new CityTraffic(plan, models);
        traffic.AddAll(city);
        city.Add(new SceneObject("PassersBy") { new PassersBy(new PeopleFigures(models), plan.passersBy) });
        city.Add(new SceneObject("Day") { new SetDayCycleTime { secondsPerDay = SecondsOfDay } });
        scene.Add(city);
        // The search for scheduled elements has to come after everything is added to the city, as
        // later ones would be missing from the list. Inactive objects are included, so hidden ones
        // are not left out.
        scene.Add(CreateView(plan, traffic, city.GetAllInChildren<KinetraTimeScheduled>(includeInactive: true)));
    }

    SceneObject CreateView(CityPlan plan, CityTraffic traffic, IReadOnlyList<KinetraTimeScheduled> timeScheduled)
    {
        var look = engine.Screen.IsWide ? plan.firstWideLook : plan.firstLook;
        var middle = new Vector3(look.at[0], 0, look.at[1]);
        // The direction up the picture, flat on the ground: away from the eye. Were the eye due
        // south, up would be (0, 0, -1) and right (1, 0, 0).
        var up = -Vector3.Normalize(LotCamera.TowardsEye with { Y = 0 });
        var right = Vector3.Cross(up, Vector3.UnitY);
        // With those directions and the middle at zero, lower is (-100, 0, 140) and upper (175, 0,
        // -140). The corners follow the picture, not the compass, so they turn with
        // LotCamera.TowardsEye.
        var (lower, upper) = (middle - right * ReachLeft - up * ReachUpwards, middle + right * ReachRight + up * ReachUpwards);
        var view = new SceneObject("CityView") { Tag = "CityView" };
        view.Add(new CityView
        {
            ZoomPoint = view.AddPoint("ZoomPoint", middle),
            Zoom = look.zoom,
            Limits = (view.AddPoint("LowerLimit", lower), view.AddPoint("UpperLimit", upper)),
            timeScheduleElements = timeScheduled,
            EntryRoad = view.AddRoad("EntryRoad", plan.roads.entry),
            ExitRoad = view.AddRoad("ExitRoad", plan.roads.exit),
            VisitorsEntryRoad = view.AddRoad("VisitorsEntryRoad", plan.roads.visitorsEntry),
            VisitorsExitRoad = view.AddRoad("VisitorsExitRoad", plan.roads.visitorsExit),
            Traffic = traffic,
            StudioEntry = view.AddPoint("StudioEntry", plan.studioEntry),
            ManagersView = new CityManagers(plan, new PeopleFigures(models)).AddAll(view),
        });
        return view;
    }
}
