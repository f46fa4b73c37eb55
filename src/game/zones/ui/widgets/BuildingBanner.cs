using System.Numerics;
using Orvanta.Kinetra.Look;
using Orvanta.Kinetra.UI;

namespace Orvanta.Kinetra.Modules.Zones;

/// <summary>What has just been finished swells with pride, over a banner that says what it is now.</summary>
/// <param name="height">Of the object that it is added to.</param>
public sealed class BuildingBanner(float height) : Component
{
    const float Swelling = .12f;
    const double SecondsToSwell = .12, SecondsToSettle = .35, SecondsToUnroll = .3, SecondsToRead = 1.4, SecondsToRollUp = .2;

    /// <summary>
    /// So far below the ground it is seen in front of the building, whose roof stays free. In a squarish window, the building's menu
    /// begins there, so it hangs in front of the wall.
    /// </summary>
    const float Depth = 6, DepthInSquareWindow = -1.5f;

    Label words = null!;

    [Inject]
    UIZonesAdapter ZonesAdapter { get; set; } = null!;

    /// <inheritdoc cref="BuildingBanner"/>
    public static SceneObject Create(float height)
    {
        var banner = new BuildingBanner(height);
        return new SceneObject("Banner") { new HangingSign(banner.Build(), SignRank.News), banner };
    }

    /// <summary>A new building is called by its name, a risen one by its level.</summary>
    public void Show(KinetraZoneController zone)
    {
        words.Text = zone.Level == 1 ? ZonesAdapter.GetZoneName(zone) : string.Format(Engine.Texts.Get("UI_LEVEL_X"), zone.Level);
        var building = zone.View as KinetraZoneView;
        Engine.Tweens.Kill(this);
        var depth = Engine.Screen is { IsWide: true, IsLandscape: false } ? DepthInSquareWindow : Depth;
        Transform.LocalPosition = new Vector3(0, -height - depth, 0);
        Object.IsActive = true;
        Engine.Tweens.Sequence().SetTarget(this)
            .Append(Tween.Between(0f, 1f, SecondsToUnroll, Unroll, Ease.OutBack()))
            .Join(Tween.Between(0f, Swelling, SecondsToSwell, Swell))
            .Insert(SecondsToSwell, Tween.Between(Swelling, 0f, SecondsToSettle, Swell, Ease.InOutCubic))
            .AppendInterval(SecondsToRead)
            .Append(Tween.Between(1f, 0f, SecondsToRollUp, Unroll))
            .Append(() => Object.IsActive = false)
            .OnKill(() => Swell(0));

        void Swell(float more) => building?.Swell(more);
    }

    protected override void OnDestroy() => Engine.Tweens.Kill(this);

    void Unroll(float part) => Transform.LocalScale = new Vector3(part);

    UIObject Build() => new UIObject("Banner", Anchors.BottomLeft, new Vector2(0, 92), pivot: new Vector2(.5f))
    {
        new Canvas { SortingLayer = "World" },
        new Painted((canvas, bounds) => BadgeLook.Paint(canvas, bounds, Palette.Coral), Painted.CardShadow) { IsPointerTarget = false },
        new FitContent { Width = true, Height = false },
        new StackLayout { Direction = StackDirection.Right, Padding = new Padding(36, 0), Align = StackAlign.Center },
        Text.Title("", Palette.White).As(out words),
    };
}
