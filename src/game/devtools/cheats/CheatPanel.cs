using System.Numerics;
using orvanta.gameeditor;
using Orvanta.Kinetra.DevTools;
using Orvanta.Kinetra.Look;
using SkiaSharp;

namespace Orvanta.Kinetra.Game.HackShortcuts;

/// <summary>Lists the scene's <see cref="Hacks"/>, with one section open at a time. Closed, it is a small button.</summary>
public sealed class CheatPanel : GuiOverlay
{
    const float Width = 330;
    const float Margin = 5;

    /// <summary>Leaves the header in view, where the money is.</summary>
    const float Top = 80;

    const float ClosedWidth = 110;
    const float ClosedHeight = 40;

    CheatSection[] sections = [];
    CheatSection? openSection;
    Vector2 scrollPosition;
    bool isOpen;

    [Inject]
    GameSystem Game { get; set; } = null!;

    public void Toggle() => isOpen = !isOpen;

    protected override void OnStart() => sections =
    [
        .. Engine.Scenes.FindAll<Hacks>().Select(hacks => new CheatSection(hacks)).Where(each => !each.IsEmpty).OrderBy(each => each.Title),
    ];

    protected override void OnGUI()
    {
        // While the city loads or unloads there is nothing that a cheat could safely change.
        if (!Game.IsGameplayRunning)
            return;
        if (isOpen)
            DrawOpen();
        else
            DrawClosed();
    }

    void DrawClosed()
    {
        using (Gui.Bar(SKRect.Create(Margin, Engine.Screen.Height / 2, ClosedWidth, ClosedHeight)))
            isOpen = Gui.Button("Cheats (F1)", kind: ButtonKind.Quiet);
    }

    void DrawOpen()
    {
        var height = Engine.Screen.Height - Top - Margin;
        using var window = Gui.Window(SKRect.Create(Margin, Top, Width, height));
        isOpen = !Gui.Button("Close cheats (F1)", kind: ButtonKind.Main);
        using var view = Gui.ScrollView(ref scrollPosition, height);
        foreach (var section in sections)
            Draw(section);
    }

    void Draw(CheatSection section)
    {
        var wasOpen = section == openSection;
        if (GameEditorUI.StartCollapse(section.Title, wasOpen) != wasOpen)
            openSection = wasOpen ? null : section;
        if (section == openSection)
            section.Draw();
        GameEditorUI.EndCollapse();
    }
}
