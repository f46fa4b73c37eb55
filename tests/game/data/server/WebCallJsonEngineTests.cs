/*
 * Sends commands through the web call engine of a TestStudio and checks in which order they go
 * out, what the caller and the bus hear, and what is reported. The fake web answers and notes each
 * question in Asked and its fields in Forms; callbacks and bus events write into the one list
 * outcomes, so their order can be compared as well. Calls only move on while studio.Play runs
 * frames, so whatever a test has to prepare, such as the reply or Listen, comes before it. The
 * last tests turn to CallFactory, which makes the commands.
 */
using Orvanta.Core;
using Orvanta.Core.Analytics;
using Orvanta.Core.Server;
using Orvanta.Core.Server.Calls;
using static Orvanta.Core.Server.Calls.CallBase.ePriority;

namespace Orvanta.Game.Tests.Data.Server;

public sealed class WebCallJsonEngineTests : IDisposable
{
    /// <summary>
    /// Code 99 is the one that ErrorCodesInverse names "None".
    /// </summary>
    const string Ok = """{"result":1,"errorCode":99}""";

    readonly TestStudio studio = new();
    readonly List<string> outcomes = [];

    public void Dispose() => studio.Dispose();

    void Send(TestCall call) => call.Call(
        _ => outcomes.Add("ok " + call.command), _ => outcomes.Add($"fail {call.command} {call.result}/{call.errorCode}"));

    void Listen()
    {
        studio.Bus.SubscribeToGlobalBus<CallSuccessEvent>(each => outcomes.Add("success event"));
        studio.Bus.SubscribeToGlobalBus<CallServerErrorEvent>(each => outcomes.Add("server error " + each.ErrorId));
        studio.Bus.SubscribeToGlobalBus<CallClientErrorEvent>(each => outcomes.Add("client error"));
        studio.Bus.SubscribeToGlobalBus<CallProxyErrorEvent>(each => outcomes.Add("proxy error"));
    }

    [Fact]
    public void Commands_go_one_at_a_time_urgent_ones_first()
    {
        studio.Web.Reply(Ok);
        // One frame is enough to send "a", so even PRIORITY_NOW cannot overtake it. The others are
        // queued together and sorted by priority, with "b" and "c" in the order of their sending.
        studio.Play(() => Send(studio.Command("a")), frames: 1);
        studio.Play(() =>
        {
            Send(studio.Command("b"));
            Send(studio.Command("c"));
            Send(studio.Command("urgent", PRIORITY_URGENT));
            Send(studio.Command("now", PRIORITY_NOW));
        });

        Assert.Equal(["a", "now", "urgent", "b", "c"], studio.Web.Asked);
        Assert.Equal(5, outcomes.Count);
    }

    [Fact]
    public void An_unreachable_server_is_tried_three_times_behind_the_others_that_wait()
    {
        Listen();
        // Only "b" is answered. "a" goes back behind it after its first try and is then asked
        // twice more; the caller hears of the third failure alone, as result 0 with code 4.
        studio.Web.Answer = command => command == "b" ? new WebReply(false, 200, Ok) : FakeWeb.NoAnswer;

        studio.Play(() =>
        {
            Send(studio.Command("a"));
            Send(studio.Command("b"));
        });

        Assert.Equal(["a", "b", "a", "a"], studio.Web.Asked);
        Assert.Equal(["ok b", "success event", "fail a 0/4", "server error 4"], outcomes);
    }

    /// <summary>Otherwise a crash could lose the game's own note of what the server has done.</summary>
    [Fact]
    public void A_payment_waits_for_the_disk()
    {
        using var disk = new ManualResetEventSlim();
        var files = studio.Get<FileWriter>();
        // This write holds up the queue until the test lets go of it. The limit of 30 seconds
        // keeps a failed test from hanging.
        files.Enqueue("note", () => disk.Wait(TimeSpan.FromSeconds(30)));
        studio.Web.Reply(Ok);

        studio.Play(() => studio.Command("pay").CallAsPayment(() => outcomes.Add("paid"), () => { }, () => { }));
        Assert.Empty(studio.Web.Asked);

        disk.Set();
        files.Finish();
        // The payment needs frames again after the disk is done, since Finish alone does not send
        // it.
        studio.Play();
        Assert.Equal(["paid"], outcomes);
    }

    /// <summary>
    /// A reply with result 2 can still count as a success on the bus, as 300 does, while 1800 does
    /// not; the caller hears of a failure both times. For replies that can be understood the caller
    /// comes first and the event second. For broken JSON, a web page or other text it is the other
    /// way round.
    /// </summary>
    [Theory]
    [InlineData("""{"result":1,"errorCode":101}""", "ok a", "success event")]
    [InlineData("""{"result":2,"errorCode":300}""", "fail a 2/300", "success event")]
    [InlineData("""{"result":2,"errorCode":1800}""", "fail a 2/1800", "server error 1800")]
    [InlineData("""  {"result":"much" """, "client error", "fail a 0/-1")]
    [InlineData("<HTML>blocked</HTML>", "proxy error", "fail a 0/7")]
    [InlineData("out of order", "server error 4", "fail a 0/4")]
    [InlineData("", "server error 4", "fail a 0/4")]
    public void Every_reply_has_one_outcome(string reply, params string[] expected)
    {
        Listen();
        studio.Web.Reply(reply);

        studio.Play(() => Send(studio.Command("a")));

        Assert.Equal(expected, outcomes);
    }

    [Fact]
    public void A_caller_that_fails_over_the_answer_hears_of_a_failure_and_the_next_command_goes_on()
    {
        studio.Web.Reply(Ok);
        studio.Play(() =>
        {
            // The exception in the success callback leads to the failure callback, and the one
            // thrown there ends in the log, so "b" still gets its turn.
            studio.Command("a").Call(_ => throw new InvalidOperationException(), _ => throw new InvalidOperationException("again"));
            Send(studio.Command("b"));
        });

        Assert.Equal(["ok b"], outcomes);
        Assert.Contains(studio.Log, line => line.Contains("again"));
    }

    [Fact]
    public void After_a_stop_nobody_hears_of_old_commands_and_new_ones_go_one_at_a_time()
    {
        var engine = studio.Get<IWebCallEngine>();
        studio.Web.Reply(Ok);
        studio.Play(() =>
        {
            // The callback of "a" stops the engine while "b" waits, so "b" is never asked. "c" and
            // "d" are sent after the stop, from within the same callback, and go through in turn.
            studio.Command("a").Call(_ =>
            {
                engine.Stop();
                Send(studio.Command("c"));
                Send(studio.Command("d"));
            });
            Send(studio.Command("b"));
        });
        // A single frame sends "e" without bringing its answer to the caller. The stop that
        // follows silences it, so "e" is in Asked but not in outcomes.
        studio.Play(() => Send(studio.Command("e")), frames: 1);
        studio.Play(engine.Stop);

        Assert.Equal(["a", "c", "d", "e"], studio.Web.Asked);
        Assert.Equal(["ok c", "ok d"], outcomes);
    }

    [Fact]
    public void The_form_carries_the_parameters_and_their_signature()
    {
        studio.Web.Reply(Ok);
        var call = studio.Command("/User/Do");
        // The engine puts its own value over this one, but the parameter keeps its place at the
        // front.
        call.AddParameter("os", "replaced");
        call.AddParameter("nicks", new[] { "Ada" });
        studio.Play(() => Send(call));

        var (data, signature) = (studio.Web.Forms[0][0].Value, studio.Web.Forms[0][1].Value);
        Assert.Equal(["User/Do"], studio.Web.Asked);
        Assert.StartsWith("""{"os":"ANDROID","nicks":["Ada"],"version":0.1,"protocol_version":2,"time_zone_diff":""", data);
        // The signature is made over the exact text of the data field with the key behind it, so a
        // change in the order or spacing of the parameters changes it too.
        Assert.Equal(studio.Get<orvanta.security.ISecuritySigner>().Md5(data + "secret"), signature);
    }

    [Theory]
    [InlineData(true, 0)]
    [InlineData(false, 1)]
    public void A_session_on_another_device_is_announced_and_may_silence_the_caller(bool isBlocking, int heard)
    {
        // The setting is handed over when a studio is built, so this test needs its own. The event
        // goes out in both cases; only the caller's callback depends on the setting.
        using var strict = new TestStudio(new KernelSettings { BlockCallOnInvalidSession = isBlocking });
        var announced = 0;
        strict.Bus.Subscribe<OnCallAnotherDeviceError>(_ => announced++);
        strict.Web.Reply("""{"result":2,"errorCode":101}""");

        strict.Play(() => Send(strict.Command("a")));

        Assert.Equal((1, heard), (announced, outcomes.Count));
    }

    [Fact]
    public void Reports_name_the_command_and_hide_sessions_and_tokens()
    {
        // The quotation mark is escaped once the session is written as JSON, so hiding it has to
        // work for the escaped form as well. The reply and the token hold "hush" too, and one
        // search over all events covers the three.
        studio.Get<CoreServerSettings>().session = "hush\"hush";
        studio.Web.Reply("""{"result":2,"errorCode":802,"session":"hush"}""");

        studio.Play(() =>
        {
            var call = studio.Call<CallUserUpdateToken>();
            call.token = "hush";
            call.Call();
        });

        Assert.Contains(studio.Analytics.Events, each => each is ErrorEvent { Name: "RESULT 2 ON CALL User/UpdateToken" });
        var design = studio.Analytics.Events.OfType<DesignEvent>().ToArray();
        Assert.Equal(["USER_UPDATETOKEN", "InGameInsufficientResources"], design.Select(each => each.Name));
        Assert.Equal(["Server", "Calls", "Server Failure", "USER_UPDATETOKEN"], design[1].Categories!);
        Assert.Single(studio.Analytics.Events, sent => sent is ErrorEvent { Name: "ASSERTION_FAILED" });
        Assert.DoesNotContain("hush", studio.Get<IJsonSystem>().SerializeObject(studio.Analytics.Events));
    }

    [Fact]
    public void The_session_is_that_of_the_making_or_of_the_sending()
    {
        // CallQuestsRefresh takes the session when it is made, which is before "new" is set;
        // CallProgressSet takes it when it is sent.
        var made = studio.Call<CallQuestsRefresh>();
        var sent = studio.Call<CallProgressSet>();
        studio.Get<CoreServerSettings>().session = "new";
        studio.Play(() =>
        {
            made.Call();
            sent.Call();
        });

        Assert.Equal("", made.callParameters["session"]);
        Assert.Equal("new", sent.callParameters["session"]);
    }

    [Fact]
    public void Every_command_of_the_game_can_be_made_and_no_other()
    {
        // The commands are gathered by reflection, so a new subclass of CallBase that the factory
        // cannot make fails here without a change to the test.
        var commands = typeof(CallBase).Assembly.GetTypes()
            .Where(type => type.IsSubclassOf(typeof(CallBase)) && !type.IsAbstract).ToArray();
        var create = typeof(CallFactory).GetMethod(nameof(CallFactory.Create))!;

        foreach (var command in commands)
            Assert.IsType(command, create.MakeGenericMethod(command).Invoke(studio.Get<CallFactory>(), null));
        // Without this the loop would also pass if no command had been found.
        Assert.NotEmpty(commands);
        // TestCall belongs to the tests and is not registered, so the factory gives null and a log
        // line instead of an exception.
        Assert.Null(studio.Call<TestCall>());
        Assert.Contains("CallFactory::Create doesn't contains definition for Orvanta.Game.Tests.TestCall", studio.Log);
    }

    sealed class Creator(TestCall call) : ICallCreator
    {
        public CallBase CreateCall() => call;
    }

    [Fact]
    public void The_latest_creator_serves_a_command()
    {
        var calls = studio.Get<CallFactory>();
        calls.Add(typeof(CallBase), new Creator(studio.Command("first")), ignoreOverwrite: false);
        // The constructor itself puts the new creator into the factory, so the object need not be
        // kept. It replaces the first one without a log line, whereas Add with ignoreOverwrite set
        // to false takes over as well but reports it.
        _ = new CallFactoryOverwrite<CallBase, TestCall>(calls, () => studio.Command("own"));
        Assert.Equal("own", calls.Create<CallBase>().command);
        Assert.Empty(studio.Log);

        calls.Add(typeof(CallBase), new Creator(studio.Command("last")), ignoreOverwrite: false);
        Assert.Equal("last", calls.Create<CallBase>().command);
        Assert.Equal(
            ["Overwriting call: CallFactory already contains Orvanta.Core.Server.Calls.CallBase registered call type."], studio.Log);
    }
}
