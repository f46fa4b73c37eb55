namespace Orvanta.Core.InApp;

/// <summary>A product that is bought with a resource of the game, mostly gems.</summary>
public class InGameStaticModel
{
    public string id = "";
    public string code = "";
    public string resource = "";
    public int amount;
    public string result_resource = "";
    public int amount_result;
    public string gacha = "";
    public string event_name = "";
}

/// <summary>A product of the film studio's shop: it may open drafts.</summary>
public sealed class KinetraInGameStaticModel : InGameStaticModel
{
    public string[] drafts = [];
}
