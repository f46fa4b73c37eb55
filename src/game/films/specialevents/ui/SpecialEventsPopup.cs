/*
 * Shows one special event: the film it befell, its texts and one row per possible answer. SetData
 * reads the film and the texts afresh for the event it is given, and hands each row the Listener,
 * so an answer doesn't pass through the popup. The rows are pooled, ticked with the popup and
 * cleared when it is disposed of.
 */
using Orvanta.Kinetra.Modules.Films;
using Orvanta.Kinetra.Modules.SpecialEvents;

namespace Orvanta.Kinetra.UI;

/// <summary>Tells what has happened on the set, and offers the answers. Closing it puts the decision off.</summary>
public sealed partial class SpecialEventsPopup : KinetraMenu
{
    Label _filmTitleLabel = null!;
    Label _eventSubtitleLabel = null!;
    Label _eventDescriptionLabel = null!;
    PosterImage poster = null!;
    PooledRows<SpecialEventOptionWidget> options = null!;

    [Inject]
    IFilmsSystem Films { get; set; } = null!;

    [Inject]
    ISpecialEventsPopupListener Listener { get; set; } = null!;

    [Inject]
    UISpecialEventsAdapter Adapter { get; set; } = null!;

    public void SetData(SpecialEventController specialEvent)
    {
        // The film is looked up by its id among those in production, so the popup can only be
        // filled while the film is still there.
        var (film, eventId) = (Films.FilmsInProduction[specialEvent.Model.FilmId], specialEvent.Model.StaticModel.id);
        _filmTitleLabel.Text = film.Name;
        poster.Poster = film.CreatePoster();
        _eventSubtitleLabel.Text = Adapter.GetSubtitle(eventId);
        _eventDescriptionLabel.Text = Adapter.GetSpecialEventFormattedDescription(film.ID, eventId);
        options.Renew(specialEvent.Model.OptionIds, (row, optionId) => row.SetData(specialEvent, optionId, Listener));
    }

    protected override void TickInternal(float deltaTime)
    {
        base.TickInternal(deltaTime);
        // Only rows now in use are ticked.
        foreach (var option in options.Shown)
            option.Tick(deltaTime);
    }

    protected override void DisposeInternal()
    {
        base.DisposeInternal();
        options.Clear();
    }
}

/// <summary>Carries out what the player answers in the <see cref="SpecialEventsPopup"/>.</summary>
public interface ISpecialEventsPopupListener
{
    void OnOptionSelected(SpecialEventController specialEvent, string optionId);
}
