/*
 * Checks what RoomOperations.ProduceResources returns and stores for a room that has worked for no
 * time or for an hour. The set-up leaves the room finished at level 0 and empty, so the amount
 * returned by a single production must equal the amount stored.
 */
using orvanta.characters;
using orvanta.unit;

namespace orvanta.rooms.test;

/// <summary>The cases of a production room: a main building that makes 60 gold an hour, with and without workers.</summary>
public sealed class UnitTests : BuildingRulesCase
{
    public override void setup()
    {
        base.setup();
        var room = Template(MainBuilding);
        // The large store keeps capacity from cutting the expected amounts.
        room.Level(0).Costs(0, "Gold").AndCosts(0, "Wood").Takes(0).Produces(60, "Gold").Stores(999999);
        controller.SetTemplates([room]);
        controller.Create(MainBuilding, room.id);
        controller.FinishBuild(MainBuilding);
    }

    public void testInvalidParameters()
    {
        // A missing argument yields 0 instead of an exception, and the room stays empty.
        assertStored(0, RoomOperations.ProduceResources(null, null, null));
        assertStored(0, RoomOperations.ProduceResources(controller, null, null));
        assertStored(0, RoomOperations.ProduceResources(null, MainBuilding, null));
        assertStored(0, RoomOperations.ProduceResources(null, null, []));
    }

    public void testProductionAtStart() => assertStored(0, RoomOperations.ProduceResources(controller, MainBuilding, []));

    public void testProductionWithoutWorkers() => assertStored(60, WorkForAnHour([]));

    public void testProductionWithOneWorker() => assertStored(66, WorkForAnHour([new("01", 0.1)]));

    /// <summary>
    /// The workers' shares are added up before they apply: 60 * (1 + 0.1 + 0.2 + 0.3) = 96.
    /// Multiplied one after another, they would give about 103.
    /// </summary>
    public void testProductionWithVariousWorkers() => assertStored(96, WorkForAnHour([new("01", 0.1), new("02", 0.2), new("03", 0.3)]));

    int WorkForAnHour(List<Worker?> workers)
    {
        controller.UpdateTime(3600);
        return RoomOperations.ProduceResources(controller, MainBuilding, workers);
    }

    /// <summary>So much was produced, and that is all that the room holds.</summary>
    void assertStored(int expected, int produced)
    {
        assertEquals(expected, produced);
        assertEquals(expected, Data(MainBuilding).storedResources);
    }
}
