namespace Orvanta.Kinetra.UI;

/// <summary>A stretch of the critics' ten-point scale, with both its ends.</summary>
readonly record struct NotationInterval(int Lowest, int Highest)
{
    public bool Holds(int notation) => notation >= Lowest && notation <= Highest;
}
