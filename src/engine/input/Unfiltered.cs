namespace Orvanta.Engine;

/// <summary>Exempts an object and all below it from the input filter, for overlays that must work during tutorials.</summary>
public sealed class Unfiltered : Component;
