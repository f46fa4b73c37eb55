using System.Numerics;
using Orvanta.Core;
using Orvanta.Kinetra.Modules.Zones;
using Orvanta.Zones;
using static Orvanta.Kinetra.Look.CityMeasures;

namespace Orvanta.Kinetra.Modules.Cities;

/// <summary>Puts the studio's buildings on their plots, each with its workplaces in front.</summary>
sealed class CityBuildings(CityPlan plan)
{
    /// <summary>The layers of a building. Film sets have one more, for whatever is shot there.</summary>
    public const string Exterior = "Exterior", Works = "Works", Scenery = "Scenery";

    const float SignHeight = 7.5f, WorkplaceSignHeight = 3.2f, WorkplaceSignScale = .75f;

    /// <summary>A menu's camera looks at a place behind the building: so the header leaves the sign over its roof free.</summary>
    static readonly Vector3 behind = Vector3.Normalize(LotCamera.TowardsEye with { Y = 0 }) * -7;

    public void AddAll(SceneObject city)
    {
        foreach (var zone in plan.zones)
            city.Add(Create(zone));
    }

    SceneObject Create(ZonePlan zone)
    {
        var building = Create(zone.id, zone.template ?? zone.id, zone.building, zone.level, SignHeight, signScale: 1, zone.zoom);
        var side = zone.side == PlotSide.west ? -PlotOffset : PlotOffset;
        building.Transform.LocalPosition = new Vector3(zone.block[0] * BlockPitchX + side, 0, zone.block[1] * BlockPitchZ);
        building.Layer = SelectService.LAYER_MASK_NAME;
        building.Add(new BoxCollider { Center = new Vector3(0, 3, 0), Size = new Vector3(PlotSize - 1, 6, PlotSize - 1) });
        building.Add(new BoxCollider { Center = new Vector3(0, 10, 0), Size = new Vector3(4, 8, 4) });
        building.Add(BuildingInvitation.Create());
        if (zone.building == "stage")
            building.Add(new SceneObject(Scenery));
        var ids = zone.workplaces ?? [];
        for (var i = 0; i < ids.Length; i++)
        {
            var level = i < zone.staffed ? 1 : 0;
            var model = BuildingTemplates.WorkplaceOf(zone.building);
            var workplace = Create(ids[i], ids[i], model, level, WorkplaceSignHeight, WorkplaceSignScale, zone.zoom);
            workplace.Put(plan.WorkplacesOf(zone.building)[i]);
            building.Add(workplace);
        }
        return building;
    }

    static SceneObject Create(string id, string template, string building, int level, float signHeight, float signScale, float zoom)
    {
        var (exterior, works) = (new SceneObject(Exterior), new SceneObject(Works));
        var sign = SceneParts.Point("Sign", new Vector3(0, signHeight, 0));
        var zoomPoint = new ZoneZoomPoint { zoom = zoom };
        var view = new KinetraZoneView
        {
            Id = id,
            TemplateId = template,
            InitialLevel = level,
            exteriorPrefabFolder = BuildingTemplates.FolderOf(building),
            exteriorPrefabPrefix = BuildingTemplates.PrefixOf(building),
            exteriorParent = exterior,
            buildingParent = works,
            buildIndicatorPivot = sign,
            buildIndicatorScale = signScale,
            InProcessWidgetParent = sign,
            zoomPoint = zoomPoint,
        };
        var lookedAt = SceneParts.Point("ZoomPoint", behind);
        lookedAt.Add(zoomPoint);
        return new SceneObject(id) { view, exterior, works, sign, lookedAt, BuildingNews.Create(signHeight) };
    }
}
