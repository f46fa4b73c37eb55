/*
 * Sends money, idea points and gems to the header, each currency on a RewardFlight of its own, so
 * that one does not hold up another. Money and idea points are credited through the currency
 * service when their flight lands; gems only have their counter refreshed. The public Dispose
 * still lands what is in the air, while the container's Dispose drops it.
 */
using System.Numerics;
using Orvanta.Cameras;
using Orvanta.Core.Audio;
using Orvanta.Kinetra.Modules.Currency;
using Orvanta.Kinetra.UI;

namespace Orvanta.Kinetra.Modules.ResourcesEffects;

public sealed class ResourcesEffectsService(
    ResourcesEffectsView view, ICurrencyService currencies, ISoundService sounds, ICameraService camera, Tweens tweens)
    : IResourcesEffectsService, IDisposable
{
    readonly RewardFlight money = new(view.Money, sounds, tweens);
    readonly RewardFlight ideaPoints = new(view.IdeaPoints, sounds, tweens);
    readonly RewardFlight gems = new(view.Gems, sounds, tweens);

    /// <summary>
    /// Filled in after construction, so the constructor and field initializers must not use it.
    /// </summary>
    [Inject]
    IKinetraHeaderWidget Header { get; set; } = null!;

    public void Initialize()
    {
        foreach (var effects in (ResourceEffects?[])[view.Money, view.IdeaPoints, view.Gems])
            effects?.HideTrail();
    }

    public void Dispose()
    {
        money.Abort();
        ideaPoints.Abort();
        gems.Abort();
    }

    /// <summary>The scene is gone, and its purse with it: the next start pays what the save still owes.</summary>
    void IDisposable.Dispose()
    {
        foreach (var flight in (RewardFlight[])[money, ideaPoints, gems])
            flight.Stop();
    }

    public void AddMoneyAnimated(double amount, Vector3 worldPoint, string itemType, eCurrencyConcept concept, Action? callback = null) =>
        AddMoneyAnimated(amount, ToCanvas(worldPoint), itemType, concept, callback);

    public void AddMoneyAnimated(double amount, Vector2 uiPoint, string itemType, eCurrencyConcept concept, Action? callback = null)
    {
        // Must come before Begin, which overwrites the pending reward: the earlier sum could be
        // lost otherwise.
        money.Finish();
        money.Begin(uiPoint, () => currencies.AddMoney(amount, itemType, concept), callback);
    }

    public void AddIdeaPointsAnimated(double amount, Vector2 uiPoint, string itemType, eCurrencyConcept concept, Action? callback = null)
    {
        ideaPoints.Finish();
        ideaPoints.Begin(
            uiPoint, () => currencies.AddIdeaPoints(amount, itemType, concept), callback, depart: () => view.IdeaPoints?.Explosion.Play());
    }

    public void RefreshGemsAnimated(Vector3 worldPoint) => RefreshGemsAnimated(ToCanvas(worldPoint));

    public void RefreshGemsAnimated(Vector2 uiPoint)
    {
        // Stopping is enough here, as no credit hangs on the old flight and the new one refreshes
        // the same counter.
        gems.Stop();
        gems.Begin(uiPoint, Header.RefreshGems, arrived: null, ShowGemsExplosion);
    }

    public void ShowMoneyExplosion() => Explode(view.Money);

    public void ShowGemsExplosion() => Explode(view.Gems);

    /// <summary>
    /// Landing clears the pending reward, so the flight credits nothing again when it arrives. Gems
    /// are left out because they have nothing to credit.
    /// </summary>
    public void CreditPendingRewards()
    {
        money.Land();
        ideaPoints.Land();
    }

    void Explode(ResourceEffects? effects)
    {
        sounds.PlaySound(Sounds.MoneyExplosion);
        effects?.Explosion.Play();
    }

    /// <summary>
    /// Moves the origin from the viewport's corner to its middle: on a view of 1080 by 1920, (.75,
    /// .5) becomes (270, 0).
    /// </summary>
    Vector2 ToCanvas(Vector3 worldPoint) => (camera.Camera.ToViewport(worldPoint) - new Vector2(.5f)) * view.Rect.Size;
}
