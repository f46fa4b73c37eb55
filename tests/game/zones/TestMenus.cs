using Orvanta.Kinetra.Modules.Zones;
using Orvanta.Kinetra.UI;

namespace Orvanta.Game.Tests.Zones;

/// <summary>A menu of a building that shows nothing but which building it is.</summary>
sealed class TestMenu(Tweens tweens) : IBuildMenuController, IZoneMenuController, IImprovementTierMenuController
{
    public KinetraZoneController? ShownZone { get; private set; }

    public int Refreshed { get; private set; }

    public void Show(KinetraZoneController zone) => ShownZone = zone;

    public void SetData(KinetraZoneController zone) => Refreshed++;

    public void Refresh() => Refreshed++;

    public Sequence HideMenu() => tweens.Sequence().AppendInterval(.1).Append(() => ShownZone = null);

    public Sequence GiveWay() => HideMenu();
}

/// <summary>Opens and closes a frame after it was asked to.</summary>
sealed class TestLoadingPopup(Tweens tweens) : ILoadingPopupController
{
    public bool IsOpen { get; private set; }

    public Sequence Show(string? message, Action? onOpen)
    {
        IsOpen = true;
        return tweens.Sequence().Append(() => onOpen?.Invoke());
    }

    public Sequence Hide() => tweens.Sequence().Append(() => IsOpen = false);
}
