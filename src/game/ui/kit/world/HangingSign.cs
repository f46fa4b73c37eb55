using System.Numerics;

namespace Orvanta.Kinetra.UI;

/// <summary>
/// Shows a part of the interface over its object in the city, always upright and legible. It is as large as the object is scaled,
/// and nearer ones hang in front.
/// </summary>
public sealed class HangingSign(UIObject sign) : Component, ILateUpdated
{
    /// <summary>The size for which the interface is drawn.</summary>
    static readonly Vector2 reference = new(1080, 1600);

    readonly Canvas canvas = sign.Get<Canvas>()!;

    public void LateUpdate(float delta) => Follow();

    protected override void OnAwake() => Object.Scene!.Add(sign);

    protected override void OnEnable()
    {
        sign.IsActive = true;
        Follow();
    }

    protected override void OnDisable() => sign.IsActive = false;

    protected override void OnDestroy() => sign.Destroy();

    void Follow()
    {
        if (Engine.World.Camera is not { } camera)
            return;
        var pixel = camera.ToScreen(Transform.Position);
        var ratio = Engine.Screen.Size / reference;
        canvas.PixelsPerUnit = Math.Min(ratio.X, ratio.Y);
        canvas.Order = (int)pixel.Y;
        sign.Rect.AnchoredPosition = new Vector2(pixel.X, Engine.Screen.Height - pixel.Y) / canvas.PixelsPerUnit;
        sign.Rect.LocalScale = Transform.LocalScale;
    }
}
