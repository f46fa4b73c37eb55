namespace Orvanta.Kinetra.Modules.Managers;

/// <summary>A manager whom the studio can hire for good, and the bonus that they bring.</summary>
public class ManagerStaticModel
{
    public string id = "";
    public string type = "";
    public string subtype = "";
    public float value;
}

/// <summary>A manager of the film studio, sold in the shop.</summary>
public sealed class KinetraManagerStaticModel : ManagerStaticModel
{
    /// <summary>The product that sells the manager.</summary>
    public string inappid = "";
}
