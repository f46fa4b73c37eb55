using Autofac;
using Orvanta.Core;

namespace Orvanta.Kinetra.UI;

/// <summary>Binds what the player sees of films while they are shot.</summary>
public sealed class RecordingMenusInstaller(KinetraInterface screen) : Module
{
    protected override void Load(ContainerBuilder builder)
    {
        builder.BindMenu<FinishFilmPopup, FinishFilmPopupController>(screen);
        builder.BindSingle<IRecordingWidget, RecordingWidget>().ExternallyOwned();
    }
}
