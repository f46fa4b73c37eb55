/*
 * Checks the models of one shared catalogue, mostly by name and level. Names feeds the theories,
 * so a model added to the catalogue is tested without a change here. Soundness itself is judged by
 * ModelFaults, while the other tests compare levels, door marks and surfaces directly.
 */
using Orvanta.Kinetra.Look;

namespace Orvanta.Game.Tests;

public sealed class ModelCatalogueTests
{
    static readonly ModelCatalogue catalogue = new();

    public static TheoryData<string> Names => [.. catalogue.Names];

    [Theory]
    [MemberData(nameof(Names))]
    public void Every_level_of_a_model_is_sound(string name)
    {
        var kind = catalogue.KindOf(name);
        // Levels count from 1. The query runs only when Assert.Empty enumerates it, and each fault
        // carries its level because one test case covers the whole model.
        var faults = Enumerable.Range(1, catalogue.LevelsOf(name))
            .SelectMany(level => ModelFaults.Of(catalogue.Get(name, level), kind).Select(fault => $"level {level} {fault}"));

        Assert.Empty(faults);
    }

    [Theory]
    [MemberData(nameof(Names))]
    public void The_player_sees_every_level(string name)
    {
        // Starts at 2 because each level is compared with the one before it; a model with a single
        // level passes without a comparison.
        for (var level = 2; level <= catalogue.LevelsOf(name); level++)
        {
            Mesh before = catalogue.Get(name, level - 1), after = catalogue.Get(name, level);
            // Only vertices are compared, in order, so a change in the indices alone does not
            // count as a new look.
            Assert.False(before.Vertices.SequenceEqual(after.Vertices), $"Level {level} looks like the one before.");
        }
    }

    [Fact]
    public void Doors_stand_where_the_path_ends()
    {
        var doors =
            from name in catalogue.Names
            where catalogue.KindOf(name) is ModelKind.Building or ModelKind.Headquarters
            from level in Enumerable.Range(1, catalogue.LevelsOf(name))
            from mark in catalogue.Get(name, level).Marks
            where mark.Name == OpenDoor.Mark
            let path = name == "town_house" ? CityMeasures.TownDoorOffset - CityMeasures.TownHouseOffset : 0
            select (name, level, Aside: mark.Position.X - path);

        Assert.All(doors, door => Assert.Equal(0, door.Aside, .05f));
    }

    [Theory]
    [InlineData("token_photo")]
    [InlineData("token_sound")]
    [InlineData("token_script")]
    [InlineData("token_fx")]
    public void What_flies_to_the_set_keeps_its_colors_by_night(string name) =>
        Assert.DoesNotContain((byte)Surface.Matte, catalogue.Get(name).Vertices.ToArray().Select(corner => corner.Surface));
}
