using System.Numerics;
using Orvanta.Core;

namespace Orvanta.Kinetra.UI;

/// <summary>
/// Shows a part of the interface over its object in the city, always upright and legible. It is scaled with its object, and
/// nearer ones hang in front. It makes room for the header and for menus, and a tap goes through it into the city.
/// </summary>
/// <param name="sign">What is shown.</param>
/// <param name="canBeTapped">Whether a tap on the sign counts as one on its object.</param>
public sealed class HangingSign(UIObject sign, bool canBeTapped = false) : Component, ILateUpdated
{
    /// <summary>The size for which the interface is drawn.</summary>
    static readonly Vector2 reference = new(1080, 1600);

    const float FadeSeconds = .15f;

    readonly Canvas canvas = sign.Get<Canvas>()!;
    readonly CanvasGroup group = new() { BlocksPointer = false };

    BoxCollider? tapArea;

    bool IsCovered => Engine.Interface.IsCovered(Interface.PlaceOf(canvas).MapRect(sign.Rect.Bounds));

    public void LateUpdate(float delta)
    {
        Follow();
        var step = delta / FadeSeconds;
        group.Alpha = Math.Clamp(group.Alpha + (IsCovered ? -step : step), 0, 1);
    }

    protected override void OnAwake()
    {
        sign.Add(group);
        Object.Scene!.Add(sign);
        if (!canBeTapped)
            return;
        Object.Layer = SelectService.LAYER_MASK_NAME;
        tapArea = Object.AddComponent<BoxCollider>();
    }

    protected override void OnEnable()
    {
        sign.IsActive = true;
        Follow();
        group.Alpha = IsCovered ? 0 : 1;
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
        if (tapArea is not null)
            Cover(tapArea, camera);
    }

    /// <summary>The sign is drawn over the whole city, so its tap area stands halfway to the camera, in front of every roof.</summary>
    void Cover(BoxCollider area, Camera camera)
    {
        var halfway = (Transform.Position - camera.Transform.Position) / 2;
        var distance = Vector3.Dot(halfway, camera.Forward);
        var pixel = 2 * distance * MathF.Tan(float.DegreesToRadians(camera.FieldOfView / 2)) / Engine.Screen.Height;
        var size = sign.Rect.Size * canvas.PixelsPerUnit * pixel;
        area.Size = new Vector3(size.X, size.Y, size.X);
        area.Center = Transform.ToLocalPoint(Transform.Position - halfway) + new Vector3(0, (.5f - sign.Rect.Pivot.Y) * size.Y, 0);
    }
}
