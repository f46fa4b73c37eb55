/*
 * Lets Json.NET read members declared as IClanMember, an interface it can't instantiate, by taking
 * each instance from the factory.
 */
using Newtonsoft.Json.Linq;
using Orvanta.Core;

namespace Orvanta.Frameworks.Clans;

public sealed class ClanMemberJsonCreationConverter(ClanMemberFactory factory) : JsonCreationConverter<IClanMember>
{
    protected override IClanMember Create(Type objectType, JObject jObject) => factory();
}
