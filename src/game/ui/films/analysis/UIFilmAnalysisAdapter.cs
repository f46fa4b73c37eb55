using System.Text.RegularExpressions;
using Orvanta.Core;
using Orvanta.Kinetra.Modules.Currency;
using Orvanta.Kinetra.Modules.FilmAnalysis;
using Orvanta.Kinetra.Modules.Relations;
using Orvanta.Kinetra.Modules.Thematics;

namespace Orvanta.Kinetra.UI;

/// <summary>Analyses and their clues as the menus show them.</summary>
public sealed partial class UIFilmAnalysisAdapter(
    TimeToPremiumCurrencyService timeToGems, IFilmAnalysisSystem analysisSystem, IAssetProvider assets, Localization texts, Random random)
{
    const string RELATION_SETENCE_BASE = "F_ANALYSIS_DESC_";
    const string PROPER_NAME_BASE = "F_ANALYSIS_PROPER_NAME_";
    const string CriticsSheet = "CRITICS";
    const int Variants = 3;

    /// <summary>By the score of the relation.</summary>
    static readonly string[] qualityWords = ["NEUTRAL_", "VGOOD_", "VVGOOD_", "VVVGOOD_"];

    static readonly string[] focusWords = ["GENRE_FOCUS_", "THEME_FOCUS_"];

    public static string GetResourceIconName(RelationModel relation) =>
        SpriteNames.Of("icon_film_resource_", relation.GetRelationResourceType());

    public static string GetGenreIconName(RelationModel relation) => SpriteNames.Of("icon_genre_", relation.GetRelationGenreType());

    public static string GetThematicIconName(RelationModel relation) => SpriteNames.Of("icon_theme_", relation.GetRelationThematicType());

    /// <summary>0 to 3 marks.</summary>
    public static int GetRelationScore(float relationValue) => relationValue switch { 1.5f => 1, 2 => 2, 2.5f => 3, _ => 0 };

    /// <summary>The gems for which the running analysis ends now.</summary>
    public int GetCompleteButtonValue() =>
        timeToGems.GetFinishTimeHardCurrencyPrice((int)MathF.Ceiling(Math.Max(0, analysisSystem.CurrentAnalysis?.RemainingTime ?? 0)));

    public void SetRelationIcons(RelationModel relation, Image firstIcon, Image secondIcon)
    {
        if (!Enum.IsDefined(relation.relationType))
            return;

        var second = relation.relationType == eRelationType.RESOURCE_GENRE ? GetGenreIconName(relation) : GetThematicIconName(relation);
        firstIcon.Sprite = assets.ProvideResourceByName<Sprite>(GetResourceIconName(relation));
        secondIcon.Sprite = assets.ProvideResourceByName<Sprite>(second);
    }

    /// <summary>One of several ways to say how well the two go together.</summary>
    public string GetRandomRelationSentence(RelationModel relation)
    {
        var quality = qualityWords[GetRelationScore(relation.value)];
        var key = RELATION_SETENCE_BASE + quality + random.Pick(focusWords) + random.Next(1, Variants + 1);
        var subject = relation.relationType == eRelationType.RESOURCE_GENRE
            ? texts.NameOf(relation.GetRelationGenreType()).ToLowerInvariant()
            : WriteWithin(relation.GetRelationThematicType());
        var resource = texts.NameOf(relation.GetRelationResourceType()).ToLowerInvariant();
        var sentence = string.Format(texts.Get(key, CriticsSheet), resource, subject);
        return FirstLetters().Replace(sentence, letter => letter.Value.ToUpperInvariant());
    }

    /// <summary>A theme that is called by a proper name has a text of its own for it.</summary>
    string WriteWithin(eThematicType theme)
    {
        var properName = PROPER_NAME_BASE + theme;
        return texts.Has(properName, CriticsSheet) ? texts.Get(properName, CriticsSheet) : texts.NameOf(theme).ToLowerInvariant();
    }

    /// <summary>Names are small within a sentence, and it may begin with one.</summary>
    [GeneratedRegex(@"(?<=(^|[.?!] )[¿¡]?)\p{Ll}")]
    private static partial Regex FirstLetters();
}
