namespace Orvanta.Zones;

public sealed class SlotModel(int id, int type)
{
    public const int NO_PERSON_ID = -1;

    public int id { get; } = id;

    public int type { get; } = type;

    /// <summary>Who holds the place.</summary>
    public int personId { get; set; } = NO_PERSON_ID;

    /// <summary>Whether that person has arrived.</summary>
    public bool isPersonInSlot { get; set; }
}
