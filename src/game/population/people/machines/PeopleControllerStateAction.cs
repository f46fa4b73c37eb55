using Orvanta.Kinetra.Modules.Zones;

namespace Orvanta.Kinetra.Modules.People;

/// <summary>A step that is told whose it is.</summary>
interface IPersonalAction
{
    void SetPerson(KinetraPeopleController person);
}

/// <summary>A step that only people of one kind take.</summary>
public abstract class PeopleControllerStateAction<TPerson> : StateAction, IPersonalAction
    where TPerson : KinetraPeopleController
{
    protected TPerson PeopleController { get; private set; } = null!;

    /// <summary>The building that the person belongs to.</summary>
    protected KinetraZoneController? Zone => PeopleController.AssociatedZone.AssociatedZone as KinetraZoneController;

    void IPersonalAction.SetPerson(KinetraPeopleController person) => PeopleController = (TPerson)person;
}

/// <summary>A step that anybody of the studio may take.</summary>
public abstract class PeopleControllerStateAction : PeopleControllerStateAction<KinetraPeopleController>;

/// <summary>A question; the answer is sent to the person as an event.</summary>
public abstract class ConditionalPeopleControllerAction<TPerson> : PeopleControllerStateAction<TPerson>
    where TPerson : KinetraPeopleController
{
    public string? YesEvent { get; init; }

    public string? NoEvent { get; init; }

    protected abstract bool Condition { get; }

    protected override void OnEnter()
    {
        if ((Condition ? YesEvent : NoEvent) is { } answer)
            PeopleController.SendEvent(answer);
        Finish();
    }
}

public abstract class ConditionalPeopleControllerAction : ConditionalPeopleControllerAction<KinetraPeopleController>;
