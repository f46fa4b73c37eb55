namespace Orvanta.Kinetra.Modules.People;

public static class KinetraPeopleConstants
{
    /// <summary>Tells an animator how its person walks.</summary>
    public const string WALK_ATTRIBUTE = "walkType";
}

public static class KinetraPeopleUtils
{
    public const string PEOPLE_ID_PREFIX = "F_";

    /// <summary>The id of the template that designers have written for a kind of people.</summary>
    public static string ToStaticModelID(this eKinetraPeopleType type) => PEOPLE_ID_PREFIX + type;
}
