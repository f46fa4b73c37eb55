using Orvanta.Core;

namespace Orvanta.Kinetra.UI;

/// <summary>A piece of a menu that is made of buttons and of smaller pieces, which live as long as it does.</summary>
public abstract class ComposedWidget : BaseWidget
{
    /// <summary>What its buttons do.</summary>
    protected virtual IEnumerable<(ButtonBase Button, Action Clicked)> Buttons => [];

    protected virtual IEnumerable<IWidget> Widgets => [];

    protected override void InitializeInternal()
    {
        foreach (var (button, _) in Buttons)
            button.Initialize();
        foreach (var widget in Widgets)
            widget.Initialize();
    }

    protected override void DisposeInternal()
    {
        foreach (var (button, _) in Buttons)
            button.Dispose();
        foreach (var widget in Widgets)
            widget.Dispose();
    }

    protected override void SubscribeToEventsInternal()
    {
        foreach (var (button, clicked) in Buttons)
            button.onClick += clicked;
        foreach (var widget in Widgets)
            widget.SubscribeToEvents();
    }

    protected override void UnSubscribeToEventsInternal()
    {
        foreach (var (button, clicked) in Buttons)
            button.onClick -= clicked;
        foreach (var widget in Widgets)
            widget.UnSubscribeToEvents();
    }

    protected override void TickInternal(float deltaTime)
    {
        foreach (var widget in Widgets)
            widget.Tick(deltaTime);
    }
}
