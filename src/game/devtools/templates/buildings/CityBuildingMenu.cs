/*
 * Lets a user create, build, cancel, finish, boost and collect from buildings, and prints what the
 * building system answers. InitializeInternal prepares the system, the dropdown and the list; a
 * click on a row then sets the selected building, on which most buttons act through WithSelection.
 * Operations that return a code go through Report, whose result decides whether the list or the
 * stats are redrawn. Apart from the buttons, each update advances the system's time, finishes
 * builds that are due and renews the time line.
 */
using orvanta.buildings;

namespace Orvanta.Core;

/// <summary>A sample screen that tries every operation of the <see cref="BuildingSystem"/> by hand, and shows its result codes.</summary>
public sealed partial class CityBuildingMenu : TemplateMenu, IRecyclingListSource, IUpdated
{
    const string NoSelection = "NO BUILDING SELECTED";
    const float RowHeight = 200;

    readonly Template cellTemplate = new("BuildingCell", () => new BuildingCellView().Build());

    RecyclingList buildingsList = null!;
    Dropdown templateDropdown = null!;
    Label timeLeftLabel = null!;
    Label statsLabel = null!;
    Label resultLabel = null!;
    Label resourcesLabel = null!;
    /// <summary>
    /// Null while nothing is selected, as after each initialization or once a new building has been
    /// cancelled.
    /// </summary>
    Building? selectedBuilding;

    [Inject]
    BuildingSystem BuildingSystem { get; set; } = null!;

    [Inject]
    IGameStaticModel StaticModel { get; set; } = null!;

    [Inject]
    UserController UserController { get; set; } = null!;

    public int GetNumberOfCells(RecyclingList scroller) => BuildingSystem.buildings.Count;

    public float GetCellViewSize(RecyclingList scroller, int dataIndex) => RowHeight;

    /// <summary>
    /// Rows are recycled and may still show another building, so name, data and callback are all
    /// set on every call.
    /// </summary>
    public IRecyclingListCell GetCellView(RecyclingList scroller, int dataIndex, int cellIndex)
    {
        var cell = scroller.GetCellView<BuildingCellView>(cellTemplate);
        cell.Object.Name = $"Cell {dataIndex}";
        cell.SetData(BuildingSystem.buildings[dataIndex]);
        cell.SetCallback(SetSelectedBuilding);
        return cell;
    }

    public void SetSelectedBuilding(Building building)
    {
        selectedBuilding = building;
        RefreshStats();
    }

    public void OnCreateButtonClick() => Create(BuildingSystem.Create);

    public void OnCreateInstantlyButtonClick() => Create(BuildingSystem.CreateInstantly);

    public void OnBuildButtonClick() => LevelUp(BuildingSystem.Build);

    public void OnBuildInstantlyButtonClick() => LevelUp(BuildingSystem.BuildInstantly);

    public void OnCancelButtonClick() => WithSelection(building =>
    {
        if (!Report(BuildingSystem.CancelBuild(building.Id)))
            return;
        // A level still below zero means that the building's first build was cancelled. It can't
        // stay selected, and the list is reloaded; RefreshStats then shows that nothing is
        // selected.
        if (building.Level < 0)
        {
            selectedBuilding = null;
            buildingsList.ReloadData();
        }
        RefreshStats();
    });

    public void OnFinishBuildInstantlyButtonClick() => WithSelection(building =>
    {
        if (Report(BuildingSystem.FinishBuildInstantly(building.Id, spendResources: true)))
            RefreshStats();
    });

    /// <summary>
    /// No stats to refresh here: their line doesn't mention the boost, and its time left is
    /// rewritten on every update.
    /// </summary>
    public void OnBoostProductionButtonClick() => WithSelection(building => Report(BuildingSystem.BoostProduction(building.Id)));

    public void OnCollectResourcesButtonClick() => WithSelection(building =>
    {
        // This returns an amount and not a code, so it can't go through Report and has to write
        // the result and refresh the resources itself.
        var amount = BuildingSystem.CollectResources(building.Id);
        resultLabel.Text = $"SUCCESS, resources collected: {amount}, resource id: {building.GetResourceProduced(building.Level)}";
        RefreshResources();
    });

    void IUpdated.Update(float delta)
    {
        // Comes first, so that the checks below work with the current time.
        BuildingSystem.UpdateTime();
        foreach (var building in BuildingSystem.buildings)
        {
            // A building whose build isn't complete yet falls through to the boost check. One that
            // completes now has its boost looked at on the next update.
            if (building.IsBuilding && BuildingSystem.CheckBuildCompletion(building.Id))
                FinishBuild(building);
            else if (building.IsBoosted)
                BuildingSystem.UpdateBoostState(building.Id);
        }
        timeLeftLabel.Text = selectedBuilding is null ? NoSelection : DescribeTimeLeft(selectedBuilding);
    }

    /// <summary>
    /// The order counts: reloading the list asks this menu for the number of buildings, so the
    /// delegate must be set and the system initialized before it.
    /// </summary>
    protected override void InitializeInternal()
    {
        (buildingsList.Delegate, selectedBuilding) = (this, null);
        BuildingSystem.Init();
        templateDropdown.ClearOptions();
        templateDropdown.AddOptions(StaticModel.Buildings);
        buildingsList.ReloadData();
        timeLeftLabel.Text = resultLabel.Text = "";
        RefreshStats();
        RefreshResources();
    }

    /// <summary>
    /// The dropdown's options are the template ids themselves, so its text can be used as one. The
    /// new building isn't selected; its row has to be clicked first.
    /// </summary>
    void Create(Func<string, string, bool, int> create)
    {
        var templateId = templateDropdown.Text;
        if (Report(create(BuildingSystem.GetNewBuildingId(templateId), templateId, true)))
            buildingsList.ReloadData();
    }

    /// <summary>
    /// Hands over the building's present level, not the one to be reached, and that for both the
    /// timed and the instant build.
    /// </summary>
    void LevelUp(Func<string, int, bool, int> build) => WithSelection(building =>
    {
        if (Report(build(building.Id, building.Level, true)))
            RefreshStats();
    });

    /// <summary>
    /// Runs for any building that is due, so the result line can change without a click. The stats
    /// are redrawn only if they show this building.
    /// </summary>
    void FinishBuild(Building building)
    {
        Report(BuildingSystem.FinishBuild(building.Id, spendResources: true));
        if (building == selectedBuilding)
            RefreshStats();
    }

    /// <summary>
    /// Every operation on the selection passes here, so the handlers never get null; without a
    /// selection the result line says so and nothing else happens.
    /// </summary>
    void WithSelection(Action<Building> act)
    {
        if (selectedBuilding is null)
            resultLabel.Text = "ERROR: " + NoSelection;
        else
            act(selectedBuilding);
    }

    /// <summary>Shows an operation's code and, after a success, what the player has left. Returns whether it was one.</summary>
    bool Report(int error)
    {
        RefreshResultLabel(error);
        // BuildingsNone is the code for no error. After any other the resources stay as shown, and
        // the false keeps callers from redrawing list or stats.
        if (error != ErrorCodes.BuildingsNone)
            return false;
        RefreshResources();
        return true;
    }

    string DescribeTimeLeft(Building building)
    {
        // A build leads to the next level, so a building at level 2 is asked for the time of level
        // 3. Without a build or boost the system isn't asked, and the time is 0.
        var build = building.IsBuilding ? BuildingSystem.CalculateBuildRemainingTime(building.Id, building.Level + 1) : 0;
        var boost = building.IsBoosted ? BuildingSystem.CalculateRemainingBoostTime(building.Id) : 0;
        return $"BUILD TIME LEFT: {build}s, BOOST TIME LEFT: {boost}s";
    }

    void RefreshStats() => statsLabel.Text =
        selectedBuilding is { } building ? $"{building.Id}, template: {building.TemplateId}, level: {building.Level}" : NoSelection;

    void RefreshResources() =>
        resourcesLabel.Text = string.Join(", ", StaticModel.Resources.Select(id => $"{id}: {UserController.GetResourceAmount(id)}"));

    void RefreshResultLabel(int error) => resultLabel.Text = error == ErrorCodes.BuildingsNone ? "SUCCESS" : $"ERROR: {error}";
}
