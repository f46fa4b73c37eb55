using System.Text.RegularExpressions;
using Orvanta.Game.Tests.City;
using Orvanta.Kinetra.Modules.FilmResources;
using Orvanta.Kinetra.Modules.Relations;
using Orvanta.Kinetra.Modules.Stats;
using Orvanta.Kinetra.UI;

namespace Orvanta.Game.Tests.UI.Films;

public sealed class AnalysisSentenceTests
{
    [Theory]
    [InlineData("EN")]
    [InlineData("ES")]
    public void What_an_analysis_names_is_written_large_only_where_a_sentence_begins(string language)
    {
        using var studio = new OpenedStudio();
        studio.Game.Engine.Texts.SetLanguage(language);
        var adapter = studio.Game.Get<UIFilmAnalysisAdapter>();
        foreach (var value in (float[])[1, 1.5f, 2, 2.5f])
            for (var i = 0; i < 50; i++)
            {
                var relation = new RelationModel(
                    eRelationType.RESOURCE_GENRE, (int)eFilmResourceType.PHOTO, (int)eGenreStat.THRILLER, value);
                Assert.DoesNotMatch(
                    new Regex(@"^[¿¡]?\p{Ll}|[.?!] [¿¡]?\p{Ll}|[\p{L},] \p{Lu}"), adapter.GetRandomRelationSentence(relation));
            }
    }
}
