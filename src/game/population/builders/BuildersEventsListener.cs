namespace Orvanta.Kinetra.Modules.Builders;

/// <summary>Nobody has to be told of what builders do: it can be seen.</summary>
public sealed class BuildersEventsListener : IBuildersEventsListener
{
    public void OnBuilderCreated(BuilderController builder) { }

    public void OnBuilderGoToWork(BuilderController builder) { }

    public void OnBuilderGoToRest(BuilderController builder) { }
}
