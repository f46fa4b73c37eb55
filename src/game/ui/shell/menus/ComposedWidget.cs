using Orvanta.Core;

namespace Orvanta.Kinetra.UI;

/// <summary>A piece of a menu that is made of buttons and of smaller pieces, which live as long as it does.</summary>
public abstract class ComposedWidget : BaseWidget
{
    Parts parts = Parts.None;

    /// <summary>What its buttons do.</summary>
    protected virtual IEnumerable<(ButtonBase Button, Action Clicked)> Buttons => [];

    protected virtual IEnumerable<IWidget> Widgets => [];

    protected override void InitializeInternal()
    {
        parts = new Parts(Buttons, Widgets);
        parts.Initialize();
    }

    protected override void DisposeInternal() => parts.Dispose();

    protected override void SubscribeToEventsInternal() => parts.SubscribeToEvents();

    protected override void UnSubscribeToEventsInternal() => parts.UnSubscribeToEvents();

    protected override void TickInternal(float deltaTime) => parts.Tick(deltaTime);
}
