using System.Text;
using Orvanta.Kinetra.Server;

namespace Orvanta.Game.Tests.City;

/// <summary>The real server's commands on an in-memory database, without sockets, behind a network that the test can break.</summary>
sealed class InProcessServer : IDisposable
{
    public const string Url = "http://server/";
    public const string Secret = "secret";

    static readonly Lazy<GameContent> OwnContent = new(() => GameContent.Load(Path.Combine(DesignData.ContentFolder, "data")));

    readonly GameContent content;
    readonly PlayerStore players = PlayerStore.InMemory();
    readonly CommandProcessor commands;
    readonly CloudEndpoint cloud;
    readonly Dictionary<string, (int Times, Func<string, WebReply> Change)> faults = [];

    /// <param name="clock">That of the game.</param>
    /// <param name="content">Null for the game's own design data.</param>
    public InProcessServer(TimeProvider clock, GameContent? content = null)
    {
        this.content = content ?? OwnContent.Value;
        var options = new GameServerOptions { DataFolder = "", Clock = clock, Random = new Random(1), Log = Log.Add };
        commands = new CommandProcessor(new ServerSecret(Secret), players, this.content, options);
        cloud = new CloudEndpoint(players, this.content);
    }

    /// <summary>A command has been carried out or refused; its reply hasn't left yet.</summary>
    public event Action<string>? Processed;

    /// <summary>While true, no request arrives.</summary>
    public bool IsAway { get; set; }

    /// <summary>For how many frames more than one an answer is on its way.</summary>
    public int FramesLate { get; set; }

    /// <summary>What is sent in the place of the game data bundle; null for the real one.</summary>
    public string? Bundle { get; set; }

    /// <summary>Every command that has arrived, such as "User/UsePremium"; each try counts.</summary>
    public List<string> Received { get; } = [];

    /// <summary>What went wrong inside the server.</summary>
    public List<string> Log { get; } = [];

    /// <summary>A copy of the first player's account.</summary>
    public Account Account => players.Find(AccountId.Numbered(0))!;

    public int Gems => Account.Held(GameContent.Gems);

    /// <summary>Changes the first player's account; the game sees it with the next reply that carries the player.</summary>
    public void ChangeAccount(Action<Account> change)
    {
        var account = Account;
        change(account);
        players.Keep(account);
    }

    /// <summary>Replaces the text under which the server keeps the first player's save.</summary>
    public void ChangeSave(string body) => players.KeepSave(AccountId.Numbered(0), "Save", body);

    /// <summary>The command is carried out, but the game hears nothing. It tries three times, six for a payment.</summary>
    /// <param name="command">Such as "Quests/Claim"; "cloud" stands for the cloud copy of the save.</param>
    public void LoseReply(string command, int times = 3) => faults[command] = (times, _ => FakeWeb.NoAnswer);

    /// <summary>The command is carried out, and the game gets another text than the server has sent.</summary>
    public void ChangeReply(string command, Func<string, string> change, int times = 1) =>
        faults[command] = (times, reply => new WebReply(false, 200, change(reply)));

    /// <summary>From now on every request arrives and is answered truly and at once.</summary>
    public void Recover()
    {
        (IsAway, FramesLate) = (false, 0);
        faults.Clear();
    }

    /// <summary>A request is carried out when it is sent, and answered in the next frame unless <see cref="FramesLate"/>.</summary>
    public IWebClient Connect(Action<Action> inNextFrame) => new Connection(this, inNextFrame);

    public void Dispose() => players.Dispose();

    WebReply Post(string command, string data, string signature, string? idempotencyKey)
    {
        Received.Add(command);
        var reply = commands.Process(command, data, signature, idempotencyKey);
        Processed?.Invoke(command);
        return Deliver(command, reply);
    }

    WebReply Get(string path)
    {
        if (path == GameServer.CountryPath)
            return new WebReply(false, 200, """{"status":"200","countryCode":"GB"}""");
        if (path.EndsWith(GameContent.BundleName))
            return new WebReply(false, 200, Bundle ?? Encoding.UTF8.GetString(content.Bundle));
        return cloud.FindSave(path["cloud/".Length..]) is { } save ? Deliver("cloud", save) : new WebReply(false, 404, "");
    }

    WebReply Deliver(string command, string reply)
    {
        if (faults.GetValueOrDefault(command) is not ( > 0 and var times, var change))
            return new WebReply(false, 200, reply);
        faults[command] = (times - 1, change);
        return change(reply);
    }

    sealed class Connection(InProcessServer server, Action<Action> inNextFrame) : IWebClient
    {
        public void Post(string url, IReadOnlyList<KeyValuePair<string, string>> fields, Action<WebReply> onReply, string? key) =>
            Send(() => server.Post(url[$"{Url}index.php/".Length..].TrimStart('/'), fields[0].Value, fields[1].Value, key), onReply);

        public void Get(string url, Action<WebReply> onReply) => Send(() => server.Get(url[Url.Length..]), onReply);

        public void GetFile(string url, Action<float> onProgress, Action<byte[]?, string> onReply) =>
            inNextFrame(() => onReply(null, "The server has no asset bundles."));

        int aborted;

        public void AbortAll() => aborted++;

        void Send(Func<WebReply> request, Action<WebReply> onReply)
        {
            var reply = server.IsAway ? FakeWeb.NoAnswer : request();
            var (left, era) = (server.FramesLate, aborted);
            inNextFrame(Arrive);

            void Arrive()
            {
                if (left-- > 0)
                    inNextFrame(Arrive);
                else if (era == aborted)
                    onReply(reply);
            }
        }
    }
}
