using System.Numerics;
using Orvanta.Kinetra.Modules.Currency;
using Orvanta.Kinetra.Modules.Zones;

namespace Orvanta.Game.Tests.City;

/// <summary>Somebody at the window of an opened studio: looks at it, taps buildings, clicks buttons and waits.</summary>
sealed class Playtester
{
    readonly OpenedStudio studio;
    readonly DateTimeOffset start;

    /// <summary>Plays in the default window, as most players do, unless given another size.</summary>
    public Playtester(OpenedStudio studio, int width = 1280, int height = 800)
    {
        this.studio = studio;
        Engine.Screen.Resize(width, height);
        start = studio.Clock.GetUtcNow();
        Wait(2);
    }

    GameEngine Engine => studio.Game.Engine;

    public double Money => studio.Game.Get<ICurrencyService>().MoneyAmount;

    /// <summary>The place on the lot in the middle of the picture.</summary>
    public Vector3 Place
    {
        get
        {
            var ray = Engine.World.Camera!.RayThrough(Engine.Screen.Size / 2);
            return ray.Origin - ray.Direction * (ray.Origin.Y / ray.Direction.Y);
        }
    }

    /// <summary>Where a building stands in the picture: (0, 0) lower left, (1, 1) upper right.</summary>
    public Vector2 Sees(string building) => Engine.World.Camera!.ToViewport(PlaceOf(building));

    public void Tap(string building) => Tap(PlaceOf(building));

    /// <summary>Taps a place in the city, such as where a sign hangs.</summary>
    public void Tap(Vector3 place)
    {
        Press(Engine.World.Camera!.ToScreen(place));
        Wait(1);
    }

    /// <summary>Taps what hangs over the film set: the sign of a film that is being shot, or of one that is ready.</summary>
    public void TapFilmSign()
    {
        Wait(.2f);
        var sign = Engine.Scenes.FindObject("LocalReadyWidget") ?? Engine.Scenes.FindObject("FilmInProcessWidget");
        Press(Engine.World.Camera!.ToScreen(sign!.Transform.Position) - new Vector2(0, 30));
        Wait(1);
    }

    public void Click(string button, float secondsAfter = 1)
    {
        Press(Engine.PixelOf(button));
        Wait(secondsAfter);
    }

    public void GoBack()
    {
        Engine.Input.KeyDown(Key.Escape);
        Wait(1);
    }

    /// <summary>Saves what is seen as artifacts/pictures/NAME.png.</summary>
    public void SavePicture(string name) => Engine.SavePicture(name);

    /// <inheritdoc cref="PlayerExtensions.SaveWideAndTall"/>
    public List<string> SaveWideAndTall(string name) => Engine.SaveWideAndTall(name, () => Wait(.5f));

    public void Wait(float seconds) => studio.Game.Play(seconds);

    public void WaitForMoney(double amount)
    {
        while (Money < amount)
            Wait(1);
    }

    /// <summary>Counted from when the studio was opened.</summary>
    public void WaitForMinute(int minute)
    {
        while (studio.Clock.GetUtcNow() < start.AddMinutes(minute))
            Wait(1);
    }

    public void Press(Vector2 pixel)
    {
        Engine.Input.PointerDown(pixel);
        Wait(.1f);
        Engine.Input.PointerUp(pixel);
    }

    Vector3 PlaceOf(string building) => ((KinetraZoneView)studio.Zone(building).View!).Transform.Position;
}
