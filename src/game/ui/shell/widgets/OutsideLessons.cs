using Orvanta.Kinetra.Modules.Tutorials;

namespace Orvanta.Kinetra.UI;

/// <summary>Holds advice that the input lock of a lesson would refuse, and shows it at all other times.</summary>
public sealed class OutsideLessons : Column
{
    public OutsideLessons() : base(0) => Add(new Curtain());

    sealed class Curtain : Component
    {
        [Inject]
        ITutorialsService Tutorials { get; set; } = null!;

        protected override void OnEnable()
        {
            foreach (var advice in Object.Children)
                advice.IsActive = !Tutorials.IsAnyTutorialRunning;
        }
    }
}
