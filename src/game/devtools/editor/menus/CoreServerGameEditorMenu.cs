/*
 * Sends a CallEcho when its button is clicked and shows the progress in one line of text, which
 * the call's two callbacks overwrite once the outcome is known.
 */
using Orvanta.Core.Server.Calls;
using Orvanta.Kinetra.DevTools;

namespace Orvanta.Core;

/// <summary>Shows whether the game server answers.</summary>
public sealed class CoreServerGameEditorMenu() : GameEditorMenu<CoreServerGameEditorMenu>("CoreServer")
{
    string echoText = "";

    public override void Enable()
    {
        base.Enable();
        echoText = "Not sent";
    }

    public override void DrawEditor()
    {
        using var view = ScrollView();
        using var row = Gui.Row();
        if (Gui.Button("Echo"))
            SendEcho();
        Gui.Label(echoText);
    }

    void SendEcho()
    {
        // Set before the call goes out, so that a callback can only replace this text, not be
        // replaced by it.
        echoText = "Sent, not replied";
        var call = Resolve<CallFactory>().Create<CallEcho>();
        call.voice = "Echo test string";
        call.Call(_ => echoText = "echo success", _ => echoText = "echo fail");
    }
}
