using Orvanta.Kinetra.Modules.People;

namespace Orvanta.Kinetra.Modules.Employees;

/// <summary>Hires and fires the staff of the studio's buildings.</summary>
public interface IEmployeesSystem
{
    /// <param name="employeeIndex">How many the building has already.</param>
    /// <param name="type">Nobody is hired for the unknown one.</param>
    /// <param name="spendHiringCost">Whoever asks for it has seen to it that the money is there.</param>
    EmployeeController? Hire(int employeeIndex, eKinetraPeopleType type, bool spendHiringCost);

    void Fire(EmployeeController? employeeToFire);

    float GetHiringCost(int employeeIndex, eKinetraPeopleType type);

    float GetWageCost(int employeeIndex, eKinetraPeopleType type);
}
