using Orvanta.Core;
using Orvanta.People;

namespace Orvanta.Kinetra.Modules.People;

/// <summary>One of the studio's people.</summary>
public class KinetraPeopleModel(int id, KinetraPeopleStaticModel template) : PeopleModel(id, template)
{
    public KinetraPeopleStaticModel filmStaticModel { get; } = template;

    /// <summary>The building that the person belongs to.</summary>
    public string? associatedZoneId { get; set; }

    public eKinetraPeopleType PeopleType { get; } = template.type.ToEnumType<eKinetraPeopleType>();
}
