using System.Numerics;
using Orvanta.Core;
using Orvanta.Kinetra.Look;

namespace Orvanta.Kinetra.UI;

/// <summary>
/// Shows a part of the interface over its object in the city, always upright and legible. It is scaled with its object, and
/// shrinks a little in a distant view. It makes room for the header, for menus and for signs that matter more.
/// </summary>
/// <param name="sign">What is shown.</param>
/// <param name="rank">How much it matters.</param>
/// <param name="canBeTapped">Whether a tap on the sign counts as one on its object; otherwise it goes through into the city.</param>
public sealed class HangingSign(UIObject sign, SignRank rank, bool canBeTapped = false) : Component, ILateUpdated, IHovered
{
    const float FadeSeconds = .15f;

    /// <summary>A sign has its full size while a meter of the lot is so many units long or longer, as at the first look.</summary>
    const float UnitsPerMeter = 29;

    /// <summary>Any smaller, and it couldn't be read.</summary>
    const float SmallestScale = .7f;

    /// <summary>Units; more than any sign hops or swells.</summary>
    const float Margin = 20;

    readonly Canvas canvas = sign.Get<Canvas>()!;
    readonly CanvasGroup group = new() { BlocksPointer = false };

    BoxCollider? tapArea;

    public void LateUpdate(float delta)
    {
        Follow();
        var step = delta / FadeSeconds;
        group.Alpha = Math.Clamp(group.Alpha + (FindRoom() ? step : -step), 0, 1);
        // A tutorial may wait for the tap on a film's sign, even where the header hides it.
        tapArea?.IsEnabled = group.Alpha > 0 || rank == SignRank.Film;
    }

    public void OnHoverChanged(bool isHovered) => sign.Rect.Lift = isHovered ? ButtonLook.Lift : 0;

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
        group.Alpha = FindRoom() ? 1 : 0;
    }

    protected override void OnDisable()
    {
        sign.IsActive = false;
        Engine.Interface.Signs.Leave(this);
    }

    protected override void OnDestroy() => sign.Destroy();

    bool FindRoom()
    {
        var pixels = Interface.PlaceOf(canvas).MapRect(sign.Rect.Bounds);
        if (!Engine.Interface.IsCovered(pixels))
            return rank == SignRank.None || Engine.Interface.Signs.TryTake(this, pixels, (int)rank, Margin * canvas.PixelsPerUnit);
        Engine.Interface.Signs.Leave(this);
        return false;
    }

    void Follow()
    {
        if (Engine.World.Camera is not { } camera)
            return;
        var pixel = camera.ToScreen(Transform.Position);
        var fullSize = Spacing.Scale(Engine.Screen);
        var pixelsPerMeter = Math.Min(Engine.Screen.Width, Engine.Screen.Height) / camera.LotView.Meters;
        canvas.PixelsPerUnit = Math.Clamp(pixelsPerMeter / UnitsPerMeter, fullSize * SmallestScale, fullSize);
        canvas.Order = (int)pixel.Y;
        if (rank == SignRank.News)
            pixel.X = KeepInSight(pixel.X);
        sign.Rect.AnchoredPosition = new Vector2(pixel.X, Engine.Screen.Height - pixel.Y) / canvas.PixelsPerUnit;
        sign.Rect.LocalScale = Transform.LocalScale;
        if (tapArea is not null)
            Cover(tapArea, camera);
    }

    /// <summary>The sign stops at the sides of the window, and leaves it only with its object.</summary>
    float KeepInSight(float x)
    {
        var (width, reach) = (Engine.Screen.Width, (sign.Rect.Size.X / 2 + Margin) * canvas.PixelsPerUnit);
        x = Math.Max(x, reach + Math.Min(x, 0));
        return Math.Min(x, width - reach + Math.Max(x - width, 0));
    }

    /// <summary>The sign is drawn over the whole city, so its tap area faces the camera from halfway, in front of every roof.</summary>
    void Cover(BoxCollider area, Camera camera)
    {
        var halfway = (Transform.Position - camera.Transform.Position) / 2;
        var distance = Vector3.Dot(halfway, camera.Forward);
        var pixel = 2 * distance * MathF.Tan(float.DegreesToRadians(camera.FieldOfView / 2)) / Engine.Screen.Height;
        var size = sign.Rect.Size * canvas.PixelsPerUnit * pixel;
        var heightWithTip = (1 - sign.Rect.Pivot.Y) * size.Y;
        Transform.Rotation = camera.Transform.Rotation;
        area.Size = new Vector3(size.X, heightWithTip, pixel);
        area.Center = Transform.ToLocalPoint(Transform.Position - halfway) + new Vector3(0, heightWithTip / 2, 0);
    }
}
