/*
 * Shows the sample screens in windows of several shapes and saves pictures of them, checking that
 * texts fit, buttons can be reached and their states look different. Show does for a sample what a
 * running game would: it adds the screen, initializes its parts and lets a few frames pass before
 * anything is measured.
 */
using Orvanta.Core;
using Orvanta.Kinetra.UI;

namespace Orvanta.Game.Tests.UI;

public sealed class KitPictureTests : IDisposable
{
    readonly GameFixture game = new() { Purse = { MoneyAmount = 50_000, GemsAmount = 100 } };

    public void Dispose() => game.Dispose();

    public static TheoryData<int, int, bool> Windows => new()
    {
        { 720, 1280, false }, { 1280, 720, false }, { 480, 800, true }, { 720, 1280, true },
    };

    [Theory]
    [MemberData(nameof(Windows))]
    public void Screens_written_with_the_kit_fit_every_window(int width, int height, bool isSpanish)
    {
        game.Resize(width, height);
        var samples = new SampleScreens(isSpanish);
        foreach (var made in new[] { samples.CreateFilm(), samples.Shop(), samples.Premiere(), samples.Question() })
        {
            var screen = Show(made);
            game.SavePicture($"menu-{screen.Name}-{width}x{height}{(isSpanish ? "-es" : "")}");
            // The Spanish samples have names that are too long on purpose, and shrink.
            if (!isSpanish)
                Assert.Empty(game.Engine.FindCrampedTexts());
            // Buttons in a scroll view may lie outside the window, as they can be scrolled in. The
            // others must have their middle strictly inside.
            Assert.All(screen.GetAllInChildren<ButtonBase>().Where(button => button.ParentScroll is null), button =>
            {
                var pixel = game.Engine.PixelOf((UIObject)button.Object);
                Assert.True(pixel.X > 0 && pixel.X < width && pixel.Y > 0 && pixel.Y < height, $"{button.Object.Name} is at {pixel}");
            });
            // Otherwise the next screen would be checked and pictured together with this one.
            screen.Destroy();
        }
    }

    [Fact]
    public void A_screen_of_two_halves_is_shown_wide_and_tall()
    {
        Show(new SampleScreens().CreateFilm());
        Assert.Empty(game.SaveWideAndTall("menu-halves"));
    }

    [Fact]
    public void Buttons_have_a_look_for_every_state()
    {
        Show(new SampleScreens().Controls());
        foreach (var button in game.Screen.GetAllInChildren<ButtonBase>())
            button.Interactable = !button.Object.Name.EndsWith("Off", StringComparison.Ordinal);
        // Takes the pointer to the title, so that the look at rest is not the one under the mouse.
        game.Click("Title");
        var atRest = game.Engine.LookOf("Main");
        game.Press("Main");
        game.Step(3);
        var pressed = game.Engine.LookOf("Main");
        game.SavePicture("menu-Controls");
        game.Release();
        // The pointer still rests on the button after the release, which gives the hover picture.
        game.Step(3);
        game.SavePicture("menu-Controls-hover");

        game.Find("Main").Get<ButtonBase>()!.Interactable = false;
        game.Step(3);
        // All three looks must differ from one another, so a disabled button can't pass for one at
        // rest.
        Assert.Distinct([atRest, pressed, game.Engine.LookOf("Main")]);
    }

    /// <summary>
    /// The screen must be in the scene before its parts are initialized. Buttons come first, then
    /// the pages and tabs that hold them, and the first tab is opened so that its content is laid
    /// out too.
    /// </summary>
    UIObject Show(UIObject screen)
    {
        game.Add(screen);
        foreach (var button in screen.GetAllInChildren<ButtonBase>())
            button.Initialize();
        foreach (var button in screen.GetAllInChildren<BuyButton>())
            button.Refresh();
        foreach (var page in screen.GetAllInChildren<NavigationPage>())
            page.Initialize();
        foreach (var tabs in screen.GetAllInChildren<SubsectionNavigationWidget>())
        {
            tabs.Initialize();
            tabs.ShowSubsection(0);
        }
        game.Step(5);
        return screen;
    }
}
