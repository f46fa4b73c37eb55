/*
 * Stands in for video boosters, videos and video profits with services that offer nothing. Some
 * interfaces are bound to the idle proxies of UnbuiltInstaller; the booster service and the
 * profits service are small classes with fixed answers, registered by their own modules.
 */
#pragma warning disable IDE0161, IDE0005
using Autofac;
using Orvanta.Core;
using Orvanta.Kinetra.Modules;
using Orvanta.Kinetra.Modules.Zones;

namespace Orvanta.Kinetra.Modules.VideoBoosters
{
    public sealed class VideoBoosterModuleInstaller() : UnbuiltInstaller(typeof(IVideoBoosterSystem));

    /// <summary>
    /// On the proxy the list comes back as a new, empty List, because Idle turns an interface with
    /// one type argument into a List of it. Callers can loop over it without a null check.
    /// </summary>
    public interface IVideoBoosterSystem : IUnbuilt { IReadOnlyList<VideoBoosterController> VideoBoosterControllers { get; } }

    public abstract class VideoBoosterController { public void Dismiss() { } }

    public interface IFilmVideoBoosterController { int FilmID { get; } }

    /// <summary>
    /// Registered without As, so it is resolved by its class and not by an interface.
    /// </summary>
    public sealed class VideoBoosterGameInstaller : Module { protected override void Load(ContainerBuilder builder) => builder.RegisterType<KinetraVideoBoosterService>(); }

    /// <summary>
    /// The two answers agree: no booster, and therefore a null CurrentBooster.
    /// </summary>
    public sealed class KinetraVideoBoosterService { public bool HasAnyBooster => false; public IVideoBooster? CurrentBooster => null; public void ActivateNewBooster() { } }
}

namespace Orvanta.Kinetra.Modules.Videos
{
    public sealed class VideoModuleInstaller() : UnbuiltInstaller(typeof(IVideoService));

    public sealed class VideoGameInstaller : Module;

    public interface IVideoService : IUnbuilt;
}

namespace Orvanta.Kinetra.Modules.VideoProfits
{
    public sealed class VideoProfitsModuleInstaller() : UnbuiltInstaller(typeof(IVideoProfitsPersistenceService));

    /// <summary>
    /// As binds the interface alone, so asking for NoVideoProfits itself finds nothing here.
    /// </summary>
    public sealed class VideoProfitsGameInstaller : Module { protected override void Load(ContainerBuilder builder) => builder.RegisterType<NoVideoProfits>().As<IVideoProfitsService>(); }

    public sealed class NoVideoProfits : IVideoProfitsService { public bool IsActive => false; public float RemainingTime => 0; public float GetProfitsBonus() => 0; }

    public sealed class VideoProfitsPersistentModel;

    /// <summary>
    /// These methods have no default bodies, so the proxy answers them: generating gives a new
    /// empty model, and loading drops the one it gets.
    /// </summary>
    public interface IVideoProfitsPersistenceService : IUnbuilt { VideoProfitsPersistentModel GeneratePersistentModel(); void LoadPersistentModel(VideoProfitsPersistentModel model); }
}

namespace Orvanta.Kinetra.UI
{
    /// <summary>What the scout panel needs of it. Until there are videos, a click does nothing.</summary>
    public sealed class VideoButton : ButtonBase
    {
        public Label? videoLabel;
        public event Action? onVideoWatched;
        /// <summary>
        /// Without a label the text is dropped.
        /// </summary>
        public void SetVideoLabel(string label) => videoLabel?.Text = label;
        public void SubscribeToEvents() { }
        public void UnSubscribeToEvents() { }
        public void OnVideoFinished() => onVideoWatched?.Invoke();
    }

    public sealed class VideoMenusInstaller(KinetraInterface screen) : UnbuiltInstaller() { public KinetraInterface Screen => screen; }
}
