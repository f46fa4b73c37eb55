using System.Numerics;
using Orvanta.Kinetra.Modules.Currency;

namespace Orvanta.Kinetra.Modules.ResourcesEffects;

/// <summary>
/// Rewards that the player sees coming: they fly from where they were earned to their counter in the header, and count from
/// the moment they arrive. Points of the screen are counted from its middle.
/// </summary>
public interface IResourcesEffectsService
{
    void Initialize();

    void Dispose();

    void AddMoneyAnimated(double amount, Vector3 worldPoint, string itemType, eCurrencyConcept concept, Action? callback = null);

    /// <summary>A reward that is still on its way arrives at once.</summary>
    void AddMoneyAnimated(double amount, Vector2 uiPoint, string itemType, eCurrencyConcept concept, Action? callback = null);

    /// <inheritdoc cref="AddMoneyAnimated(double, Vector2, string, eCurrencyConcept, Action)"/>
    void AddIdeaPointsAnimated(double amount, Vector2 uiPoint, string itemType, eCurrencyConcept concept, Action? callback = null);

    void RefreshGemsAnimated(Vector3 worldPoint);

    /// <summary>The server has credited the gems already; the header shows them when they arrive.</summary>
    void RefreshGemsAnimated(Vector2 uiPoint);

    void ShowMoneyExplosion();

    void ShowGemsExplosion();

    /// <summary>Credits what is still in the air, so that a save written now has it. The flight goes on.</summary>
    void CreditPendingRewards();
}
