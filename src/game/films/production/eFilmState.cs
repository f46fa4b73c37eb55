namespace Orvanta.Kinetra.Modules.Films;

/// <summary>How far a film is.</summary>
public enum eFilmState { UNKNOWN, BUILDING_SET, RECORDING, RELEASE_READY }
