/*
 * Opens the menus of the buildings in the game data on a 720 by 1280 screen, once in EN and once
 * in ES, and gathers the texts that the engine reports as cramped. Look and LookAtWorkplaces open
 * a building, Read adds the findings to one shared set, and Close makes way for the next menu. The
 * set is checked once at the end, so a single failure lists the cramped texts of the whole run.
 */
using Orvanta.Kinetra.Modules.Zones;

namespace Orvanta.Game.Tests.Zones;

public sealed class ZoneMenuTextsTests : IDisposable
{
    readonly StudioScreen studio = new();
    /// <summary>
    /// A set, because the same text can be found again in a later menu of the same building;
    /// sorted, so that failures list it in a steady order.
    /// </summary>
    readonly SortedSet<string> cramped = [];

    public void Dispose() => studio.Dispose();

    [Theory]
    [InlineData("EN")]
    [InlineData("ES")]
    public void Texts_of_every_building_have_room(string language)
    {
        studio.Game.Engine.Texts.SetLanguage(language);
        studio.Game.Resize(720, 1280);
        var buildings = studio.GameData.zones.Keys.Where(id => !id.Contains("_BOOTH_")).ToArray();

        foreach (var id in buildings)
            Look(studio.Build(id, level: 0));
        foreach (var id in buildings)
            LookAtWorkplaces(BuildWithAllImprovements(id));

        Assert.Empty(cramped);
    }

    /// <summary>Shows the longest list of what a building gives, and the largest numbers.</summary>
    KinetraZoneController BuildWithAllImprovements(string id)
    {
        var building = studio.Build(id, level: 7, staffed: int.MaxValue);
        foreach (var workplace in building.Hierarchy.Children.Cast<KinetraZoneController>())
        {
            while (!workplace.IsAtMaxLevel)
                workplace.model.level++;
            foreach (var upgrade in workplace.Upgrades.Upgrades)
                while (!upgrade.IsAtMaxLevel)
                    upgrade.LevelUp();
        }
        return building;
    }

    void Look(KinetraZoneController building)
    {
        studio.Open(building);
        Read(building);
        Close();
    }

    void LookAtWorkplaces(KinetraZoneController building)
    {
        studio.Open(building);
        Read(building);
        for (var i = 0; i < building.Hierarchy.Children.Count; i++)
        {
            studio.Click("ImproveButton" + i);
            Read(building);
            // Closes the improvement menu alone: the building's menu must stay open below it,
            // since the next ImproveButton is clicked there.
            Close();
        }
        Close();
    }

    void Read(KinetraZoneController building) =>
        cramped.UnionWith(studio.Game.Engine.FindCrampedTexts().Select(text => $"{building.ID}: {text}"));

    void Close()
    {
        studio.UI.HideTopMostMenu();
        studio.Wait();
    }
}
