/*
 * Follows a new player through whole films, from the idea to the premiere, and checks money, gems,
 * reputation and statistics on the way. The Playtester makes the player's moves, while the studio
 * lets time pass, with a patience limit on each wait for a condition. One test makes two films in
 * a row, the other leaves the game and comes back to it.
 */
using Orvanta.Game.Tests.City;
using Orvanta.Kinetra.Modules.Currency;
using Orvanta.Kinetra.Modules.Reputation;
using Orvanta.Kinetra.Modules.Statistics;

namespace Orvanta.Game.Tests.Films;

/// <summary>A new player makes films with nothing but the mouse.</summary>
public sealed class FirstFilmTests : IDisposable
{
    readonly OpenedStudio studio = new();

    /// <summary>
    /// Looks the service up on each read, so after Reopen it asks the game that is running then.
    /// </summary>
    int FilmsReleased => studio.Game.Get<IStatisticsSystem>().GetInt(KinetraStatisticsService.TotalFilmsCountId);

    public void Dispose() => studio.Dispose();

    [Fact]
    public void Two_films_go_from_the_idea_to_the_premiere()
    {
        var player = new Playtester(studio);
        player.ChooseIdea("CLIP", "ACTION", "WESTERN");
        player.SpendFocusPoints("PHOTO", "PHOTO", "PHOTO");
        player.CastFirstContacts();
        // Both are kept because studio.Film will mean the second film later on. Single also
        // demands that exactly one actor was cast.
        var (first, star) = (studio.Film, studio.Film.Actors.Single());
        Assert.InRange(first.model.filmTotalProductionCost, 450, 550);

        studio.PlayUntil(() => star.IsActing && star.Skin.IsShowingRoleSkin, patience: 30);
        Assert.True(first.IsRecording);
        player.SavePicture("first-film");
        studio.PlayUntil(() => first.HasFinishedProduction, patience: 40);

        var before = player.Money;
        player.HoldPremiere();
        // At a cost of 500, the premiere has to bring in more than 1,000.
        Assert.True(player.Money - before > 2 * first.model.filmTotalProductionCost, "The first film has to be worth making.");
        Assert.True(studio.Game.Get<IReputationService>().Amount > 1);
        Assert.Empty(studio.FilmSet.LocalView!.ThematicSetParent.Children);

        // Read after the first premiere, so the difference of one gem below belongs to the second
        // film alone.
        var gems = studio.Game.Get<ICurrencyService>().GemsAmount;
        player.StartFilm(genre: "DRAMA");
        Assert.NotEqual(first.Name, studio.Film.Name);
        player.FinishFilmForGems();
        player.HoldPremiere();
        Assert.Equal((2, gems - 1), (FilmsReleased, studio.Game.Get<ICurrencyService>().GemsAmount));

        // The first crew may still be on its way out while the second film is made, hence the
        // separate wait before the set is checked again.
        studio.PlayUntil(() => first.Crew.All(worker => worker.View is null), patience: 60);
        Assert.Empty(studio.FilmSet.LocalView!.ThematicSetParent.Children);
    }

    [Fact]
    public void A_film_that_is_left_alone_in_a_tall_window_is_ready_when_the_player_comes_back()
    {
        var player = new Playtester(studio, 720, 1280);
        player.StartFilm();
        var title = studio.Film.Name;

        studio.Minimize(TimeSpan.FromMinutes(5));
        player.Click("ContinueButton", secondsAfter: 3);
        Assert.Equal((title, true), (studio.Film.Name, studio.Film.HasFinishedProduction));
        player.Click("LocalButton");
        player.HoldPremiere();

        // Nothing but saved data can carry the release over, so the count of 1 and the empty
        // production list show that it was stored.
        studio.Kill();
        studio.Reopen();
        Assert.Equal((1, 0), (FilmsReleased, studio.Films.FilmsInProduction.Count));
    }
}
