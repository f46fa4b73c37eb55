using Autofac;

namespace orvanta.gameeditor;

/// <summary>Binds the measures of the <see cref="GameEditor"/>.</summary>
public sealed class DIGameEditorInstaller(GameEditorSettings settings) : Module
{
    protected override void Load(ContainerBuilder builder) => builder.RegisterInstance(settings);
}
