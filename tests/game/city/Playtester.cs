using System.Numerics;
using Orvanta.Cameras;
using Orvanta.Core;
using Orvanta.Game.Tests.Kernel;
using Orvanta.Kinetra.Modules.Currency;
using Orvanta.Kinetra.Modules.Zones;
using Orvanta.Kinetra.UI;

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

    /// <summary>Seconds; longer frames make hours of play cheap.</summary>
    public float LongestFrame { get; init; } = PlayedGame.ShortFrame;

    public GameEngine Engine => studio.Game.Engine;

    /// <summary>None while the player looks at the city.</summary>
    public Menu? OpenMenu => studio.Game.Get<UISystem>().TopMostMenu;

    /// <summary>Since the player came to the window.</summary>
    public TimeSpan TimePlayed => studio.Clock.GetUtcNow() - start;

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

    /// <summary>What hangs over the film set.</summary>
    public UIObject FilmSign => (UIObject)Engine.Interface.Layers
        .First(layer => layer.Object.Name == "Sign" && layer.Object.GetInChildren<PosterImage>() is not null).Object;

    public void Tap(string building) => Tap(PlaceOf(building));

    /// <summary>Turns the camera to a building, wherever it stands, and taps it.</summary>
    public void Visit(KinetraZoneController building)
    {
        var place = ((KinetraZoneView)building.View!).Transform.Position;
        studio.Game.Get<ICameraService>().CenterOn(place, duration: 0);
        Wait(.1f);
        Tap(place);
    }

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
        Press(Engine.PixelOf(FilmSign));
        Wait(1);
    }

    public void Click(string button, float secondsAfter = 1)
    {
        Press(Engine.PixelOf(button));
        Wait(secondsAfter);
    }

    /// <summary>Like <see cref="Click"/>, but first turns the wheel if the button is out of sight in a list.</summary>
    public void ScrollAndClick(string button, float secondsAfter = 1) => ScrollAndClick(Engine.FindOnScreen(button), secondsAfter);

    /// <inheritdoc cref="ScrollAndClick(string, float)"/>
    public void ScrollAndClick(UIObject button, float secondsAfter = 1)
    {
        for (var turns = 0; turns < 8 && !Engine.IsInReach(button) && button.GetInParents<ScrollView>() is { } list; turns++)
        {
            var middle = Engine.PixelOf((UIObject)list.Object);
            var way = (middle - Engine.PixelOf(button)) / button.Canvas!.PixelsPerUnit;
            Engine.Input.Wheel(middle, (list.Vertical ? way.Y : way.X) / ScrollView.WheelStep);
            Wait(.2f);
        }
        Press(Engine.PixelToPress(button));
        Wait(secondsAfter);
    }

    /// <summary>Leaves every open menu, and fails if one is stuck.</summary>
    public void ReturnToCity()
    {
        WaitWhileBusy();
        for (var patience = 5; OpenMenu is { } menu; patience--)
        {
            Assert.True(patience > 0, $"{menu.GetType().Name} doesn't close.");
            GoBack();
        }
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

    public void Wait(float seconds) => studio.Game.Play(seconds, Math.Clamp(seconds, PlayedGame.ShortFrame, LongestFrame));

    /// <summary>Until no menu moves any more, and the server has answered.</summary>
    public void WaitWhileBusy()
    {
        for (var patience = 20; Engine.Input.isFilterEnabled || OpenMenu is LoadingPopup; patience--)
        {
            Assert.True(patience > 0, "The game takes no clicks any more.");
            Wait(.3f);
        }
    }

    public void WaitForMoney(double amount)
    {
        while (Money < amount)
            Wait(1);
    }

    /// <summary>Counted from when the studio was opened.</summary>
    public void WaitForMinute(int minute)
    {
        while (TimePlayed.TotalMinutes < minute)
            Wait(1);
    }

    public void Press(Vector2 pixel)
    {
        Engine.Input.PointerDown(pixel);
        Wait(.1f);
        Engine.Input.PointerUp(pixel);
    }

    /// <summary>As somebody does who takes their time for it.</summary>
    public void DoubleClick(Vector2 pixel)
    {
        Press(pixel);
        Wait(.25f);
        Press(pixel);
        Wait(2);
    }

    public void Drag(Vector2 from, Vector2 to)
    {
        Engine.Input.PointerDown(from);
        Wait(.1f);
        Engine.Input.PointerMove(to);
        Wait(.1f);
        Engine.Input.PointerUp(to);
    }

    Vector3 PlaceOf(string building) => ((KinetraZoneView)studio.Zone(building).View!).Transform.Position;
}
