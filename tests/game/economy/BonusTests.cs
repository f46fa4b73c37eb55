/*
 * Tests how bonuses are summed from the upgrades of buildings, from research and from managers.
 * The constructor makes an economy with test zones and the bonus module; tests then add buildings
 * and upgrades through zones, or research through the runtime model, and read the sums from the
 * bonus service. An upgrade is described by a line of words whose last one, LOCAL, GLOBAL or NONE,
 * is its scope. Sums are read again after each change, so they must follow the present state of
 * the zones.
 */
using Autofac;
using NSubstitute;
using Orvanta.Kinetra.Modules.Bonus;
using Orvanta.Kinetra.Modules.FilmResources;
using Orvanta.Kinetra.Modules.Managers;
using Orvanta.Kinetra.Modules.People;
using Orvanta.Zones;

namespace Orvanta.Game.Tests.Economy;

public sealed class BonusTests : IDisposable
{
    readonly EconomyFixture economy;
    readonly IZonesSystem zones;
    readonly IBonusService bonuses;
    readonly BonusRuntimeModel research;

    public BonusTests()
    {
        var managers = Substitute.For<IKinetraManagerMultipliersService>();
        managers.GetTotalActorPerformanceBonus().Returns(3);
        managers.GetTotalDirectorPerformanceBonus().Returns(4);
        economy = new EconomyFixture(builder =>
        {
            builder.RegisterModule<TestZonesInstaller>();
            builder.RegisterModule<BonusGameInstaller>();
            // Registered last, because Autofac resolves the latest registration of a service; the
            // substitute therefore wins over one from the modules.
            builder.RegisterInstance(managers);
        });
        zones = economy.Studio.Get<IZonesSystem>();
        bonuses = economy.Studio.Get<IBonusService>();
        research = economy.Studio.Get<BonusRuntimeModel>();
    }

    public void Dispose() => economy.Dispose();

    [Fact]
    public void The_scope_of_an_upgrade_says_where_it_counts()
    {
        var (set, other) = (zones.Build("SET"), zones.Build("OTHER"));
        set.AddUpgrade("FILM_PRODUCTION GENERAL HYPE LOCAL", 1.2f);
        set.AddUpgrade("FILM_PRODUCTION GENERAL HYPE GLOBAL", 10);
        set.AddUpgrade("FILM_PRODUCTION GENERAL HYPE NONE", 100);
        // The upgrade is made in the other building, then hung on this one as its premium upgrade.
        // Clearing the other's list afterwards leaves it a single place, so the global sum is 10 +
        // 1000 and not 2010.
        set.PremiumUpgrade = other.AddUpgrade("FILM_PRODUCTION GENERAL HYPE GLOBAL", 1000);
        other.TierUpgrades.Clear();

        // The local 1.2 is rounded up to 2. It counts for its own building only, and a null
        // building gets 0.
        Assert.Equal((2, 0, 0), (
            bonuses.GetLocalBaseHypeRawBonus(set), bonuses.GetLocalBaseHypeRawBonus(other), bonuses.GetLocalBaseHypeRawBonus(null)));
        Assert.Equal(1010, bonuses.GetGlobalBaseHypeRawBonus());
        // At level 0 a building loses its global effect but keeps its local one.
        set.model.level = 0;
        Assert.Equal((2, 0), (bonuses.GetLocalBaseHypeRawBonus(set), bonuses.GetGlobalBaseHypeRawBonus()));
    }

    [Fact]
    public void Rooms_add_to_their_house_once_they_are_built()
    {
        var set = zones.Build("SET");
        // A room of level 0 is not built yet and adds nothing; at level 1 its .5 joins the 1 of
        // the house. Scope NONE does count for studio quality, unlike for hype.
        var room = zones.Build("ROOM", level: 0, parent: set);
        set.AddUpgrade("FILM_PRODUCTION GENERAL STUDIO_QUALITY NONE", 1);
        room.AddUpgrade("FILM_PRODUCTION GENERAL STUDIO_QUALITY LOCAL", .5f);
        Assert.Equal(1, bonuses.GetStudioQualityBaseValue(set));
        room.model.level = 1;
        Assert.Equal(1.5f, bonuses.GetStudioQualityBaseValue(set));
    }

    [Fact]
    public void An_upgrade_gives_what_its_level_says()
    {
        // Levels count from 0: level 2 gives the third value, 20, and an upgrade left at its first
        // level gives 5, together 25. Adding -27.5 makes -2.5, which comes out as -2.
        zones.Build("A").AddUpgrade("MARKETING GENERAL TIME GLOBAL", 5, 10, 20).SetLevel(2);
        zones.Build("B").AddUpgrade("MARKETING GENERAL TIME GLOBAL", 5, 10, 20);
        Assert.Equal(25, bonuses.GetCampaignDurationRawBonus());
        zones.Build("C").AddUpgrade("MARKETING GENERAL TIME GLOBAL", -27.5f);
        Assert.Equal(-2, bonuses.GetCampaignDurationRawBonus());
    }

    [Fact]
    public void Research_adds_to_upgrades_and_never_twice()
    {
        var set = zones.Build("SET");
        set.AddUpgrade("FILM_RESOURCES GENERAL FOCUS_POINTS GLOBAL", 1.7f);
        set.AddUpgrade("FILM_RESOURCES GENERAL FOCUS_POINTS LOCAL", 1.1f);
        research.FocusPoints.AddBonus("A", 7);
        // A second bonus under the same key replaces the first. The sum is 1.7 + 1.1 + 1 = 3.8,
        // rounded to 4; with the 7 still in it, it would be far higher.
        research.FocusPoints.AddBonus("A", 1);
        Assert.Equal(4, bonuses.GetFocusPointsBonus(set));

        set.AddUpgrade("FILM_EARNINGS INSTANT_EARNINGS MONEY GLOBAL", .25f);
        research.TicketPrice.AddBonus("A", .5f);
        Assert.Equal((.75f, 1, 0), (bonuses.GetRawTicketPriceBonus(), bonuses.GetFilmQualityBonus(), bonuses.GetLongTermCashBonus()));
    }

    [Fact]
    public void Whole_bonuses_round_halves_to_the_even_number()
    {
        research.BlockBustersCapacity.AddBonus("A", 2);
        research.BlockBustersCapacity.AddBonus("B", .5f);
        // 2 + .5 = 2.5 lies halfway and goes to the even 2; with C it is 3.5 and goes to the even
        // 4.
        Assert.Equal(2, bonuses.GetBlockBustersCapacityBonus());
        research.BlockBustersCapacity.AddBonus("C", 1);
        Assert.Equal(4, bonuses.GetBlockBustersCapacityBonus());
        research.BlockBustersCapacity.RemoveBonus("C");
        // Removing a name that was never added must not throw.
        research.BlockBustersCapacity.RemoveBonus("NOBODY");
        Assert.Equal(3.5f, research.BlockBustersCapacity.PercentageBonus);
    }

    [Fact]
    public void A_film_resource_profits_from_the_building_that_produces_it()
    {
        zones.Build("STUDIO_A", type: "PHOTO").AddUpgrade("FILM_RESOURCES MAX_POINTS FOCUS_POINTS LOCAL", 3);
        zones.Build("STUDIO_B", type: "SOUND").AddUpgrade("FILM_RESOURCES MAX_POINTS FOCUS_POINTS LOCAL", 5);
        var resources = new FilmResourcesBonusService(bonuses, zones);
        // Each resource reads the local upgrades of the building of its own type, and FX, which no
        // building here produces, gets 0.
        Assert.Equal([3, 5, 0], new[] { eFilmResourceType.PHOTO, eFilmResourceType.SOUND, eFilmResourceType.FX }
            .Select(resources.GetAllocationPointsBonus));
    }

    [Fact]
    public void Managers_help_actors_and_directors()
    {
        // The global 1 is added to the managers' 3 for actors and 4 for directors. Visitors get 0,
        // so not even the global part reaches them.
        zones.Build("HQ").AddUpgrade("STATS GENERAL NONE GLOBAL", 1);
        Assert.Equal([4, 5, 0], new[] { eKinetraPeopleType.ACTOR, eKinetraPeopleType.DIRECTOR, eKinetraPeopleType.VISITOR }
            .Select(bonuses.GetStatBonusForMovieWorker));
    }
}
