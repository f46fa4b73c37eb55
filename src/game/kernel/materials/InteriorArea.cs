namespace Orvanta.Core;

/// <summary>The inside of a building, marked by the collider on the same object.</summary>
public sealed class InteriorArea : Component;
