/*
 * Registers the employees' services and people with Autofac, in two modules. EmployeesSystem from
 * the first takes the spawn and hiring bonus services that the second binds, so a container needs
 * both to resolve it.
 */
using Autofac;
using Orvanta.Core;
using Orvanta.Kinetra.Modules.People;
using static Orvanta.Kinetra.Modules.People.eKinetraPeopleType;

namespace Orvanta.Kinetra.Modules.Employees;

public sealed class EmployeesModuleInstaller : Module
{
    protected override void Load(ContainerBuilder builder)
    {
        builder.BindSingle<IEmployeesSystem, EmployeesSystem>();
        builder.BindNew<PeopleWageSubController>();
        builder.BindPeople<EmployeeModel, EmployeeController>(
            HQ_EMPLOYEE, LOCAL_EMPLOYEE, RESEARCH_EMPLOYEE, MARKETING_EMPLOYEE, RESOURCE_EMPLOYEE);
        // Bound apart from the other five kinds because its model keeps an assigned film and its
        // controller runs a timed job.
        builder.BindPeople<WarehouseEmployeeModel, WarehouseEmployeeController>(WAREHOUSE_EMPLOYEE);
    }
}

/// <summary>What this studio decides about its employees.</summary>
public sealed class EmployeesGameInstaller : Module
{
    protected override void Load(ContainerBuilder builder)
    {
        builder.BindSingle<KinetraEmployeesEventsListener>();
        builder.BindSingle<IEmployeesHiringBonusService, KinetraEmployeesHiringBonusService>();
        builder.BindSingle<IEmployeesSpawnService, KinetraEmployeesSpawnService>();
    }
}
