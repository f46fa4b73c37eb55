namespace Orvanta.Kinetra.Modules.Films;

public enum eFilmLengthType { UNKNOWN, CLIP, SHORT, REGULAR, LONG, AAA }

/// <summary>What the length of a film decides: its budget, its ambitions and its ticket price.</summary>
public sealed class FilmLengthStaticModel
{
    public eFilmLengthType id;
    public float baseBudget;
    public int maximumFocusPoints;
    public float baseQualityObjective;
    public float baseMarketSize;
    public float maxTicketPrice;
}
