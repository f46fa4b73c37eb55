namespace Orvanta.Kinetra.Modules.FilmResources;

/// <summary>One resource of a film as it is saved.</summary>
public sealed class FilmResourcePersistentModel
{
    public eFilmResourceType type;
    public int currentAmount;

    /// <summary>Without what the other resources call for.</summary>
    public int goalAmount;

    public int spreadGoalProductAmount;
    public int lastProducedTimestamp;
    public int pointsInvested;
}
