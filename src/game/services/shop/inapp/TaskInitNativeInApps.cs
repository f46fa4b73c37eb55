namespace Orvanta.Core.InApp;

/// <summary>Readies the ways to buy, at every start: a restart may have cut a purchase short. It doesn't wait for the catalog.</summary>
public sealed class TaskInitNativeInApps : Task
{
    [Inject]
    INativeInAppSystem Store { get; set; } = null!;

    [Inject]
    InAppSystem InApps { get; set; } = null!;

    [Inject]
    SalesSystem Sales { get; set; } = null!;

    [Inject]
    InGameSystem InGames { get; set; } = null!;

    protected override void DoStart()
    {
        dontRunAgain = false;
        Store.Initialize();
        InApps.Initialize();
        Sales.Initialize();
        InGames.Initialize();
        Complete();
    }
}
