namespace Orvanta.Kinetra.Modules.VideoBoosters;

/// <summary>Ticks the boosters, and dismisses those that have waited too long for their occasion.</summary>
public interface IVideoBoosterSystem
{
    /// <summary>Oldest first.</summary>
    IReadOnlyList<VideoBoosterController> VideoBoosterControllers { get; }

    void Initialize();

    void Dispose();

    void Tick(float deltaTime);

    VideoBoosterController CreateVideoBooster(string staticModelId);

    /// <summary>It leaves at the end of the next tick.</summary>
    void RemoveVideoBooster(VideoBoosterController controller);
}

public interface IVideoBoosterEventsListener
{
    void OnVideoBoosterAvailable(VideoBoosterController controller);

    void OnVideoBoosterClaimed(VideoBoosterController controller);

    void OnVideoBoosterDismissed(VideoBoosterController controller);
}

public interface IVideoBoosterStaticModelsService
{
    List<string> BoosterIds { get; }

    KinetraVideoBoosterStaticModel? Find(string id);
}

public interface IVideoBoosterModelFactory
{
    KinetraVideoBoosterModel Create(KinetraVideoBoosterStaticModel staticModel);
}

public interface IVideoBoosterControllerFactory
{
    VideoBoosterController Create(KinetraVideoBoosterModel model);
}

public interface IVideoBoosterBonusService
{
    /// <summary>The fraction that comes on top of a reward.</summary>
    float GetVideoBoosterBonus();
}

public interface IVideoBoosterViewProvider
{
    IVideoBoosterView? GetView(string templateId);
}

/// <summary>Shows in the world that a booster is available.</summary>
public interface IVideoBoosterView
{
    void Show();

    void Hide();
}
