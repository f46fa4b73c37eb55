namespace Orvanta.Core.InApp;

/// <summary>A product that the player can have cheaper for a time.</summary>
public interface ISale : IModel
{
    SaleDynamicModel Data { get; }

    string InAppId { get; }

    /// <summary>Set by the warehouse; nothing while the design data lack the product.</summary>
    InAppStaticModel? InApp { get; set; }

    int StartTime { get; }

    int EndTime { get; }

    float Price { get; }

    void AssociateWith(SaleDynamicModel data);

    bool IsWarehouseFilled(string resourceName);
}

public delegate ISale SaleFactory();

public sealed class Sale : ISale
{
    public SaleDynamicModel Data { get; private set; } = new();

    public string Id
    {
        get => Data.id;
        set => Data.id = value;
    }

    public string InAppId => Data.in_app;

    public InAppStaticModel? InApp { get; set; }

    public int StartTime => Data.start_time;

    public int EndTime => Data.end_time;

    public float Price => InApp?.pseudoprice ?? 0;

    public void AssociateWith(SaleDynamicModel data) => Data = data;

    public bool IsWarehouseFilled(string resourceName) => InApp?.IsWarehouseFilled(resourceName) == true;
}
