using System.Collections;
using Orvanta.Core.Events;
using Orvanta.Kinetra.Game;
using Orvanta.Kinetra.UI;
using Orvanta.Messaging;

namespace Orvanta.Core;

/// <summary>Shows the start screen and lets it enter the game. It reports login errors from the first frame on.</summary>
public class TaskRefreshSplashScreen : Task, IStartFailureListener
{
    public required StartScreen splashScreen { get; init; }

    public required NewVersionPopup newVersionPopup { get; init; }

    public required LoginErrorPopup errorPopup { get; init; }

    [Inject]
    IMessageBusGlobalSubscriber MessageBus { get; set; } = null!;

    /// <summary>Once a save has been loaded, it may be what the game fails on.</summary>
    public void OnStartFailed() => MessageBus.Notify(new LoginErrorEvent(0, ErrorCodes.UnexpectedException,
        Engine.Scenes.Find<TaskLoadGame>() is { HasLoadedSave: true } ? StartRemedy.EarlierSave : StartRemedy.None));

    protected override void OnAwake()
    {
        foreach (var popup in (StartPopup[])[newVersionPopup, errorPopup])
        {
            popup.Initialize();
            popup.HideInstantly();
        }
        MessageBus.Subscribe<LoginErrorEvent>(OnLoginError);
    }

    protected override void OnDestroy() => MessageBus.UnSubscribe<LoginErrorEvent>(OnLoginError);

    protected override void DoStart()
    {
        // Still there when the game has started again by itself, after an absence.
        errorPopup.Withdraw();
        splashScreen.Initialize();
        splashScreen.HideInstantly();
        splashScreen.Show();
        splashScreen.GainFocus();
        splashScreen.OnEnterButtonClick();
        Complete();
    }

    /// <summary>The server lets in newer versions of the game only.</summary>
    protected virtual void ForceUpdate() => newVersionPopup.Open();

    void OnLoginError(LoginErrorEvent error)
    {
        if (error.errorCode == ErrorCodes.None)
            return;
        if (error.LockedFile is { } file)
            Engine.Log.Error($"{file} can't be opened: make yourself its owner.");
        // Whatever had locked the input is gone, or will never come to unlock it.
        Engine.Input.Unlock();
        if (error.errorCode == ErrorCodes.ClientVersionRequireUpdate)
        {
            ForceUpdate();
            return;
        }
        errorPopup.SetData(error.errorCode, error.Remedy, error.LockedFile);
        errorPopup.Open();
    }
}

/// <summary>The same for the film studio's own start screen.</summary>
public sealed class TaskKinetraRefreshSplashScreen : TaskRefreshSplashScreen;

/// <summary>Lets the game appear from behind a start screen with advice, and gives it a second for that.</summary>
public sealed class TaskHideSplashScreen : Task
{
    protected override void DoStart() => Run(HideAndComplete());

    IEnumerator HideAndComplete()
    {
        Engine.Scenes.Find<SplashScreen>()?.Hide();
        yield return Wait.Seconds(1);
        Complete();
    }
}

/// <summary>Takes the start scene down. A screen with advice fades first; the studio's own cuts straight to the city.</summary>
public sealed class TaskUnloadStartScene : TaskUnloadScene
{
    protected override IEnumerator Prepare()
    {
        if (Engine.Scenes.Find<SplashScreen>() is not { } splashScreen)
            yield break;
        yield return Wait.Until(() => !splashScreen.IsTransitioning);
        var isHidden = false;
        splashScreen.Hide().OnComplete(() => isHidden = true);
        yield return Wait.Until(() => isHidden);
    }
}
