namespace Orvanta.Core.InApp;

/// <summary>The player's sales, each with the product that it sells.</summary>
public sealed class SalesWarehouse(IGameStaticModel staticData, EngineLog log) : DataWarehouse<ISale>(log)
{
    protected override bool Resolve(ISale model)
    {
        if (model.InAppId == "")
            return true;

        model.InApp = staticData.GetInApp(model.InAppId);
        return model.InApp != null;
    }
}
