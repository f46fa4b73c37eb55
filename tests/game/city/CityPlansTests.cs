/*
 * Checks that a mistake in a city plan is reported before the game begins. Each case writes a copy
 * of the real CITY_01.json, with one field removed or replaced, as CITY_02.json into a temporary
 * folder of its own, which Dispose deletes.
 */
using Autofac;
using Newtonsoft.Json.Linq;
using Orvanta.Kinetra.Modules.Cities;

namespace Orvanta.Game.Tests.City;

public sealed class CityPlansTests : IDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory("kinetra-cities-").FullName;

    public void Dispose() => Directory.Delete(folder, recursive: true);

    [Theory]
    [InlineData("roads", null, "roads")]
    [InlineData("firstLook", "{ at: [0, 0], zoon: 1 }", "zoon")]
    [InlineData("town", "{ west: 'far' }", "town")]
    [InlineData("zones", "[{ id: 'F01_R_PHOTO', building: 'pyramid', block: [0, 0], side: 'west' }]", "pyramid")]
    public void A_slip_in_a_city_is_told_with_file_and_field_before_the_game_begins(string field, string? slip, string named)
    {
        var plan = JObject.Parse(File.ReadAllText(Path.Combine(DesignData.ContentFolder, "cities", "CITY_01.json")));
        // Without a slip the field stays missing; otherwise the wrong value takes its place, such
        // as a firstLook with the unknown name "zoon".
        plan.Remove(field);
        if (slip is not null)
            plan[field] = JToken.Parse(slip);
        File.WriteAllText(Path.Combine(folder, "CITY_02.json"), plan.ToString());
        var program = new ContainerBuilder();
        program.RegisterModule(new CityPlansInstaller(folder));

        // Building the container has to throw, before anything is resolved from it.
        var told = Assert.Throws<InvalidDataException>(() => program.Build()).Message;

        Assert.Contains("CITY_02.json", told);
        Assert.Contains(named, told);
    }
}
