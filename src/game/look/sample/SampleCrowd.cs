/*
 * Fills the lot with people: walkers, two film crews, small groups on the blocks and two cheering
 * rows. AddAll chooses outfits, motions and places, and everybody goes through Add, which dresses
 * the figure and hangs it under the lot. All choices draw from the one Random passed in, so with a
 * seeded one, adding or moving a call changes everybody after it.
 */
using System.Numerics;
using static Orvanta.Kinetra.Look.CityMeasures;

namespace Orvanta.Kinetra.Look;

/// <summary>Passers-by on the pavements, crews on their sets, and a chat at every door.</summary>
sealed class SampleCrowd(SceneObject lot, ModelCatalogue models, Random random)
{
    const int Walkers = 140;

    /// <summary>
    /// The order matters: the seated, chatting and cheering people are taken from the first four
    /// names only.
    /// </summary>
    static readonly string[] passersBy =
        ["walker", "walker_long_hair", "walker_bun", "walker_curls", "visitor", "visitor_sun_hat", "builder", "hq_employee"];

    public void AddAll()
    {
        for (var i = 0; i < Walkers; i++)
            Add(passersBy[random.Next(passersBy.Length)], Motions.Walk, default, 0).Add(new SampleWalker(random));
        AddCrew("role_western", -PlotOffset);
        AddCrew("role_space", PlotOffset);
        for (var row = -1; row <= 1; row++)
        {
            for (var column = -1; column <= 1; column++)
            {
                var (x, z) = (column * BlockPitchX, row * BlockPitchZ);
                Add(passersBy[random.Next(4)], Motions.Sit, new(x - .45f, .05f, z + 8.75f), 0);
                // The middle block gets its sitter but no chatting pair, so there are nine sitters
                // and eight pairs.
                if (row == 0 && column == 0)
                    continue;
                Add(passersBy[random.Next(4)], Motions.Talk, new(x - 11.3f, 0, z + 7.6f), 70);
                Add(passersBy[random.Next(4)], Motions.Idle, new(x - 10, 0, z + 7.7f), -80);
            }
        }
        // Two rows of three face each other across 11.6 - 6.4 = 5.2 metres.
        for (var i = 0; i < 3; i++)
        {
            Add(passersBy[i], Motions.Cheer, new(-11.6f, 0, 7 - BlockPitchZ + i * 1.1f), 90);
            Add(passersBy[i + 1], Motions.Cheer, new(-6.4f, 0, 7.2f - BlockPitchZ + i * 1.1f), -90);
        }
    }

    void AddCrew(string role, float x)
    {
        // The cast stands on the higher stage level; the crew stands lower, at a larger z, and is
        // turned about 180 degrees to look back at it.
        const float stage = .64f, floor = .5f;
        Add(role, Motions.Act, new(x + 1.2f, stage, -.6f), 10);
        Add(role, Motions.Talk, new(x + 2.9f, stage, -1.4f), -50);
        Add(role, Motions.Point, new(x - 3.6f, stage, .4f), 60);
        Add("star", Motions.Act, new(x - 1.2f, stage, -.1f), 90);
        Add("local_employee", Motions.Hold, new(x, floor, 6.2f), 180);
        Add("director", Motions.Point, new(x - 2.6f, floor, 5.6f), 165);
        Add("sound_employee", Motions.Hold, new(x + 2.3f, floor, 5.7f), 190);
        Add("photo_employee", Motions.Idle, new(x + 3.6f, floor, 5.3f), 215);
    }

    SceneObject Add(string outfit, Func<float, Pose> motion, Vector3 position, float yaw)
    {
        var look = Wardrobe.Dress(outfit, random);
        // A random head start of up to 60 seconds keeps people with the same motion out of step.
        var start = random.NextSingle() * 60;
        var person = new SceneObject(outfit)
        {
            new FigureRenderer
            {
                // An outfit's name is also its model's key, so a new outfit needs a model called
                // "person_" plus that name.
                Body = models.Get("person_" + outfit),
                DistantBody = models.Get(Wardrobe.FromAfar(outfit, look).Model),
                IsFeatured = motion != Motions.Walk,
                Look = default(Pose).At(default, 0, look, .95f + .16f * random.NextSingle()),
                Pose = (ref FigureInstance figure, FigureRenderer _, double now) => motion((float)now + start).ApplyTo(ref figure),
            },
        };
        person.Transform.LocalPosition = position;
        person.Transform.Yaw = yaw;
        lot.Add(person);
        return person;
    }
}
