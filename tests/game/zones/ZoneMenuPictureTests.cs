/*
 * Walks through the build, zone and improvement menus in their free, busy and full states and
 * saves a picture of each, in several window sizes and two languages. The steps form one story: a
 * build started in one menu makes the builder busy in the next, and the waits between them set him
 * free again. Before each picture, Save checks that no text is cramped.
 */
using Orvanta.Kinetra.Modules.Zones;
using Orvanta.Kinetra.UI;

namespace Orvanta.Game.Tests.Zones;

public sealed class ZoneMenuPictureTests : IDisposable
{
    readonly StudioScreen studio = new();

    public void Dispose() => studio.Dispose();

    [Theory]
    [InlineData(720, 1280, "EN")]
    [InlineData(1280, 720, "EN")]
    [InlineData(480, 800, "ES")]
    [InlineData(720, 1280, "ES")]
    public void Menus_of_buildings_fit_every_window(int width, int height, string language)
    {
        studio.Game.Engine.Texts.SetLanguage(language);
        studio.Game.Resize(width, height);
        var lot = studio.Build("F01_LOCAL01", level: 0);
        var office = studio.Build("F01_HEADQUARTERS", level: 4, staffed: 1);
        var tickets = (KinetraZoneController)office.Hierarchy.Children[0];
        // The level given to Build isn't enough for the menu: whether a further workplace is
        // offered, and with it HireButton1, depends on this statistic.
        studio.Get<Kinetra.Modules.Statistics.IStatisticsSystem>().SetInt("F01_HEADQUARTERS_LVL", 4);
        var marketing = studio.Build("F01_MARKETING", level: 10, staffed: 1);

        studio.Open(lot);
        Save("build");
        studio.Click("BuildButton");
        Save("build-busy");
        Close();

        studio.Open(office);
        Save("zone-no-builder");
        // Ends the build of the lot and so frees the builder, without whom UpgradeButton would do
        // nothing.
        studio.Wait(10);
        studio.Click("UpgradeButton");
        studio.Click("HireButton1");
        Save("zone-busy");
        studio.Click("ImproveButton0");
        Save("tier");
        // Raises the improvements directly and not through the menu, so the open menu has to be
        // given its data again below. The long wait after that lets the office's upgrade end,
        // since NextLevelButton needs a free builder too.
        foreach (var upgrade in tickets.Upgrades.Upgrades)
            while (!upgrade.IsAtMaxLevel)
                upgrade.LevelUp();
        studio.Get<ImprovementTierMenuController>().SetData(tickets);
        studio.Wait(500);
        Save("tier-full");
        studio.Click("NextLevelButton");
        Save("tier-busy");
        // Two menus are open, the improvements on top of the zone menu, and each call closes one.
        Close();
        Close();

        studio.Open(marketing);
        Save("zone-top");
        Close();

        void Save(string name)
        {
            studio.WaitForPictures();
            Assert.Empty(studio.Game.Engine.FindCrampedTexts());
            // Name, size and language are all part of the file name, so the rows of the theory
            // don't overwrite each other's pictures.
            studio.Game.SavePicture($"zone-{name}-{width}x{height}-{language}");
        }

        void Close()
        {
            studio.UI.HideTopMostMenu();
            studio.Wait();
        }
    }
}
