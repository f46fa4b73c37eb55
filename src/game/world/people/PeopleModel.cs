namespace Orvanta.People;

/// <summary>One person of the city, with whatever the game knows about this kind of people.</summary>
public class PeopleModel(int id, PeopleStaticModel? template)
{
    public int id { get; } = id;

    public PeopleStaticModel? template { get; } = template;
}
