using orvanta.gameeditor;
using Orvanta.Core.Events;
using Orvanta.Kinetra.DevTools;
using Orvanta.Messaging;

namespace Orvanta.Core;

/// <summary>Shows the player's account, and restarts the game as another player.</summary>
public sealed class PlayerInfoGameEditorMenu() : GameEditorMenu<PlayerInfoGameEditorMenu>("Player")
{
    string newLocalUserId = "";
    bool areResourcesOpen;

    IGameStaticModel GameData => Resolve<IGameStaticModel>();

    public override void Enable()
    {
        base.Enable();
        newLocalUserId = GameData.LocalUserId;
    }

    public override void DrawEditor()
    {
        using var view = ScrollView();
        using (Gui.Row())
        {
            if (Gui.Button("Register"))
                RestartAs("");
            if (Gui.Button("Relogin"))
                RestartAs(newLocalUserId);
        }
        newLocalUserId = GameEditorUI.TextField("LocalUserId", newLocalUserId);
        Gui.Label("ID: " + Resolve<UserModel>().id_user);

        areResourcesOpen = GameEditorUI.StartCollapse("Resources", areResourcesOpen);
        if (areResourcesOpen)
            foreach (var id in GameData.Resources)
                Gui.Label($"{id} {Resolve<UserController>().GetResourceAmount(id)}");
        GameEditorUI.EndCollapse();
    }

    /// <summary>A sync error restarts the game, which logs in under the stored id, or registers where that is empty.</summary>
    void RestartAs(string localUserId)
    {
        GameData.LocalUserId = localUserId;
        Resolve<IMessageBusGlobalSubscriber>().Notify(new SyncErrorEvent(0));
    }
}
