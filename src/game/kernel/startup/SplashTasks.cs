using System.Collections;
using Orvanta.Core.Events;
using Orvanta.Kinetra.UI;
using Orvanta.Messaging;

namespace Orvanta.Core;

/// <summary>Shows the start screen and lets it enter the game. From the first frame on it tells the player when he isn't let in.</summary>
public sealed class TaskRefreshSplashScreen : Task
{
    public required StartScreen splashScreen { get; init; }

    public required NewVersionPopup newVersionPopup { get; init; }

    public required LoginErrorPopup errorPopup { get; init; }

    [Inject]
    IMessageBusGlobalSubscriber MessageBus { get; set; } = null!;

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
        splashScreen.Initialize();
        splashScreen.HideInstantly();
        splashScreen.Show();
        splashScreen.GainFocus();
        splashScreen.OnEnterButtonClick();
        Complete();
    }

    void OnLoginError(LoginErrorEvent error)
    {
        switch (error.errorCode)
        {
            case ErrorCodes.None:
                break;
            case ErrorCodes.ClientVersionRequireUpdate:
                newVersionPopup.Open();
                break;
            default:
                errorPopup.SetData(error.errorCode);
                errorPopup.Open();
                break;
        }
    }
}

/// <summary>Takes the start scene down once its screen has faded from the game behind it.</summary>
public sealed class TaskUnloadStartScene : TaskUnloadScene
{
    protected override IEnumerator Prepare()
    {
        if (Engine.Scenes.Find<LoadingScreen>() is not { } splashScreen)
            yield break;
        var isHidden = false;
        splashScreen.Hide().OnComplete(() => isHidden = true);
        yield return Wait.Until(() => isHidden);
    }
}
