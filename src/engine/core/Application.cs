using System.ComponentModel;
using System.Diagnostics;

namespace Orvanta.Engine;

/// <summary>What the game can ask of the host process.</summary>
public sealed class Application(EngineLog log)
{
    readonly List<Func<bool>> quitDelays = [];

    /// <summary>Set by <see cref="Quit"/>; the window closes after this frame.</summary>
    public bool IsQuitRequested { get; private set; }

    /// <summary>Opens a page in the default browser; tests replace it.</summary>
    public Action<Uri> Browser { get; set; } = page => Process.Start(new ProcessStartInfo(page.AbsoluteUri) { UseShellExecute = true });

    /// <summary>A full collection, for when nobody sees the pause. It stops all games in the process, so tests replace it.</summary>
    public Action CollectGarbage { get; set; } = GC.Collect;

    /// <summary>Puts a text on the desktop's clipboard; null without a window.</summary>
    public Action<string>? CopyText { get; set; }

    /// <summary>The text on the desktop's clipboard, empty if there is none; null without a window.</summary>
    public Func<string>? PasteText { get; set; }

    /// <summary>Null where the desktop has no notification service.</summary>
    public INotifier? Notifier { get; set; }

    internal bool IsQuitDelayed => quitDelays.Exists(isBusy => isBusy());

    public void Quit() => IsQuitRequested = true;

    /// <summary>At the end of the program, callbacks go on being delivered while this is true, for a second at most.</summary>
    public void DelayQuitWhile(Func<bool> isBusy) => quitDelays.Add(isBusy);

    /// <summary>Opens a page of the web; any other kind of address is refused.</summary>
    public void OpenUrl(string url)
    {
        if (!Uri.TryCreate(url, UriKind.Absolute, out var page) || page.Scheme is not ("http" or "https"))
        {
            log.Warning($"\"{url}\" is no page of the web, so it isn't opened.");
            return;
        }
        try
        {
            Browser(page);
        }
        catch (Exception error) when (error is Win32Exception or FileNotFoundException)
        {
            log.Warning($"{url} can't be shown: {error.Message}");
        }
    }
}
