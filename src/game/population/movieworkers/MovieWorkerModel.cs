using Orvanta.Kinetra.Modules.Films;
using Orvanta.Kinetra.Modules.People;
using Orvanta.Kinetra.Modules.Stats;
using Orvanta.Kinetra.Modules.Thematics;

namespace Orvanta.Kinetra.Modules.MovieWorkers;

/// <summary>Who a director or an actor is, and which film has them.</summary>
public class MovieWorkerModel(int id, KinetraPeopleStaticModel template) : KinetraPeopleModel(id, template)
{
    public const int MAX_NAMES = 40, MAX_SURNAMES = 80;

    /// <summary>In place of the id of a worker or a car.</summary>
    public const int None = -1;

    /// <summary>The id that stays the same from one start to the next.</summary>
    public int persistentModelID { get; set; }

    /// <summary>The number of the look among those of the worker's rarity; 0 for none.</summary>
    public int visualId { get; set; }

    public int nameId { get; set; }

    public int surnameId { get; set; }

    public eKinetraPeopleGender gender { get; set; }

    public eKinetraPeopleSkinColor skinColor { get; set; }

    public int vehicleAssignedID { get; set; } = None;

    /// <summary>Money for each started minute of recording.</summary>
    public float HiringCost { get; private set; }

    public eRarityStat Rarity { get; private set; }

    public int CurrentFilmID { get; private set; } = FilmModel.NoFilm;

    /// <summary>Decides about an actor's costume.</summary>
    public eThematicType FilmMainThematic { get; private set; }

    /// <summary>Came from a bought casting.</summary>
    public bool IsPremium { get; private set; }

    /// <summary>Chosen for a film that is still being put together.</summary>
    public bool IsPreselected { get; private set; }

    public bool IsWorkingOnFilm => CurrentFilmID != FilmModel.NoFilm;

    public void SetHiringCost(float cost) => HiringCost = cost;

    public void SetRarity(eRarityStat rarity) => Rarity = rarity;

    public void SetFilmID(int filmID) => CurrentFilmID = filmID;

    public void SetFilmMainThematic(eThematicType thematic) => FilmMainThematic = thematic;

    public void SetPreselected(bool isPreselected) => IsPreselected = isPreselected;

    public void SetIsPremium(bool isPremium) => IsPremium = isPremium;
}

/// <summary>A director or an actor in a save. The wage is drawn anew at each start, and the rest follows from the look.</summary>
public sealed class MovieWorkerPersistentModel
{
    public int persistentID;
    public int peopleType;
    public int rarity;
    public int visualId;
    public int nameId;
    public int surnameId;
    public List<StatPersistentModel> stats = [];
    public bool isPremium;
}
