/*
 * Describes the role costumes to the visual settings and builds them when a template is asked for
 * by name. Visuals gives each theme a folder and a prefix such as "role_western_",
 * PeopleSkinSubController adds a suffix such as "02_w", and Register takes the joined name apart
 * again. All three have to keep to the same pattern.
 */
using Orvanta.Kinetra.Look;
using Orvanta.Kinetra.Modules.People;
using Orvanta.Kinetra.Modules.Thematics;
using static Orvanta.Kinetra.Modules.People.KinetraVisualSettingsInstaller;

namespace Orvanta.Kinetra.Modules.Actors;

/// <summary>The costumes of each theme, by the place in the cast and for a woman or a man, such as "Roles/role_western_02_w".</summary>
public static class RoleCostumes
{
    const string Folder = "Roles";
    const int Roles = 4;

    public static ThematicsVisualsSettings[] Visuals { get; } =
    [
        .. from thematic in ThematicExtensions.GetAllThematics()
           select new ThematicsVisualsSettings(thematic, Folder, $"role_{thematic.ToString().ToLowerInvariant()}_", Roles),
    ];

    public static void Register(Templates templates, PeopleFigures figures) => templates.RegisterFamily(Folder + "/", name =>
    {
        // The last two parts are number and gender, and all before them is the outfit, so a theme
        // may itself contain underscores. From "western_02_w" come role 2 and "w"; fewer than two
        // parts, or a number that doesn't parse, give null.
        if (name.Split('_') is not [.. var words, var number, var gender] || !int.TryParse(number, out var role))
            return null;
        var outfit = string.Join('_', words);
        if (!Wardrobe.Names.Contains(outfit))
            return null;

        // Seeded with the role number, so a costume of the same name draws the same random
        // sequence each time. Dress draws from it before Create does, and changing that order
        // changes the looks.
        var luck = new Random(role);
        var variant = gender == "w" ? Wardrobe.WithLongHair : 1;
        var costume = figures.Create(outfit, variant, Wardrobe.Dress(outfit, luck), luck, isFeatured: true);
        if (!Wardrobe.HasMakeUp(outfit))
            costume.Add(new SkinMaterialChanger(costume.Get<FigureRenderer>()!));
        return costume;
    });
}
