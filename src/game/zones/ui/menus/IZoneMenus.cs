using Orvanta.Kinetra.Modules.Zones;

namespace Orvanta.Kinetra.UI;

/// <summary>A menu that speaks of one building.</summary>
public interface IMenuOfZone
{
    /// <summary>None while the menu is closed.</summary>
    KinetraZoneController? ShownZone { get; }
}

/// <summary>Offers to build on an empty lot.</summary>
public interface IBuildMenuController : IMenuOfZone
{
    void Show(KinetraZoneController zone);

    Sequence HideMenu();

    /// <summary>Closes the menu for another one that speaks of the same building: the camera waits there.</summary>
    Sequence GiveWay();
}

/// <summary>Shows a building, its workplaces, and what its next level asks for.</summary>
public interface IZoneMenuController : IMenuOfZone
{
    void Show(KinetraZoneController zone);

    void Refresh();
}

/// <summary>Sells the improvements of a building.</summary>
public interface IImprovementTierMenuController : IMenuOfZone
{
    void SetData(KinetraZoneController zone);
}
