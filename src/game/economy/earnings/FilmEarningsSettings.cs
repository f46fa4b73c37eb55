namespace Orvanta.Kinetra.Modules.FilmEarnings;

/// <summary>How a film's market turns into money and ideas.</summary>
public sealed class FilmEarningsSettings
{
    /// <summary>The share of the market that good reviews can win.</summary>
    public float qualityCap = .8f;

    /// <summary>The share of the market that hype and famous names can win.</summary>
    public float marketingCap = .2f;

    /// <summary>Added to the factor by which a release gives idea points.</summary>
    public float techPointsMultiplier = 1;

    /// <summary>The part of its takings that a blockbuster earns again with every balance.</summary>
    public float baseLongTermEarningsFactor = .01f;

    public float baseTicketPrice = 50;
}
