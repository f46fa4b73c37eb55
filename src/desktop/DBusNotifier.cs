using System.Collections.Concurrent;
using Tmds.DBus.Protocol;

namespace Orvanta.Kinetra.Desktop;

/// <summary>
/// Shows notifications through the desktop's service on the D-Bus session bus. It connects in the background, and only when the first
/// one is due; without a bus or a service on it, notifications are dropped.
/// </summary>
sealed class DBusNotifier(string busAddress, Action onAnyClicked) : INotifier, IDisposable
{
    const string Service = "org.freedesktop.Notifications";
    const string ObjectPath = "/org/freedesktop/Notifications";

    /// <summary>The action that a click on the notification itself invokes.</summary>
    const string DefaultAction = "default";

    const int DefaultTimeout = -1;

    readonly ConcurrentDictionary<uint, Action> clickHandlers = [];
    DBusConnection? connection;

    /// <summary>The notifications so far, sent one after the other. It never faults.</summary>
    public Task Sending { get; private set; } = Task.CompletedTask;

    /// <summary>Null where there is no session bus.</summary>
    /// <param name="onAnyClicked">Called on a background thread.</param>
    public static DBusNotifier? ForThisSession(Action onAnyClicked) =>
        Environment.GetEnvironmentVariable("DBUS_SESSION_BUS_ADDRESS") is { Length: > 0 } address ? new(address, onAnyClicked) : null;

    public void Show(string title, string body, Action onClicked) =>
        Sending = Sending.ContinueWith(_ => Send(title, body, onClicked), TaskScheduler.Default).Unwrap();

    public void Dispose() => Disconnect();

    static MessageBuffer CreateNotify(DBusConnection bus, string title, string body)
    {
        using var writer = bus.GetMessageWriter();
        writer.WriteMethodCallHeader(Service, ObjectPath, Service, "Notify", signature: "susssasa{sv}i");
        writer.WriteString("Kinetra");
        writer.WriteUInt32(0);
        writer.WriteString("applications-games");
        writer.WriteString(title);
        writer.WriteString(body);
        writer.WriteArray((string[])[DefaultAction, "Kinetra"]);
        writer.WriteDictionary(new Dictionary<string, VariantValue>());
        writer.WriteInt32(DefaultTimeout);
        return writer.CreateMessage();
    }

    async Task Send(string title, string body, Action onClicked)
    {
        try
        {
            var bus = connection ?? await Connect();
            var id = await bus.CallMethodAsync(CreateNotify(bus, title, body), static (reply, _) => reply.GetBodyReader().ReadUInt32());
            clickHandlers[id] = onClicked;
        }
        catch (Exception)
        {
            // The next notification tries anew: the service may have started by then.
            Disconnect();
        }
    }

    async Task<DBusConnection> Connect()
    {
        var bus = connection = new DBusConnection(busAddress);
        await bus.ConnectAsync();
        await bus.WatchSignalAsync(
            Service, ObjectPath, Service, "ActionInvoked", static (signal, _) => signal.GetBodyReader().ReadUInt32(), OnActionInvoked,
            ObserverFlags.None, emitOnCapturedContext: false);
        return bus;
    }

    void Disconnect() => Interlocked.Exchange(ref connection, null)?.Dispose();

    /// <summary>The service tells everybody of every click, also of those on other programs' notifications.</summary>
    void OnActionInvoked(Notification<uint> signal)
    {
        if (!signal.HasValue || !clickHandlers.TryRemove(signal.Value, out var onClicked))
            return;
        onClicked();
        onAnyClicked();
    }
}
