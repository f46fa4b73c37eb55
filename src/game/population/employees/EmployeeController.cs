using Orvanta.Kinetra.Modules.FilmResources;
using Orvanta.Kinetra.Modules.People;
using Orvanta.People;

namespace Orvanta.Kinetra.Modules.Employees;

/// <summary>Somebody who works in a building of the studio.</summary>
public class EmployeeController(EmployeeModel model) : PeopleController(model)
{
    public EmployeeModel EmployeeModel { get; } = model;

    public PeopleAssociatedZoneSubController AssociatedZone { get; } = new();

    public PeopleSlotSubController Slot => field ??= new(this);

    protected override void DisposeInternal()
    {
        Slot.FreeCurrentSlot();
        AssociatedZone.FreeZone();
    }
}

public class EmployeeModel(int id, PeopleStaticModel? template) : PeopleModel(id, template)
{
    /// <summary>Which figure of its kind it is; -1 for any.</summary>
    public int VisualId { get; private set; }

    /// <summary>What it helps to produce.</summary>
    public eFilmResourceType FilmResource { get; private set; }

    public void SetVisualId(int id) => VisualId = id;

    public void SetFilmResource(eFilmResourceType resource) => FilmResource = resource;
}
