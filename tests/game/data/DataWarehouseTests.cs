/*
 * Checks how a DataWarehouse takes in models that name others which may come later. Cast is a
 * small warehouse whose actors can have a partner, Tries counts how often an actor was resolved,
 * and log collects what the warehouse writes.
 */
using Orvanta.Core;

namespace Orvanta.Game.Tests.Data;

public class DataWarehouseTests
{
    sealed record Actor(string Name, string? Partner = null)
    {
        public int Tries;
    }

    /// <summary>An actor is complete when the partner is there too.</summary>
    sealed class Cast(EngineLog log) : DataWarehouse<Actor>(log)
    {
        protected override bool Resolve(Actor model)
        {
            model.Tries++;
            return model.Partner == null || Find(model.Partner) != null;
        }
    }

    readonly List<string> log = [];
    readonly Cast cast;

    public DataWarehouseTests()
    {
        var engineLog = new EngineLog();
        engineLog.Written += entry => log.Add(entry.Message);
        cast = new Cast(engineLog);
    }

    [Fact]
    public void A_model_waits_until_what_it_points_at_is_there()
    {
        var ada = new Actor("ada", "bea");
        cast.Register("ada", ada);

        Assert.False(cast.ResolvePending());
        Assert.Equal(2, ada.Tries);

        cast.RegisterAndResolve("bea", new Actor("bea"));
        // With bea there the third try succeeds. ResolveAllReferences then resolves even the
        // completed ada again, which makes four.
        Assert.True(cast.ResolveFailed());
        Assert.Equal(3, ada.Tries);
        Assert.True(cast.ResolveAllReferences());
        Assert.Equal(4, ada.Tries);
    }

    [Fact]
    public void The_first_model_of_an_id_stays()
    {
        cast.Register("ada", new Actor("first"));
        // A taken id and an unknown one are both only logged: the first actor stays and nothing is
        // thrown.
        cast.Register("ada", new Actor("second"));
        cast.Unregister("bea");

        Assert.Equal("first", Assert.Single(cast).Name);
        Assert.Null(cast.Find((string?)null));
        Assert.Equal(
            ["#Warehouse# Model element with id ada is already in warehouse Cast",
             "#Warehouse# Model elemen with id bea is not registered in the warehouse Cast"], log);

        cast.Clear();
        Assert.Empty(cast);
        // An empty warehouse has nothing that failed, and that counts as success.
        Assert.True(cast.ResolveFailed());
    }
}
