/*
 * Checks when an animated reward is credited: on the arrival of its trail, earlier if something
 * hurries it, or at once if there is no trail. The constructor builds a game around one view and
 * one camera, puts both into the scene and initializes the service. Tests start rewards through
 * the service, move time on with Step, and compare Purse.Heard, where credits and callbacks appear
 * in the order they happened.
 */
using System.Numerics;
using Autofac;
using Orvanta.Cameras;
using Orvanta.Kinetra.Modules.Currency;
using Orvanta.Kinetra.Modules.ResourcesEffects;

namespace Orvanta.Game.Tests.Economy;

public sealed class ResourcesEffectsTests : IDisposable
{
    readonly ResourcesEffectsView view = new();
    /// <summary>
    /// Must exist before the constructor body runs, because CreateGame takes the bounds and zoom
    /// components from it.
    /// </summary>
    readonly SceneObject camera = new("Camera") { new Camera(), new CameraBounds3d(), new CameraBounds3dZoom() };
    readonly GameFixture game;
    readonly IResourcesEffectsService effects;

    public ResourcesEffectsTests()
    {
        game = CreateGame(view);
        game.Add(view);
        game.Engine.Scenes.Lasting.Add(camera);
        effects = game.Services.Resolve<IResourcesEffectsService>();
        effects.Initialize();
    }

    Purse Purse => game.Purse;

    public void Dispose() => game.Dispose();

    [Fact]
    public void A_reward_counts_when_it_reaches_the_header()
    {
        effects.AddMoneyAnimated(5, new Vector2(0, -400), "Quests", eCurrencyConcept.UNKNOWN, () => Purse.Heard.Add("told"));
        // 24 steps of 1/60 s make 0.4 s, too short for the trail to arrive; the 8 steps after the
        // picture bring it home.
        game.Step(24, 1 / 60f);
        Assert.Empty(Purse.Heard);
        Assert.True(view.Money!.Trail.Object.IsActive);
        game.SavePicture("reward-on-its-way");
        game.Step(8);
        Assert.Equal(["money 5 Quests", "told"], Purse.Heard);
        Assert.False(view.Money.Trail.Object.IsActive);
        Assert.Equal(["ui_count_resource"], game.Sounds);
    }

    [Fact]
    public void A_reward_from_the_lot_sets_off_where_the_player_sees_it()
    {
        // The camera looks at the origin, so a reward from there must start at the middle of the
        // screen, local position zero. The step of zero seconds places the trail without moving it
        // along.
        camera.Transform.Position = new Vector3(0, 100, 100);
        camera.Get<Camera>()!.LookAt(Vector3.Zero);
        effects.AddMoneyAnimated(5, Vector3.Zero, "", eCurrencyConcept.VISIT);
        game.Step(1, 0);
        Assert.Equal(0, view.Money!.Trail.LocalPosition.Length(), tolerance: .1f);
    }

    [Fact]
    public void The_next_reward_hurries_the_one_before_but_no_other_currency()
    {
        effects.AddIdeaPointsAnimated(1, Vector2.Zero, "", eCurrencyConcept.UNKNOWN);
        effects.AddMoneyAnimated(5, Vector2.Zero, "first", eCurrencyConcept.UNKNOWN,
            () => effects.AddMoneyAnimated(6, Vector2.Zero, "from the callback", eCurrencyConcept.UNKNOWN));
        game.Step(5);
        // Credits "first" at once; its callback adds another money reward, which is credited too
        // before "last" sets off. The idea point keeps its own pace and arrives in the later
        // steps.
        effects.AddMoneyAnimated(7, Vector2.Zero, "last", eCurrencyConcept.UNKNOWN);
        Assert.Equal(["money 5 first", "money 6 from the callback"], Purse.Heard);
        game.Step(12);
        Assert.Equal(["ideas 1", "money 7 last"], Purse.Heard[2..]);
    }

    [Fact]
    public void The_header_shows_new_gems_once_for_all_that_were_on_their_way()
    {
        effects.RefreshGemsAnimated(Vector2.Zero);
        game.Step(5);
        // Replaces the first refresh instead of joining it: 8 steps later the first would be 13
        // steps old, yet nothing has been shown.
        effects.RefreshGemsAnimated(Vector2.Zero);
        game.Step(8);
        Assert.Empty(Purse.Heard);
        game.Step(5);
        Assert.Equal(["gems shown"], Purse.Heard);
    }

    [Fact]
    public void No_reward_is_lost_when_the_studio_closes_or_saves_meanwhile()
    {
        effects.AddMoneyAnimated(5, Vector2.Zero, "", eCurrencyConcept.UNKNOWN);
        effects.CreditPendingRewards();
        Assert.Equal(["money 5"], Purse.Heard);
        effects.AddIdeaPointsAnimated(1, Vector2.Zero, "", eCurrencyConcept.UNKNOWN, () => Purse.Heard.Add("told"));
        // Dispose credits the idea point but drops its callback, so "told" is not heard, even
        // after further steps.
        effects.Dispose();
        game.Step(12);
        Assert.Equal(["money 5", "ideas 1"], Purse.Heard);
    }

    [Fact]
    public void Without_a_trail_rewards_count_at_once()
    {
        // Nothing is stepped here: the calls themselves must credit, and the callback still
        // follows its credit.
        using var plain = CreateGame(new ResourcesEffectsView(null, null, null));
        var heard = plain.Purse.Heard;
        var service = plain.Services.Resolve<IResourcesEffectsService>();
        service.AddMoneyAnimated(5, Vector2.Zero, "", eCurrencyConcept.UNKNOWN, () => heard.Add("told"));
        service.RefreshGemsAnimated(Vector2.Zero);
        Assert.Equal(["money 5", "told", "gems shown"], heard);
    }

    GameFixture CreateGame(ResourcesEffectsView shown) => new(
        new ResourcesEffectsServiceInstaller(shown),
        new CameraGameInstaller { WorldCamera = camera.Get<CameraBounds3d>()!, WorldCameraZoom = camera.Get<CameraBounds3dZoom>()! });
}
