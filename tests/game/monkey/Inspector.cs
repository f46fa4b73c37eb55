using System.Text.RegularExpressions;
using Autofac;
using Orvanta.Core;
using Orvanta.Game.Tests.City;
using Orvanta.Kinetra.Game;
using Orvanta.Kinetra.Modules.ContactList;
using Orvanta.Kinetra.Modules.Currency;
using Orvanta.Kinetra.Modules.Films;
using Orvanta.Kinetra.Modules.Investigations;
using Orvanta.Kinetra.Modules.Managers;
using Orvanta.Kinetra.Modules.Reputation;
using Orvanta.Saves;

namespace Orvanta.Game.Tests.Monkeys;

/// <summary>
/// What has to hold whatever a player does: nothing is logged as a fault or shown as nonsense, money and gems have a source, and every
/// start finds the studio as it was left.
/// </summary>
sealed partial class Inspector(OpenedStudio studio)
{
    readonly MoneyBook money = new(studio);
    Dictionary<string, string> facts = [];
    GameSystem? lastGame;
    int starts;

    public GemBook Gems { get; } = new(studio);

    public string Report => $"{starts} starts, {money.Report}, {Gems.Report}";

    /// <summary>No number, a time below zero, or the key of a text.</summary>
    [GeneratedRegex(@"NaN|Infinity|∞|-\d+(:\d|[hms]\b)|:-\d|\bUI_")]
    private static partial Regex Nonsense { get; }

    public void Install(ContainerBuilder builder) =>
        builder.Register<ICurrencyService>(services => new WatchedPurse(services.Resolve<CurrencyService>(), money, Gems)).SingleInstance();

    public void Look()
    {
        ReadLog();
        Gems.Audit();
        Assert.False(studio.Game.Engine.Scenes.FindObject("RemedyButton") is not null, "The studio or its account is lost.");
        if (!studio.ShowsCity || studio.Game.Get<ISaveService>().IsSuspended)
            return;
        money.Audit();
        // The help names the studio's folder, whose last letters are random.
        foreach (var label in studio.Game.Get<UISystem>().uiContainer.GetAllInChildren<Label>())
            Assert.False(label.Text != studio.Folder && Nonsense.IsMatch(label.Text), $"The screen says \"{label.Text}\".");
        var (game, before) = (studio.Game.Get<GameSystem>(), facts);
        facts = Describe().ToDictionary();
        if (game == lastGame)
            return;

        (lastGame, starts) = (game, starts + 1);
        Gems.WatchCheckout();
        studio.ClearTheStreets();
        BringTroubleEarly();
        Assert.False(studio.Game.Get<IKinetraSaveService>().HasFoundUnreadableCopy, "A save couldn't be read.");
        foreach (var (name, was) in before)
            Assert.True(facts.GetValueOrDefault(name) == was, $"{name} was {was}, and is {facts.GetValueOrDefault(name)} after a start.");
    }

    /// <summary>What the last save didn't hold yet may be lost.</summary>
    public void NoteKill() => money.MayLose = true;

    public void ReadLog()
    {
        var faults = studio.Game.Complaints.Concat(studio.Server.Log).ToList();
        Assert.True(faults is [], "Logged: " + string.Join('\n', faults));
    }

    /// <summary>Holds once the game has had time to settle its affairs with a sound server.</summary>
    public void AssertAllPaid()
    {
        money.AssertAllPaid();
        Gems.AssertAllPaid();
    }

    /// <summary>On the set, where it comes after minutes of play that hardly anybody here has.</summary>
    void BringTroubleEarly()
    {
        foreach (var city in studio.Game.Get<KinetraGameStaticModel>().cities.Values)
            (city.specialEventMinPlayTime, city.specialEventMinProductionTime, city.specialEventDelay) = (0, 0, 20);
    }

    /// <summary>What no absence changes: work that has been begun counts as done.</summary>
    IEnumerable<(string, string)> Describe()
    {
        var game = studio.Game;
        foreach (var zone in studio.Zones)
        {
            if (zone.Hierarchy.ParentZone is null)
                yield return (zone.model.id, $"level {zone.Level + (zone.IsBuilding ? 1 : 0)}");
            foreach (var upgrade in zone.Upgrades.Upgrades)
                yield return ($"{zone.model.id} {upgrade.ID}", $"level {upgrade.Level}");
        }
        foreach (var research in game.Get<IInvestigationSystem>().Investigations)
            yield return (research.Id, $"level {research.Model.Level + (research.Model.IsLeveling ? 1 : 0)}");
        foreach (var manager in game.Get<IManagerService>().Save().unlockedManagers)
            yield return (manager, "hired");
        yield return ("The reputation", $"{game.Get<IReputationService>().Amount}");
        // A studio with fewer is sent new ones.
        if (game.Get<IContactListService>().Contacts is { Count: > 1 } contacts)
            yield return ("The contact list", List(contacts, contact => contact.MovieWorkerModel.persistentModelID));
        yield return ("The production", List(game.Get<IFilmsSystem>().FilmsInProduction.Values, film =>
            (film.Name, film.Genre, film.MainThematic, film.LengthType, film.Crew.Count(), film.Resources.TotalPointsAssigned)));
    }

    static string List<T>(IEnumerable<T> items, Func<T, object> describe) => $"[{string.Join(", ", items.Select(describe))}]";
}
