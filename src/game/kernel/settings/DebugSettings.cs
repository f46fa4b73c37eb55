/*
 * Registers its two settings objects as ready instances, so consumers resolve the very objects
 * held here: the defaults, unless an initializer has put others in their place.
 */
using Autofac;
using Orvanta.Core.Server;
using Orvanta.Frameworks.Assertion;

namespace Orvanta.Core.Game;

/// <summary>What developers set while they look for a fault.</summary>
public sealed class DebugSettings : Module
{
    public WebCallJsonEngineSettings WebCallEngineSettings { get; init; } = new();

    public AssertionSystemSettings AssertionSystem { get; init; } = new();

    protected override void Load(ContainerBuilder builder)
    {
        builder.RegisterInstance(WebCallEngineSettings);
        builder.RegisterInstance(AssertionSystem);
    }
}
