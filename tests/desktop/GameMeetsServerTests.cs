/*
 * Plays the game's own calls against a GameServer that runs in the test's process on a temporary
 * data folder. Enter builds a studio that points at this server and registers or logs in; Ask then
 * makes one call and returns it with its answer. Both start their work inside the studio and leave
 * it to WaitUntil to play frames until a callback has come.
 */
using System.Diagnostics;
using Orvanta.Core;
using Orvanta.Core.Server;
using Orvanta.Core.Server.Calls;
using Orvanta.Game.Tests;
using Orvanta.Kinetra.Server;

namespace Orvanta.Desktop.Tests;

/// <summary>The game's own commands, answered by the real server.</summary>
public sealed class GameMeetsServerTests : IAsyncLifetime
{
    readonly string folder = Directory.CreateTempSubdirectory("kinetra").FullName;
    /// <summary>
    /// Outlives the single studio: what the first one stores here lets the second log in as the
    /// same player.
    /// </summary>
    readonly MemoryPreferences preferences = new();
    GameServer server = null!;

    public async ValueTask InitializeAsync() => server = await GameServer.StartAsync(new GameServerOptions { DataFolder = folder });

    public async ValueTask DisposeAsync()
    {
        // The server stops before its data folder is deleted.
        await server.DisposeAsync();
        Directory.Delete(folder, recursive: true);
    }

    [Fact]
    public void A_player_registers_earns_and_comes_back()
    {
        // The first studio is disposed before the next one enters, as if the player had quit.
        using (var first = Enter())
        {
            var quest = first.Get<IGameDynamicModel>().GetQuestGroup("NEW_QUEST_GROUP_MAIN")!.quests[0];
            Ask<CallQuestsClaim>(first, claim => (claim.QuestGroup, claim.QuestId) = ("NEW_QUEST_GROUP_MAIN", quest));
            Assert.DoesNotContain(quest, first.Get<IGameDynamicModel>().GetQuestGroup("NEW_QUEST_GROUP_MAIN")!.quests);

            Ask<CallSaveData>(first, save => (save.dataTime, save.dataName, save.body) = (1234, "Save", "packed"));
        }

        // This studio gets only the preferences and the server's settings, so the save has to come
        // back from the server.
        using var next = Enter();
        Assert.Equal(1234, next.User.data_save_time);
        Assert.Equal("packed", Ask<CallLoadData>(next, load => load.dataName = "Save").body);

        // The amount is read just before paying, so the check doesn't depend on what the quest or
        // a new account gave.
        var gems = next.Get<UserController>().GetResourceAmount("gems");
        Ask<CallUsePremium>(next, payment => payment.amount = 1);
        Assert.Equal(gems - 1, next.Get<UserController>().GetResourceAmount("gems"));
    }

    TestStudio Enter()
    {
        // The signing secret, the cloud and the country lookup all come from the local server;
        // with another serverHash its signature check would refuse each call.
        var studio = new TestStudio(preferences: preferences, server: new CoreServerSettings
        {
            serverList = { [CoreServerSettings.eSelectedServer.localhost] = server.Url },
            S3URL = server.Url + GameServer.CloudPathFor(server.Secret),
            GeoIpURL = server.Url + GameServer.CountryPath,
            serverHash = server.Secret,
        });
        var account = studio.Get<ICallUserController>();
        var isIn = false;
        // The first visit finds no "lpid" and registers; a later one with the same preferences
        // logs in.
        Action<Action, Action<int, int>, GeoIpResult> enter = preferences.Has("lpid") ? account.Login : account.Register;
        studio.Play(() => enter(() => isIn = true, (result, code) => Assert.Fail($"{result}/{code}"), new GeoIpResult()));
        WaitUntil(studio, () => isIn);
        return studio;
    }

    static T Ask<T>(TestStudio studio, Action<T> prepare) where T : CallBase
    {
        var call = studio.Call<T>();
        prepare(call);
        // 0 means no answer yet, 1 success, and anything else the error code. That works because
        // no code in ErrorCodes is 0 or 1.
        var outcome = 0;
        studio.Play(() => call.Call(_ => outcome = 1, _ => outcome = call.errorCode));
        WaitUntil(studio, () => outcome != 0);
        Assert.Equal(1, outcome);
        return call;
    }

    static void WaitUntil(TestStudio studio, Func<bool> isTrue)
    {
        var patience = Stopwatch.StartNew();
        while (!isTrue())
        {
            // A missing answer fails after a minute with the studio's log, instead of hanging the
            // run.
            Assert.True(patience.Elapsed < TimeSpan.FromMinutes(1), "No answer: " + string.Join("\n", studio.Log));
            Thread.Sleep(5);
            // The studio moves only when it is played, so each turn gives the server 5 ms and then
            // plays one frame.
            studio.Play(frames: 1);
        }
    }
}
