using Orvanta.Game.Tests.City;
using Orvanta.Kinetra.Modules.EconomyBalance;
using Orvanta.Kinetra.Modules.Films;
using Orvanta.Kinetra.Modules.Investigations;
using Orvanta.Kinetra.Modules.Stats;
using Orvanta.Kinetra.Modules.Thematics;
using Orvanta.Kinetra.Modules.Wages;

namespace Orvanta.Game.Tests.Pace;

/// <param name="Recording">Seconds.</param>
/// <param name="LossWithUsualCast">Stars that the film would lose with those who are best at no genre in particular.</param>
/// <param name="LossWithWorstCast">Stars that it would lose with whoever suits it least.</param>
sealed record Premiere(
    TimeSpan Time, eFilmLengthType Length, eGenreStat Genre, eThematicType Theme, int Score, float Recording, int Takings, uint Reputation,
    float LossWithUsualCast, float LossWithWorstCast);

/// <param name="WasLate">Whether the quest was done before it was given.</param>
sealed record Claim(string Quest, TimeSpan Time, bool WasLate);

/// <summary>How the studio did between two moments; the counts are those at the second.</summary>
sealed record Stretch(int Minute, int Films, double Score, double Recording, double IncomePerMinute, uint Reputation, int Researches)
{
    public override string ToString() =>
        $"by {Minute,3} min: {Films,3} films, score {Score:0.0}, {Recording,3:0} s of recording, {IncomePerMinute,9:N0} a minute, "
        + $"reputation {Reputation,6:N0}, {Researches,3} researches";
}

/// <summary>What kept the player going between two moments.</summary>
/// <param name="Wait">The longest time between two claims, in minutes.</param>
/// <param name="Run">The most films in a row of one genre and theme.</param>
sealed record Variety(int Minute, int Quests, int Late, double Wait, int Run, double LossWithUsualCast, double LossWithWorstCast)
{
    public override string ToString() =>
        $"by {Minute,3} min: {Quests,2} quests, {Late,2} done before they came, {Wait,4:0.0} min without one, "
        + $"{Run,2} equal films in a row, {LossWithUsualCast:0.00} stars lost with the usual cast, {LossWithWorstCast:0.00} with the worst";
}

/// <summary>What the <see cref="EagerPlayer"/> did, and when.</summary>
sealed class Diary(OpenedStudio studio, Playtester player)
{
    readonly List<Entry> entries = [new(default, "", 0, 0, 0)];

    public List<Premiere> Premieres { get; } = [];

    public List<Claim> Claims { get; } = [];

    /// <summary>A line for each minute in which something was done.</summary>
    public IEnumerable<string> Timeline =>
        from minute in entries.Skip(1).GroupBy(entry => (int)entry.Time.TotalMinutes)
        select $"{minute.Key,4} min {minute.Last().Money,10:0} left  {string.Join("; ", minute.Select(entry => entry.Deed))}";

    public void Note(string deed, int takings = 0)
    {
        var payDays = (player.TimePlayed - entries[^1].Time).TotalSeconds / studio.Game.Get<WagesSettings>().wagesTickTime;
        var income = takings + payDays * studio.Game.Get<IEconomyBalanceService>().BalanceValue;
        var researches = studio.Game.Get<IInvestigationSystem>().Investigations.Count(research => research.Model.IsAtMaxLevel);
        entries.Add(new Entry(player.TimePlayed, deed, player.Money, income, researches));
    }

    public void Note(Premiere premiere)
    {
        Premieres.Add(premiere);
        Note($"«{premiere.Score} stars, {premiere.Takings}»", premiere.Takings);
    }

    public double MinuteOfFirst(eFilmLengthType length) => Premieres.First(film => film.Length == length).Time.TotalMinutes;

    /// <summary>The longest time in which there was nothing to do.</summary>
    public TimeSpan LongestWait(TimeSpan until) =>
        entries.Zip(entries.Skip(1)).Where(pair => pair.Second.Time <= until).Max(pair => pair.Second.Time - pair.First.Time);

    /// <summary>Income is takings and pay days, without the rewards of quests and tiers.</summary>
    public Stretch Between(int fromMinute, int toMinute)
    {
        var films = Premieres.FindAll(film => film.Time.TotalMinutes <= toMinute);
        var recent = films.FindAll(film => film.Time.TotalMinutes > fromMinute);
        var deeds = entries.FindAll(entry => entry.Time.TotalMinutes > fromMinute && entry.Time.TotalMinutes <= toMinute);
        return new Stretch(toMinute, films.Count, recent.Average(film => film.Score), recent.Average(film => film.Recording),
            deeds.Sum(entry => entry.Income) / (toMinute - fromMinute), films[^1].Reputation, deeds[^1].Researches);
    }

    public Variety VarietyBetween(int fromMinute, int toMinute)
    {
        var claims = Claims.FindAll(claim => claim.Time.TotalMinutes > fromMinute && claim.Time.TotalMinutes <= toMinute);
        var films = Premieres.FindAll(film => film.Time.TotalMinutes > fromMinute && film.Time.TotalMinutes <= toMinute);
        var moments = claims.Select(claim => claim.Time.TotalMinutes).Prepend(fromMinute).Append(toMinute).ToList();
        var (run, longest) = (0, 0);
        for (var i = 0; i < films.Count; i++)
        {
            run = i > 0 && (films[i].Genre, films[i].Theme) == (films[i - 1].Genre, films[i - 1].Theme) ? run + 1 : 1;
            longest = Math.Max(longest, run);
        }
        var longestWait = moments.Zip(moments.Skip(1), (a, b) => b - a).Max();
        return new Variety(toMinute, claims.Count, claims.Count(claim => claim.WasLate), longestWait, longest,
            films.Average(film => film.LossWithUsualCast), films.Average(film => film.LossWithWorstCast));
    }

    sealed record Entry(TimeSpan Time, string Deed, double Money, double Income, int Researches);
}
