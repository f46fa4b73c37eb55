/*
 * Checks a spin against its static data, the server's time and the player's balance, and sends the
 * launch call only when no reason to refuse is found. Either way the outcome arrives through the
 * callbacks.
 */
using orvanta.coreserver.controllers;
using Orvanta.Core.Server.Calls;

namespace Orvanta.Core.Gachas;

public delegate void OnSpinSuccess(GachaPrizesModel[] prizes);

public delegate void OnSpinError(int errorCode);

/// <summary>Buys spins. The server takes the price and draws the prizes; this only refuses what can't succeed.</summary>
public sealed class GachaSpinSystem(
    IGameStaticModel gameStaticModel, ServerTimeController serverTime, UserController userController, CallFactory callFactory)
{
    public void LaunchSpin(string spinId, OnSpinSuccess? spinSuccessCallback, OnSpinError? spinErrorCallback)
    {
        if (FindRefusal(gameStaticModel.GetGachaSpin(spinId), serverTime.GetServerTime()) is { } refusal)
        {
            // A refusal is reported synchronously, before LaunchSpin returns.
            spinErrorCallback?.Invoke(refusal);
            return;
        }

        var call = callFactory.Create<CallSpinLaunch>();
        call.spin = spinId;
        call.Call(_ => spinSuccessCallback?.Invoke(call.prizes ?? []), _ => spinErrorCallback?.Invoke(ErrorCodes.ResultCallError));
    }

    /// <summary>
    /// The first matching arm wins, so null must come first: later arms read the spin. The start
    /// moment is allowed and the end moment refused. With an amount of 100, a balance of 99 is
    /// refused and 100 passes.
    /// </summary>
    int? FindRefusal(GachaSpinStaticModel? spin, DateTime now) => spin switch
    {
        null => ErrorCodes.SpinNotFound,
        { active: false } => ErrorCodes.SpinNotActive,
        _ when now < spin.start_date || now >= spin.end_date => ErrorCodes.SpinInvalidDate,
        _ when userController.GetResourceAmount(spin.resource) < spin.amount => ErrorCodes.SpinNotEnoughResources,
        _ => null,
    };
}
