/*
 * Shows a crew as a set of worker figures placed on the slots of a building site. CreateTemplate
 * makes the figures and hangs them under one object with this component. BuilderController first
 * calls Show and then AnimateOnSlots, which places each worker and switches off those without a
 * slot; Show afterwards would bring the spare ones back.
 */
using Orvanta.Kinetra.Modules.People;
using Orvanta.Kinetra.Modules.Zones;
using Orvanta.Zones;

namespace Orvanta.Kinetra.Modules.Builders;

/// <summary>A crew of figures who hammer wherever the building site has room for them.</summary>
public sealed class BuilderView : Component, IBuilderView
{
    public required IReadOnlyList<SceneObject> _workers { get; init; }

    /// <summary>A template of crews of this size.</summary>
    public static Template CreateTemplate(PeopleFigures figures, int workers) => new("Builder", () =>
    {
        var crew = new SceneObject[workers];
        // The worker's index is the random seed, so crews of the same size draw alike, while the
        // workers within a crew start from different seeds.
        for (var number = 0; number < workers; number++)
            crew[number] = figures.Create("builder", new Random(number), isFeatured: true);
        var made = new SceneObject { new BuilderView { _workers = crew } };
        foreach (var worker in crew)
            made.Add(worker);
        return made;
    });

    public void Show() => SetVisible(true);

    public void Hide() => SetVisible(false);

    /// <summary>Whoever finds no place stays away.</summary>
    public void AnimateOnSlots(IReadOnlyList<SlotController> slots)
    {
        for (var i = 0; i < _workers.Count; i++)
        {
            // Workers and slots are paired by index. With three workers and two slots the third
            // gets null and is switched off; a slot without a view has the same effect.
            var (worker, place) = (_workers[i], i < slots.Count ? slots[i].view : null);
            worker.IsActive = place is not null;
            if (place is null)
                continue;
            (worker.Transform.Position, worker.Transform.Rotation) = (place.Position, place.Rotation);
            // The place decides the motion: a studio slot picks one through GetAnimation, another
            // base slot gives its fixed name.
            worker.Get<Animator>()?.Play(place switch
            {
                KinetraSlotView studioPlace => studioPlace.GetAnimation(),
                BaseSlotView other => other.animationName,
                _ => "",
            });
        }
    }

    /// <summary>
    /// Only hides the workers; the figures themselves stay in the scene.
    /// </summary>
    public void Dispose() => Hide();

    void SetVisible(bool isVisible)
    {
        foreach (var worker in _workers)
            worker.IsActive = isVisible;
    }
}
