using System.Numerics;
using Orvanta.Kinetra.Look;
using Orvanta.Kinetra.Modules.Managers;
using Orvanta.Kinetra.Modules.People;

namespace Orvanta.Kinetra.Modules.Cities;

/// <summary>Puts a figure for every manager where the plan wants it. Each looks like its portrait, and is hidden until hired.</summary>
sealed class CityManagers(CityPlan plan, PeopleFigures figures)
{
    public ManagersView AddAll(SceneObject cityView)
    {
        var all = cityView.AddPoint("Managers", Vector3.Zero);
        foreach (var (index, (id, spot)) in plan.managers.Index())
        {
            var face = Casting.OfSprite(id.ToLowerInvariant()) ?? throw new InvalidDataException($"{id} is no id of a manager.");
            var figure = figures.Create("manager", Likeness.VariantOf(face), Likeness.LookOf(face), new Random(index), isFeatured: true);
            figure.IsActive = false;
            all.AddPoint(id, spot).Adding(new ManagerView(id, figure)).Object.Add(figure);
        }
        return all.Adding(new ManagersView());
    }
}
