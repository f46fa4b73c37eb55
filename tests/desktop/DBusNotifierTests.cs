/*
 * Tests DBusNotifier against a private dbus-daemon instead of the developer's own bus. The
 * notifier and a fake notification service, Desktop, connect to that bus separately; Desktop
 * records what it is shown and sends clicks back as signals. The test awaits Sending before it
 * looks at or changes anything on the other side, as Show only starts the work.
 */
using System.ComponentModel;
using System.Diagnostics;
using Orvanta.Kinetra.Desktop;
using Tmds.DBus.Protocol;

namespace Orvanta.Desktop.Tests;

public sealed class DBusNotifierTests
{
    const string Service = "org.freedesktop.Notifications";

    [Fact]
    public async Task Without_a_bus_a_notification_is_dropped()
    {
        using var notifier = new DBusNotifier("unix:path=/no/such/bus", () => { });

        notifier.Show("Lost", "", () => { });

        // Neither Show nor the task behind it may throw when nothing can be reached.
        Assert.Null(await Record.ExceptionAsync(() => notifier.Sending));
    }

    /// <summary>
    /// In milliseconds. If the click got lost, restored would never complete and the test would
    /// wait for ever.
    /// </summary>
    [Fact(Timeout = 60_000)]
    public async Task A_notification_reaches_the_desktop_once_it_listens_and_the_click_comes_back()
    {
        using var bus = new PrivateBus();
        var (clicked, restored) = (new List<string>(), new TaskCompletionSource());
        using var notifier = new DBusNotifier(bus.Address, restored.SetResult);
        // Nobody owns the service's name yet, so this one must neither fail nor turn up later in
        // Shown. It is awaited first, or it might still find the desktop.
        notifier.Show("Too early", "", () => clicked.Add("early"));
        await notifier.Sending;

        using var connection = new DBusConnection(bus.Address);
        var desktop = new Desktop(connection);
        await connection.ConnectAsync();
        // The handler comes before the name: once the name is taken, calls can arrive.
        connection.AddMethodHandler(desktop);
        await connection.RequestNameAsync(Service, RequestNameOptions.None);
        notifier.Show("¡Eureka!", "Done.", () => clicked.Add("first"));
        notifier.Show("In the can", "Come.", () => clicked.Add("second"));
        await notifier.Sending;
        // Desktop numbers its notifications 1 and 2, so 99 belongs to none and must run no action,
        // while 2 must run just the second.
        desktop.Click(99);
        desktop.Click(2);
        await restored.Task.WaitAsync(TestContext.Current.CancellationToken);

        Assert.Equal(["Kinetra: ¡Eureka! Done.", "Kinetra: In the can Come."], desktop.Shown);
        Assert.Equal(["second"], clicked);
    }

    /// <summary>A bus that knows no services, so that it never starts the real one of the developer's desktop.</summary>
    sealed class PrivateBus : IDisposable
    {
        readonly string folder = Directory.CreateTempSubdirectory("kinetra-bus-").FullName;
        /// <summary>
        /// Stays null only if the constructor throws, and then nobody gets an object to dispose.
        /// </summary>
        readonly Process daemon = null!;

        public PrivateBus()
        {
            var configuration = Path.Combine(folder, "bus.conf");
            File.WriteAllText(configuration, $"""
                <busconfig>
                  <listen>unix:path={folder}/bus</listen>
                  <policy context="default"><allow send_destination="*"/><allow receive_sender="*"/><allow own="*"/></policy>
                </busconfig>
                """);
            try
            {
                // Without a fork the started process is the daemon itself, so Dispose kills the
                // right one.
                string[] arguments = ["--config-file=" + configuration, "--nofork", "--print-address"];
                daemon = Process.Start(new ProcessStartInfo("dbus-daemon", arguments) { RedirectStandardOutput = true })!;
            }
            catch (Win32Exception)
            {
                // Skip throws out of the constructor, so Dispose won't run and the folder has to
                // go here.
                Directory.Delete(folder, recursive: true);
                Assert.Skip("needs dbus-daemon");
            }
            // Waits until the daemon has printed its address, so that tests can connect at once.
            Address = daemon.StandardOutput.ReadLine()!;
        }

        public string Address { get; }

        public void Dispose()
        {
            daemon.Kill();
            daemon.WaitForExit();
            daemon.Dispose();
            Directory.Delete(folder, recursive: true);
        }
    }

    sealed class Desktop(DBusConnection connection) : IPathMethodHandler
    {
        public List<string> Shown { get; } = [];

        public string Path => "/org/freedesktop/Notifications";

        public bool HandlesChildPaths => false;

        /// <summary>
        /// Takes each call on its path for a notification, whatever the method's name.
        /// </summary>
        public ValueTask HandleMethodAsync(MethodContext context)
        {
            var reader = context.Request.GetBodyReader();
            // The body can only be read in order, so the number and the text in between are read
            // and dropped to reach the title and the message.
            var (application, _, _) = (reader.ReadString(), reader.ReadUInt32(), reader.ReadString());
            Shown.Add($"{application}: {reader.ReadString()} {reader.ReadString()}");
            using var reply = context.CreateReplyWriter("u");
            // The count after adding serves as the id: 1 for the first, 2 for the second.
            reply.WriteUInt32((uint)Shown.Count);
            context.Reply(reply.CreateMessage());
            return default;
        }

        public void Click(uint id)
        {
            using var signal = connection.GetMessageWriter();
            // Without a destination the signal goes to whoever subscribed. "us" has to match the
            // two values written next, a uint and a string.
            signal.WriteSignalHeader(null, Path, Service, "ActionInvoked", "us");
            signal.WriteUInt32(id);
            signal.WriteString("default");
            connection.TrySendMessage(signal.CreateMessage());
        }
    }
}
