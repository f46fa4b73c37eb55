namespace Orvanta.Frameworks.Clans;

/// <summary>How an operation on clans ended. Any other code of the server passes through as its number.</summary>
public enum EClanOperationError
{
    /// <summary>The call failed without a code.</summary>
    ServerUnknownError = -1,
    ServerException = 3,
    None = ErrorCodes.ClanNone,
    InvalidName = ErrorCodes.ClanCreateInvalidName,
    NameAlreadyInUse = ErrorCodes.ClanCreateNameAlreadyUsed,
    NotEnoughLevel = ErrorCodes.ClanCreateNotEnoughLevel,
    NotEnoughResources = ErrorCodes.ClanCreateNotEnoughResources,
    AlreadyInClan = ErrorCodes.ClanUserAlreadyBelongsToAClan,
    ExitDelayNotExpired = ErrorCodes.ClanUserMustWaitAfterJoinOrBeExpelled,
    NotInClan = ErrorCodes.ClanNotInClan,
    NotEnoughPermissions = ErrorCodes.ClanNotEnoughtPermissions,
    NoClanFound = ErrorCodes.ClanDoesNotExists,
    MemberLimitReached = ErrorCodes.ClanJoinMemberLimitReached,
}
