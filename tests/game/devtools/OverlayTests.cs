/*
 * Tests the widgets of the immediate-mode overlay, the key shortcuts and the developer's analytics
 * settings on a bare game fixture. Show puts a drawing callback into the scene, and it runs again
 * whenever the overlay is drawn. Widgets return their new value, so the callbacks write it back
 * into captured variables that the tests then read or change.
 */
using Autofac;
using orvanta.gameeditor;
using Orvanta.Core.Analytics;
using Orvanta.Kinetra.DevTools;
using Orvanta.Kinetra.Modules.EditorShortcut;
using SkiaSharp;

namespace Orvanta.Game.Tests.DevTools;

public sealed class OverlayTests : IDisposable
{
    readonly GameFixture game = new();

    public void Dispose() => game.Dispose();

    [Fact]
    public void A_slider_follows_the_pointer_and_the_caller()
    {
        var volume = 2f;
        Show(() => volume = GameEditorUI.Slider("Volume", volume, 0, 10));
        Assert.Equal(2, volume);

        // The click lands in the middle of the slider, which is 5 on a range from 0 to 10. The
        // tolerance allows for rounding to pixels.
        game.Click("Volume");
        Assert.Equal(5, volume, tolerance: .01);

        // Now the caller changes the value, and the slider must take it over at the next step.
        volume = 8;
        game.Step();
        Assert.Equal(8, game.Engine.Scenes.Find<Slider>()!.Value);
    }

    /// <summary>
    /// Index 7 and name Z are not in the list, so both fall back on its first entry. With no names
    /// to fall back on, they stay as they were.
    /// </summary>
    [Theory]
    [InlineData(7, "Z", new[] { "A", "B" }, 0, "A")]
    [InlineData(1, "B", new[] { "A", "B" }, 1, "B")]
    [InlineData(7, "Z", new string[0], 7, "Z")]
    public void A_picker_falls_back_on_its_first_name(int index, string name, string[] names, int pickedIndex, string pickedName)
    {
        var isOpen = true;

        Show(() =>
        {
            index = GameEditorUI.ListPicker("Index", index, names, ref isOpen);
            name = GameEditorUI.ListPicker("Name", name, names, ref isOpen);
        });

        Assert.Equal((pickedIndex, pickedName), (index, name));
    }

    [Fact]
    public void A_button_that_throws_does_so_once_and_leaves_the_overlay_whole()
    {
        Show(() =>
        {
            // The exception leaves from inside an open row. Disposal has to close the row, or the
            // layout would be broken for the click on Next at the end.
            using (Gui.Row())
                if (Gui.Button("Break"))
                    throw new InvalidOperationException("Broken.");
            Gui.Button("Next");
        });

        game.Click("Break");
        // Further steps would repeat the exception if the click were not used up by the first one.
        game.Step(3);

        Assert.Single(game.Log, line => line.Contains("Broken."));
        game.Click("Next");
    }

    [Fact]
    public void An_overlay_that_does_not_change_is_not_painted_again()
    {
        var scroll = default(System.Numerics.Vector2);
        Show(() =>
        {
            using var view = Gui.ScrollView(ref scroll, 300);
            GameEditorUI.IntField("Count", 3);
            GameEditorUI.Toggle("On", true);
            GameEditorUI.Slider("Volume", .5f, 0, 1);
            Gui.Button("Go");
        });
        // The overlay gets two steps to settle, and taking the changed areas clears the marks of
        // that painting. Layers found stale after one more step were therefore changed by drawing
        // the same content again.
        game.Step(2);
        game.Engine.Interface.Layers.ForEach(canvas => canvas.TakeChangedArea());

        game.Step();

        Assert.DoesNotContain(game.Engine.Interface.Layers, canvas => canvas.IsStale);
    }

    [Theory]
    [InlineData(1, 1)]
    [InlineData(10, 0)]
    public void A_shortcut_needs_all_its_keys_at_about_the_same_time(int framesBetween, int expected)
    {
        var calls = 0;
        game.Add(new SceneObject { new EditorShortcutService(new EditorShortcutHandler([Key.A, Key.D], () => calls++)) });

        // The keys go down in the opposite order to the shortcut's list, which must not matter.
        // One step apart they count as together, ten steps apart they don't.
        game.Engine.Input.KeyDown(Key.D);
        game.Step(framesBetween);
        game.Engine.Input.KeyDown(Key.A);
        // Both keys stay down during these steps, and the shortcut must still fire only once.
        game.Step(5);

        Assert.Equal(expected, calls);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_developer_s_analytics_settings_replace_the_shipped_ones(bool hasOwn)
    {
        var folder = Directory.CreateTempSubdirectory("kinetra-settings-");
        if (hasOwn)
            File.WriteAllText(Path.Combine(folder.FullName, "analytics.dev.json"), """{ "_analyticsInDevelopmentEnabled": true }""");
        var hack = SettingsHack.Read(folder.FullName);
        // The folder can go at once, because the settings have been read by now.
        folder.Delete(recursive: true);

        using var services = game.Services.BeginLifetimeScope(builder =>
        {
            // The shipped settings are registered first, because Autofac resolves the latest
            // registration of a type. Without a file of the developer's own they stay in force,
            // and analytics are off in development.
            builder.RegisterInstance(new AnalyticsSettings());
            builder.RegisterModule(new SettingsHackInstaller(hack));
        });

        Assert.Equal(hasOwn, services.Resolve<AnalyticsSettings>().areAnalyticsEnabled(isDevelopment: true));
    }

    /// <summary>
    /// Adds the overlay and steps once, so the callback has been drawn when this returns.
    /// </summary>
    void Show(Action draw)
    {
        game.Engine.Scenes.Lasting.Add(new SceneObject { new Overlay(draw) });
        game.Step();
    }

    sealed class Overlay(Action draw) : GuiOverlay
    {
        protected override void OnGUI()
        {
            using (Gui.Window(SKRect.Create(0, 0, 300, 600)))
                draw();
        }
    }
}
