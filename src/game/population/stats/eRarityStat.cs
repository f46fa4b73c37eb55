namespace Orvanta.Kinetra.Modules.Stats;

/// <summary>How far a director or an actor has come.</summary>
public enum eRarityStat { UNKNOWN, BEGINNER, EXPERIENCED, NOTORIOUS, FAMOUS, SUPER_STAR }
