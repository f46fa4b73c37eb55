using Orvanta.Game.Tests.City;
using Orvanta.Kinetra.Modules.Dialogs;

namespace Orvanta.Game.Tests.Guidance;

/// <summary>An opened studio in which the test plays scripts of its own.</summary>
public abstract class DialogStage : IDisposable
{
    /// <summary>Two lines that the game has.</summary>
    protected const string Line = "T01_WELCOME", OtherLine = "T01_PLAN";

    private protected DialogStage() => player = new Playtester(studio);

    private protected OpenedStudio studio { get; } = new();

    private protected Playtester player { get; }

    protected GameEngine Engine => studio.Game.Engine;

    protected int Finished { get; private set; }

    protected DialogPopup Popup => Get<DialogPopup>();

    protected Label Message => Engine.FindOnScreen("Line").Get<Label>()!;

    protected List<DialogCharacterWidget> Portraits => Engine.Scenes.FindAll<DialogCharacterWidget>();

    public void Dispose() => studio.Dispose();

    protected T Get<T>() where T : notnull => studio.Game.Get<T>();

    /// <summary>Launches the lines, and gives them a second.</summary>
    protected void Play(params string[] lines)
    {
        Get<DialogFromFileSystem>().Launch(string.Join("\r\n", lines), () => Finished++, "Test");
        player.Wait(1);
    }

    protected void ClickDialog() => player.Click(DialogPopup.BackgroundButtonName);
}
