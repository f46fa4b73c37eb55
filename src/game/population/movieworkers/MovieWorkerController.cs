/*
 * Joins the model of a director or an actor with stats, name, portrait and figure. The visualId in
 * the model is the key to the look: portrait and figure are found by it, and AssignVisualData
 * derives gender and skin color from it. Whatever changes visualId must therefore call
 * AssignVisualData afterwards, as the methods here do. Stats exist only after initialization, so
 * hiring costs and save records have to wait for it.
 */
using Orvanta.Core;
using Orvanta.Kinetra.Look;
using Orvanta.Kinetra.Modules.People;

namespace Orvanta.Kinetra.Modules.MovieWorkers;

/// <summary>A director, or what an actor has in common with one: a name, a look and stats.</summary>
public class MovieWorkerController(MovieWorkerModel model) : KinetraPeopleController(model)
{
    public MovieWorkerModel MovieWorkerModel { get; } = model;

    public PeopleStatsSubController Stats { get; private set; } = null!;

    /// <summary>
    /// Looked up at each call, so it follows a change of gender or nameId.
    /// </summary>
    public string Name => Names.GetName(MovieWorkerModel);

    public string Surname => Names.GetSurname(MovieWorkerModel);

    public string CompleteName => $"{Name} {Surname}";

    /// <summary>The sprite of head and shoulders.</summary>
    public string AvatarName => Names.GetAvatarName(MovieWorkerModel);

    /// <summary>The sprite of the head alone.</summary>
    public string ThumbnailName => Names.GetAvatarThumbName(MovieWorkerModel);

    public Face? Face => Casting.OfSprite(AvatarName);

    /// <summary>
    /// False without a view, and also while the view is hidden.
    /// </summary>
    public bool IsSpawnedInWorld => View is { IsShowing: true };

    /// <summary>Has a film, or is still on the lot after one.</summary>
    public bool IsBusy => MovieWorkerModel.IsWorkingOnFilm || IsSpawnedInWorld;

    public MovieWorkerView? MovieWokerView => BaseView as MovieWorkerView;

    [Inject]
    IKinetraPeopleNameService Names { get; set; } = null!;

    [Inject]
    Templates Templates { get; set; } = null!;

    [Inject]
    Func<MovieWorkerController, PeopleStatsSubController> CreateStats { get; set; } = null!;

    string RarityName => MovieWorkerModel.Rarity.ToString();

    public void UpdateHiringCost() => Stats.UpdateHiringCost();

    /// <summary>
    /// Gender and skin color are not saved, since loading derives them from visualId.
    /// </summary>
    public MovieWorkerPersistentModel GeneratePersistentData() => new()
    {
        persistentID = MovieWorkerModel.persistentModelID,
        peopleType = (int)MovieWorkerModel.PeopleType,
        rarity = (int)MovieWorkerModel.Rarity,
        visualId = MovieWorkerModel.visualId,
        nameId = MovieWorkerModel.nameId,
        surnameId = MovieWorkerModel.surnameId,
        stats = Stats.GeneratePersistentData(),
        isPremium = MovieWorkerModel.IsPremium,
    };

    /// <summary>
    /// Id, type and rarity are not taken from the record; the model must have them already, and
    /// type and rarity must be right for the look to be found.
    /// </summary>
    public void LoadPersistentData(MovieWorkerPersistentModel record)
    {
        MovieWorkerModel.SetIsPremium(record.isPremium);
        Stats.LoadPersistentData(record.stats);
        MovieWorkerModel.visualId = record.visualId;
        MovieWorkerModel.nameId = record.nameId;
        MovieWorkerModel.surnameId = record.surnameId;
        // Comes after visualId is set, because gender and skin color are read from that look.
        AssignVisualData();
    }

    public void GenerateRandomVisualId()
    {
        MovieWorkerModel.visualId = VisualPrefabs.SelectRandomPrefabSuffixByRarity(MovieWorkerModel.PeopleType, RarityName);
        AssignVisualData();
    }

    /// <summary>Of all looks that such people can have, takes the one whose face ranks lowest. Equals are tried in turn.</summary>
    public void ChooseVisualId<TRank>(Func<Face, TRank> rank)
    {
        // Faces are counted from 0 and looks from 1: faces[0] belongs to visualId 1.
        var faces = MovieWorkerFigures.FacesOf(MovieWorkerModel.PeopleType, MovieWorkerModel.Rarity);
        // Starts just after the present look and goes once around. With 4 faces and visualId 2 the
        // order is 2, 3, 0, 1, so the present look, index 1, comes last.
        var looks = Enumerable.Range(MovieWorkerModel.visualId, faces.Length).Select(look => look % faces.Length);
        // MinBy keeps the first of equals, so a tie moves on to the next look: in that example
        // index 2, which is visualId 3. There must be at least one face, as MinBy throws on an
        // empty sequence of numbers.
        MovieWorkerModel.visualId = 1 + looks.MinBy(look => rank(faces[look]));
        AssignVisualData();
    }

    /// <summary>Takes gender and skin color from the look, so that name and costume fit it.</summary>
    public void AssignVisualData()
    {
        // 0 means that no look has been chosen yet; gender and skin color become UNKNOWN without a
        // search or an error in the log.
        var data = MovieWorkerModel.visualId == 0 ? null : FindVisualData();
        MovieWorkerModel.gender = data?.Gender ?? eKinetraPeopleGender.UNKNOWN;
        MovieWorkerModel.skinColor = data?.SkinColor ?? eKinetraPeopleSkinColor.UNKNOWN;
    }

    public void ShowCommonVisual() => View?.ShowPrefab(GetVisualSuffix());

    public void HideCommonVisual() => View?.Hide();

    protected override void InitializeInternal()
    {
        base.InitializeInternal();
        // Made by the injected factory once the base is ready, and disposed after the base in
        // DisposeInternal.
        Stats = CreateStats(this);
    }

    protected override void DisposeInternal()
    {
        base.DisposeInternal();
        Stats.Dispose();
    }

    /// <summary>
    /// The figure's prefabs depend on rarity, so the loader is set up with it; without a
    /// MovieWorkerView nothing happens.
    /// </summary>
    protected override void InitializePrefabloader() => MovieWokerView?.InitializePrefabLoaderByRarity(RarityName);

    /// <summary>
    /// Returns the look already chosen instead of drawing one, so that the figure matches the
    /// portrait and the save record.
    /// </summary>
    protected override int GenerateRandomVisual() => MovieWorkerModel.visualId;

    MovieWorkerVisualData? FindVisualData()
    {
        var type = MovieWorkerModel.PeopleType;
        var folder = VisualPrefabs.GetFolderPathByRarity(type, RarityName);
        var prefix = VisualPrefabs.GetPeopleVisualPrefabPrefixByRarity(type, RarityName);
        // Creates an instance from the figure's template to read its data. A missing template and
        // a template without such data both end as null, which is logged and leaves the worker's
        // gender and skin color UNKNOWN.
        var data = Templates.Load(PrefabCollectionLoader.PathOf(folder, prefix, GetVisualSuffix()))?.Create().Get<MovieWorkerVisualData>();
        if (data is null)
            Debug.LogError($"#MOVIEWORKERS# Did not found visualData for peopleType: {type} with visualId: {MovieWorkerModel.visualId}");
        return data;
    }
}
