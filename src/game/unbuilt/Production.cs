/*
 * Binds IFinishFilmPopupController to a proxy that does nothing, and keeps the given screen
 * readable.
 */
#pragma warning disable IDE0161, IDE0005
using Orvanta.Kinetra.Modules;

namespace Orvanta.Kinetra.UI
{
    public sealed class RecordingMenusInstaller(KinetraInterface screen) : UnbuiltInstaller(typeof(IFinishFilmPopupController)) { public KinetraInterface Screen => screen; }
}
