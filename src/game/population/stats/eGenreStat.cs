namespace Orvanta.Kinetra.Modules.Stats;

/// <summary>The genre of a film, and how well a director or an actor knows it.</summary>
public enum eGenreStat { UNKNOWN, ACTION, DRAMA, ADVENTURE, COMEDY, ROMANCE, THRILLER, HORROR }
