/*
 * Owns the controllers of all themes. Initialize builds one per design and must run before
 * unlocking, finding or loading can reach a theme.
 */
namespace Orvanta.Kinetra.Modules.Thematics;

public sealed class ThematicSystem(IThematicStaticModelsService staticModels, ThematicController.Factory createController) : IThematicSystem
{
    /// <summary>
    /// Keeps the order of insertion, so listing the themes follows the designs.
    /// </summary>
    readonly OrderedDictionary<eThematicType, ThematicController> thematics = [];

    public IReadOnlyDictionary<eThematicType, ThematicController> Thematics => thematics;

    public void Initialize()
    {
        // Without this a second Initialize would throw at Add, which refuses a key that is already
        // there. Two designs of the same type throw as well.
        thematics.Clear();
        foreach (var design in staticModels.Thematics.Values)
        {
            var thematic = createController(new ThematicModel(design));
            thematics.Add(thematic.Type, thematic);
        }
    }

    public void Dispose() => thematics.Clear();

    /// <summary>Themes rise through research, which keeps the time for them.</summary>
    public void Tick(float deltaTime) { }

    public void UnlockThematic(eThematicType thematicType)
    {
        if (thematics.TryGetValue(thematicType, out var thematic))
            thematic.Unlock();
        else
            Debug.LogError($"Could not find thematic {thematicType}");
    }

    public ThematicController? Find(Func<ThematicController, bool> filter) => thematics.Values.FirstOrDefault(filter);
}
