using Autofac;

namespace Orvanta.Kinetra.UI;

/// <summary>Binds the overview of campaigns. The cards that launch them belong to the marketing office's menu.</summary>
public sealed class MarketingMenusInstaller(KinetraInterface screen) : Module
{
    protected override void Load(ContainerBuilder builder) => builder.BindMenu<MarketingPopup, MarketingPopupController>(screen);
}
