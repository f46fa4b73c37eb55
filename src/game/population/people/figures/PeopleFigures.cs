using Orvanta.Core;
using Orvanta.Kinetra.Look;

namespace Orvanta.Kinetra.Modules.People;

/// <summary>Dresses everybody who is seen in the city, after the outfits of the wardrobe.</summary>
public sealed class PeopleFigures(ModelCatalogue models)
{
    /// <summary>Where figures are found as templates: an outfit and a number, such as "People/hq_employee_07".</summary>
    public const string Folder = "People";

    /// <summary>Seconds until a gesture has been shown once; it goes on for as long as nothing else is shown.</summary>
    const float GestureLength = 6;

    static readonly AnimatorState[] states =
    [
        new("idle"), new("walk"), new("sit"), new("hold"),
        .. Motions.ByName.Keys.Except(["idle", "walk", "sit", "hold"]).Select(gesture => new AnimatorState(gesture, GestureLength)),
    ];

    public void Register(Templates templates) => templates.RegisterFamily(Folder + "/", name =>
    {
        var end = Math.Max(0, name.LastIndexOf('_'));
        var outfit = name[..end];
        return Wardrobe.Names.Contains(outfit) && int.TryParse(name[(end + 1)..], out var number)
            ? Create(outfit, new Random(number), isFeatured: true)
            : null;
    });

    /// <param name="outfit">What the person wears, by its name in the <see cref="Wardrobe"/>.</param>
    /// <param name="random">Decides about size and colors.</param>
    /// <param name="isFeatured">Keeps its face in a crowd.</param>
    /// <param name="lane">Meters to the right of the way.</param>
    public SceneObject Create(string outfit, Random random, bool isFeatured = false, float lane = 0) =>
        Create(outfit, variant: 1, Wardrobe.Dress(outfit, random), random, isFeatured, lane);

    /// <summary>Somebody whose colors are settled, in one of the outfit's variants.</summary>
    public SceneObject Create(string outfit, int variant, FigureLook look, Random random, bool isFeatured, float lane = 0)
    {
        var animator = new Animator(states);
        var scale = .95f + .16f * random.NextSingle();
        var motion = new FigureMotion(animator, start: random.NextSingle() * 60) { Lane = lane };
        return new SceneObject(outfit)
        {
            animator,
            new AnimationFinishedInformer(),
            new TriggerVisitor(),
            new DoorActivator(),
            new FigureRenderer
            {
                Body = models.Get("person_" + outfit, variant),
                DistantBody = models.Get(Wardrobe.FromAfar(outfit, look).Model),
                IsFeatured = isFeatured,
                Look = default(Pose).At(default, 0, look, scale),
                Pose = motion.Pose,
            },
        };
    }
}
