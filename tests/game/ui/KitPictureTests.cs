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
        game.Click("Title");
        game.Press("Main");
        game.SavePicture("menu-Controls");
        game.Release();
        game.Step(3);
        game.SavePicture("menu-Controls-hover");
    }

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
