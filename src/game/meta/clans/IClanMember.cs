/*
 * Defines what other code can read and set on a clan member, and the factory that supplies new
 * ones to the JSON converter.
 */
using Orvanta.Core;

namespace Orvanta.Frameworks.Clans;

public interface IClanMember : IModel
{
    string nick { get; set; }

    int elo { get; set; }

    int level { get; set; }
}

public delegate IClanMember ClanMemberFactory();
