/*
 * Builds the figures of actors and directors and lists the looks and skin colours they can have.
 * Register ties the folder to a builder that finds a face for a look's name through Casting, then
 * makes a dressed figure that carries its gender and skin colour. FacesOf reaches the same faces
 * by type and rarity, so both must spell a look's name alike.
 */
using Orvanta.Kinetra.Look;
using Orvanta.Kinetra.Modules.People;
using Orvanta.Kinetra.Modules.Stats;
using static Orvanta.Kinetra.Modules.People.KinetraVisualSettingsInstaller;

namespace Orvanta.Kinetra.Modules.MovieWorkers;

/// <summary>The everyday looks of directors and actors, such as "MovieWorkers/actor_beginner_03", each made after its portrait.</summary>
public static class MovieWorkerFigures
{
    const string Folder = "MovieWorkers";
    const int LooksOfEach = 299;

    public static MovieWorkerVisualsSetting[] Visuals { get; } =
    [
        .. from type in new[] { eKinetraPeopleType.ACTOR, eKinetraPeopleType.DIRECTOR }
           from rarity in Enum.GetValues<eRarityStat>()
           select new MovieWorkerVisualsSetting(type, rarity, Folder, KinetraPeopleNameService.LooksOf(type, rarity), LooksOfEach),
    ];

    public static SkinColorMaterialSetting[] Skins { get; } =
        [.. Enum.GetValues<SkinTone>().Select(tone => new SkinColorMaterialSetting(ColorOf(tone), Likeness.SkinOf(tone)))];

    public static void Register(Templates templates, PeopleFigures figures) => templates.RegisterFamily(Folder + "/", name =>
    {
        var numberAt = name.LastIndexOf('_') + 1;
        // The number is written back without leading zeros, so "actor_beginner_03" is looked up as
        // "actor_beginner_3", the form that FacesOf uses. A name without a number at its end, or
        // without a face, gives null.
        if (!int.TryParse(name[numberAt..], out var number) || Casting.OfSprite(name[..numberAt] + number) is not { } face)
            return null;
        // The look's number is the seed, so a look starts from the same random sequence each time
        // it is made.
        var figure = figures.Create(OutfitOf(name), Likeness.VariantOf(face), Likeness.LookOf(face), new Random(number), isFeatured: true);
        figure.Add(new MovieWorkerVisualData(face.IsWoman ? eKinetraPeopleGender.FEMALE : eKinetraPeopleGender.MALE, ColorOf(face.Skin)));
        return figure;
    });

    /// <summary>The face of every look that such people can have. The first one has the number 1.</summary>
    public static Face[] FacesOf(eKinetraPeopleType type, eRarityStat rarity)
    {
        var looks = KinetraPeopleNameService.LooksOf(type, rarity);
        return [.. Enumerable.Range(1, LooksOfEach).Select(number => Casting.OfSprite($"{looks}_{number}")!)];
    }

    static string OutfitOf(string name) =>
        name.StartsWith("director", StringComparison.Ordinal) ? "director" : name.Contains("_super_star") ? "star" : "actor";

    /// <summary>
    /// Counts on from WHITE, so both enums must keep their shades in the same order without gaps.
    /// </summary>
    static eKinetraPeopleSkinColor ColorOf(SkinTone tone) => eKinetraPeopleSkinColor.WHITE + (int)tone;
}
