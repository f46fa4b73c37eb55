/*
 * Plays random games against the building engine and checks after each move that its laws still
 * hold. Games generates lists of moves, and ForEveryMove runs each list on one new engine, so
 * state builds up from move to move. The check passed in has to call Move.Play itself, which lets
 * it look at the engine before and after. The test of frequent asking stands apart and varies only
 * the waiting times.
 */
using CsCheck;
using Newtonsoft.Json;
using orvanta.buildings;
using orvanta.rooms;

namespace Orvanta.Game.Tests.Meta.Buildings;

/// <summary>What holds after every move of a player who does anything to any building, in any order.</summary>
public sealed class BuildingLawsTests
{
    enum Deed
    {
        Wait, Create, CreateInstantly, Build, BuildInstantly, Finish, FinishInstantly, Cancel, Boost, Produce, Work, Collect, Remove,
    }

    static readonly string[] Kinds = ["MINE", "WELL", "BARN", Village.Hall];

    /// <summary>
    /// The twin digit gives two buildings of each kind, such as MINE0 and MINE1, so that limits per
    /// kind come into play; the hall has a single id. The amount serves as seconds for Wait,
    /// without its sign, and as a quantity between -70 and 79 for Remove.
    /// </summary>
    static readonly Gen<Move[]> Games = Gen
        .Select(Gen.Enum<Deed>(), Gen.Int[0, Kinds.Length - 1].Select(index => Kinds[index]), Gen.Int[0, 1], Gen.Int[-50, 5000],
            (deed, kind, twin, amount) => new Move(deed, kind == Village.Hall ? kind : kind + twin, kind, amount))
        .Array[20, 120];

    [Fact]
    public void A_refusal_changes_nothing() => ForEveryMove((engine, move) =>
    {
        var before = Snapshot(engine);
        if (!move.Play(engine))
            Assert.Equal(before, Snapshot(engine));
    });

    [Fact]
    public void The_store_changes_by_exactly_what_the_record_says() => ForEveryMove((engine, move) =>
    {
        string[] goods = ["wood", "gold", "gems"];
        // Has to be read before the move, since the recorded movements are then added to it.
        var expected = goods.ToDictionary(id => id, engine.resources.Get);

        move.Play(engine);
        // The recorded amounts don't say which way they went, so Sign decides: a cancel or collect
        // adds them, spending subtracts them, and production or removal leaves the store alone.
        // Without a record nothing may have changed.
        foreach (var (resource, amount) in engine.lastOperation?.GetMovements().Where(moved => goods.Contains(moved.Resource)) ?? [])
            expected[resource] += move.Sign * amount;

        Assert.Equal(expected, goods.ToDictionary(id => id, engine.resources.Get));
        Assert.DoesNotContain(expected.Values, amount => amount < 0);
    });

    [Fact]
    public void No_builder_is_lost_or_made_and_no_limit_is_passed() => ForEveryMove((engine, move) =>
    {
        move.Play(engine);

        // The village has one builder, who is either free in the store or counted as in use.
        Assert.Equal(1, engine.resources.Get("builder") + engine.CalculateWorkersInUse("builder"));
        foreach (var building in engine.buildings_data.Values.Select(data => new Building(engine.GetTemplate(data.templateId)!, data)))
        {
            // Level -1 is allowed only during construction, before the building has reached level
            // 0.
            Assert.InRange(building.Level, building.IsBuilding ? -1 : 0, building.MaxLevel);
            Assert.InRange(building.StoredResources, 0, building.GetResourceStorage(building.Level));

            var count = engine.buildings_data.Values.Count(each => each.templateId == building.TemplateId);
            // The engine keeps its own counter for each kind, so it is compared with a fresh count
            // of the records.
            Assert.Equal(count, engine.QuantityOf(building.TemplateId));
            Assert.InRange(count, 1, building.GetMaxPerMainBuildingLevel(engine.GetData(Village.Hall)!.level));
        }
    });

    /// <summary>Each call may round the pending fraction down by a second, and a unit takes a minute.</summary>
    [Fact]
    public void Asking_often_never_yields_more_than_the_time_has_earned() => Gen.Int[0, 140].Array[1, 40].Sample(waits =>
    {
        var engine = Village.Engine();
        engine.CreateInstantly("mine", "MINE");

        var produced = waits.Sum(wait =>
        {
            engine.time += wait;
            return engine.ProduceResources("mine");
        });

        // With waits of 59 and 61 the sum is 120, so the yield may be (120 - 2) / 60 = 1 or 120 /
        // 60 = 2. A single wait of 0 gives -1 / 60, which integer division turns into 0.
        Assert.InRange(produced, (waits.Sum() - waits.Length) / 60, waits.Sum() / 60);
    }, threads: 1);

    static void ForEveryMove(Action<BuildingsController, Move> playAndCheck) => Games.Sample(moves =>
    {
        var engine = Village.Engine();
        foreach (var move in moves)
            playAndCheck(engine, move);
    }, threads: 1);

    /// <summary>
    /// Covers buildings, counters and resources. The last operation is left out because Play resets
    /// it and a refusal may record one.
    /// </summary>
    static string Snapshot(BuildingsController engine) =>
        JsonConvert.SerializeObject(new { engine.buildings_data, engine.buildings_type_quantities, engine.resources.resources });

    sealed record Move(Deed Deed, string Id, string TemplateId, int Amount)
    {
        /// <summary>Whether the amounts of the move's record enter the store, leave it, or don't concern it.</summary>
        public int Sign => Deed switch
        {
            Deed.Cancel or Deed.Collect => 1,
            Deed.Produce or Deed.Work or Deed.Remove => 0,
            _ => -1,
        };

        /// <returns>False when the engine refused.</returns>
        public bool Play(BuildingsController engine)
        {
            // A missing building makes the sum null, so the next level is 0; a building at level 2
            // gives 3.
            var next = engine.GetData(Id)?.level + 1 ?? 0;
            var isCombined = !engine.GetTemplate(TemplateId)!.produce_when_full;
            // Cleared first, so that a record found after the move belongs to this move and not to
            // an earlier one.
            engine.lastOperation = null;
            return Deed switch
            {
                Deed.Wait => Recorded(engine.time += Math.Abs(Amount)),
                Deed.Create => engine.Create(Id, TemplateId),
                Deed.CreateInstantly => engine.CreateInstantly(Id, TemplateId),
                Deed.Build => engine.Build(Id, next),
                Deed.BuildInstantly => engine.BuildInstantly(Id, next),
                Deed.Finish => engine.FinishBuild(Id),
                Deed.FinishInstantly => engine.FinishBuildInstantly(Id),
                Deed.Cancel => engine.CancelBuild(Id),
                Deed.Boost => engine.BoostProduction(Id),
                Deed.Produce => Recorded(isCombined ? engine.ProduceCombinedResources(Id) : engine.ProduceResources(Id)),
                Deed.Work => Recorded(isCombined
                    ? RoomOperations.ProduceResourcesCombined(engine, Id, [new("a", .5)])
                    : RoomOperations.ProduceResources(engine, Id, [new("a", .5)])),
                Deed.Collect => Recorded(engine.CollectResources(Id)),
                _ => Recorded(engine.RemoveResources(Id, Amount % 100 - 20)),
            };

            // The call passed as the argument runs before this body, so its record is already
            // there. The number is ignored, since yielding 0 isn't a refusal; only a record marked
            // as failed is.
            bool Recorded(int _) => engine.lastOperation is not { success: false };
        }
    }
}
