#pragma warning disable IDE0161, IDE0005
using Autofac;
using Orvanta.Kinetra.Modules;
using Orvanta.Kinetra.Modules.Zones;

namespace Orvanta.Kinetra.Modules.Quests
{
    public sealed class QuestsInstaller : Module;

    public sealed class QuestsModuleInstaller() : UnbuiltInstaller(typeof(IKinetraQuestPersistenceService));

    public sealed class QuestsGameInstaller : Module;

    public sealed class KinetraQuestSystemPersistentModel;

    public interface IKinetraQuestPersistenceService : IUnbuiltPersistence<KinetraQuestSystemPersistentModel>;
}

namespace Orvanta.Kinetra.Modules.Tutorials
{
    public sealed class TutorialGameInstaller : Module;

    public sealed class TutorialsPersistentData;
}

namespace Orvanta.Kinetra.Modules.Dialogs
{
    public sealed class DialogGameInstaller() : UnbuiltInstaller(typeof(IDialogService));

    public interface IDialogService : IUnbuilt;
}

namespace Orvanta.Kinetra.Modules.Pointers
{
    public sealed class PointerServiceModuleInstaller : Module;
}

namespace Orvanta.Kinetra.UI
{
    public sealed class GuidanceMenusInstaller(KinetraInterface screen) : UnbuiltInstaller() { public KinetraInterface Screen => screen; }
}
