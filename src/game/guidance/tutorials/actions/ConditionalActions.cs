using Orvanta.Core;

namespace Orvanta.Kinetra.Modules.Tutorials;

/// <summary>Lets a graph branch: it sends one of two events, either of which may be left out, and finishes.</summary>
public abstract class ConditionalAction : StateAction
{
    public string? yesEvent { get; init; }

    public string? noEvent { get; init; }

    [Inject]
    protected StudioProgress Studio { get; private set; } = null!;

    protected abstract bool Condition();

    protected override void OnEnter()
    {
        SendEvent(Condition() ? yesEvent : noEvent);
        Finish();
    }
}

/// <summary>Yes also for a set without a film.</summary>
public sealed class IsFilmingFinished : ConditionalAction
{
    public required Setting<string> localId { get; init; }

    protected override bool Condition() => Studio.FindUnfinishedFilm(localId.Value) is null;
}

public sealed class IsFilmingInLocal : ConditionalAction
{
    public required Setting<string> localId { get; init; }

    protected override bool Condition() => Studio.FindUnfinishedFilm(localId.Value) is not null;
}

/// <summary>Whether an earlier session has come past a <see cref="CompleteStep"/> of this tutorial.</summary>
public sealed class HasCompletedStep(int step) : ConditionalAction
{
    protected override bool Condition() => ((SceneObject)Machine.Owner!).Get<ITutorialSetting>()!.LastCompletedStep >= step;
}

/// <summary>Asks the studio whatever a graph needs to know.</summary>
public sealed class IsStudio(Func<StudioProgress, bool> question) : ConditionalAction
{
    protected override bool Condition() => question(Studio);
}

/// <summary>Whether no menu is open or about to open.</summary>
public sealed class IsInCity : ConditionalAction
{
    [Inject]
    UISystem UI { get; set; } = null!;

    protected override bool Condition() => UI.TopMostMenu is null;
}
