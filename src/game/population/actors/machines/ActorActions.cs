using Orvanta.Kinetra.Modules.Films;
using Orvanta.Kinetra.Modules.Zones;
using Orvanta.People;

namespace Orvanta.Kinetra.Modules.Actors;

public sealed class ShowActorCommonSkin : ActorControllerAction
{
    protected override void OnEnter()
    {
        PeopleController.Skin.ShowCommonSkin();
        Finish();
    }
}

public sealed class ShowActorRoleSkin : ActorControllerAction
{
    protected override void OnEnter()
    {
        PeopleController.Skin.ShowRoleSkin();
        Finish();
    }
}

/// <summary>Plays one take at the actor's place before the camera, of whatever fits the film's genre.</summary>
public sealed class PlayActorSlotAnimation : ActorControllerAction, IPeopleAnimationEventsListener
{
    public const string FinishedEvent = "ANIMATION_FINISHED";

    /// <summary>Seconds after which a take is cut. Some motions never end, and one that the figure doesn't know never begins.</summary>
    const float LongestTake = 8;

    /// <summary>Null unless a take is waited for.</summary>
    float? secondsLeft;

    /// <summary>Keeps the state, and sends <see cref="FinishedEvent"/> when the take is over.</summary>
    public bool waitForAnimationFinishedEvent { get; init; }

    [Inject]
    IFilmsSystem Films { get; set; } = null!;

    [Inject]
    IActorAnimationsService Animations { get; set; } = null!;

    void IPeopleAnimationEventsListener.OnAnimationFinished()
    {
        if (secondsLeft is not null)
            End();
    }

    protected override void OnEnter()
    {
        if (PeopleController.Slot.CurrentLockedSlot?.view is not ActorSlotView place)
        {
            End();
            return;
        }
        if (!Films.FilmsInProduction.TryGetValue(PeopleController.actorModel.CurrentFilmID, out var film))
        {
            Finish();
            return;
        }

        Animations.PlayActorAnimation(PeopleController, place.GetSlotAnimationsForGenre(film.Genre), this);
        PeopleController.BaseView?.Rotation = place.Rotation;
        if (waitForAnimationFinishedEvent)
            secondsLeft = LongestTake;
        else
            Finish();
    }

    protected override void OnUpdate(float delta)
    {
        secondsLeft -= delta;
        if (secondsLeft <= 0)
            End();
    }

    protected override void OnExit() => secondsLeft = null;

    void End()
    {
        secondsLeft = null;
        if (waitForAnimationFinishedEvent)
            PeopleController.SendEvent(FinishedEvent);
        else
            Finish();
    }
}
