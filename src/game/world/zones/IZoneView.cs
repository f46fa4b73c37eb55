namespace Orvanta.Zones;

/// <summary>A zone as it is seen in the city.</summary>
public interface IZoneView
{
    string Id { get; }

    string TemplateId { get; }

    /// <summary>The level that a new player finds.</summary>
    int InitialLevel { get; }

    /// <summary>The zone around this one.</summary>
    IZoneView? ParentZoneView { get; }

    /// <summary>The places for people; a place's position in the list is its id.</summary>
    IReadOnlyList<ISlotView>? Slots { get; }

    void Initialize();

    void Dispose();

    void ShowLevel(int level);

    void ShowBuilding();

    void ShowBuildingProgress(float progress);

    void Show();

    void Hide();

    void OnUseStarted();

    void OnUseFinished();

    void SetVisualOverrides(int[]? levels);

    void ClearVisualOverrides();

    void RefreshSlots();
}
