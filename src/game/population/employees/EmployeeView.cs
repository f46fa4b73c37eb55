using Orvanta.Kinetra.Modules.People;

namespace Orvanta.Kinetra.Modules.Employees;

/// <summary>The figure of an employee; those who produce something are dressed for it.</summary>
public sealed class EmployeeView : KinetraPeopleView
{
    public void InitializePrefabLoaderForResource(string resourceName) =>
        UseLoader(VisualPrefabs.CreatePrefabLoaderByResource(type, resourceName, Object));
}
