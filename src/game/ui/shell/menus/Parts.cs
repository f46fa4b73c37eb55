/*
 * Copies an owner's buttons and widgets into arrays once and passes the stages of the owner's life
 * on to them, buttons before widgets. Owners in the shell start with None, whose empty arrays make
 * each call do nothing, and build the real instance when they initialise. Subscribing and
 * unsubscribing must come in pairs, or one click would run its action twice.
 */
using Orvanta.Core;

namespace Orvanta.Kinetra.UI;

/// <summary>What a menu, or a piece of one, is made of: it lives and listens as long as its owner does.</summary>
sealed class Parts(IEnumerable<(ButtonBase Button, Action Clicked)> buttons, IEnumerable<IWidget> widgets)
{
    public static readonly Parts None = new([], []);

    /// <summary>
    /// The stored pairs keep the very delegates that were added; reading the owner's property again
    /// could yield new lambdas, which -= would not match.
    /// </summary>
    readonly (ButtonBase Button, Action Clicked)[] buttons = [.. buttons];
    readonly IWidget[] widgets = [.. widgets];

    public void Initialize()
    {
        foreach (var (button, _) in buttons)
            button.Initialize();
        foreach (var widget in widgets)
            widget.Initialize();
    }

    public void Dispose()
    {
        foreach (var (button, _) in buttons)
            button.Dispose();
        foreach (var widget in widgets)
            widget.Dispose();
    }

    public void SubscribeToEvents()
    {
        foreach (var (button, clicked) in buttons)
            button.onClick += clicked;
        foreach (var widget in widgets)
            widget.SubscribeToEvents();
    }

    public void UnSubscribeToEvents()
    {
        foreach (var (button, clicked) in buttons)
            button.onClick -= clicked;
        foreach (var widget in widgets)
            widget.UnSubscribeToEvents();
    }

    public void Tick(float deltaTime)
    {
        foreach (var widget in widgets)
            widget.Tick(deltaTime);
    }
}
