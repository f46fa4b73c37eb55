/*
 * Drives the gacha menu inside a test game. The constructor registers the templates that prizes
 * can resolve to, then builds, adds and initializes the menu; each test passes prizes through Show
 * and inspects the views, the camera and the log. xUnit makes a new instance for each test, so
 * game and menu start fresh.
 */
using Orvanta.Core;
using Orvanta.Core.Gachas;
using Orvanta.Kinetra.UI;

namespace Orvanta.Game.Tests.Meta;

public sealed class ExampleGachaMenuTests : IDisposable
{
    readonly GameFixture game = new();
    readonly ExampleGachaMenu menu = new();

    public ExampleGachaMenuTests()
    {
        // An icon is looked up as the prize's json plus "Icon", while a character uses its json
        // unchanged. "gold" has no template here, which the second test relies on.
        game.Engine.Templates.Register("moneyIcon", () => new Icon("money"));
        game.Engine.Templates.Register("gemsIcon", () => new Icon("gems"));
        game.Engine.Templates.Register("hero", () => new SceneObject());
        game.Add(menu.Build());
        menu.Initialize();
    }

    List<CharacterGachaView> Characters => [.. game.Engine.Scenes.FindAll<CharacterGachaView>()];

    public void Dispose() => game.Dispose();

    [Fact]
    public void Resources_and_characters_are_shown_until_the_menu_closes()
    {
        Assert.Null(game.Engine.World.Camera);

        // The ITEMS prize gets neither an icon nor a character view, so two icons and one
        // character are expected from four prizes.
        Show(Prize("RESOURCES", "money", 1500), Prize("ITEMS", "hat"), Prize("RESOURCES", "gems", 20, true), Prize("CHARACTERS", "hero"));

        var icons = menu.Object.GetAllInChildren<IconGachaView>();
        Assert.Equal([("money", "1500", false), ("gems", "20", true)], icons.Select(view => (
            view.icon!.Name,
            view.Object.GetInChildren<Label>()!.Text,
            view.Object.GetInChildren<Image>()!.Color == view.highlightColor)));
        var hero = Assert.Single(Characters).viewObject!;
        Assert.InRange(game.Engine.World.Camera!.ToViewport(hero.Transform.Position).Y, .2f, .5f);
        Assert.Empty(game.SaveWideAndTall("example_gacha"));

        // The views were collected beforehand, so they can still be asked whether they are alive
        // after the menu has dropped them.
        menu.Hide();
        game.Step(5);

        Assert.Null(game.Engine.World.Camera);
        Assert.DoesNotContain([hero, .. icons.Select(view => view.Object)], view => view.IsAlive);
    }

    [Fact]
    public void A_prize_that_names_no_template_is_reported()
    {
        Show(Prize("RESOURCES", "gold", 7), Prize("CHARACTERS", "../hero"));

        // A missing template costs only the picture: the view is still made, and the icon view
        // keeps its label "7".
        Assert.Contains("Unable to load goldIcon from resources", game.Log);
        Assert.Contains("Unable to find ../hero in resources", game.Log);
        Assert.Equal("7", menu.Object.GetInChildren<IconGachaView>()!.Object.GetInChildren<Label>()!.Text);
        Assert.Null(Assert.Single(Characters).viewObject);
    }

    static GachaPrizesModel Prize(string type, string json, int value = 1, bool highlight = false) =>
        new(type, json, value, highlight, [], [], 0, 0);

    void Show(params GachaPrizesModel[] prizes)
    {
        menu.AssociatePrizes(prizes);
        menu.Object.IsActive = true;
        menu.Show();
        game.Step(5);
    }
}
