using Orvanta.Kinetra.Modules.FilmResources;
using Orvanta.Kinetra.Modules.Films;
using Orvanta.Kinetra.Modules.People;

namespace Orvanta.Kinetra.Modules.Employees;

public class EmployeeModel(int id, KinetraPeopleStaticModel template) : KinetraPeopleModel(id, template)
{
    public const int RandomVisual = -1;

    /// <summary>The number of the employee's look, or <see cref="RandomVisual"/>.</summary>
    public int VisualId { get; private set; }

    /// <summary>What the employee produces, if anything.</summary>
    public eFilmResourceType FilmResource { get; private set; }

    public void SetVisualId(int id) => VisualId = id;

    public void SetFilmResource(eFilmResourceType resource) => FilmResource = resource;
}

public sealed class WarehouseEmployeeModel(int id, KinetraPeopleStaticModel template) : EmployeeModel(id, template)
{
    /// <summary>The film whose set the employee builds.</summary>
    public int assignedFilm { get; set; } = FilmModel.NoFilm;
}
