namespace Orvanta.Core;

/// <summary>Lets the world look different for as long as it is on, seen through the camera beside it.</summary>
public sealed class CameraImageEffect : Component
{
    public required ImageEffect EffectMaterial { get; init; }

    protected override void OnEnable() => Get<Camera>()?.Effect = EffectMaterial;

    protected override void OnDisable() => Get<Camera>()?.Effect = null;
}
