/*
 * Registers models before those they name by id, and checks that resolving fails first and makes
 * the links once the others are there. Resolve runs that sequence for characters, players and
 * quest groups. The season test resolves twice by itself, as its rewards are found by a mark in
 * their ids. The login test builds a studio of its own and lets TaskInitWarehouses fill the
 * warehouses from the player's data.
 */
using Autofac;
using NSubstitute;
using Orvanta.Core;
using Orvanta.Core.Game.Base.Model.Quests;
using Orvanta.Core.Game.Base.Model.Seasons;
using Orvanta.Core.InApp;

namespace Orvanta.Game.Tests.Data;

/// <summary>What the models of the game point at. All of them first come too early.</summary>
public sealed class WarehousesTests : IDisposable
{
    readonly TestStudio studio = new();

    public void Dispose() => studio.Dispose();

    /// <summary>Resolves a model before and after the others are there, and once more for nothing.</summary>
    void Resolve<T>(string id, T model, Action bringTheOthers)
    {
        // The order matters: the model has to be registered while something is missing, or the
        // first ResolvePending would not fail. The last call resolves a model that is already
        // complete, which lets the tests see whether anything is then added twice.
        var warehouse = studio.Get<IWarehouse<T>>();
        warehouse.Register(id, model);
        Assert.False(warehouse.ResolvePending());
        bringTheOthers();
        Assert.True(warehouse.ResolvePending());
        Assert.True(warehouse.ResolveAllReferences());
    }

    /// <summary>
    /// An empty evolutionTarget leaves nothing to wait for, so such a character resolves at once.
    /// </summary>
    Character NewCharacter(string id, string evolutionTarget = "") =>
        studio.NewCharacter(new CharacterDynamicModel { id = id }, new CharacterStaticModel { evolution_target = evolutionTarget });

    [Fact]
    public void What_the_player_owns_comes_in_after_the_login_unless_its_kind_is_gone()
    {
        var sales = Substitute.For<ISalesSystem>();
        // Hides the field of the same name, so that all calls below reach the studio with the task
        // settings and the substitute for the sales.
        using var studio = new TestStudio(services: builder =>
        {
            builder.BindInstance(new TaskManagerSettings());
            builder.RegisterInstance(sales);
        });
        studio.Get<TestStaticModel>().items["hat"] = new ItemStaticModel { id = "hat", type = "ITEM" };
        // Item 1 has its template in the static data. Item 2 names one that is not there and has
        // to be left out without stopping the task.
        var owned = studio.Get<IGameDynamicModel>().items;
        owned["1"] = new ItemDynamicModel { id = "1", templateId = "hat" };
        owned["2"] = new ItemDynamicModel { id = "2", templateId = "gone" };
        var task = new TaskInitWarehouses();
        studio.Play(() =>
        {
            var scene = studio.Get<Scenes>().Lasting;
            // Set before the task is added, so that the injector is already there when the task
            // joins the scene.
            scene.Injector = studio.Get<IInjector>();
            scene.Add(new SceneObject("Fill") { task });
            task.WaitDependencies();
        });

        Assert.True(task.IsCompleted);
        Assert.Equal("hat", Assert.Single(studio.Get<IWarehouse<Item>>()).Template.id);
        sales.Received().RefreshWarehouses();
    }

    [Fact]
    public void A_character_knows_what_it_evolves_into()
    {
        var (extra, star) = (NewCharacter("extra", "star"), NewCharacter("star"));

        Resolve("extra", extra, () => studio.Get<IWarehouse<Character>>().Register("star", star));

        Assert.Same(star, extra.EvolutionTarget);
    }

    [Fact]
    public void A_player_has_each_of_his_characters_once()
    {
        var player = new Player(new PlayerDynamicModel { ownedCharactersId = ["a", "b"] });
        var characters = studio.Get<IWarehouse<Character>>();
        // One of the two is there from the start. The first attempt can find "a" and still fail
        // for "b", and the later ones must not list "a" again.
        characters.Register("a", NewCharacter("a"));

        Resolve("ada", player, () => characters.Register("b", NewCharacter("b")));

        Assert.Equal(["a", "b"], player.OwnedCharacters.Select(each => each.Id));
    }

    [Fact]
    public void A_group_has_its_quests()
    {
        var group = new QuestGroup(new QuestGroupStaticModel(), new QuestGroupDynamicModel { quests = ["first", "second"] });
        var quests = studio.Get<IWarehouse<Quest>>();
        // The second quest comes before the first, so the keys are sorted before they are
        // compared.
        quests.Register("second", new Quest(new QuestStaticModel(), new QuestDynamicModel { id = "second" }));

        Resolve("main", group, () => quests.Register("first", new Quest(new QuestStaticModel(), new QuestDynamicModel { id = "first" })));

        Assert.Equal(["first", "second"], group.Quests.Keys.Order());
    }

    [Fact]
    public void A_season_has_each_reward_that_bears_its_mark_once()
    {
        // The prefix counts anywhere in an id: OLD_SPRING_2 belongs to the season although it does
        // not begin with it, and AUTUMN_1 does not.
        var season = new Season { Template = { prizes_prefix = "SPRING_" } };
        var rewards = studio.Get<IWarehouse<ISeasonReward>>();
        foreach (var id in (string[])["SPRING_1", "AUTUMN_1", "OLD_SPRING_2"])
            rewards.Register(id, new SeasonReward { Id = id });
        var seasons = studio.Get<IWarehouse<ISeason>>();
        // Resolved here and again on the next line. Adding without a look at what is there would
        // give four rewards, not two.
        seasons.RegisterAndResolve("spring", season);
        seasons.ResolveAllReferences();

        Assert.Equal(["SPRING_1", "OLD_SPRING_2"], season.Select(reward => reward.Id));
    }
}
