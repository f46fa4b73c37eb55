using Orvanta.Core;

namespace Orvanta.Frameworks.Clans;

/// <summary>A clan as everybody but the clan system sees it.</summary>
public interface IClan : IModel
{
    ClanDynamicModel Data { get; }

    string Name { get; }

    string Description { get; }

    /// <summary>Null when the leader is not among the members that the server listed.</summary>
    IClanMember? Leader { get; }

    string LeaderId { get; }

    int Score { get; }

    int MaxMembers { get; }

    string CountryCode { get; }

    int MembersCount { get; }

    IReadOnlyCollection<IClanMember> Members { get; }

    IReadOnlyCollection<string> VisualElements { get; }

    string? GetVisualValue(string visualElement);

    void AssociateWith(ClanDynamicModel model);
}

public delegate IClan ClanFactory();
