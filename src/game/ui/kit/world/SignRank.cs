namespace Orvanta.Kinetra.UI;

/// <summary>Which of two signs stays where they would overlap: the later in this list.</summary>
public enum SignRank
{
    /// <summary>Floats over the others and displaces none, as confetti does.</summary>
    None,
    Goal,
    Gauge,
    Invitation,
    Work,
    News,
    Film,
}
