/*
 * Describes each clan operation once, so that ClanSystem can turn its outcome into an analytics
 * event. Succeeded builds the event for a success; Failed builds the one for an error and grades
 * it through SeverityOf.
 */
using Orvanta.Core.Analytics;
using static Orvanta.Frameworks.Clans.EClanOperationError;
using Severity = Orvanta.Core.Analytics.ErrorEvent.ESeverity;

namespace Orvanta.Frameworks.Clans;

/// <summary>How one operation on clans shows in analytics.</summary>
/// <param name="Attempt">Completes "Failed to …".</param>
/// <param name="Expected">Refusals that are the player's doing and no fault.</param>
sealed record ClanOperation(
    string Name, string Attempt, EClanOperationError[]? Expected = null, Severity ExpectedSeverity = Severity.Warning)
{
    /// <summary>
    /// Must stay above the operations that use it: static fields are initialised in the order of
    /// the text, so further down it would still be null when they are built, and these refusals
    /// would count as errors.
    /// </summary>
    static readonly EClanOperationError[] AdmissionRefusals =
        [InvalidName, NameAlreadyInUse, NotEnoughLevel, NotEnoughResources, AlreadyInClan, ExitDelayNotExpired, NotEnoughPermissions];

    public static readonly ClanOperation Creation = new("CLAN_CREATION", "create clan", AdmissionRefusals, Severity.Debug);
    public static readonly ClanOperation Find = new("CLAN_FIND", "find clan");
    public static readonly ClanOperation FindSuggestions = new("CLAN_FIND_SUGGESTIONS", "find clan suggestions");
    public static readonly ClanOperation GetInfo = new("CLAN_GET_INFO", "get info of a clan");
    public static readonly ClanOperation Join = new("CLAN_JOIN", "join a clan", AdmissionRefusals);
    public static readonly ClanOperation Leave = new("CLAN_LEAVE", "leave a clan");
    public static readonly ClanOperation KickPlayer = new("CLAN_KICK_PLAYER", "kick player from a clan", [NotEnoughPermissions]);
    public static readonly ClanOperation UpdateDetails = new("CLAN_UPDATE_DETAILS", "update clan details");

    /// <summary>
    /// Keys must differ, because ToDictionary throws on a duplicate.
    /// </summary>
    public DesignEvent Succeeded(params (string Key, string Value)[] parameters) =>
        new(Name, parameters.Length == 0 ? null : parameters.ToDictionary(), ["Clan", "Operations"]);

    /// <summary>
    /// Join with NotEnoughLevel gives CLAN_JOIN_FAILED, a warning, with the text "Failed to join a
    /// clan with error NotEnoughLevel".
    /// </summary>
    public ErrorEvent Failed(EClanOperationError error) =>
        new(Name + "_FAILED", SeverityOf(error), $"Failed to {Attempt} with error {error}");

    /// <summary>
    /// Without a list of expected refusals the comparison is false, so each failure is an Error.
    /// For KickPlayer, NotEnoughPermissions is a Warning but NotInClan an Error.
    /// </summary>
    Severity SeverityOf(EClanOperationError error) => Expected?.Contains(error) == true ? ExpectedSeverity : Severity.Error;
}
