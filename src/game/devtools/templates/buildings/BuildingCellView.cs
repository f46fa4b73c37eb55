/*
 * Shows one building as a clickable line of text and passes a click on to whoever set the
 * callback. The list reuses rows, so the menu has to call SetData and SetCallback each time it
 * hands one out, after Build has created the label.
 */
using orvanta.buildings;
using Orvanta.Kinetra.DevTools;
using Orvanta.Kinetra.UI;

namespace Orvanta.Core;

/// <summary>A row of the <see cref="CityBuildingMenu"/>.</summary>
public sealed class BuildingCellView : Component, IRecyclingListCell
{
    Label text = null!;
    Building? building;
    OnSelectedBuilding? callback;

    public delegate void OnSelectedBuilding(Building building);

    public string cellIdentifier { get; set; } = "";

    public int cellIndex { get; set; }

    public int dataIndex { get; set; }

    public bool active { get; set; }

    public UIObject Build() => PlainControls.ListRow(OnCellViewClick).As(out text).With(this);

    public void SetData(Building shown) => (building, text.Text) = (shown, "Building " + shown.Id);

    public void SetCallback(OnSelectedBuilding onSelected) => callback = onSelected;

    public void OnCellViewClick()
    {
        if (building is not null)
            callback?.Invoke(building);
    }

    /// <summary>
    /// A row that leaves the list forgets its listener, so the callback must be set again before
    /// the next use.
    /// </summary>
    protected override void OnDisable() => callback = null;
}
