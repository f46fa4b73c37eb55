using Orvanta.Core;

namespace Orvanta.Kinetra.Modules.Films;

/// <summary>How many focus points films begin with, and what it costs to divide them among departments.</summary>
public sealed class FilmSettings
{
    public int baseResourceFocusPoints { get; init; }

    /// <summary>Multiplies the price of all units; the first entry is for a studio with one department.</summary>
    public float[] deparmentsMultiplier { get; init; } = [];

    /// <summary>The share of the other departments' units that each has to make as well; the first entry is for one at work.</summary>
    public float[] resourcePointSpreadMultiplier { get; init; } = [0];

    public float GetDepartmentCostMultiplier(int numberOfResources) =>
        numberOfResources >= 1 && numberOfResources <= deparmentsMultiplier.Length ? deparmentsMultiplier[numberOfResources - 1] : 1;

    public float GetResourcePointSpreadMultiplier(int numberOfDepartmens) => resourcePointSpreadMultiplier.AtOrNearest(numberOfDepartmens);
}
