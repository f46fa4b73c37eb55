namespace Orvanta.Kinetra.Modules.Tutorials;

/// <summary>Finds the tutorials below their object in the scene, and puts the studio's own there when it holds none.</summary>
public sealed class TutorialSettingsProvider(Scenes scenes) : ITutorialSettingsProvider
{
    public const string CONTAINER_NAME = "Tutorials";

    SceneObject Container => field ??= scenes.FindObject(CONTAINER_NAME)
        ?? throw new InvalidOperationException($"The scene has no object named {CONTAINER_NAME}.");

    public ITutorialSetting[] GetTutorials()
    {
        if (Container.Children.Count == 0)
            foreach (var (id, graph) in TutorialGraphs.All)
                Container.Add(KinetraTutorialView.Create(id, graph));
        return [.. Container.GetAllInChildren<ITutorialSetting>(includeInactive: true)];
    }
}
