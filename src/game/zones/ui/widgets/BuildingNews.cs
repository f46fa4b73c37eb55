/*
 * Polls one building and turns a change of its level or building state into sound, confetti and a
 * banner. Create puts the component in a scene object together with sky and banner, both switched
 * off at first. Update compares the zone with the pair kept in known and hands a difference to
 * Tell, which chooses what is heard and seen.
 */
using System.Numerics;
using Orvanta.Core;
using Orvanta.Core.Audio;
using Orvanta.Kinetra.Game;
using Orvanta.Kinetra.Look;
using Orvanta.Kinetra.UI;
using Orvanta.Zones;

namespace Orvanta.Kinetra.Modules.Zones;

/// <summary>Lets the player hear that the builders begin, and celebrates whatever they have finished.</summary>
public sealed class BuildingNews : Component, IUpdated
{
    readonly ParticleBurst confetti = new()
    {
        colors = [Palette.Coral, Palette.Gold, Palette.Exposed, Palette.Photo, Palette.White],
        amount = 72, size = 34, speed = 760, gravity = 620, lifetime = 1.8f,
    };

    readonly SceneObject sky;
    readonly SceneObject banner;

    (int Level, bool IsBuilding)? known;

    BuildingNews(float height)
    {
        sky = new SceneObject("Sky")
        {
            new HangingSign(new UIObject("Confetti", Anchors.BottomLeft, new Vector2(1))
            {
                new Canvas { SortingLayer = "World" },
                confetti,
            }, SignRank.None),
        };
        banner = BuildingBanner.Create(height);
        sky.IsActive = banner.IsActive = false;
    }

    /// <summary>
    /// Looked up on first use and then kept. A null result is not kept, so the search runs again on
    /// the next frame. The component has to sit below a KinetraZoneView.
    /// </summary>
    KinetraZoneController? Zone => field ??= Zones.Find(Object.GetInParents<KinetraZoneView>()!.Id) as KinetraZoneController;

    [Inject]
    IZonesSystem Zones { get; set; } = null!;

    [Inject]
    StudioJingles Jingles { get; set; } = null!;

    [Inject]
    GameSystem Game { get; set; } = null!;

    public static SceneObject Create(float height)
    {
        var news = new BuildingNews(height);
        var made = new SceneObject("News") { news, news.sky, news.banner };
        made.Transform.LocalPosition = new Vector3(0, height, 0);
        return made;
    }

    /// <summary>What happened before the player could look at the lot is no news.</summary>
    public void Update(float delta)
    {
        if (!confetti.IsPlaying)
            sky.IsActive = false;
        if (Zone is not { } zone)
            return;
        var now = (zone.Level, zone.IsBuilding);
        if (now == known)
            return;
        // The first reading finds known empty and is merely stored. A change seen while gameplay
        // is not running is stored untold as well, so it is not announced later.
        if (known is { } before && Game.IsGameplayRunning)
            Tell(zone, before.Level, before.IsBuilding);
        known = now;
    }

    void Tell(KinetraZoneController zone, int level, bool wasBuilding)
    {
        if (zone.IsBuilding && !wasBuilding)
            Jingles.Play(Sounds.Build);
        if (zone.Level <= level)
            return;
        // Update switches the sky off whenever the confetti is not playing, so the two are started
        // together.
        sky.IsActive = true;
        confetti.Play();
        banner.Get<BuildingBanner>()!.Show(zone);
        Jingles.Play(zone.Hierarchy.ParentZone is null ? Sounds.EvolutionStinger : Sounds.ProductUnlocked);
    }
}
