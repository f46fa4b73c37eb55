using Orvanta.Core;
using Orvanta.Kinetra.Modules.FilmResources;
using Orvanta.Kinetra.Modules.Zones;

namespace Orvanta.Kinetra.UI;

/// <summary>What a building is for. Its pictures and colors are named after it.</summary>
/// <param name="Kind">What menus take it for.</param>
/// <param name="Name">In lower case; workshops are called after what is produced in them.</param>
readonly record struct ZoneTrade(eKinetraZoneType Kind, string Name)
{
    public static ZoneTrade Of(KinetraZoneController zone)
    {
        var type = zone.StaticModel.controllerType;
        var kind = type.ToEnumType<eKinetraZoneType>();
        var name = kind == eKinetraZoneType.RESOURCE ? FindResource(zone) ?? type : type;
        return new(kind, name.ToLowerInvariant());
    }

    /// <summary>What is produced in a workshop or a workplace of it.</summary>
    static string? FindResource(KinetraZoneController zone)
    {
        var producer = zone as IFilmResourceGenerator ?? zone.Hierarchy.Children.OfType<IFilmResourceGenerator>().FirstOrDefault();
        return producer?.ResourceType.ToString();
    }
}
