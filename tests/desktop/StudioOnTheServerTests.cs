using System.Diagnostics;
using Orvanta.Game.Tests.Kernel;
using Orvanta.Kinetra.Game;
using Orvanta.Kinetra.Modules.Currency;
using Orvanta.Kinetra.Server;
using Orvanta.Saves;

namespace Orvanta.Desktop.Tests;

/// <summary>The whole game, from its first frame on, with the server that comes with it.</summary>
public sealed class StudioOnTheServerTests : IAsyncLifetime
{
    readonly string folder = Directory.CreateTempSubdirectory("kinetra").FullName;
    readonly MemoryPreferences preferences = new();
    GameServer server = null!;

    public async ValueTask InitializeAsync() =>
        server = await GameServer.StartAsync(new GameServerOptions { DataFolder = Path.Combine(folder, "server") });

    public async ValueTask DisposeAsync()
    {
        await server.DisposeAsync();
        Directory.Delete(folder, recursive: true);
    }

    [Fact]
    public void A_player_finds_his_studio_again_on_a_new_computer()
    {
        double earned;
        using (var old = Start("old"))
        {
            old.Get<ICurrencyService>().AddMoney(500, "", eCurrencyConcept.HACK);
            earned = old.Get<ICurrencyService>().MoneyAmount;
            old.Get<IKinetraSaveService>().Save();
            WaitUntil(old, () => old.Log.Contains("#Save# Saved save data to remote server."));
        }

        using var next = Start("new");

        Assert.Equal(earned, next.Get<ICurrencyService>().MoneyAmount);
        Assert.Contains("#Save# Loaded save data from remote S3.", next.Log);
    }

    PlayedGame Start(string computer)
    {
        var options = new GameOptions
        {
            DataFolder = Path.Combine(folder, computer),
            ServerUrl = server.Url,
            ServerSecret = server.Secret,
            CloudPath = GameServer.CloudPathFor(server.Secret),
        };
        var game = new PlayedGame(options, preferences);
        // The server's clock is real: a slow machine makes an absence of the move, and then the welcome holds the game up.
        WaitUntil(game, () => game.IsRunning || game.Log.Contains("#UI# Element WelcomeMenu finished showing."));
        return game;
    }

    /// <summary>The game's clock must not run ahead of the server, or the studio goes on earning meanwhile.</summary>
    static void WaitUntil(PlayedGame game, Func<bool> isTrue)
    {
        var patience = Stopwatch.StartNew();
        while (!isTrue())
        {
            Assert.True(patience.Elapsed < TimeSpan.FromMinutes(1), "Nothing happened: " + string.Join("\n", game.Log));
            Thread.Sleep(5);
            game.Engine.Step(.005f);
        }
    }
}
