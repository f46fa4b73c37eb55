/*
 * Works out what a film earns at its release and keeps the list of blockbusters that go on
 * earning. GetFilmEarningsData only calculates; the list changes when its result is handed to
 * ProcessFilmEarnings, which passes on the long-term part alone. Money and idea points for the
 * release are not credited here. Bonuses and manager multipliers are read afresh at each
 * calculation, while a blockbuster keeps the sum it was added with.
 */
using Orvanta.Kinetra.Modules.Bonus;
using Orvanta.Kinetra.Modules.Films;
using Orvanta.Kinetra.Modules.Managers;
using Orvanta.Kinetra.Modules.Stats;
using Orvanta.Kinetra.Modules.VideoProfits;

namespace Orvanta.Kinetra.Modules.FilmEarnings;

/// <inheritdoc/>
public sealed class FilmEarningsSystem(
    IFilmReleaseDataProviderService release,
    FilmEarningsSettings settings,
    IBonusService bonuses,
    IKinetraManagerMultipliersService managers,
    IVideoProfitsService videoProfits)
    : IFilmEarningsSystem
{
    const float BestNotation = 10;
    const float Percent = .01f;

    readonly List<LongTermEarningModel> blockbusters = [];

    public IReadOnlyList<LongTermEarningModel> Blockbusters => blockbusters;

    public void Initialize() { }

    public void Dispose() => blockbusters.Clear();

    /// <summary>
    /// With a market of 1000, a notation of 7, hype and fame of 240 and the default settings,
    /// reviews win 560 of 800 tickets and hype is cut to 200 of 200. At a price of 50 the takings
    /// are 38000, and without bonuses a blockbuster brings 380 with every balance.
    /// </summary>
    public FilmEarningsData GetFilmEarningsData(FilmController film)
    {
        var (objective, market, notation) = (film.GetQualityObjective(), film.GetMarketSizeObjective(), release.GetCriticsNotation(film));
        var (maxQualityTickets, maxHypeTickets) = ((int)(settings.qualityCap * market), (int)(settings.marketingCap * market));
        var qualityTickets = Round(maxQualityTickets * Math.Clamp(notation / BestNotation, 0, 1));
        // The market must not be negative: Math.Clamp throws when its upper bound falls below
        // zero.
        var hypeTickets = Math.Clamp(film.TotalHype + GetFame(film), 0, maxHypeTickets);
        var price = GetTicketPrice(film);
        var longTermFactor = settings.baseLongTermEarningsFactor * (1 + bonuses.GetLongTermCashBonus());
        var takings = Round(price * (qualityTickets + hypeTickets));
        // Multiplies only the money paid at the release; the long-term sum starts from the bare
        // takings and has its own manager multiplier.
        var incomeFactor = videoProfits.IncomeFactor * managers.GetTotalProfitsMultiplier();
        return new FilmEarningsData
        {
            film = film,
            criticsNotation = notation,
            qualityObjective = objective,
            filmQuality = release.GetQuality(film),
            studioQuality = release.GetStudioQualityValue(film),
            maxStudioQuality = release.GetMaxStudioQualityValue(objective),
            movieWorkersQuality = release.GetMovieWorkersQualityValue(film),
            maxMovieWorkersQuality = release.GetMaxMovieWorkersQualityValue(objective),
            focusQuality = release.GetFocusPointsQualityValue(film),
            maxFocusQuality = release.GetMaxFocusPointsQualityValue(objective),
            marketSizeObjective = market,
            ticketsFromStudioQuality = qualityTickets,
            maxTicketsFromStudioQuality = maxQualityTickets,
            ticketsFromHype = hypeTickets,
            maxTicketsFromHype = maxHypeTickets,
            ticketsSold = qualityTickets + hypeTickets,
            ticketPrice = price,
            incomeFactor = incomeFactor,
            instantEarnings = Round(incomeFactor * takings),
            longTermEarnings = Round(longTermFactor * managers.GetTotalLongTermProfitsMultiplier() * takings),
            ideaPointsEarnings = GetIdeaPoints(film),
        };
    }

    public void ProcessFilmEarnings(FilmEarningsData earnings) => ProcessLongTermEarnings(earnings.film.Name, earnings.longTermEarnings);

    public void ProcessLongTermEarnings(string filmName, int longTermEarnings) => AddBlockBuster(new(filmName, longTermEarnings));

    /// <summary>
    /// Adds to the list without checking the capacity or clearing it first, so loading twice
    /// without Dispose in between would double the films.
    /// </summary>
    public void Load(IEnumerable<LongTermEarningPersistentModel> blockbusters) =>
        this.blockbusters.AddRange(blockbusters.Select(saved => new LongTermEarningModel(saved.name, saved.cash)));

    public int GetBlockBustersCapacity() => 1 + bonuses.GetBlockBustersCapacityBonus();

    public float GetTicketPrice() => settings.baseTicketPrice + bonuses.GetRawTicketPriceBonus();

    /// <summary>
    /// A half goes to the even neighbour: 2.5 becomes 2 and 3.5 becomes 4.
    /// </summary>
    static int Round(float value) => (int)MathF.Round(value, MidpointRounding.ToEven);

    static int GetFame(FilmController film) => film.Crew.Sum(worker => worker.Stats.GetBaseStatValue(eBaseStat.FAME));

    /// <summary>
    /// A film whose length has no static model is sold at the full price.
    /// </summary>
    float GetTicketPrice(FilmController film) =>
        film.Length.Model.StaticModel is { } length ? Math.Min(GetTicketPrice(), length.maxTicketPrice) : GetTicketPrice();

    /// <summary>
    /// The terms of the factor are added, not multiplied: with default settings and no bonuses it
    /// is 3, so 100 assigned points give 10 * 3 = 30. The film must have a director by now.
    /// </summary>
    int GetIdeaPoints(FilmController film)
    {
        var innovation = Percent * film.Director!.Stats.GetDirectorPerkBonus(eDirectorPerkStat.INNOVATIVE);
        var factor = settings.techPointsMultiplier + (1 + bonuses.GetIdeaPointsReleaseBonus()) + (1 + innovation);
        return (int)MathF.Ceiling(MathF.Sqrt(film.Resources.TotalPointsAssigned) * factor);
    }

    /// <summary>
    /// At a capacity of two, with films earning 300 and 500, a newcomer with 400 replaces the
    /// first, while one with 300 is dropped because a tie changes nothing. A list that was loaded
    /// above the capacity is not cut; it only swaps.
    /// </summary>
    void AddBlockBuster(LongTermEarningModel newcomer)
    {
        if (blockbusters.Count < GetBlockBustersCapacity())
            blockbusters.Add(newcomer);
        else if (blockbusters.MinBy(film => film.cashPerTick) is { } weakest && newcomer.cashPerTick > weakest.cashPerTick)
            blockbusters[blockbusters.IndexOf(weakest)] = newcomer;
    }
}
