/*
 * Builds the text keys and sprite names of a director or an actor from the ids, gender, type and
 * rarity in the model. Nothing is stored, so a changed look or rarity shows in the next call.
 */
using Orvanta.Kinetra.Modules.People;
using Orvanta.Kinetra.Modules.Stats;

namespace Orvanta.Kinetra.Modules.MovieWorkers;

/// <summary>Turns the numbers that a director or an actor keeps into names and portraits.</summary>
public interface IKinetraPeopleNameService
{
    string GetName(MovieWorkerModel worker);

    string GetSurname(MovieWorkerModel worker);

    string GetAvatarName(MovieWorkerModel worker);

    string GetAvatarThumbName(MovieWorkerModel worker);
}

public sealed class KinetraPeopleNameService(Localization texts) : IKinetraPeopleNameService
{
    const string NAME_PREFIX = "NAME_", SURNAME_PREFIX = "NAME_LAST_", SHEET_NAME = "NAMES";
    const string ICON_PREFIX = "icon_", RESOURCES_PATH = "UI/Characters/";

    /// <summary>What the portraits and figures of some people are called, such as "actor_beginner". Two rarities may share them.</summary>
    public static string LooksOf(eKinetraPeopleType type, eRarityStat rarity) => type.ToString().ToLowerInvariant() + rarity switch
    {
        eRarityStat.BEGINNER or eRarityStat.EXPERIENCED => "_beginner",
        eRarityStat.NOTORIOUS or eRarityStat.FAMOUS => "_notorious",
        _ => "_super_star",
    };

    /// <summary>
    /// The name depends on the gender, which therefore has to be assigned first. Ids are padded to
    /// two digits: 7 becomes "07".
    /// </summary>
    public string GetName(MovieWorkerModel worker) => texts.Get($"{NAME_PREFIX}{worker.gender}_{worker.nameId:00}", SHEET_NAME);

    /// <summary>
    /// Surnames are the same for every gender; id 7 gives the key "NAME_LAST_07".
    /// </summary>
    public string GetSurname(MovieWorkerModel worker) => texts.Get($"{SURNAME_PREFIX}{worker.surnameId:00}", SHEET_NAME);

    /// <summary>
    /// A beginner or experienced actor with look 3 gets
    /// "UI/Characters/actor_beginner/icon_actor_beginner_3".
    /// </summary>
    public string GetAvatarName(MovieWorkerModel worker) => $"{RESOURCES_PATH}{LooksOf(worker.PeopleType, worker.Rarity)}/{IconOf(worker)}";

    /// <summary>
    /// Carries no folder, unlike the avatar: the same actor gives
    /// "icon_actor_beginner_3_thumbnail".
    /// </summary>
    public string GetAvatarThumbName(MovieWorkerModel worker) => IconOf(worker) + "_thumbnail";

    static string IconOf(MovieWorkerModel worker) => $"{ICON_PREFIX}{LooksOf(worker.PeopleType, worker.Rarity)}_{worker.visualId}";
}
