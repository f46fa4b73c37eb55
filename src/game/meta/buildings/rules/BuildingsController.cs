using System.Diagnostics.CodeAnalysis;
using Newtonsoft.Json;
using orvanta.buildings.records;
using orvanta.resources;

namespace orvanta.buildings;

/// <summary>The buildings engine: the rules by which buildings are built and produce, the same in the game and on its server.</summary>
/// <remarks>
/// It reads no clock: set the <see cref="time"/> before an operation. It changes the very records that it was given. A refusal changes
/// nothing and says why in <see cref="lastOperation"/>. So does a success, unless an internal form is told not to record it.
/// </remarks>
public sealed partial class BuildingsController
{
    public readonly Dictionary<string, BuildingStaticModel> buildings_templates = [];
    public readonly Dictionary<string, BuildingDynamicModel> buildings_data = [];

    /// <summary>How many buildings there are of each template, those being created included.</summary>
    public readonly Dictionary<string, int> buildings_type_quantities = [];

    /// <summary>The building whose level limits the number and the levels of all others.</summary>
    public string main_building_id = "MAIN_BUILDING";

    /// <summary>In whole seconds.</summary>
    public int time;

    public ResourcesWarehouse resources = new();
    public BuildingOperationRecord? lastOperation;

    /// <summary>Adds templates, and counts the buildings of each from 0 again.</summary>
    /// <param name="buildingsJson">An array of templates.</param>
    public void Init(string buildingsJson)
    {
        var templates = JsonConvert.DeserializeObject<BuildingStaticModel[]>(buildingsJson) ?? [];
        SetTemplates(templates);
        foreach (var template in templates)
            buildings_type_quantities[template.id] = 0;
    }

    public void Clear()
    {
        ClearData();
        ClearTemplates();
    }

    public void ClearTemplates() => buildings_templates.Clear();

    public void ClearData()
    {
        buildings_data.Clear();
        buildings_type_quantities.Clear();
    }

    public void SetTemplates(IEnumerable<BuildingStaticModel> templates)
    {
        foreach (var template in templates)
            buildings_templates[template.id] = template;
    }

    /// <summary>A building that is already held stays.</summary>
    public void SetData(IEnumerable<BuildingDynamicModel> buildings)
    {
        foreach (var building in buildings)
            if (buildings_data.TryAdd(building.id, building))
                Count(building.templateId, +1);
    }

    public int QuantityOf(string templateId) => buildings_type_quantities.GetValueOrDefault(templateId);

    public BuildingStaticModel? GetTemplate(string id) => buildings_templates.GetValueOrDefault(id);

    public BuildingDynamicModel? GetData(string id) => buildings_data.GetValueOrDefault(id);

    /// <summary>The building still counts toward its template's limit; <see cref="Destroy"/> frees its place.</summary>
    public void RemoveData(string id) => buildings_data.Remove(id);

    public string TemplatesList() => $"[{string.Concat(buildings_templates.Keys.Select(id => id + ","))}]";

    public void UpdateTime(int time) => this.time = time;

    public bool IsValidId(string id) => id.Any(char.IsAsciiLetter);

    public bool IsIdAvailable(string id) => !buildings_data.ContainsKey(id);

    void Count(string templateId, int change) => buildings_type_quantities[templateId] = QuantityOf(templateId) + change;

    /// <summary>Leaves out the buildings whose template is gone.</summary>
    IEnumerable<(BuildingDynamicModel Building, BuildingStaticModel Template)> BuildingsWithTemplates() =>
        from building in buildings_data.Values
        let template = GetTemplate(building.templateId)
        where template != null
        select (building, template);

    // Each of these refuses the running operation when it finds nothing.

    bool TryFind(string id, [NotNullWhen(true)] out BuildingDynamicModel? building, [NotNullWhen(true)] out BuildingStaticModel? template)
    {
        template = null;
        return TryFindBuilding(id, out building) && TryFindTemplate(building.templateId, out template);
    }

    bool TryFindBuilding(string id, [NotNullWhen(true)] out BuildingDynamicModel? building)
    {
        if (buildings_data.TryGetValue(id, out building))
            return true;

        lastOperation = GenerateMissingDataError(id, time);
        return false;
    }

    bool TryFindTemplate(string templateId, [NotNullWhen(true)] out BuildingStaticModel? template)
    {
        if (buildings_templates.TryGetValue(templateId, out template))
            return true;

        lastOperation = GenerateMissingTemplateError(templateId, time);
        return false;
    }
}
