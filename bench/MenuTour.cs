using System.Numerics;
using Orvanta.Core;
using Orvanta.Kinetra.Modules.Currency;
using Orvanta.Kinetra.Modules.Films;
using Orvanta.Kinetra.Modules.Zones;
using Orvanta.Kinetra.UI;
using Orvanta.Zones;

namespace Orvanta.Bench;

/// <summary>Opens the main menus twice in a real window, with a film recording on a full lot, and tells each longest frame.</summary>
sealed class MenuTour(OpenCity city, MeteredWindow window)
{
    /// <summary>Seconds that are measured: of the city, of a menu's opening, and of a step of the premiere.</summary>
    const float Glance = 3, Opening = .5f, Show = 1.5f;

    /// <summary>
    /// Seconds that aren't: until the lot is lit or the camera has stopped, and after a click on the way, until what it has opened rests.
    /// By then, the next click at its place counts for itself too.
    /// </summary>
    const float Arrival = 4, Pause = .7f;

    readonly OrderedDictionary<string, List<double>> longest = [];

    FilteredInputModule Input => city.Engine.Input;

    public static void Measure(int width, int height)
    {
        using var city = new OpenCity();
        using var window = new MeteredWindow(city.Engine, width, height);
        new MenuTour(city, window).Run();
    }

    void Run()
    {
        for (var round = 0; round < 2; round++)
        {
            StartShooting();
            if (round == 0)
                Console.WriteLine($"{window.Play(Glance).Average():F1} ms a frame while the camera rests, {Drag():F1} ms while it pans");
            OpenStudioMenus();
            // The studio makes one film at a time: the rest can only be seen once this one is finished.
            HoldPremiere();
            Visit("analysis", "ProductionButton");
            PlanFilm();
        }
        Console.WriteLine($"{"Longest frame, ms",-20} first second");
        foreach (var (menu, frames) in longest)
            Console.WriteLine($"{menu,-20} {frames[0],5:F0} {frames[1],6:F0}");
    }

    void StartShooting()
    {
        city.ShootOnFullLot();
        city.Play(seconds: 60);
        window.Play(Arrival, () => city.Get<ICurrencyService>().AddMoney(1_000_000, "Tour", eCurrencyConcept.UNKNOWN));
    }

    /// <summary>Drags the city once round a circle.</summary>
    double Drag()
    {
        const float radius = 100;
        var (start, began) = (city.Engine.Screen.Size * .6f, city.Engine.Time.Now);
        var frames = window.Play(Glance, () => Input.PointerDown(start), () =>
        {
            var (sine, cosine) = MathF.SinCos((float)(city.Engine.Time.Now - began) / Glance * MathF.Tau);
            Input.PointerMove(start + new Vector2(sine, cosine - 1) * radius);
        });
        window.Play(Arrival, () => Input.PointerUp(start));
        return frames.Average();
    }

    void OpenStudioMenus()
    {
        Visit("goals", "QuestsButton");
        Visit("balance", "BalanceButton");
        Visit("settings", "SettingsButton");
        Visit("shop", "ShopButton");
        Visit("research", "ResearchButton");
        Open("staff", "ContactsButton");
        Visit("scouting", "ScoutTab");
        Visit("new film", "CreateButton");
        VisitBuilding("film set", "F01_LOCAL_1");
        VisitBuilding("department", "F01_R_SCRIPT");
        VisitBuilding("marketing", "F01_MARKETING");
    }

    void PlanFilm()
    {
        Click("CreateButton");
        Click("RandomizerButton");
        foreach (var (choice, card) in ((string, string)[])[("Length", "CLIP"), ("Genre", "ACTION"), ("Theme", "WESTERN")])
        {
            Open(choice.ToLowerInvariant(), choice + "Button");
            Click("SelectableButton_" + card);
            Click("SelectButton");
        }
        Open("focus", "NextButton");
        for (var point = 0; point < 3; point++)
            Click("ADD_PHOTO");
        Open("casting", "NextButton");
        Open("choice of director", "DirectorButton");
        ReturnToCity();
    }

    void HoldPremiere()
    {
        var film = city.Get<IFilmsSystem>().FilmsInProduction.Values.Single();
        Note("finish now", window.Play(Opening, () => city.Get<FinishFilmPopupController>().ShowMenu(film)));
        ReturnToCity();
        window.Play(Opening, film.FinishFilm);
        Note("film is ready", window.Play(Opening, () => city.Get<ReleasePopupController>().Show(film)));
        Open("premiere", "ReleaseButton", Show);
        Open("critics", "NextButton", Show);
        Open("box office", "NextButton", Show);
        while (city.Get<UISystem>().TopMostMenu is not null)
            Click("NextButton");
        window.Play(Show);
    }

    void VisitBuilding(string name, string id)
    {
        var zone = (KinetraZoneController)city.Get<IZonesSystem>().Find(id)!;
        Note(name, window.Play(Opening, () => city.Get<ZoneMenuController>().Show(zone)));
        ReturnToCity();
    }

    void Visit(string name, string button)
    {
        Open(name, button);
        ReturnToCity();
    }

    void Open(string name, string button, double seconds = Opening) => Note(name, Click(button, seconds));

    List<double> Click(string button, double seconds = Pause)
    {
        while (Input.isFilterEnabled)
            window.Play(seconds: 0);
        var pixel = window.PixelOf(button);
        return [.. window.Play(seconds: 0, () => Input.PointerDown(pixel)), .. window.Play(seconds, () => Input.PointerUp(pixel))];
    }

    void ReturnToCity()
    {
        while (city.Get<UISystem>().TopMostMenu is not null)
            window.Play(Pause, () => Input.KeyDown(Key.Escape));
    }

    void Note(string name, List<double> frames)
    {
        longest.TryAdd(name, []);
        longest[name].Add(frames.Max());
    }
}
