namespace Orvanta.People;

/// <summary>What designers decide about a kind of people.</summary>
public class PeopleStaticModel
{
    public string id = "";

    /// <summary>Names the kind, and the pool that its figures come from.</summary>
    public string type = "";
}
