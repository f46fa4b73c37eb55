namespace Orvanta.Kinetra.Modules.FilmRelease;

/// <summary>What a film's quality is made of. Each cap is the share of the quality objective that its part can reach.</summary>
public sealed class FilmReleaseSettings
{
    /// <summary>Quality points that every studio has.</summary>
    public int studioQualityBaseValue = 1;

    public float studioQualityCap = .2f;
    public float movieWorkersQualityCap = .3f;
    public float focusPointsDistributionCap = .5f;

    /// <summary>Quality points for a focus point, before it counts how well its department suits the film.</summary>
    public float filmResourceBasePointValue = 100;
}
