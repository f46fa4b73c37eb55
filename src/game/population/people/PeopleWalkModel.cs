namespace Orvanta.Kinetra.Modules.People;

public enum ePeopleWalkType { NORMAL, RUN, SET_TROLLEY }

/// <summary>How fast somebody goes who walks in one of the ways.</summary>
/// <param name="speed">Meters a second.</param>
/// <param name="rotationSpeed">Degrees a second.</param>
public sealed record PeopleWalkModel(ePeopleWalkType type, float speed, float rotationSpeed);
