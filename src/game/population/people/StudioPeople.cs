/*
 * Joins each kind of people to its outfits, paces, pool and state machine. Visuals and Pools are
 * both built from the employees table, so a kind of employee added there gets clothes and a pool
 * alike. The visuals only name outfits in a folder; Register adds the templates that answer to
 * such names. The pools' templates call the Create methods, which put a view and a state machine
 * on one object.
 */
using Orvanta.Kinetra.Look;
using Orvanta.Kinetra.Modules.Actors;
using Orvanta.Kinetra.Modules.Cities;
using Orvanta.Kinetra.Modules.Employees;
using Orvanta.Kinetra.Modules.FilmResources;
using Orvanta.Kinetra.Modules.MovieWorkers;
using Orvanta.Kinetra.Modules.Visitors;
using static Orvanta.Kinetra.Modules.People.eKinetraPeopleType;

namespace Orvanta.Kinetra.Modules.People;

/// <summary>Who is who in this studio: what each kind of people wears, how fast it goes, and how many are expected.</summary>
public static class StudioPeople
{
    /// <summary>
    /// The number at the end of a template's name seeds the random choice of size and colors in
    /// PeopleFigures, so the same number gives the same look again.
    /// </summary>
    const int LooksOfEach = 12;

    /// <summary>
    /// Has to stand above Visuals and Pools: static initializers run from top to bottom, and both
    /// read this table while they are being built.
    /// </summary>
    static readonly (eKinetraPeopleType Type, int Expected)[] employees =
    [
        (HQ_EMPLOYEE, 1), (LOCAL_EMPLOYEE, 2), (WAREHOUSE_EMPLOYEE, 1),
        (RESEARCH_EMPLOYEE, 1), (MARKETING_EMPLOYEE, 1), (RESOURCE_EMPLOYEE, 4),
    ];

    /// <summary>
    /// Each trade names an outfit, so PHOTO becomes "photo_employee". The wardrobe has to know that
    /// name, or PeopleFigures returns no figure for it.
    /// </summary>
    static readonly eFilmResourceType[] trades =
        [eFilmResourceType.PHOTO, eFilmResourceType.SOUND, eFilmResourceType.SCRIPT, eFilmResourceType.FX];

    /// <summary>
    /// One list shared by the views of all the Create methods, so a change to it reaches all of
    /// them. A walk type without an entry here would fall back to the view's movementSpeed and its
    /// usual rotation speed.
    /// </summary>
    static readonly List<PeopleWalkModel> paces =
        [new(ePeopleWalkType.NORMAL, 1.8f, 450), new(ePeopleWalkType.RUN, 3.4f, 540), new(ePeopleWalkType.SET_TROLLEY, 1.3f, 300)];

    public static KinetraVisualSettingsInstaller Visuals { get; } = new()
    {
        peopleVisuals =
        [
            .. from employee in employees
               select new KinetraVisualSettingsInstaller.PeopleVisualsSetting(
                   employee.Type, PeopleFigures.Folder, OutfitOf(employee.Type), LooksOfEach),
            new(VISITOR, PeopleFigures.Folder, OutfitOf(VISITOR), LooksOfEach),
        ],
        resourcesEmployeesVisuals =
        [
            .. from resource in trades
               select new KinetraVisualSettingsInstaller.ResourceEmployeeVisualsSetting(
                   resource, PeopleFigures.Folder, resource.ToString().ToLowerInvariant() + "_employee", LooksOfEach),
        ],
        movieWorkerVisuals = MovieWorkerFigures.Visuals,
        thematicRoleVisuals = RoleCostumes.Visuals,
        skinMaterials = MovieWorkerFigures.Skins,
        thematicSetsVisuals = SceneryTemplates.Visuals,
    };

    /// <summary>
    /// Together with the employees, the three kinds added by hand cover all but UNKNOWN. A kind
    /// left out would only be logged by the pool service, and Spawn would return null for it.
    /// </summary>
    public static KinetraPeopleViewsPoolService.Settings Pools { get; } = new()
    {
        poolsSetup =
        [
            .. from employee in employees
               select new KinetraPeopleViewsPoolService.PoolSetup(
                   employee.Type, new Template(employee.Type.ToString(), () => CreateEmployee(employee.Type)), employee.Expected),
            new(ACTOR, new Template(nameof(ACTOR), CreateActor), 1),
            new(DIRECTOR, new Template(nameof(DIRECTOR), CreateDirector), 1),
            new(VISITOR, new Template(nameof(VISITOR), CreateVisitor), 0),
        ],
    };

    /// <summary>Adds everything that figures are made of to an engine's templates.</summary>
    public static void Register(Templates templates, ModelCatalogue models)
    {
        var figures = new PeopleFigures(models);
        figures.Register(templates);
        MovieWorkerFigures.Register(templates, figures);
        RoleCostumes.Register(templates, figures);
        EmployeeMachines.Register(templates);
        DirectorMachines.Register(templates);
        ActorMachines.Register(templates);
        VisitorMachines.Register(templates);
    }

    static SceneObject CreateActor() => new() { new ActorView { type = ACTOR, walkModels = paces }, ActorMachines.Create() };

    static SceneObject CreateDirector() => new() { new MovieWorkerView { type = DIRECTOR, walkModels = paces }, DirectorMachines.Create() };

    static SceneObject CreateVisitor() => new() { new VisitorPeopleView { type = VISITOR, walkModels = paces }, VisitorMachines.Create() };

    /// <summary>
    /// The type set on the view is the key by which Despawn finds the pool again, so it has to
    /// equal the type of the pool's setup.
    /// </summary>
    static SceneObject CreateEmployee(eKinetraPeopleType type) => new()
    {
        new EmployeeView { type = type, walkModels = paces },
        EmployeeMachines.Create(type),
    };

    /// <summary>Employees without a trade of their own dress like the head office.</summary>
    static string OutfitOf(eKinetraPeopleType type) =>
        type == RESOURCE_EMPLOYEE ? OutfitOf(HQ_EMPLOYEE) : type.ToString().ToLowerInvariant();
}
