using System.Numerics;
using Orvanta.Core;
using Orvanta.Kinetra.Look;
using SkiaSharp;

namespace Orvanta.Kinetra.UI;

/// <summary>
/// Shows a part of the interface over its object in the city, always upright and legible. It is scaled with its object, and
/// shrinks a little in a distant view. It makes room for the header, for menus and for signs that matter more. A film's sign and
/// news step aside instead: they stay whole and free for as long as their place is in sight.
/// </summary>
/// <param name="sign">What is shown.</param>
/// <param name="rank">How much it matters.</param>
/// <param name="canBeTapped">Whether a tap on the sign counts as one on its object; otherwise it goes through into the city.</param>
public sealed class HangingSign(UIObject sign, SignRank rank, bool canBeTapped = false) : Component, ILateUpdated, IHovered
{
    const float FadeSeconds = .15f;

    /// <summary>How fast a sign follows when its free place jumps to the other side of something.</summary>
    const float GlideSpeed = 15;

    /// <summary>A sign has its full size while a meter of the lot is so many units long or longer, as at the first look.</summary>
    const float UnitsPerMeter = 29;

    /// <summary>Any smaller, and it couldn't be read.</summary>
    const float SmallestScale = .7f;

    /// <summary>Units; more than any sign hops or swells.</summary>
    const float Margin = 20;

    /// <summary>A part of the window.</summary>
    const float Surroundings = .1f;

    readonly Canvas canvas = sign.Get<Canvas>()!;
    readonly CanvasGroup group = new() { BlocksPointer = false };

    BoxCollider? tapArea;

    /// <summary>Pixels from where the sign would hang to its free place, and how many of them it has gone.</summary>
    Vector2 wayAside, aside;

    bool StaysInSight => rank is SignRank.News or SignRank.Film;

    public void LateUpdate(float delta)
    {
        Follow(haste: Math.Min(1, GlideSpeed * delta));
        var step = delta / FadeSeconds;
        group.Alpha = Math.Clamp(group.Alpha + (FindRoom() ? step : -step), 0, 1);
        tapArea?.IsEnabled = group.Alpha > 0;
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
        Follow(haste: 1);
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
        pixels.Offset(wayAside.X - aside.X, wayAside.Y - aside.Y);
        if (Engine.Interface.IsCovered(pixels) || StaysInSight && !IsObjectInSight())
        {
            Engine.Interface.Signs.Leave(this);
            return false;
        }
        // Whatever steps aside has its margin already.
        var margin = StaysInSight ? 0 : Margin * canvas.PixelsPerUnit;
        return rank == SignRank.None || Engine.Interface.Signs.TryTake(this, pixels, (int)rank, margin);
    }

    /// <summary>The ground below the sign counts, and something around it: a part of a building is still seen beyond the edge.</summary>
    bool IsObjectInSight() => Engine.World.Camera?.ToViewport(Transform.Position with { Y = 0 })
        is { X: > -Surroundings and < 1 + Surroundings, Y: > -Surroundings and < 1 + Surroundings };

    /// <param name="haste">The part of its way aside that the sign goes now.</param>
    void Follow(float haste)
    {
        if (Engine.World.Camera is not { } camera)
            return;
        var pixel = camera.ToScreen(Transform.Position);
        var fullSize = Spacing.Scale(Engine.Screen);
        var pixelsPerMeter = Math.Min(Engine.Screen.Width, Engine.Screen.Height) / camera.LotView.Meters;
        canvas.PixelsPerUnit = Math.Clamp(pixelsPerMeter / UnitsPerMeter, fullSize * SmallestScale, fullSize);
        canvas.Order = (int)pixel.Y;
        if (StaysInSight)
            wayAside = FindWayAside(pixel);
        pixel += aside = Vector2.Lerp(aside, wayAside, haste);
        sign.Rect.AnchoredPosition = new Vector2(pixel.X, Engine.Screen.Height - pixel.Y) / canvas.PixelsPerUnit;
        sign.Rect.LocalScale = Transform.LocalScale;
        if (tapArea is not null)
            Cover(tapArea, camera);
    }

    Vector2 FindWayAside(Vector2 pixel)
    {
        // Reaches down to the place itself, where a bubble has its tip.
        var units = SKRect.Union(sign.Rect.Bounds, SKRect.Empty);
        units.Inflate(Margin, Margin);
        var scale = canvas.PixelsPerUnit;
        var place = SKRect.Create(pixel.X + units.Left * scale, pixel.Y + units.Top * scale, units.Width * scale, units.Height * scale);
        var step = Engine.Interface.Signs.FindStepAside(place, SKRect.Create(Engine.Screen.Width, Engine.Screen.Height));
        return new Vector2(step.X, step.Y);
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
        area.Center = Transform.ToLocalPoint(Transform.Position - halfway)
            + new Vector3(aside.X * pixel, heightWithTip / 2 - aside.Y * pixel, 0);
    }
}
