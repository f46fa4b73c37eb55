/*
 * Walks through the film wizard and saves pictures of its steps in a wide and a tall window, once
 * for a new studio and once per language for one that has everything unlocked. Look gathers what
 * SaveWideAndTall reports in the cramped list, and a test ends by expecting that list to be empty.
 * The steps build on one another, so a click that is moved or left out changes the pictures after
 * it.
 */
using Orvanta.Game.Tests.City;
using Orvanta.Game.Tests.Films;
using Orvanta.Kinetra.Modules.Bonus;
using Orvanta.Kinetra.Modules.Currency;
using Orvanta.Kinetra.Modules.Genres;
using Orvanta.Kinetra.Modules.Relations;
using Orvanta.Kinetra.Modules.Thematics;

namespace Orvanta.Game.Tests.UI.Films;

public sealed class CreateAFilmPictureTests : IDisposable
{
    readonly OpenedStudio studio = new();
    readonly Playtester player;
    /// <summary>
    /// Checked at the end and not after each picture, so that one cramped screen does not keep the
    /// later pictures from being saved.
    /// </summary>
    readonly List<string> cramped = [];

    public CreateAFilmPictureTests() => player = new Playtester(studio);

    public void Dispose() => studio.Dispose();

    [Fact]
    public void Every_step_of_the_first_film_can_be_read_in_both_windows()
    {
        player.Click("CreateButton");
        Look("first-empty");
        // The idea is still empty, so Next does not lead on but shows what is missing. The picture
        // follows after .2 seconds.
        player.Click("NextButton", secondsAfter: .2f);
        player.SavePicture("create-first-missing");
        player.Click("RandomizerButton");
        Choose("first", "Length", "CLIP");
        Choose("first", "Genre", "ACTION");
        Choose("first", "Theme", "WESTERN");
        Look("first-idea");
        player.Click("NextButton");
        player.Click("SpreadButton");
        Look("first-focus");
        player.Click("NextButton");
        player.Cast();
        Look("first-cast");
        player.Click("NextButton");
        player.Click("CreateButton");
        Look("first-busy");

        Assert.Empty(cramped);
    }

    [Theory]
    [InlineData("en")]
    [InlineData("es")]
    public void So_can_those_of_a_studio_that_has_everything(string language)
    {
        studio.Game.Engine.Texts.SetLanguage(language);
        GiveEverything();
        player.Click("CreateButton");
        Look(language + "-empty");
        player.Click("RandomizerButton");
        Choose(language, "Length", "AAA");
        Choose(language, "Genre", "THRILLER");
        Choose(language, "Theme", "WEREWOLF");
        Look(language + "-idea");
        player.Click("NextButton");
        player.Click("SpreadButton");
        Look(language + "-focus");

        Assert.Empty(cramped);
    }

    /// <summary>More focus than any film can take, and the money for the longest but not for its departments.</summary>
    void GiveEverything()
    {
        studio.Erect("F01_R_SCRIPT", "F01_R_SCRIPT_BOOTH_01", "F01_R_SOUND", "F01_R_SOUND_BOOTH_01", "F01_R_FX", "F01_R_FX_BOOTH_01");
        // Adds the difference to what the studio has at this moment: with 100,000 in hand it adds
        // 2,000,000.
        studio.Game.Get<ICurrencyService>().AddMoney(2_100_000 - player.Money, "", eCurrencyConcept.HACK);
        studio.Game.Get<BonusRuntimeModel>().FocusPoints.AddBonus("Everything", 50);
        foreach (var genre in studio.Game.Get<IGenresSystem>().Genres.Values)
            genre.UnlockGenre();
        foreach (var theme in studio.Game.Get<IThematicSystem>().Thematics.Values)
            theme.LevelUp();
        var relations = studio.Game.Get<IRelationsSystem>();
        // The locked relations are gathered again in each round, because an unlocked one must not
        // be offered a second time.
        while (relations.CanUnlockMoreRelations())
            relations.UnlockRandomRelation([.. relations.LockedRelations.Values.SelectMany(locked => locked)]);
    }

    /// <summary>
    /// Takes its picture between choosing a card and confirming it, while the choice is still open.
    /// Choose("first", "Length", "CLIP") saves "create-first-length".
    /// </summary>
    void Choose(string picture, string kind, string card)
    {
        player.Click(kind + "Button");
        player.Click("SelectableButton_" + card);
        Look($"{picture}-{kind.ToLowerInvariant()}");
        player.Click("SelectButton");
    }

    void Look(string picture) => cramped.AddRange(player.SaveWideAndTall("create-" + picture));
}
