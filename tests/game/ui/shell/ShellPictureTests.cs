/*
 * Takes pictures of the main menu and of seven popups in several window sizes and languages, and
 * fails if any text is cramped. Each popup is opened through its controller, photographed and
 * closed again before the next, so every picture shows one popup over the city's menu. The
 * pictures carry the size and language in their names, so that the cases do not overwrite each
 * other.
 */
using Autofac;
using Orvanta.Game.Tests.Films;
using Orvanta.Kinetra.UI;

namespace Orvanta.Game.Tests.UI.Shell;

public sealed class ShellPictureTests : IDisposable
{
    /// <summary>
    /// One film, running research and something waiting make the main menu show badges and a bar,
    /// so there is more that has to fit.
    /// </summary>
    readonly TestDepartments departments =
        new() { Films = { [1] = StudioFilms.Blank(1) }, IsResearching = true, IsSomethingWaiting = true };
    readonly ShellFixture shell;

    public ShellPictureTests() => shell = new ShellFixture(builder => builder.RegisterModule(departments));

    public void Dispose() => shell.Dispose();

    [Theory]
    [InlineData(720, 1280, "EN")]
    [InlineData(1280, 720, "EN")]
    [InlineData(480, 800, "ES")]
    [InlineData(720, 1280, "ES")]
    public void Everything_over_the_city_fits_every_window(int width, int height, string language)
    {
        (shell.Game.Purse.MoneyAmount, shell.Game.Purse.GemsAmount, shell.Game.Purse.IdeaPointsAmount) = (1_284_500, 340, 56);
        // Language, size and sums are set before the main menu is shown, so that it is laid out
        // with them.
        shell.Game.Engine.Texts.SetLanguage(language);
        shell.Game.Resize(width, height);
        shell.UI.ShowMainMenu();
        shell.Wait();
        Save("city");

        // Nothing is clicked in this test, so the choice gets no callbacks.
        Show(() => shell.Get<BinaryChoicePopupController>().Show(shell.TextOf("UI_QUIT_DESC"), null, null), "choice");
        Show(() => shell.Get<ErrorPopupController>().Show(shell.TextOf("UI_SETTINGS_FAIL_LINKED_MESSAGE")), "error");
        Show(() => shell.Get<SimpleMessagePopupController>().Show(shell.TextOf("UI_SETTINGS_SUCCESS_LINKED_MESSAGE")), "message");
        Show(() => shell.Get<LoadingPopupController>().Show(), "loading");
        Show(() => shell.Get<SettingsPopupController>().Show(), "settings");
        Show(() => shell.Get<NewVersionPopupController>().Show(_ => { }), "rework");
        Show(() => shell.Get<RatePopupController>().ShowMenu(), "rate");

        // Looks through the whole log once all popups have been shown, and so covers every one of
        // them.
        Assert.DoesNotContain(shell.Game.Log, line => line.Contains("There is no"));

        // Takes the opening as a delegate because the controllers have different methods for it.
        // Hiding at the end must leave the main menu alone again.
        void Show(Action open, string name)
        {
            open();
            shell.Wait();
            Save(name);
            shell.UI.HideTopMostMenu();
            shell.Wait();
        }

        // The check belongs to each picture: texts that are cramped in a popup could no longer be
        // found once it is closed.
        void Save(string name)
        {
            shell.Game.SavePicture($"shell-{name}-{width}x{height}-{language}");
            Assert.Empty(shell.Game.Engine.FindCrampedTexts());
        }
    }
}
