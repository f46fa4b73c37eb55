/*
 * Plain implementations of the people plug-ins, for a game that needs no kinds of its own. The
 * factories make the basic model and controller, and the pool lends one sort of figure whatever
 * type is asked for.
 */
using Orvanta.Core;

namespace Orvanta.People;

public sealed class PeopleControllerDefaultFactory(Func<PeopleModel, PeopleController> create) : IPeopleControllerFactory
{
    public PeopleController CreateController(PeopleModel model) => create(model);
}

public sealed class PeopleModelDefaultFactory(IPeopleStaticModelsService templates) : IPeopleModelFactory
{
    /// <summary>
    /// A template that the service can't find still gives a model, with a null template;
    /// PeopleController allows for that when it picks the type.
    /// </summary>
    public PeopleModel CreateModel(int id, string templateId) => new(id, templates.FindPeopleStaticModel(templateId));
}

/// <summary>A figure for places where all people look alike.</summary>
public sealed class PeopleDefaultView : PeopleView
{
    public float movementSpeed { get; set; }

    public float rotationSpeed { get; init; }

    public override Animator? Animator => Get<Animator>();

    public override float Speed
    {
        get => movementSpeed;
        // Only stores the value; the animator gets it the next time IsMoving is set.
        set => movementSpeed = value;
    }

    public override float RotationSpeed => rotationSpeed;

    public override void Show() => Object.IsActive = true;

    public override void Hide() => Object.IsActive = false;
}

/// <summary>Lends the same figure to everybody.</summary>
public sealed class PeopleViewsPoolDefaultService(Template viewTemplate, Scenes scenes) : IPeopleViewsPoolService
{
    /// <summary>
    /// The figures live in the lasting scene, and ten are asked for at the start.
    /// </summary>
    readonly ScenePool<PeopleDefaultView> views = new(scenes.Lasting, viewTemplate, initialSize: 10);

    public void Initialize() { }

    public void Dispose() => views.Dispose();

    public IPeopleView Spawn(string peopleType) => views.Spawn();

    public void Despawn(IPeopleView view) => views.Despawn(view);
}
