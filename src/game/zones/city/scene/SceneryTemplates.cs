using Orvanta.Kinetra.Look;
using Orvanta.Kinetra.Modules.Thematics;
using static Orvanta.Kinetra.Modules.People.KinetraVisualSettingsInstaller;

namespace Orvanta.Kinetra.Modules.Cities;

/// <summary>What is built up in film sets: the scenery of every theme at each of its levels, and the half-painted walls before.</summary>
public sealed class SceneryTemplates(ModelCatalogue models)
{
    const string Root = "Sceneries/", LevelMark = "_lvl_", Unfinished = "00_building";

    /// <summary>Where the scenery of each theme is found; what belongs to none is the building site.</summary>
    public static ThematicsVisualsSettings[] Visuals { get; } =
    [
        .. from thematic in Enum.GetValues<eThematicType>()
           let name = thematic.ToString().ToLowerInvariant()
           select new ThematicsVisualsSettings(thematic, Root + name, name + LevelMark, SceneryTheme.Levels),
    ];

    /// <summary>Scenery is found as "Sceneries/western/western_lvl_03".</summary>
    public void Register(Templates templates) => templates.RegisterFamily(Root, path =>
        path.Split(LevelMark) is not [var place, var look] ? null
        : look == Unfinished ? Show("building", level: 1)
        : int.TryParse(look, out var level) ? Show(place.Split('/')[0], level)
        : null);

    SceneObject? Show(string theme, int level) => models.Names.Contains("set_" + theme)
        ? new SceneObject { new ModelRenderer { Mesh = models.Get("set_" + theme, level) } }
        : null;
}
