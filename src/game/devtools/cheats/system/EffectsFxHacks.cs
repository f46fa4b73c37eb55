/*
 * Forwards each parameterless method to the injected effects service, which plays the animated
 * arrivals and explosions of money and gems; both animated calls pass the zero vector, and the
 * money call a fixed amount of 10.
 */
using System.Numerics;
using Orvanta.Kinetra.Modules.Currency;
using Orvanta.Kinetra.Modules.ResourcesEffects;

namespace Orvanta.Kinetra.Game.HackShortcuts;

/// <summary>Plays the effects with which money and gems arrive.</summary>
public sealed class EffectsFxHacks : Hacks
{
    [Inject]
    IResourcesEffectsService Effects { get; set; } = null!;

    public void AddMoneyAnimated() => Effects.AddMoneyAnimated(10, Vector2.Zero, itemType: "", eCurrencyConcept.UNKNOWN);

    public void RefreshGemsAnimated() => Effects.RefreshGemsAnimated(Vector2.Zero);

    public void ShowMoneyExplosion() => Effects.ShowMoneyExplosion();

    public void ShowGemsExplosion() => Effects.ShowGemsExplosion();
}
