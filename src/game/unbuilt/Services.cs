/*
 * Offers two empty Autofac modules, for support and review, that can be loaded but register
 * nothing.
 */
#pragma warning disable IDE0161, IDE0005
using Autofac;
using Orvanta.Kinetra.Modules;
using Orvanta.Kinetra.Modules.Zones;

namespace Orvanta.Kinetra.Modules.Support
{
    public sealed class SupportCoreInstaller : Module;
}

namespace Orvanta.Kinetra.Modules.Review
{
    public sealed class ReviewModuleInstaller : Module;
}
