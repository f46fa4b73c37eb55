/*
 * Holds the numbers for the errorCode member that CommandProcessor writes beside the result. Code
 * that throws a Refusal picks one, and Process turns it into a reply with result 2. The game
 * shares the table, so a changed value changes what the game understands.
 */
namespace Orvanta.Kinetra.Server;

/// <summary>The reasons that the server gives, out of the table that it shares with the game.</summary>
static class ErrorCodes
{
    public const int NotImplemented = -1;
    /// <summary>
    /// Goes out with result 0, for an exception that is neither a Refusal nor damage to the
    /// database.
    /// </summary>
    public const int UnexpectedException = 3;
    public const int BadSign = 10;
    public const int BadParameters = 11;
    public const int ClientVersionRequireUpdate = 12;
    /// <summary>
    /// Success is 99 beside result 1, not zero.
    /// </summary>
    public const int None = 99;
    public const int ResultSessionNotFound = 100;
    /// <summary>
    /// Process also answers with it when a command meets a damaged database.
    /// </summary>
    public const int UnableToLoadUser = 400;
    public const int SpinNotFound = 703;
    public const int InAppNotFound = 800;
    public const int InGameNotFound = 801;
    public const int InGameInsufficientResources = 802;
    public const int UsedOrInvalidNick = 900;
    public const int UserUnknownResource = 902;
    public const int UserFillWarehouseInsufficientPremium = 904;
    public const int UserFillAlreadyMax = 905;
    public const int QuestsNotFound = 1100;
    public const int QuestsAlreadyClaimed = 1103;
    public const int InBoxMessageNotFound = 1201;
    public const int SaleNotFound = 1302;
    public const int IncrementalSaleNotFound = 1401;
    public const int FriendsInvalidUser = 1500;
    public const int FriendsUserNotPending = 1504;
    public const int FriendsNotFriends = 1506;
    public const int ClanCreateNotEnoughLevel = 1703;
    public const int ClanNotInClan = 1707;
    public const int ClanDoesNotExists = 1709;
    public const int ChestsInvalidInstanceId = 1813;
    public const int SocialNetworkLinkAlreadyExists = 1901;
    public const int SocialNetworkLinkDoesNotExist = 1902;
    public const int PrizeClaimNotPossible = 50001;
    public const int PrizeNotFound = 50002;
}
