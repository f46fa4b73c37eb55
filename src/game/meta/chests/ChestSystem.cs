/*
 * Checks each request to open a chest against the player's data and the server's clock, and only
 * then sends it to the server. The methods that yield prizes differ in the call they send and the
 * check they pass to Open, which runs the check through IsRefused, sends the call and, on success,
 * removes the chest from the player's data and from the warehouse. StartOpen sends its own call
 * and removes nothing. The price methods share GetOpenTimeLeft and PriceOf with the check for
 * payment, so the price shown and the price checked follow one formula.
 */
using orvanta.buildings;
using orvanta.coreserver.controllers;
using orvanta.resources;
using Orvanta.Core.Server.Calls;

namespace Orvanta.Core;

public delegate void OnChestStartOpenSuccess();

/// <summary>
/// The array is empty, not null, when the reply brings no prizes.
/// </summary>
public delegate void OnChestSuccess(GachaPrizesModel[] prizes);

/// <summary>
/// The code is either that of a local check or ResultCallError for a call that failed.
/// </summary>
public delegate void OnChestError(int errorCode);

/// <summary>Opens the player's chests, over time or at once for premium currency. The server decides what is in them.</summary>
/// <remarks>
/// Prices, and the player's premium currency, are those that the building system last put into the resource store.
/// An inventory index is the key under which the player's data hold a chest.
/// </remarks>
public sealed class ChestSystem(
    IGameDynamicModel dynamicModel,
    ServerTimeController serverTime,
    BuildingsController buildings,
    CallFactory callFactory,
    IWarehouse<ChestModel> chestWarehouse)
{
    /// <summary>
    /// Read anew at each use, so two reads within one check can differ slightly.
    /// </summary>
    DateTime Now => serverTime.GetServerTime();

    /// <summary>The chest's new state comes with the server's reply.</summary>
    public void StartOpen(string chestId, OnChestStartOpenSuccess? successCallback, OnChestError? errorCallback)
    {
        // A refused request has already reached the error callback at this point, and nothing is
        // sent.
        if (IsRefused(chestId, CheckClosed, errorCallback))
            return;

        var call = callFactory.Create<CallStartOpen>();
        (call.Id, call.Time) = (chestId, serverTime.GetServerTimestamp());
        // Whatever went wrong on the server, the caller is told ResultCallError.
        call.Call(_ => successCallback?.Invoke(), _ => errorCallback?.Invoke(ErrorCodes.ResultCallError));
    }

    public void OpenInstantly(string chestId, string chestInventoryIndex, OnChestSuccess? successCallback, OnChestError? errorCallback) =>
        Open<CallOpenInstantly>(
            chestId, chestInventoryIndex, chest => CheckClosed(chest) ?? CheckPayable(chest), successCallback, errorCallback);

    public void FinishOpen(string chestId, string chestInventoryIndex, OnChestSuccess? successCallback, OnChestError? errorCallback) =>
        Open<CallFinishOpen>(chestId, chestInventoryIndex, CheckWaitIsOver, successCallback, errorCallback);

    /// <summary>
    /// The chest's id also serves as its inventory index here, so it is the key that Open removes.
    /// </summary>
    public void FinishOpenFree(string chestId, OnChestSuccess? successCallback, OnChestError? errorCallback) =>
        Open<CallFinishOpenFree>(chestId, inventoryIndex: chestId, CheckWaitIsOver, successCallback, errorCallback);

    /// <summary>
    /// The wait is checked first; only when that check gives null does ?? go on to the price.
    /// </summary>
    public void FinishOpenInstantly(
        string chestId, string chestInventoryIndex, OnChestSuccess? successCallback, OnChestError? errorCallback) =>
        Open<CallFinishOpenInstantly>(
            chestId, chestInventoryIndex, chest => CheckWaitIsRunning(chest) ?? CheckPayable(chest), successCallback, errorCallback);

    /// <summary>Negative once the wait is over.</summary>
    public TimeSpan GetOpenTimeLeft(ChestDynamicModel chest) => chest.finishOpenTime - Now;

    /// <summary>The whole wait for a chest that isn't opening yet.</summary>
    public TimeSpan GetOpenTimeLeft(ChestModel chest) =>
        chest.data.isOpening ? GetOpenTimeLeft(chest.data) : TimeSpan.FromSeconds(chest.template.time_to_open);

    /// <summary>
    /// The time left is stored and priced in one step, so both results come from the same reading
    /// of the clock.
    /// </summary>
    public int GetOpenInstantlyPriceQuantity(ChestDynamicModel chest, out TimeSpan timeLeft) => PriceOf(timeLeft = GetOpenTimeLeft(chest));

    public int GetOpenInstantlyPriceQuantity(ChestModel chest, out TimeSpan timeLeft) => PriceOf(timeLeft = GetOpenTimeLeft(chest));

    /// <summary>
    /// Names the resource in which the price methods count.
    /// </summary>
    public string GetOpenInstantlyPriceResource() => buildings.resources.GetPremiumId();

    static int? CheckClosed(ChestDynamicModel chest) => chest.isOpening ? ErrorCodes.ChestsInvalidState : null;

    /// <summary>
    /// The wait is over from finishOpenTime itself onwards, because only an earlier moment is
    /// refused.
    /// </summary>
    int? CheckWaitIsOver(ChestDynamicModel chest) =>
        !chest.isOpening ? ErrorCodes.ChestsInvalidState
        : Now < chest.finishOpenTime ? ErrorCodes.ChestsInvalidTime
        : null;

    /// <summary>
    /// Accepts the start but not the finish, so it never overlaps with CheckWaitIsOver. For a wait
    /// from 12:00 to 13:00, 12:00 passes here, while 13:00 is refused here and passes there.
    /// </summary>
    int? CheckWaitIsRunning(ChestDynamicModel chest) =>
        !chest.isOpening ? ErrorCodes.ChestsInvalidState
        : Now < chest.startOpenTime || Now >= chest.finishOpenTime ? ErrorCodes.ChestsInvalidTime
        : null;

    int? CheckPayable(ChestDynamicModel chest) =>
        buildings.resources.GetPremium() < PriceOf(GetOpenTimeLeft(chest)) ? ErrorCodes.ChestsNotEnoughResources : null;

    /// <summary>
    /// Part of a second is dropped before the conversion: 90.7 seconds left are priced as 90.
    /// </summary>
    int PriceOf(TimeSpan timeLeft) =>
        buildings.resources.CalculateConversionToPremium(ResourcesWarehouse.Time, (int)Math.Floor(timeLeft.TotalSeconds));

    /// <summary>
    /// Looks among the free chests first and then in the warehouse; null, when neither has the
    /// chest, becomes ChestsInvalidInstanceId in IsRefused.
    /// </summary>
    ChestDynamicModel? GetChest(string chestId) => dynamicModel.GetFreeChest(chestId) ?? chestWarehouse.Find(chestId)?.data;

    /// <param name="check">Gives the code that refuses the request, or null.</param>
    bool IsRefused(string chestId, Func<ChestDynamicModel, int?> check, OnChestError? onError)
    {
        var refusal = GetChest(chestId) is { } chest ? check(chest) : ErrorCodes.ChestsInvalidInstanceId;
        if (refusal != null)
            onError?.Invoke(refusal.Value);
        return refusal != null;
    }

    void Open<TCall>(
        string chestId, string inventoryIndex, Func<ChestDynamicModel, int?> check, OnChestSuccess? onOpened, OnChestError? onError)
        where TCall : CallChestsBase
    {
        if (IsRefused(chestId, check, onError))
            return;

        // Chosen before the call is sent, so the removal later uses the collection that held the
        // chest when it was requested.
        var owned = dynamicModel.GetFreeChest(chestId) != null ? dynamicModel.freeChests : dynamicModel.playerChests;
        var call = callFactory.Create<TCall>();
        (call.Id, call.Time) = (chestId, serverTime.GetServerTimestamp());
        call.Call(
            onOk: _ =>
            {
                // The player's data and the warehouse use different keys, the inventory index and
                // the chest's id. Both removals come before the callback, so a listener that looks
                // up its chests no longer finds this one.
                owned.Remove(inventoryIndex);
                chestWarehouse.Unregister(chestId);
                onOpened?.Invoke(call.prizes ?? []);
            },
            onFail: _ => onError?.Invoke(ErrorCodes.ResultCallError));
    }
}
