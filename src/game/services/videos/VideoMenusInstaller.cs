using Autofac;
using Orvanta.Core;

namespace Orvanta.Kinetra.UI;

/// <summary>Binds the screen that plays the videos, the popups that offer them, and their widgets in the main menu.</summary>
public sealed class VideoMenusInstaller(KinetraInterface screen) : Module
{
    protected override void Load(ContainerBuilder builder)
    {
        builder.BindSingle<TrailerProgram>();
        builder.BindMenu<ComingAttractionsMenu, ComingAttractionsMenuController>(screen);
        builder.BindMenu<VideoBoosterPopup, VideoBoosterPopupController>(screen);
        builder.BindMenu<VideoProfitsPopup, VideoProfitsPopupController>(screen);
        builder.BindSingle<VideoBoosterWidget>().ExternallyOwned();
        builder.BindSingle<VideoProfitsWidget>().ExternallyOwned();
    }
}
