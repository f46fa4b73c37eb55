using Orvanta.Kinetra.Modules.People;

namespace Orvanta.Kinetra.Modules.Employees;

/// <summary>What the price of hiring employees is multiplied by.</summary>
public interface IEmployeesHiringBonusService
{
    float GetEmployeeHiringBonus(eKinetraPeopleType type);
}

/// <summary>Nothing makes employees of this studio cheaper.</summary>
public sealed class KinetraEmployeesHiringBonusService : IEmployeesHiringBonusService
{
    public float GetEmployeeHiringBonus(eKinetraPeopleType type) => 1;
}
