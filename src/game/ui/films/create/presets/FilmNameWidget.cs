/*
 * Lets the player type a title or ask for a random one. It doesn't write to the film: both ways
 * end in an event, and the field shows the result when Refresh reads the film's name again. Build
 * and SetData must run before Refresh. Disposal drops the handlers of both events.
 */
using Orvanta.Core;
using Orvanta.Kinetra.Look;
using Orvanta.Kinetra.Modules.Films;

namespace Orvanta.Kinetra.UI;

/// <summary>The title of a film: the player writes one, or throws the dice.</summary>
public sealed class FilmNameWidget : ComposedWidget
{
    TextField nameInputField = null!;
    ButtonBase randomizerButton = null!;
    Warning unfilledGroup = null!;

    FilmController film = null!;

    public event Action<string>? onNameSet;

    public event Action? onNameRandomize;

    /// <summary>
    /// The lambda looks up onNameRandomize at each click, so handlers added after the button was
    /// wired are called too.
    /// </summary>
    protected override IEnumerable<(ButtonBase, Action)> Buttons => [(randomizerButton, () => onNameRandomize?.Invoke())];

    public UIObject Build() => new Row(20)
    {
        this,
        Text.Strong("UI_CREATEAFILM_NAME", Palette.SecondInk),
        new InputField("NameField", prompt: "UI_CREATEAFILM_NAME_PROMPT") { new WarningFrame().As(out unfilledGroup) }
            .As(out nameInputField).Grow(),
        new IconButton("RandomizerButton", "dice").As(out randomizerButton),
    };

    public void SetData(FilmController film) => this.film = film;

    /// <summary>Every pay day refreshes the menu, which must not wipe out a title that is half written.</summary>
    public void Refresh()
    {
        if (!nameInputField.IsWriting)
            nameInputField.Text = film.Name;
    }

    public Sequence Highlight() => unfilledGroup.Highlight();

    protected override void DisposeInternal()
    {
        base.DisposeInternal();
        (onNameSet, onNameRandomize) = (null, null);
    }

    protected override void SubscribeToEventsInternal()
    {
        base.SubscribeToEventsInternal();
        nameInputField.EditEnded += OnEditEnded;
    }

    protected override void UnSubscribeToEventsInternal()
    {
        base.UnSubscribeToEventsInternal();
        nameInputField.EditEnded -= OnEditEnded;
    }

    /// <summary>
    /// Trimmed, a title of three spaces arrives as an empty string, for which the controller sends
    /// no NAME_SET event.
    /// </summary>
    void OnEditEnded(string name) => onNameSet?.Invoke(name.Trim());
}
