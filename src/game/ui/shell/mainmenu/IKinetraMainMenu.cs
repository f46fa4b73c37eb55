namespace Orvanta.Kinetra.UI;

/// <summary>The buttons that lead from the city to everything else.</summary>
public interface IKinetraMainMenu
{
    void RefreshResearchButtonAvailability();
}
