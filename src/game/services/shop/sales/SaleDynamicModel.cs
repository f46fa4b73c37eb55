namespace Orvanta.Core.InApp;

/// <summary>An offer that the server has made to the player for a time.</summary>
public sealed class SaleDynamicModel
{
    public string id = "";

    /// <summary>The product on sale.</summary>
    public string in_app = "";

    public int start_time;
    public int end_time;
    public string sale_description = "";
}
