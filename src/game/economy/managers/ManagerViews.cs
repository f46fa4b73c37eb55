namespace Orvanta.Kinetra.Modules.Managers;

/// <summary>The figure of one manager in the city.</summary>
public interface IManagerView
{
    string GetId();

    void ShowUnlocked();

    void ShowLocked();
}

/// <summary>The figures of all managers of a city.</summary>
public interface IManagersView
{
    void Initialize();

    void Dispose();

    List<IManagerView> GetManagerViews();
}

/// <param name="id">The manager.</param>
/// <param name="unlockedObject">What is seen once they are hired.</param>
public sealed class ManagerView(string id, SceneObject unlockedObject) : Component, IManagerView
{
    public string GetId() => id;

    public void ShowUnlocked() => unlockedObject.IsActive = true;

    public void ShowLocked() => unlockedObject.IsActive = false;
}

/// <summary>Finds the figures below its own object.</summary>
public sealed class ManagersView : Component, IManagersView
{
    IManagerView[] figures = [];

    public void Initialize() => figures = [.. Object.GetAllInChildren<ManagerView>()];

    public void Dispose() => figures = [];

    public List<IManagerView> GetManagerViews() => [.. figures];
}
