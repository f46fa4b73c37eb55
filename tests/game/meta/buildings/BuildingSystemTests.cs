/*
 * Runs BuildingSystem and BuildingsEventsDispatcher against a studio with a fake web side, so that
 * each operation can be followed from the engine's answer to the command sent. The constructor
 * first fills the design data and the player's model and then calls Init, an order the system
 * depends on. An operation returns its code and moves the local purse at once; studio.Play then
 * lets the command and its reply run, after which the analytics are read. Prepare brings the mine
 * to the state a command needs, Pass moves the server clock, and Hold overwrites amounts on the
 * account.
 */
using orvanta.buildings;
using orvanta.coreserver.controllers;
using Orvanta.Core;
using Orvanta.Core.Analytics;
using Orvanta.Game.Tests.City;

namespace Orvanta.Game.Tests.Meta.Buildings;

/// <summary>The building system and its dispatcher on the real call engine. The player has a hall and a finished mine.</summary>
public sealed class BuildingSystemTests : IDisposable
{
    const int Now = 1_000_000;

    readonly TestStudio studio = MetaStudio.At(Now);
    readonly BuildingSystem system;
    readonly IGameDynamicModel owned;
    readonly CharacterDynamicModel hero;

    public BuildingSystemTests()
    {
        (system, owned) = (studio.Get<BuildingSystem>(), studio.Get<IGameDynamicModel>());
        // The design data has to be in place before the buildings below are made from its
        // templates and before Init reads it.
        var design = studio.Get<TestStaticModel>();
        design.resources = Village.Resources().ToDictionary(resource => resource.id);
        design.buildings = Village.Templates().ToDictionary(template => template.id);
        Hold("""{"gems":100,"wood":1000,"gold":1000,"builder":1}""");

        hero = owned.GetMainCharacter()!;
        hero.id = "hero";
        // Experience reaches the player through the character registered here; it wraps the same
        // hero record that Purse reads, so a reward shows up there.
        studio.Get<IWarehouse<Character>>().Register(hero.id, studio.NewCharacter(hero, new()));
        foreach (var (id, kind) in new[] { (Village.Hall, Village.Hall), ("mine", "MINE") })
        {
            owned.SetBuilding(id, new() { id = id, templateId = kind, lastProductionTime = Now });
            // The wrapper gets the very record held by the player's model, so a change made
            // through one is seen through the other.
            Warehouse.Register(id, new Building(design.buildings[kind], owned.GetBuilding(id)!));
        }

        system.Init();
        studio.Web.Accept();
    }

    IWarehouse<Building> Warehouse => studio.Get<IWarehouse<Building>>();

    string Purse => $"{Amount("wood")} wood, {Amount("gold")} gold, {Amount("gems")} gems, {hero.xp} xp";

    /// <summary>
    /// Error events are left out, so a refused command can be checked for flows apart from its
    /// report.
    /// </summary>
    string Flows => string.Join("; ", studio.Analytics.Events.OfType<ResourceEvent>()
        .Select(flow => $"{flow.OperationType} {flow.ItemType} {flow.ItemId} {flow.ResourceAmount} {flow.ResourceType}"));

    public void Dispose() => studio.Dispose();

    /// <summary>
    /// The mine stands at level 0, and Build("mine", 0) pays the second entry of the price lists:
    /// 200 wood and 20 xp. Paid in gems that is 200 wood plus 60 seconds, so 3. Creating the well
    /// costs 100 wood, 50 gold and 60 seconds, which is 2.5 gems and is charged as 3. Collect
    /// reports 10 gold, from 600 seconds at 60 an hour, while the purse stays at the store's
    /// capacity of 1000.
    /// </summary>
    [Theory]
    [InlineData("Create", "900 wood, 950 gold, 100 gems, 0 xp", "")]
    [InlineData("CreateInstantly", "1000 wood, 1000 gold, 97 gems, 0 xp", "Substraction Build well 3 gems")]
    [InlineData("LevelUp", "800 wood, 1000 gold, 100 gems, 0 xp", "")]
    [InlineData("LevelUpInstantly", "1000 wood, 1000 gold, 97 gems, 20 xp", "Substraction Build mine 3 gems")]
    [InlineData("CancelLevelUp", "1000 wood, 1000 gold, 100 gems, 0 xp", "")]
    [InlineData("FinishLevelUp", "800 wood, 1000 gold, 100 gems, 20 xp", "")]
    [InlineData("FinishLevelUpInstantly", "800 wood, 1000 gold, 99 gems, 20 xp", "")]
    [InlineData("Boost", "1000 wood, 1000 gold, 95 gems, 0 xp", "Substraction Boost BOOST-mine 5 gems")]
    [InlineData("Collect", "1000 wood, 1000 gold, 100 gems, 0 xp", "Addition Collect MINE 10 gold")]
    public void An_operation_is_paid_at_once_and_sent_with_the_servers_time(string command, string purse, string flows)
    {
        var operation = Prepare(command);

        operation();
        // Checked before Play, which proves that the price is taken without waiting for the
        // server.
        Assert.Equal(purse, Purse);
        studio.Play();

        var time = studio.Get<ServerTimeController>().Time;
        // Both creating commands also carry the template, because the server does not know the new
        // id yet; the others name an existing building.
        var parameters = command.StartsWith("Create") ? $"Id=well Time={time} templateId=WELL" : $"Id=mine Time={time}";
        Assert.EndsWith($"BuildingService/{command} {parameters}", studio.LastCommand);
        Assert.Equal(flows, Flows);
    }

    /// <summary>
    /// The names are not unique: Create and LevelUp share BUILDING_CREATE_FAILED, so the message is
    /// what tells them apart.
    /// </summary>
    [Theory]
    [InlineData("Create", "BUILDING_CREATE_FAILED", "create building of type WELL")]
    [InlineData("CreateInstantly", "BUILDING_CREATE_INSTANTLY_FAILED", "create building of type WELL using premium")]
    [InlineData("LevelUp", "BUILDING_CREATE_FAILED", "upgrade building mine(MINE) to level 0")]
    [InlineData("LevelUpInstantly", "BUILDING_BUILD_INSTANTLY_FAILED", "upgrade building mine(MINE) to level 0 using premium")]
    [InlineData("CancelLevelUp", "BUILDING_CANCEL_FAILED", "cancel construction of building mine(MINE)")]
    [InlineData("FinishLevelUp", "BUILDING_FINISH_FAILED", "finish construction of building mine(MINE)")]
    [InlineData("FinishLevelUpInstantly", "BUILDING_FINISH_INSTANTLY_FAILED", "finish building mine(MINE) using premium")]
    [InlineData("Boost", "BUILDING_BOOST_FAILED", "boost production of building mine(MINE)")]
    [InlineData("Produce", "BUILDING_PRODUCE_FAILED", "produce resources from building mine(MINE)")]
    [InlineData("Collect", "BUILDING_COLLECT_FAILED", "collect resources from building mine(MINE)")]
    public void The_servers_refusal_is_reported_and_takes_nothing_back(string command, string name, string attempt)
    {
        var operation = Prepare(command);
        // Refusing has to start after Prepare, since some commands first need a level-up that the
        // server accepts.
        studio.Refuse(250);

        operation();
        // Taken between the payment and the reply. Equality afterwards shows that a refusal leaves
        // the local payment standing.
        var purse = Purse;
        studio.Play();

        var report = new ErrorEvent(name, ErrorEvent.ESeverity.Error, $"Failed to {attempt} with error code 250");
        Assert.Contains(report, studio.Analytics.Events);
        Assert.Equal((purse, ""), (Purse, Flows));
    }

    [Fact]
    public void The_engines_refusal_comes_back_at_once_and_nothing_is_paid_or_sent()
    {
        system.UpdateBoostState("mine");
        Assert.Equal(216, system.CancelBuild("mine"));
        // One wood short of the 200 and one gem short of the 3 that the level-up costs. Gold and
        // the builder are not named, so they keep their amounts.
        Hold("""{"wood":199,"gems":2}""");

        Assert.Equal([201, 201], [system.Build("mine", 0, true), system.BuildInstantly("mine", 0, true)]);
        // The boost costs 5 gems and 2 are held, hence 201; the mine is not under construction,
        // hence 216.
        Assert.Equal([201, 216], [system.BoostProduction("mine"), system.FinishBuildInstantly("mine", true)]);
        // With the hall at level 0 one mine is allowed and it exists already, so a second gives
        // 206. An unknown building gives 213.
        Assert.Equal([206, 213, 213], [system.Create("a", "MINE", true), system.CancelBuild("gone"), system.FinishBuild("gone", true)]);
        // This call returns an amount and not a code, so an unknown building shows as 0.
        Assert.Equal(0, system.ProduceAndCollectResources("gone"));
        studio.Play();

        Assert.Equal("199 wood, 1000 gold, 2 gems, 0 xp", Purse);
        Assert.Empty(studio.Web.Asked);
    }

    [Fact]
    public void A_reply_has_the_last_word_on_the_account_and_the_building()
    {
        studio.Web.Reply("""
            {"result":1,"player":{"resources":{"wood":7}},
             "dynamicData":{"buildings":{"mine":{"id":"mine","templateId":"MINE","level":1,"bIsBuilding":1}}}}
            """);

        studio.Play(() => system.Build("mine", 0, spendResources: true));

        // The reply's 7 wood replaces the 800 left locally, yet the flow still names the price of
        // 200 and not the 993 by which the account has changed.
        Assert.Equal((7, 1), (Amount("wood"), studio.Get<BuildingsController>().GetData("mine")!.level));
        Assert.Equal("Substraction Build mine 200 wood", Flows);
    }

    [Fact]
    public void A_free_creation_is_known_everywhere_and_costs_nothing()
    {
        var id = system.GetNewBuildingId("WELL");

        Assert.Equal(200, system.Create(id, "WELL", spendResources: false));

        Assert.Equal([Village.Hall, "mine", id], system.buildings.Select(building => building.Id));
        // The model and the warehouse must share one record; two equal copies would drift apart
        // with the next change.
        Assert.Same(owned.GetBuilding(id), Warehouse.Find(id)!.Data);
        Assert.Equal("1000 wood, 1000 gold, 100 gems, 0 xp", Purse);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_main_building_has_its_own_command_and_can_be_begun_again_after_a_cancel(bool isReloaded)
    {
        // The hall normally takes no time; 60 seconds leave a construction for CancelBuild to
        // cancel.
        studio.Get<TestStaticModel>().buildings[Village.Hall].build_duration[0] = 60;
        owned.buildings.Clear();
        Warehouse.Clear();
        // Init runs after both stores are emptied, so that the engine starts without the hall and
        // the mine from the constructor.
        system.Init();
        var id = system.GetNewBuildingId(Village.Hall);

        // The new id is passed as the template id too, so the one handed out for the main building
        // has to equal its template's.
        Assert.Equal([200, 200], [system.Create(id, id, true), system.CancelBuild(id)]);
        // Reading the player's model anew shows whether the cancel also cleared the hall there,
        // and not just inside the engine.
        if (isReloaded)
            system.Init();
        Assert.Equal(200, system.Create(id, id, true));
        studio.Play();

        // The command has neither id nor template, unlike that of other buildings. The clock has
        // not been moved, so the time is still Now.
        Assert.EndsWith($"BuildingService/CreateMainBuilding Time={Now}", studio.LastCommand);
        Assert.True(Assert.Single(system.buildings).IsBuilding);
        Assert.True(Warehouse.Find(id)!.IsBuilding);
    }

    /// <summary>
    /// Cancelling returns 200 wood. From 980 that would make 1180 and is cut to the capacity of
    /// 1000; 1100 is already above it and stays. The barn adds storage, so the full 200 fits and
    /// gives 1300.
    /// </summary>
    [Theory]
    [InlineData(980, false, 1000)]
    [InlineData(1100, false, 1100)]
    [InlineData(1100, true, 1300)]
    public void A_refund_fills_the_store_up_to_its_capacity_and_never_takes_from_it(int held, bool hasBarn, int after)
    {
        if (hasBarn)
            system.CreateInstantly("barn", "BARN", spendResources: false);
        system.Build("mine", 0, spendResources: true);
        // Set after Build has taken its price, so this is exactly what is held when the refund
        // arrives.
        Hold($$"""{"wood":{{held}}}""");

        system.CancelBuild("mine");

        Assert.Equal(after, Amount("wood"));
    }

    [Fact]
    public void A_player_without_a_character_builds_all_the_same()
    {
        // Finishing a level-up rewards experience; with no character registered there is nobody to
        // receive it, and the operation must still succeed.
        studio.Get<IWarehouse<Character>>().Clear();

        Assert.Equal(200, system.BuildInstantly("mine", 0, spendResources: true));
    }

    [Fact]
    public void The_dispatcher_announces_a_new_building_and_finishes_it_when_its_time_is_up()
    {
        var (dispatcher, heard) = Listen();
        system.Create("well", "WELL", spendResources: true);

        // Four ticks make one second of game time and bring nothing; the fifth announces the well.
        Tick(dispatcher, times: 4);
        Assert.Empty(heard);
        Tick(dispatcher, times: 1);
        Assert.Equal(["created well"], heard);

        // The well takes 60 seconds, so at 59 it must still be under construction.
        Pass(59);
        Tick(dispatcher, times: 5);
        Assert.Single(heard);
        Pass(1);
        Tick(dispatcher, times: 10);
        Assert.Equal(["created well", "finished well"], heard);
        // Nothing here calls FinishBuild: the dispatcher does it through the system, which is how
        // the hero gets the 10 xp for level 0.
        Assert.Equal((0, 10), (Warehouse.Find("well")!.Level, hero.xp));
    }

    [Fact]
    public void The_dispatcher_notices_what_others_finish_and_survives_a_subscriber_who_builds()
    {
        var (dispatcher, heard) = Listen();
        // The subscriber adds a building while the dispatcher is still announcing, which would
        // break a loop running over the live collection.
        studio.Bus.SubscribeToGlobalBus<BuildingFinishedEvent>(_ => system.CreateInstantly("well", "WELL", spendResources: true));
        system.Build("mine", 0, spendResources: true);
        // Lets the dispatcher see the mine under construction before it is finished behind its
        // back.
        Tick(dispatcher, times: 5);
        system.FinishBuildInstantly("mine", spendResources: true);

        // While disabled it stays silent, but the finish is not lost: it is announced after
        // Enable.
        dispatcher.Disable();
        Tick(dispatcher, times: 10);
        Assert.Empty(heard);
        dispatcher.Enable();
        Tick(dispatcher, times: 10);

        Assert.Equal(["finished mine"], heard);
        Assert.NotNull(Warehouse.Find("well"));
    }

    [Fact]
    public void In_the_real_game_the_prices_are_there_after_the_login()
    {
        using var opened = new OpenedStudio();
        var account = opened.Game.Get<UserController>();
        var gems = account.GetResourceAmount("gems");

        Assert.Equal(gems, opened.Game.Get<BuildingsController>().resources.GetPremium());
        Assert.True(account.ConvertResourcesFromPremium("gems", "time", 600));
        // By Village's prices 600 seconds would be worth 10 gems; the 2 here come from the opened
        // game's own design data.
        Assert.Equal(gems - 2, account.GetResourceAmount("gems"));
    }

    /// <summary>Brings the village to where a command is due, and returns the operation that sends it.</summary>
    Func<int> Prepare(string command)
    {
        if (command is "CancelLevelUp" or "FinishLevelUp" or "FinishLevelUpInstantly")
            studio.Play(() => system.Build("mine", 0, spendResources: true));
        // After 30 of the 60 seconds, the half minute left costs one gem. The 600 seconds complete
        // a level-up or yield 10 gold, and a construction that is overdue but not yet finished can
        // still be cancelled.
        Pass(command == "FinishLevelUpInstantly" ? 30 : 600);
        // Collect is the fallback arm, so a mistyped command would run as a collect instead of
        // failing here.
        return command switch
        {
            "Create" => () => system.Create("well", "WELL", true),
            "CreateInstantly" => () => system.CreateInstantly("well", "WELL", true),
            "LevelUp" => () => system.Build("mine", 0, true),
            "LevelUpInstantly" => () => system.BuildInstantly("mine", 0, true),
            "CancelLevelUp" => () => system.CancelBuild("mine"),
            "FinishLevelUp" => () => system.FinishBuild("mine", true),
            "FinishLevelUpInstantly" => () => system.FinishBuildInstantly("mine", true),
            "Boost" => () => system.BoostProduction("mine"),
            "Produce" => () => system.ProduceAndCollectResources("mine"),
            _ => () => system.CollectResources("mine"),
        };
    }

    /// <summary>An enabled dispatcher that knows the hall and the mine.</summary>
    (BuildingsEventsDispatcher, List<string> Heard) Listen()
    {
        var dispatcher = new BuildingsEventsDispatcher(Warehouse, studio.Bus, system, studio.Get<GameTime>());
        var heard = new List<string>();
        // Subscribed before Initialize, so an announcement of the buildings that already stand
        // would end up in the list and fail the caller.
        studio.Bus.SubscribeToGlobalBus<BuildingCreatedEvent>(created => heard.Add($"created {created.building.Id}"));
        studio.Bus.SubscribeToGlobalBus<BuildingFinishedEvent>(finished => heard.Add($"finished {finished.building.Id}"));
        dispatcher.Initialize();
        dispatcher.Enable();
        return (dispatcher, heard);
    }

    void Tick(BuildingsEventsDispatcher dispatcher, int times)
    {
        for (var i = 0; i < times; i++)
        {
            // Time has to move first, because the dispatcher's tick acts on the time it finds.
            studio.Step(.25f);
            dispatcher.Tick();
        }
    }

    void Pass(int seconds) => studio.Get<ServerTimeController>().ServerReferenceTime += seconds;

    /// <summary>
    /// Populating merges into the existing account, so resources that are not named keep their
    /// amounts. The argument has to be a JSON object with its own braces.
    /// </summary>
    void Hold(string amounts) => studio.Get<IJsonSystem>().PopulateObject($$"""{"resources":{{amounts}}}""", studio.User);

    int Amount(string resource) => studio.Get<UserController>().GetResourceAmount(resource);
}
