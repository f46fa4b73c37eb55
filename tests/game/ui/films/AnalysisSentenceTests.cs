/*
 * Checks the wording of the random sentences that describe how well a genre or theme suits a film
 * resource. Write opens a studio, sets the language and draws sentences from the adapter for the
 * given relations, and the tests then search the resulting texts for patterns or names. As the
 * sentences are drawn at random, a fault in a rare one may not show in a single run.
 */
using System.Text.RegularExpressions;
using Orvanta.Game.Tests.City;
using Orvanta.Kinetra.Modules.FilmResources;
using Orvanta.Kinetra.Modules.Relations;
using Orvanta.Kinetra.Modules.Stats;
using Orvanta.Kinetra.Modules.Thematics;
using Orvanta.Kinetra.UI;

namespace Orvanta.Game.Tests.UI.Films;

public sealed class AnalysisSentenceTests
{
    /// <summary>
    /// Four values times two relations give eight models. WESTERN is left out because "Wild West"
    /// has a capital after a space, which the pattern for capitals rejects.
    /// </summary>
    static readonly RelationModel[] relations =
    [
        .. new[] { 1, 1.5f, 2, 2.5f }.SelectMany(value => new RelationModel[]
        {
            new(eRelationType.RESOURCE_GENRE, (int)eFilmResourceType.PHOTO, (int)eGenreStat.THRILLER, value),
            new(eRelationType.RESOURCE_THEME, (int)eFilmResourceType.PHOTO, (int)eThematicType.GHOST, value),
        }),
    ];

    /// <summary>
    /// The pattern finds a small letter at the start or after a full stop, question or exclamation
    /// mark, even behind ¿ or ¡, and a capital that follows a letter or comma and a space. "a
    /// Thriller" would fail through its "a T".
    /// </summary>
    [Theory]
    [InlineData("EN")]
    [InlineData("ES")]
    public void What_an_analysis_names_is_written_large_only_where_a_sentence_begins(string language) =>
        Assert.All(Write(language), sentence => Assert.DoesNotMatch(new Regex(@"^[¿¡]?\p{Ll}|[.?!] [¿¡]?\p{Ll}|[\p{L},] \p{Lu}"), sentence));

    /// <summary>The sentences are drawn for genres and themes alike.</summary>
    [Fact]
    public void No_sentence_speaks_of_ghosts_films() => Assert.DoesNotContain(Write("EN"), sentence => sentence.Contains("hosts films"));

    [Theory]
    [InlineData("EN", "Wild West")]
    [InlineData("ES", "Salvaje Oeste")]
    public void A_proper_name_stays_one_within_a_sentence(string language, string name) => Assert.All(
        Write(language, new RelationModel(eRelationType.RESOURCE_THEME, (int)eFilmResourceType.PHOTO, (int)eThematicType.WESTERN, 2)),
        sentence => Assert.Contains(name, sentence));

    static List<string> Write(string language) => Write(language, relations);

    static List<string> Write(string language, params RelationModel[] relations)
    {
        using var studio = new OpenedStudio();
        studio.Game.Engine.Texts.SetLanguage(language);
        var adapter = studio.Game.Get<UIFilmAnalysisAdapter>();
        // Fifty draws per relation make 400 sentences for the shared list. The spread fills the
        // list before the studio is disposed.
        return [.. relations.SelectMany(relation => Enumerable.Range(0, 50).Select(_ => adapter.GetRandomRelationSentence(relation)))];
    }
}
