/*
 * Looks for places where models, the city plan and walking routes get in each other's way. Shapes
 * are compared as clouds of points: PointsOf walks along the edges of a model's triangles with
 * Along, at all its levels, and the tests shift these points to where the plan puts the model.
 * Most sums use coordinates relative to a plot, so positions from the running city have the plot's
 * own subtracted first. The test of lamps and stars compares the positions of whole models
 * instead.
 */
using System.Numerics;
using Orvanta.Kinetra.Look;
using Orvanta.Kinetra.Modules.Cities;
using Orvanta.Kinetra.Modules.Zones;
using Orvanta.UnitWalk;

namespace Orvanta.Game.Tests.City;

/// <summary>Models, the city's plan and its gardens are made apart, and must not end up inside each other.</summary>
public sealed class LotClearanceTests : IDisposable
{
    readonly OpenedStudio studio = new();

    ModelCatalogue Models => studio.Game.Get<ModelCatalogue>();

    /// <summary>
    /// Single throws unless there is exactly one plan, so a second city would need a choice here.
    /// </summary>
    CityPlan Plan => studio.Game.Get<IReadOnlyDictionary<string, CityPlan>>().Values.Single();

    public void Dispose() => studio.Dispose();

    [Fact]
    public void Nothing_and_nobody_on_a_plot_stands_in_a_flower_bed()
    {
        var (bed, plot) = (Models.Get("flowers"), PlotOf("F01_LOCAL_1"));
        // Finds the beds by their mesh and keeps those near this plot, as offsets from it, which
        // is how the plan gives its own places.
        var beds = studio.Game.Engine.Scenes.FindAll<ModelRenderer>().Where(model => model.Mesh == bed)
            .Select(model => model.Transform.Position - plot).Where(place => place.Length() < CityMeasures.PlotSize).ToList();
        Assert.NotEmpty(beds);
        var buildings = Plan.zones.Select(zone => zone.building).Distinct().ToList();
        var things = buildings.Concat(Models.Names.Where(name => name.StartsWith("lot_"))).SelectMany(name => PointsOf(name))
            .Concat(from building in buildings
                    from desk in Plan.WorkplacesOf(building)
                    from point in PointsOf("workplace_" + building).Concat(PointsOf("crates"))
                    select point with { At = point.At + new Vector3(desk.at) })
            .Concat(from places in Plan.places
                    from place in places.Value
                    select (Name: $"{places.Key} {place.type}", At: new Vector3(place.at)));

        Assert.Empty(things.Where(thing => beds.Any(at => IsInBed(thing.At - at))).DistinctBy(thing => thing.Name));

        // Takes the bed as a box centred on its origin, with Max as half its width and depth.
        // Anything lower than its top counts as inside, even below the ground.
        bool IsInBed(Vector3 point) => MathF.Abs(point.X) < bed.Max.X && point.Y < bed.Max.Y && MathF.Abs(point.Z) < bed.Max.Z;
    }

    [Fact]
    public void The_crew_walks_around_the_equipment_and_the_scenery_of_every_film()
    {
        const float halfBody = .3f, knees = .9f, heads = 2.5f;
        var desk = new Vector3(Plan.WorkplacesOf("stage")[0].at);
        // Only points between knees and heads can be bumped into. They are filed under the nearest
        // whole x and z, so (1.4, 2.6) goes to cell (1, 3), and a step needs to look at just a few
        // of them.
        var obstacles = Models.Names.Where(name => name is "stage" or "backdrop" || name.StartsWith("set_") && name != "set_trolley")
            .SelectMany(name => PointsOf(name))
            .Concat(PointsOf("workplace_stage").Select(point => point with { At = point.At + desk }))
            .Where(point => point.At is { Y: > knees and < heads, Z: > -2.5f })
            .ToLookup(point => (MathF.Round(point.At.X), MathF.Round(point.At.Z)));
        var places = Plan.PlacesOf("stage")
            .Where(place => place.type is eSlotType.DIRECTOR or eSlotType.ACTOR or eSlotType.REST or eSlotType.CHANGE_COSTUME)
            .Append(Plan.filmSet.crew).Select(place => new Vector3(place.at)).ToList();
        var (plot, pavements) = (PlotOf("F01_LOCAL_1"), studio.Game.Get<CityWays>().Pavements);

        var steps = places.SelectMany(start => places.SelectMany(goal => Walk(start, goal))).Distinct();

        // The up to four cells around a step hold every obstacle within reach, as long as halfBody
        // stays below .5. A step at x = 1.4 touches things from 1.1 to 1.7, which are filed under
        // 1 or 2. Height is dropped, so only the distance on the ground counts.
        var bumps =
            from step in steps
            from x in new[] { MathF.Floor(step.X), MathF.Ceiling(step.X) }
            from z in new[] { MathF.Floor(step.Z), MathF.Ceiling(step.Z) }
            from obstacle in obstacles[(x, z)]
            where ((obstacle.At - step) with { Y = 0 }).Length() < halfBody
            select obstacle;
        // Gathers every obstacle that was hit into the message, so one failure names them all.
        var told = string.Join("\n", bumps.Select(bump => $"{bump.Name} {bump.At:F0}").Distinct());
        Assert.True(told == "", told);

        IEnumerable<Vector3> Walk(Vector3 start, Vector3 goal)
        {
            List<Vector3> path = [];
            pavements.FindPath(plot + start, plot + goal, path);
            // A route that ends early would miss obstacles and pass unnoticed, so its last point
            // must be the goal.
            Assert.Equal(0, Vector3.Distance(plot + goal, path[^1]), .02f);
            return path.Zip(path.Skip(1), (from, to) => Along(from - plot, to - plot)).SelectMany(leg => leg);
        }
    }

    [Fact]
    public void No_lamp_hides_the_star_of_a_building()
    {
        var sight = Vector3.Normalize(LotCamera.TowardsEye with { Y = 0 });
        var stars = PlacesOf("gold_star");
        Assert.NotEmpty(stars);

        // The dot product tells how far the lamp stands from the star towards the eye, and the
        // length of the cross product how far it is off that line, since sight has length 1. With
        // sight (0, 0, 1), a lamp at (.5, 0, 2) from the star gives 2 and .5 and hides it; one at
        // (0, 0, -2) stands behind.
        Assert.Empty(
            from star in stars
            from lamp in PlacesOf("lamp")
            let way = lamp - star
            where Vector3.Dot(way, sight) is > 0 and < 4 && Vector3.Cross(way, sight).Length() < 1
            select star);

        // Inactive models count too, so stars that aren't showing yet are also checked.
        List<Vector3> PlacesOf(string model) =>
            [.. from shown in studio.Game.Engine.Scenes.FindAll<ModelRenderer>(includeInactive: true)
                where shown.Mesh == Models.Get(model)
                select shown.Transform.Position];
    }

    static IEnumerable<Vector3> Along(Vector3 from, Vector3 to)
    {
        // The added 1 keeps neighbouring points at most .2 apart and avoids a division by zero
        // when both ends are the same. A distance of .5 gives 3 legs and 4 points, about .17
        // apart.
        var steps = (int)(Vector3.Distance(from, to) / .2f) + 1;
        return Enumerable.Range(0, steps + 1).Select(step => Vector3.Lerp(from, to, (float)step / steps));
    }

    Vector3 PlotOf(string zone) => ((KinetraZoneView)studio.Zone(zone).View!).Transform.Position;

    /// <summary>Points on the edges of a model at all its levels.</summary>
    IEnumerable<(string Name, Vector3 At)> PointsOf(string name) =>
        from level in Enumerable.Range(1, Models.LevelsOf(name))
        let mesh = Models.Get(name, level)
        from triangle in mesh.Indices.ToArray().Chunk(3)
        from corner in Enumerable.Range(0, 3)
        from point in Along(mesh.Vertices[triangle[corner]].Position, mesh.Vertices[triangle[(corner + 1) % 3]].Position)
        select (name, point);
}
