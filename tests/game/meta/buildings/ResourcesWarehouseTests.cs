/*
 * Covers ResourcesWarehouse by itself: converting amounts into premium currency, loading
 * definitions, and spending or storing amounts. Each case starts with an empty store and defines
 * just what it needs. The last one draws random amounts and compares the store with a simple rule.
 */
using CsCheck;
using orvanta.resources;

namespace Orvanta.Game.Tests.Meta.Buildings;

public sealed class ResourcesWarehouseTests
{
    readonly ResourcesWarehouse store = new();

    [Theory]
    [InlineData(0, 0, 0)]
    [InlineData(5, 0, 1)]
    [InlineData(10, 1, 1)]
    [InlineData(55, 1, 3)]
    [InlineData(100, 5, 5)]
    [InlineData(190, 5, 9)]
    [InlineData(-1, 0, 0)]
    public void A_price_runs_in_steps_or_along_the_line(int amount, int stepped, int interpolated)
    {
        // Steps take the value of the last bound reached: 55 costs 1. The line gives 1 + 45/90 * 4
        // = 3 and keeps its slope past the end, so 190 costs 5 + 4 = 9.
        store.Init("""
            [{"id":"steps","premium_conversion_range":[10,100],"premium_conversion_value":[1,5]},
             {"id":"line","premium_conversion_range":[10,100],"premium_conversion_value":[1,5],"interpolate_conversion":true}]
            """);

        Assert.Equal(stepped, store.CalculateConversionToPremium("steps", amount));
        Assert.Equal(interpolated, store.CalculateConversionToPremium("line", amount));
    }

    [Fact]
    public void Gaps_in_the_design_data_make_nothing_free()
    {
        // One point makes no line, so its value holds for every amount.
        Assert.Equal(4, ResourcesWarehouse.InterpolatedValueByRange(500, [10], [4]));
        // An undefined resource throws and names itself, instead of costing 0; "none" is the
        // exception, as it marks an unused price.
        Assert.Contains("silk", Assert.Throws<KeyNotFoundException>(() => store.CalculateConversionToPremium("silk", 1)).Message);
        Assert.Equal(0, store.CalculateConversionToPremium("none", 100));
    }

    [Fact]
    public void A_definition_resets_its_own_amount_only_and_the_last_premium_one_wins()
    {
        store.Set("gems", 99);
        store.Set("wood", 3);
        Assert.Equal("", store.GetPremiumId());

        // Gems fall from 99 to their initial 7; wood is not in the array and keeps its 3.
        store.InitWithArray([new() { id = "pearls", premium = true }, new() { id = "gems", premium = true, initial = 7 }]);

        Assert.Equal(("gems", 7, 3), (store.GetPremiumId(), store.GetPremium(), store.Get("wood")));
    }

    /// <summary>
    /// The amounts run from below zero to above what can be held, so refusals on both sides are
    /// drawn.
    /// </summary>
    [Fact]
    public void An_amount_moves_in_full_or_not_at_all() => Gen.Select(Gen.Int[0, 10], Gen.Int[-3, 12]).Sample((held, amount) =>
    {
        // The lambda runs once per sample, so it needs its own store; a shared one would carry
        // amounts over.
        var store = new ResourcesWarehouse { resources = { ["spent"] = held, ["stored"] = held } };
        var (canSpend, canStore) = (amount >= 0 && amount <= held, amount >= 0);

        Assert.Equal((canSpend, canStore), (store.Spend("spent", amount), store.Store("stored", amount)));
        Assert.Equal((canSpend ? held - amount : held, canStore ? held + amount : held), (store.Get("spent"), store.Get("stored")));
    }, threads: 1);
}
