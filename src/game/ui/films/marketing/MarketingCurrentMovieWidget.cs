/*
 * Fills the strip above the campaign cards with one film's title, production cost and hype, and
 * offers a button that asks the listener for another film. Build has to run first because it
 * creates the labels. ZoneMarketingSubsection then calls SetData whenever it shows a film, and
 * Refresh for the figures that may change while that film stays.
 */
using Orvanta.Core;
using Orvanta.Kinetra.Look;
using Orvanta.Kinetra.Modules.Films;

namespace Orvanta.Kinetra.UI;

/// <summary>The film whose campaigns are shown: what it has cost, and the hype that it has so far.</summary>
public sealed class MarketingCurrentMovieWidget : ComposedWidget
{
    const float IconSize = 52;

    Label filmTitleLabel = null!;
    Label moneyRewardLabel = null!;
    Label hypeRewardLabel = null!;
    ButtonBase changeMovieButton = null!;
    FilmController film = null!;
    ZoneMarketingSubsection.IZoneMarketingSubsectionListener listener = null!;

    /// <summary>
    /// The lambda reads the listener field at the click, so the button can be wired before SetData
    /// has supplied one.
    /// </summary>
    protected override IEnumerable<(ButtonBase, Action)> Buttons => [(changeMovieButton, () => listener.OnChangeFilmButtonClicked())];

    public UIObject Build() => new Column(0)
    {
        this,
        new Row(8)
        {
            Text.Head().As(out filmTitleLabel).Share(),
            new Icon("icon_money", IconSize),
            Text.Strong("", Palette.SecondInk).As(out moneyRewardLabel),
            new Icon("icon_hype", IconSize),
            Text.Number().As(out hypeRewardLabel),
            new IconButton("ChangeFilmButton", "swap", size: 72).As(out changeMovieButton),
        },
        Text.Small("UI_MARKETING_HINT").Wrapping(),
    };

    public void SetData(FilmController shown, ZoneMarketingSubsection.IZoneMarketingSubsectionListener sectionListener)
    {
        (film, listener) = (shown, sectionListener);
        filmTitleLabel.Text = film.Name;
    }

    /// <param name="canChange">Whether another film is in production.</param>
    public void Refresh(bool canChange)
    {
        hypeRewardLabel.Text = film.TotalHype.ToDotSeparated("N0");
        moneyRewardLabel.Text = MoneyUtils.ToReadableMoney(film.model.filmTotalProductionCost);
        // ZoneMarketingSubsection passes false when the shown film is the only candidate, since
        // the button would lead back to it.
        changeMovieButton.Object.IsActive = canChange;
    }
}
