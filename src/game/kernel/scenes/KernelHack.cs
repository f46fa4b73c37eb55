namespace Orvanta.Core;

/// <summary>Puts the kernel's settings into a scene, where a developer's tools find them.</summary>
public sealed class KernelHack : Component
{
    public required KernelSettings settings { get; init; }
}
