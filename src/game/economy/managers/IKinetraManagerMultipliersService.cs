namespace Orvanta.Kinetra.Modules.Managers;

/// <summary>What the studio's managers add to its business.</summary>
public interface IKinetraManagerMultipliersService
{
    float GetTotalActorPerformanceBonus();

    float GetTotalDirectorPerformanceBonus();
}
