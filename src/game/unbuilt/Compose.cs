/*
 * Binds the relations services and the film creation menu to proxies that do nothing, by passing
 * their interfaces to UnbuiltInstaller.
 */
#pragma warning disable IDE0161, IDE0005
using Autofac;
using Orvanta.Kinetra.Modules;
using Orvanta.Kinetra.Modules.Zones;

namespace Orvanta.Kinetra.Modules.Relations
{
    public sealed class RelationsGameInstaller() : UnbuiltInstaller(typeof(IRelationsSystem), typeof(IRelationsSystemPersistenceService));
}

namespace Orvanta.Kinetra.UI
{
    /// <summary>
    /// The screen is only kept for reading; the proxy doesn't get it.
    /// </summary>
    public sealed class CreateAFilmMenusInstaller(KinetraInterface screen) : UnbuiltInstaller(typeof(ICreateAFilmMenu)) { public KinetraInterface Screen => screen; }
}
