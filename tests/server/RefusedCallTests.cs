using System.Net;
using System.Net.Sockets;
using System.Text;
using Newtonsoft.Json.Linq;

namespace Orvanta.Server.Tests;

/// <summary>Calls that no honest game sends.</summary>
public sealed class RefusedCallTests(RunningServer server) : IClassFixture<RunningServer>
{
    [Fact]
    public async Task A_call_needs_the_signature_of_exactly_its_data()
    {
        using var player = await server.NewPlayer();
        const string Data = """{"voice":"¡acción!"}""";
        var signature = player.Sign(Data);

        (await player.Post("echo", Data, signature)).AssertHas("""{"result":1,"message":"¡acción!"}""");
        (await player.Post("echo", Data + " ", signature)).AssertRefused(10);
        (await player.Post("echo", Data, signature.ToUpperInvariant())).AssertRefused(10);
        (await player.Post("echo", Data, "")).AssertRefused(10);
    }

    [Theory]
    [InlineData("")]
    [InlineData("index10001")]
    [InlineData("index10001:0123456789abcdef:0123456789abcdef")]
    public async Task A_session_that_the_server_never_opened_is_unknown(string session)
    {
        using var player = await server.NewPlayer();

        (await player.Call("User/UsePremium", $$"""{"amount":1,"session":"{{session}}"}""")).AssertRefused(100);
        (await player.Call("Friends/Refresh", $$"""{"session":"{{session}}"}""")).AssertRefused(100);
    }

    [Theory]
    [InlineData("User/UsePremium", """{"amount":-1}""")]
    [InlineData("User/UsePremium", """{"amount":1.5}""")]
    [InlineData("User/UsePremium", """{"amount":99999999999}""")]
    [InlineData("User/UsePremium", """{"amount":null}""")]
    [InlineData("User/UsePremium", "{}")]
    [InlineData("User/ConvertResource", """{"resource":"time","amount":-10}""")]
    [InlineData("Save/SaveData", """{"data_time":"-5","data_name":"Save","body":"x"}""")]
    [InlineData("Save/SaveData", """{"data_time":"5","data_name":"Save","body":""}""")]
    [InlineData("Save/SaveData", """{"data_time":"5","data_name":"../Save","body":"x"}""")]
    [InlineData("Save/LoadData", """{"data_name":"a/b"}""")]
    [InlineData("Progress/Set", """{"chapter":"..","current_level":1}""")]
    [InlineData("OfficeRoom/ClaimPrize", """{"office_name":"a/b","office_tier":0,"prize_index":0}""")]
    [InlineData("User/Login", """{"version":0.1,"id_user":"../index10001"}""")]
    [InlineData("User/Login", """{"version":0.1,"id_user":"index/10001"}""")]
    [InlineData("User/Login", """{"version":0.1,"id_user":"index100..01"}""")]
    [InlineData("User/Login", """{"version":0.1,"id_user":"index100"}""")]
    [InlineData("User/Login", """{"version":0.1}""")]
    public async Task Values_that_make_no_sense_are_bad_parameters(string command, string parameters)
    {
        using var player = await server.NewPlayer();

        (await player.Call(command, parameters)).AssertRefused(11);
    }

    [Theory]
    [InlineData("")]
    [InlineData("[]")]
    [InlineData("{")]
    [InlineData("{} {}")]
    public async Task Data_must_be_one_object(string data)
    {
        using var player = await server.NewPlayer();

        (await player.Post("echo", data, player.Sign(data))).AssertRefused(11);
    }

    [Theory]
    [InlineData("utf-7", 11)]
    [InlineData("klingon", 10)]
    public async Task A_form_in_an_unknown_alphabet_is_refused(string charset, int errorCode)
    {
        using var http = new HttpClient();
        using var form = new FormUrlEncodedContent([new("data", "{}")]);
        form.Headers.ContentType!.CharSet = charset;

        using var reply = await http.PostAsync($"{server.Url}index.php/echo", form, TestContext.Current.CancellationToken);

        Assert.Equal(HttpStatusCode.OK, reply.StatusCode);
        var answer = JObject.Parse(await reply.Content.ReadAsStringAsync(TestContext.Current.CancellationToken));
        answer.AssertRefused(errorCode);
    }

    [Fact]
    public async Task A_call_may_have_a_megabyte()
    {
        using var player = await server.NewPlayer();

        Assert.Equal(1, (await player.Call("Save/SaveData", Save(kilobytes: 1000))).Value<int>("result"));
        (await player.Call("Save/SaveData", Save(kilobytes: 1025))).AssertRefused(11);
        (await player.Call("Save/SaveData", Save(kilobytes: 40_000))).AssertRefused(11);

        static string Save(int kilobytes) => $$"""{"data_time":"5","data_name":"Save","body":"{{new string('x', kilobytes << 10)}}"}""";
    }

    [Theory]
    [InlineData("http://example.com")]
    [InlineData("http://localhost:3000")]
    [InlineData("null")]
    public async Task A_web_page_is_refused_before_its_call_is_read(string origin)
    {
        using var page = new TcpClient();
        await page.ConnectAsync(IPAddress.Loopback, new Uri(server.Url).Port, TestContext.Current.CancellationToken);
        var stream = page.GetStream();

        var head = $"POST /orvy-server/index.php/echo HTTP/1.1\r\nHost: localhost\r\nOrigin: {origin}\r\nContent-Length: 9\r\n\r\n";
        await stream.WriteAsync(Encoding.ASCII.GetBytes(head), TestContext.Current.CancellationToken);

        using var reply = new StreamReader(stream);
        Assert.StartsWith("HTTP/1.1 403", await reply.ReadLineAsync(TestContext.Current.CancellationToken));
    }

    [Theory]
    [InlineData("User/Fly")]
    [InlineData("user/login")]
    [InlineData("../index.php/echo/x")]
    public async Task A_command_that_nobody_knows_is_not_implemented(string command)
    {
        using var player = await server.NewPlayer();

        (await player.Call(command)).AssertRefused(-1);
    }

    [Fact]
    public async Task A_game_that_is_too_old_must_be_renewed_before_it_enters()
    {
        using var game = new StudioClient(server.Url, server.Secret);

        (await game.Call("User/Login", """{"version":0.05,"id_user":"index10001"}""")).AssertRefused(12);
        (await game.Call("User/Register", """{"version":0.05}""")).AssertRefused(12);
    }
}
