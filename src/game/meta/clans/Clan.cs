/*
 * Presents a clan by passing reads and writes straight to the record in Data. AssociateWith swaps
 * that record, after which every property answers from the new one.
 */
namespace Orvanta.Frameworks.Clans;

/// <summary>A live look at the server's record: it copies nothing, so each reply shows at once.</summary>
public sealed class Clan : IClan
{
    /// <summary>
    /// Until AssociateWith is called this is a blank record, with no members and with null for its
    /// id and name.
    /// </summary>
    public ClanDynamicModel Data { get; private set; } = new();

    public string Id
    {
        get => Data.id;
        set => Data.id = value;
    }

    public string Name
    {
        get => Data.name;
        set => Data.name = value;
    }

    public string Description
    {
        get => Data.description;
        set => Data.description = value;
    }

    /// <summary>
    /// Searched for among the members at each read.
    /// </summary>
    public IClanMember? Leader => Members.FirstOrDefault(member => member.Id == LeaderId);

    public string LeaderId => Data.leaderId;

    public int Score
    {
        get => Data.score;
        set => Data.score = value;
    }

    public int MaxMembers
    {
        get => Data.maxMembers;
        set => Data.maxMembers = value;
    }

    public string CountryCode
    {
        get => Data.countryCode;
        set => Data.countryCode = value;
    }

    /// <summary>
    /// The server's own number, which can differ from Members.Count while the members haven't been
    /// fetched.
    /// </summary>
    public int MembersCount
    {
        get => Data.membersCount;
        set => Data.membersCount = value;
    }

    public IReadOnlyCollection<IClanMember> Members => Data.members.Values;

    public IReadOnlyCollection<string> VisualElements => Data.visuals.Keys;

    /// <summary>
    /// Null for an element that the clan doesn't have.
    /// </summary>
    public string? GetVisualValue(string visualElement) => Data.visuals.GetValueOrDefault(visualElement);

    public void AssociateWith(ClanDynamicModel model) => Data = model;
}
