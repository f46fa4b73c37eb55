using Orvanta.Kinetra.Modules.MovieWorkers;
using Orvanta.Kinetra.Modules.People;
using Orvanta.People;

namespace Orvanta.Kinetra.Modules.Actors;

public sealed class ActorModel(int id, KinetraPeopleStaticModel template) : MovieWorkerModel(id, template)
{
    /// <summary>The actor's place in the cast, from 0.</summary>
    public int Role { get; private set; }

    public void SetRole(int newRole) => Role = newRole;
}

/// <summary>Somebody who stands before the camera, in the costume of a role.</summary>
public sealed class ActorController(ActorModel model) : MovieWorkerController(model)
{
    public ActorModel actorModel { get; } = model;

    public PeopleSkinSubController Skin { get; private set; } = null!;

    public IActorView? ActorView => BaseView as IActorView;

    /// <summary>Before the camera right now.</summary>
    public bool IsActing { get; set; }

    [Inject]
    Func<ActorController, PeopleSkinSubController> CreateSkin { get; set; } = null!;

    protected override void InitializeInternal()
    {
        base.InitializeInternal();
        Skin = CreateSkin(this);
    }

    /// <summary>The figure goes to somebody else next, so the costume must not stay on it.</summary>
    protected override void DisposeViewInternal(IPeopleView? view)
    {
        Skin.DisposeSkin();
        IsActing = false;
    }
}
