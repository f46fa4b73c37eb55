/*
 * Checks the rules of BuildingsController directly, without a server, on the engine that Village
 * builds: time 10,000, a hall at level 0 and a known purse. Most calls answer with a bool or an
 * amount and leave details in lastOperation, which Code and Moved read, so these must be read
 * straight after the call they describe. Time passes by adding seconds to engine.time.
 * AssertRefusals proves the order of checks by starting with several faults and mending one after
 * another.
 */
using orvanta.buildings;
using orvanta.rooms;

namespace Orvanta.Game.Tests.Meta.Buildings;

/// <summary>What the built-in rule cases leave open: the codes and their order, the records, boosts, and overfull stores.</summary>
public sealed class BuildingsControllerTests
{
    readonly BuildingsController engine = Village.Engine();

    int Code => engine.lastOperation!.errorCode;

    string Moved => string.Join(", ", engine.lastOperation!.resources.Zip(engine.lastOperation.amounts, (id, amount) => $"{amount} {id}"));

    [Fact]
    public void A_creation_with_every_fault_names_them_one_by_one_in_the_servers_order()
    {
        // The limit of 0, the required hall level of 1 and the negative duration are three
        // separate faults; emptying the resources below adds the missing price and the missing
        // worker.
        var (mine, hall) = (engine.GetTemplate("MINE")!, engine.GetData(Village.Hall)!);
        (mine.max_per_main_building_level, mine.main_building_requeriment, mine.build_duration[0]) = ([0], [1], -1);
        engine.resources.resources.Clear();
        // Each call has two faults, a bad id and an unknown template, and the id is named first:
        // 214 for one that is not accepted, 215 for one already in use.
        Assert.Equal([214, 215], [Create("01", "GONE"), Create(Village.Hall, "GONE")]);
        engine.RemoveData(Village.Hall);
        Assert.Equal(211, Create("1a", "GONE"));

        // A creation checks the price (201) before the worker (217); a level-up checks them the
        // other way round.
        AssertRefusals(() => Create("1a", "MINE"),
            (204, () => engine.SetData([hall])),
            (206, () => mine.max_per_main_building_level = [1]),
            (205, () => mine.main_building_requeriment = null),
            (203, () => mine.build_duration[0] = 60),
            (201, () => (mine.build_cost_1[0], mine.build_cost_2[0]) = (0, 0)),
            (217, () => engine.FreeWorker("builder")));

        int Create(string id, string templateId) => engine.Create(id, templateId) ? 200 : Code;
    }

    [Fact]
    public void A_level_up_with_every_fault_names_them_one_by_one_in_the_servers_order()
    {
        // The hall's record is fetched before Clear, since a later mend has to put it back.
        var (mine, hall) = (engine.GetTemplate("MINE")!, engine.GetData(Village.Hall)!);
        // The level is a local captured by the operation, so the mend for 207 can lower it from 3
        // to 2 between calls.
        var (building, level) = (new BuildingDynamicModel { id = "mine", templateId = "MINE", level = 1, bIsBuilding = 1 }, 3);
        mine.build_duration[2] = -1;
        engine.resources.resources.Clear();
        engine.Clear();

        AssertRefusals(() => engine.Build("mine", level) ? 200 : Code,
            (213, () => engine.SetData([building])),
            (216, () => building.bIsBuilding = 0),
            (211, () => engine.SetTemplates([mine])),
            (204, () => engine.SetData([hall])),
            (205, () => hall.level = 1),
            (207, () => level = 2),
            (203, () => mine.build_duration[2] = 60),
            (217, () => engine.FreeWorker("builder")),
            (201, () => (mine.build_cost_1[2], mine.build_cost_2[2]) = (0, 0)));
    }

    [Fact]
    public void Each_way_to_produce_refuses_in_its_own_order()
    {
        // ProduceResources serves rooms that produce when full, and ProduceCombinedResources the
        // others; each answers 202 for the wrong kind. The first checks the kind before the
        // construction, so it says 202 where the second still says 216. For a rate of 0 both say
        // 212.
        engine.Create("barn", "BARN");
        Assert.Equal((216, 216), Codes());
        engine.GetTemplate("BARN")!.produce_when_full = false;
        Assert.Equal((202, 216), Codes());
        engine.FinishBuildInstantly("barn");
        engine.GetTemplate("BARN")!.produce_when_full = true;
        Assert.Equal((212, 212), Codes());
        engine.GetTemplate("BARN")!.resource_production = [1];
        Assert.Equal((200, 202), Codes());

        (int, int) Codes() => (engine.ProduceResources("barn") + Code, engine.ProduceCombinedResources("barn") + Code);
    }

    [Fact]
    public void A_record_lists_what_the_operation_moved()
    {
        // The price is recorded although nothing was spent. What a free operation records differs:
        // a free level-up lists nothing, a free instant creation lists its 3 gems.
        Assert.Equal("100 wood, 50 gold", After(engine.Create("mine", "MINE", spendResources: false)));
        engine.time += 10;
        // The 50 seconds left of 60 are rounded up to one gem.
        Assert.Equal(("1 gems", 10), (After(engine.FinishBuildInstantly("mine")), engine.lastOperation!.xp));
        Assert.Equal("", After(engine.Build("mine", 1, spendResources: false)));
        Assert.Equal("200 wood, 0 none", After(engine.CancelBuild("mine")));
        Assert.Equal(("0 gems", 20), (After(engine.BuildInstantly("mine", 1, spendResources: false)), engine.lastOperation.xp));
        Assert.Equal(("3 gems", 0), (After(engine.CreateInstantly("well", "WELL", spendResources: false)), engine.lastOperation.xp));
        engine.time += 600;
        // The call returns the 10 gold made in 600 seconds, while the record holds the hourly rate
        // of 60.
        Assert.Equal("60 gold", After(engine.ProduceResources("mine") == 10));
        // The store held 1000 wood plus the 200 returned by cancelling the unpaid level-up. It is
        // emptied because the well does not produce into a full store.
        Assert.Equal("10 wood", After(engine.resources.Spend("wood", 1200) && engine.ProduceCombinedResources("well") == 10));
        Assert.Equal("-4 gold", After(engine.RemoveResources("mine", 4) == 4));
        Assert.Equal("6 gold", After(engine.CalculateCurrentAmount("gold") == 6 && engine.CollectResources("mine") == 6));

        // The argument is evaluated before the body, so Moved describes the operation just passed
        // in.
        string After(bool isDone) => isDone ? Moved : "refused";
    }

    [Fact]
    public void Only_a_refusal_is_published_when_recording_is_off()
    {
        var before = engine.lastOperation;

        Assert.True(engine.CreateInternal("mine", "MINE", recordOperation: false));
        Assert.Same(before, engine.lastOperation);
        // Refused because the 60 seconds of construction have not passed; a refusal replaces
        // lastOperation even when recording is off.
        Assert.False(engine.FinishBuildInternal("mine", recordOperation: false));
        Assert.Equal((202, "Invalid operation over mine with template MINE"), (Code, engine.lastOperation!.message));
    }

    /// <summary>
    /// At exactly 60 seconds nothing is left and the price is 0, yet completion is reported from
    /// second 61 on.
    /// </summary>
    [Theory]
    [InlineData(0, 60, 1, false)]
    [InlineData(60, 0, 0, false)]
    [InlineData(61, 0, 0, true)]
    public void A_construction_counts_down_and_is_reported_complete_after_its_last_second(int passed, int left, int price, bool isComplete)
    {
        engine.Create("mine", "MINE");
        engine.time += passed;

        Assert.Equal(left, engine.CalculateBuildRemainingTime("mine", 0));
        Assert.Equal(price, engine.CalculateFinishPremiumCost("mine", 0));
        Assert.Equal(isComplete, engine.CheckBuildCompletion("mine"));
    }

    [Fact]
    public void A_price_past_the_last_level_is_that_of_the_last_and_an_unknown_building_has_none()
    {
        engine.Create("mine", "MINE");

        // The last level costs 60 seconds, 300 wood and 100 gold, so 1 + 3 + 1 = 5 gems, and level
        // 9 falls back to it. An unknown building gives -1, which cannot be taken for a free one.
        Assert.Equal([3, 5, 5], [engine.CalculateCreatePremiumCost("MINE"), Price(2), Price(9)]);
        Assert.Equal([-1, -1], [engine.CalculateCreatePremiumCost("GONE"), engine.CalculateBuildPremiumCost("gone", 0)]);

        int Price(int level) => engine.CalculateBuildPremiumCost("mine", level);
    }

    [Fact]
    public void A_boost_is_paid_once_and_doubles_the_production_while_it_lasts()
    {
        engine.CreateInstantly("mine", "MINE", spendResources: false);

        Assert.True(engine.BoostProduction("mine"));
        Assert.False(engine.BoostProduction("mine"));
        Assert.Equal((202, 95), (Code, engine.resources.GetPremium()));

        engine.time += 1800;
        Assert.True(engine.UpdateBoostState("mine"));
        engine.time += 1800;
        // Half an hour boosted gives 60 and half an hour at the normal rate 30, together 90;
        // producing also clears the ended boost.
        Assert.Equal(90, engine.ProduceResources("mine"));
        Assert.Equal((0, 0), (engine.GetData("mine")!.bIsBoosted, engine.CalculateRemainingBoostTime("mine")));
    }

    [Fact]
    public void A_level_up_ends_a_boost()
    {
        engine.CreateInstantly("mine", "MINE");
        engine.BoostProduction("mine");

        engine.Build("mine", 1);

        Assert.Equal(0, engine.GetData("mine")!.bIsBoosted);
    }

    [Fact]
    public void Pending_production_can_be_dropped_where_there_is_any()
    {
        engine.CreateInstantly("mine", "MINE");
        engine.time += 3600;

        Assert.True(engine.UpdateLastProductionTime("mine"));
        Assert.Equal(0, engine.ProduceResources("mine"));
        // The hall has a rate of 0, so there is nothing to drop and the answer is false.
        Assert.False(engine.UpdateLastProductionTime(Village.Hall));
    }

    [Fact]
    public void A_spare_worker_without_a_place_is_not_available()
    {
        engine.resources.Set("builder", 2);
        Assert.True(engine.IsWorkerAvailable("builder", recordOperation: true));
        engine.Create("mine", "MINE");

        // One of two builders is still held, but the single place is taken. The plain question
        // says yes; the recording one refuses and says why.
        Assert.True(engine.IsWorkerAvailable("builder"));
        Assert.False(engine.IsWorkerAvailable("builder", recordOperation: true));
        Assert.Equal("There are 1/1 workers being used, so no more workers can be used. (Workers in resources = 1",
            engine.lastOperation!.message);
    }

    [Fact]
    public void Only_destroying_a_building_frees_its_place()
    {
        BuildingDynamicModel[] mines = [new() { id = "a", templateId = "MINE" }, new() { id = "b", templateId = "MINE" }];
        // The same records are passed twice, and the count must still be 2.
        engine.SetData([.. mines, .. mines]);

        // RemoveData drops the record but keeps the place counted, unlike Destroy.
        engine.RemoveData("a");
        Assert.Equal(2, engine.QuantityOf("MINE"));
        engine.Destroy("b");
        Assert.Equal(1, engine.QuantityOf("MINE"));
        engine.Init("""[{"id":"MINE"}]""");
        // Init resets the counts and replaces the template with the same id; the other templates
        // stay, in their order.
        Assert.Equal((0, "[MAIN_BUILDING,WELL,MINE,BARN,]"), (engine.QuantityOf("MINE"), engine.TemplatesList()));
    }

    /// <summary>
    /// An hour makes 60 wood, and two workers at .25 add half, which gives 90. With 80 held, the
    /// well's storage of 100 has room for 20, so 30. At 120 there is less than no room, and the
    /// result is 0 instead of a negative amount.
    /// </summary>
    [Theory]
    [InlineData(0, 90)]
    [InlineData(20, 90)]
    [InlineData(80, 30)]
    [InlineData(120, 0)]
    public void Workers_share_in_what_a_room_has_produced_and_never_in_a_loss(int woodHeld, int added)
    {
        engine.CreateInstantly("well", "WELL");
        engine.resources.Set("wood", woodHeld);
        engine.time += 3600;

        // An empty worker slot is null and must be skipped.
        Assert.Equal(added, RoomOperations.ProduceResourcesCombinedClient(engine, "well", [new("a", .25), null, new("b", .25)]));
        Assert.Equal(added, engine.GetData("well")!.storedResources);
        Assert.Equal(-1, RoomOperations.ProduceResourcesClient(engine, "gone", []));
    }

    [Fact]
    public void A_wrapper_reads_each_list_within_its_own_bounds()
    {
        var mine = new Building(engine.GetTemplate("MINE")!, new());

        // An index outside a list is clamped to its first or last entry, while a resource slot
        // that does not exist yields 0 and "none".
        Assert.Equal([100, 300], [mine.GetBuildCost(-1, 0), mine.GetBuildCost(9, 0)]);
        Assert.Equal([100, 0], [mine.GetBuildCost(9, 1), mine.GetBuildCost(9, 2)]);
        Assert.Equal(["gold", "none"], [mine.GetBuildResource(0, 1), mine.GetBuildResource(0, 2)]);
        Assert.Equal([2, 2, 60], [mine.MaxLevel, mine.GetMaxPerMainBuildingLevel(2), mine.GetResourceProduction(2)]);
    }

    /// <summary>Each fault is named until it is mended, and then the next; in the end the operation succeeds.</summary>
    static void AssertRefusals(Func<int> operation, params (int Code, Action Mend)[] faults)
    {
        foreach (var (code, mend) in faults)
        {
            // The expected code also shows that the faults listed after it were hidden, so the
            // list has to follow the engine's order of checks.
            Assert.Equal(code, operation());
            mend();
        }
        Assert.Equal(200, operation());
    }
}
