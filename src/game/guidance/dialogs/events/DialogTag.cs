using Orvanta.Core;

namespace Orvanta.Kinetra.Modules.Dialogs;

/// <summary>Stands on a button, and tells dialogs the button's name when it is clicked.</summary>
public sealed class DialogTag : Component
{
    [Inject]
    IDialogEventService DialogEventService { get; set; } = null!;

    protected override void OnEnable()
    {
        Get<ButtonBase>()?.onClick += OnClicked;
        Get<Button>()?.Clicked += OnClicked;
    }

    protected override void OnDisable()
    {
        Get<ButtonBase>()?.onClick -= OnClicked;
        Get<Button>()?.Clicked -= OnClicked;
    }

    void OnClicked() => DialogEventService.SendEvent(Object.Name);
}
