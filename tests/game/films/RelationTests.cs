/*
 * Checks how well film resources suit genres and themes, and how the player learns it. A
 * substituted design with a single resource feeds the relations system, which holds each value in
 * secret until a clue unlocks it. The tests compare the secret and the unlocked side, pass
 * relations through saving and loading, and read the symbols for values from the game's real
 * settings.
 */
using NSubstitute;
using Orvanta.Core;
using Orvanta.Kinetra.Modules.FilmResources;
using Orvanta.Kinetra.Modules.Relations;
using Orvanta.Kinetra.Modules.Stats;
using Orvanta.Kinetra.Modules.Thematics;

namespace Orvanta.Game.Tests.Films;

public sealed class RelationTests
{
    /// <summary>
    /// Relations name both of their sides by plain integers, so the enum values are cast once here.
    /// </summary>
    const int Photo = (int)eFilmResourceType.PHOTO, Drama = (int)eGenreStat.DRAMA, Spy = (int)eThematicType.SPY;

    readonly RelationsSystem relations;

    public RelationTests()
    {
        var designs = Substitute.For<IFilmResourcesStaticModelsService>();
        // The two lists run in parallel: DRAMA gets 0, 1.5 and 2.5, SPY gets 2. The first value
        // that isn't zero counts, so DRAMA ends up with 1.5.
        designs.FilmResources.Returns(new Dictionary<string, FilmResourceStaticModel>
        {
            ["PHOTO"] = new() { genresRelationIds = ["DRAMA", "SPY", "DRAMA", "DRAMA"], qualityMultipliers = [0, 2, 1.5f, 2.5f] },
        });
        relations = new RelationsSystem(new RelationsValuesProvider(designs, Substitute.For<IThematicSystem>()), new Random(1));
        relations.Initialize();
    }

    /// <summary>
    /// The last two rows have no entry in the design; their relations are still found, with the
    /// value 0.
    /// </summary>
    [Theory]
    [InlineData(eRelationType.RESOURCE_GENRE, Photo, Drama, 1.5f)]
    [InlineData(eRelationType.RESOURCE_THEME, Photo, Spy, 2)]
    [InlineData(eRelationType.RESOURCE_THEME, Photo, (int)eThematicType.HELL, 0)]
    [InlineData(eRelationType.RESOURCE_THEME, (int)eFilmResourceType.FX, Spy, 0)]
    public void A_relation_has_its_first_real_value_in_secret(eRelationType type, int first, int second, float value) =>
        Assert.Equal((value, 0), (relations.Find(type, first, second)!.value, relations.FindUnlocked(type, first, second).value));

    [Fact]
    public void Clues_tell_what_is_new_first_and_then_repeat_themselves()
    {
        List<RelationModel> possible = [new(eRelationType.RESOURCE_GENRE, Photo, Drama), new(eRelationType.RESOURCE_THEME, Photo, Spy)];

        // With two candidates, the first two clues must differ; after that nothing is new and the
        // third may repeat either of them.
        Assert.NotEqual(relations.UnlockRandomRelation(possible), relations.UnlockRandomRelation(possible));
        Assert.Contains(relations.UnlockRandomRelation(possible), possible);
        Assert.Null(relations.UnlockRandomRelation([]));

        Assert.Equal((2, 114), (relations.GetUnlockedRelationsCount(), relations.GetLockedRelationsCount()));
        Assert.Equal(2, relations.FindUnlocked(eRelationType.RESOURCE_THEME, Photo, Spy).value);
    }

    [Fact]
    public void What_a_save_holds_twice_or_wrongly_counts_once_or_not_at_all()
    {
        var persistence = new RelationsSystemPersistenceService(relations);
        var known = new RelationPersistentModel { relationType = 2, firstImplied = Photo, secondImplied = Spy };

        // Of four saved entries one survives: the duplicate, the empty entry and the one with the
        // unknown 99 are dropped on loading.
        persistence.LoadPersistentData(new() { relations = [known, known, new(), new() { relationType = 1, firstImplied = 99 }] });

        Assert.Equivalent(known, Assert.Single(persistence.GeneratePersistentData().relations!));
    }

    /// <summary>
    /// 1.4 lies between two steps and gets the symbol of the lower one. Zero reaches none, so
    /// symbol and background are null and the colour is fully transparent.
    /// </summary>
    [Theory]
    [InlineData(0, null, null)]
    [InlineData(.5f, "-", "tab_diagonal_red")]
    [InlineData(1.4f, "+/-", "tab_diagonal_red")]
    [InlineData(2.5f, "+++", "tab_diagonal_green")]
    public void A_value_is_shown_by_the_highest_symbol_that_it_reaches(float value, string? symbol, string? background)
    {
        var settings = ContentFile.Read<RelationSettings>(Path.Combine(DesignData.ContentFolder, "settings", "relations.json"));
        var shown = settings.GetRelationValueSymbol(new RelationModel { value = value });
        Assert.Equal((symbol, background, symbol is not null), (shown.symbol, shown.background, shown.color.Alpha > 0));
    }
}
