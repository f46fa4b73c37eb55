/*
 * Races a gem payment against the natural end of the work it was to shorten. Begin starts one kind
 * of work and hands back two delegates without running them: one pays to finish, the other ends
 * the work directly. The test runs the first, waits until the server has taken the gems, and only
 * then runs the second, so the payment finds nothing left to finish.
 */
using Orvanta.Game.Tests.Economy;
using Orvanta.Game.Tests.Films;
using Orvanta.Game.Tests.Services;
using Orvanta.Kinetra.Modules.FilmAnalysis;
using Orvanta.Kinetra.Modules.Films;
using Orvanta.Kinetra.Modules.Zones;
using Orvanta.Kinetra.UI;

namespace Orvanta.Game.Tests.City;

/// <summary>What gems were to finish has come to its end by itself while the payment was on its way.</summary>
public sealed class OvertakenPaymentTests : IDisposable
{
    const string Payment = "User/UsePremium";

    readonly OpenedStudio studio = new();
    readonly Playtester player;

    public OvertakenPaymentTests() => player = new Playtester(studio);

    public enum Work { Film, Building, Research, Analysis, Campaign }

    public void Dispose() => studio.Dispose();

    [Theory]
    [InlineData(Work.Film)]
    [InlineData(Work.Building)]
    [InlineData(Work.Research)]
    [InlineData(Work.Analysis)]
    [InlineData(Work.Campaign)]
    public void The_gems_come_back_once_and_nothing_is_logged(Work work)
    {
        // Read before Begin, so starting the work must itself leave the gem balance unchanged, or
        // the comparison at the end fails.
        var gems = studio.Server.Gems;
        var (finishNow, end) = Begin(work);
        player.Wait(1.5f);
        studio.Server.FramesLate = 10;

        finishNow();
        studio.PlayUntil(() => studio.Server.Received.Contains(Payment));
        // Proves that the gems were really taken; without it the final equality would also hold if
        // nothing had ever been paid.
        Assert.True(studio.Server.Gems < gems);
        end();
        player.Wait(4);

        Assert.Empty(studio.Game.Complaints);
        Assert.Equal((gems, gems), (studio.Gems, studio.Server.Gems));
        // A kill keeps only what was written or sent by then, so a refund that was lost, or is
        // given again at the next start, shows up in the server's count.
        studio.Kill();
        studio.Reopen();
        player.Wait(2);
        Assert.Equal(gems, studio.Server.Gems);
    }

    (Action FinishNow, Action End) Begin(Work work)
    {
        switch (work)
        {
            case Work.Film:
                var film = studio.ShootFilm(until: eFilmState.RECORDING);
                return (() => studio.Game.Get<FinishFilmPopupController>().OnFinishFilmButtonClicked(film), film.FinishFilm);

            case Work.Building:
                var zone = studio.Zone("F01_R_PHOTO");
                zone.Build.LevelUp();
                return (() => studio.Game.Get<ZoneLevelUpService>().FinishNow(zone, () => { }), zone.Build.FinishBuildingProcess);

            case Work.Research:
                var research = studio.Research(StudioResearch.Adventure);
                research.StartLevelUp();
                return (() => studio.Game.Get<InvestigationPopupController>().OnCompleteButtonClicked(research, 2), research.FinishLevelUp);

            case Work.Analysis:
                studio.ReleaseFilm();
                player.Wait(3);
                player.Click("ProductionButton");
                player.Click("AnalyzeButton");
                var analyses = studio.Game.Get<IFilmAnalysisSystem>();
                // Zero seconds after the click, because the default of one second could play past
                // the moment the test has to catch.
                return (() => player.Click("CompleteButton", secondsAfter: 0), () => analyses.FinishFilmAnalysis(analyses.CurrentAnalysis!));

            default:
                studio.Erect("F01_MARKETING");
                var campaign = studio.ShootFilm(until: eFilmState.RECORDING).Campaigns.FilmCampaigns[0];
                studio.Game.Get<ZoneMenusService>().Open(studio.Zone("F01_MARKETING"));
                player.Wait(1);
                campaign.StartCampaign();
                return (() => player.Click("Complete_" + campaign.ID, secondsAfter: 0), campaign.FinishCampaign);
        }
    }
}
