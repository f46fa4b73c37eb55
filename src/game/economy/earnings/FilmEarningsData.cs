using Orvanta.Kinetra.Modules.Films;

namespace Orvanta.Kinetra.Modules.FilmEarnings;

/// <summary>All that a release tells and pays: how good the film is, who comes to see it, and what that earns.</summary>
public record struct FilmEarningsData
{
    public FilmController film;

    /// <summary>0 to 10.</summary>
    public int criticsNotation;

    public int qualityObjective;
    public int filmQuality;
    public int studioQuality;
    public int maxStudioQuality;
    public int movieWorkersQuality;
    public int maxMovieWorkersQuality;
    public int focusQuality;
    public int maxFocusQuality;
    public int marketSizeObjective;
    public int ticketsFromStudioQuality;
    public int maxTicketsFromStudioQuality;
    public int ticketsFromHype;
    public int maxTicketsFromHype;
    public int ticketsSold;
    public float ticketPrice;

    /// <summary>How many times the tickets' price is paid, thanks to managers and a watched video.</summary>
    public float incomeFactor;

    /// <summary>Money paid at the release.</summary>
    public int instantEarnings;

    /// <summary>Money paid with every balance while the film is a blockbuster.</summary>
    public int longTermEarnings;

    public int ideaPointsEarnings;
}
