/*
 * Parses a tutorial's id and uses it as the key to Autofac's index of controller factories, so
 * only the requested controller is made.
 */
using Autofac.Features.Indexed;

namespace Orvanta.Kinetra.Modules.Tutorials;

/// <summary>Makes the controller that is bound under a tutorial's id.</summary>
public sealed class KinetraTutorialControllerFactory(IIndex<eKinetraTutorial, Func<ITutorialView, TutorialController>> controllers)
    : TutorialControllerFactory
{
    public override TutorialController? Create(string tutorialId, ITutorialView view)
    {
        // An id that parses but has no binding, such as None, gives null without a log entry.
        if (Enum.TryParse(tutorialId, out eKinetraTutorial id))
            return controllers.TryGetValue(id, out var create) ? create(view) : null;
        Debug.LogError($"Can't parse {tutorialId} to eKinetraTutorial enum. Aborting.");
        return null;
    }
}
