using Orvanta.Core;
using Orvanta.Kinetra.Modules.Films;
using Orvanta.Kinetra.Modules.Stats;
using Orvanta.Kinetra.Modules.Thematics;

namespace Orvanta.Kinetra.UI;

/// <summary>What the critics expect of a film and how many people might see it. Both depend on its genre and theme.</summary>
public sealed class FilmObjectivesWidget
{
    const string Unknown = "?????";

    Label qualityAmountLabel = null!;
    Label marketAmountLabel = null!;

    public static bool AreKnown(FilmController film) => film.Genre != eGenreStat.UNKNOWN && film.MainThematic != eThematicType.UNKNOWN;

    public UIObject Build() => new Row
    {
        new Figure("quality", "UI_CREATEAFILM_QUALITY").Showing(out qualityAmountLabel).Share(),
        new Figure("ticket", "UI_CREATEAFILM_MARKET").Showing(out marketAmountLabel).Share(),
    };

    public void Show(FilmController film) => (qualityAmountLabel.Text, marketAmountLabel.Text) = AreKnown(film)
        ? (film.GetQualityObjective().ToDotSeparated("N0"), film.GetMarketSizeObjective().ToDotSeparated("N0"))
        : (Unknown, Unknown);
}
