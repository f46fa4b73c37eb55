/*
 * Owns the list of live boosters: creates them by id, ticks them and disposes of them. Ticks,
 * dismissals and removals run as three passes, the last two from queues, so the main list isn't
 * shortened while it is walked. RemoveVideoBooster therefore only queues, and the booster stays
 * listed until a tick ends.
 */
namespace Orvanta.Kinetra.Modules.VideoBoosters;

/// <inheritdoc/>
public sealed class VideoBoosterSystem(
    IVideoBoosterControllerFactory controllerFactory,
    IVideoBoosterModelFactory modelFactory,
    IVideoBoosterViewProvider viewProvider,
    IVideoBoosterStaticModelsService staticModels) : IVideoBoosterSystem
{
    readonly List<VideoBoosterController> controllers = [];
    readonly List<VideoBoosterController> toDismiss = [];
    readonly List<VideoBoosterController> toRemove = [];

    public IReadOnlyList<VideoBoosterController> VideoBoosterControllers => controllers;

    public void Initialize() => Clear();

    public void Dispose()
    {
        controllers.ForEach(controller => controller.Dispose());
        Clear();
    }

    public void Tick(float deltaTime)
    {
        // A booster may be replaced during its own tick; its successor is appended, and waits for the next one.
        for (int i = 0, count = controllers.Count; i < count; i++)
        {
            var controller = controllers[i];
            controller.Tick(deltaTime);
            // Drops a booster that still waits long after its delay: with a Delay of 60 and a
            // maxInactiveTime of 30, from 90 seconds on.
            if (controller.Model.status == VideoBoosterModel.eStatus.NONE && controller.Model.NeedsAutoDismiss())
                toDismiss.Add(controller);
        }

        toDismiss.ForEach(controller => controller.Dismiss());
        toDismiss.Clear();
        // Removals requested during the ticks and dismissals above are carried out in this same
        // tick.
        foreach (var controller in toRemove)
        {
            controller.Dispose();
            controllers.Remove(controller);
        }
        toRemove.Clear();
    }

    public VideoBoosterController CreateVideoBooster(string staticModelId)
    {
        var design = staticModels.Find(staticModelId) ?? throw new ArgumentException($"There is no video booster {staticModelId}.");
        var controller = controllerFactory.Create(modelFactory.Create(design));
        controller.Initialize();
        controller.BindView(viewProvider.GetView(design.id));
        controllers.Add(controller);
        return controller;
    }

    public void RemoveVideoBooster(VideoBoosterController controller) => toRemove.Add(controller);

    void Clear()
    {
        controllers.Clear();
        toDismiss.Clear();
        toRemove.Clear();
    }
}
