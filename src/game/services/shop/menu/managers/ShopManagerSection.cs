/*
 * Offers the managers who can still be hired. SpawnWidgets gathers the types, asks the manager
 * service for the locked managers of each, and hands each list that isn't empty to a pooled row,
 * which then spawns its own cards. SetListener has to come before SpawnWidgets or Refresh, because
 * the rows receive the listener only while they are being filled.
 */
using Orvanta.Core;
using Orvanta.Kinetra.Modules.Managers;

namespace Orvanta.Kinetra.UI;

/// <summary>Lists the managers who aren't hired yet, in one row for each type.</summary>
public sealed class ShopManagerSection : BaseWidget
{
    /// <summary>These come only with a pack, or with a manager of another type.</summary>
    static readonly string[] unlistedTypes =
        [nameof(eManagersType.NO_ADS), nameof(eManagersType.LONG_TERM_CASH_BUFF), nameof(eManagersType.DIRECTOR_SCORE_BUFF)];

    readonly PooledRows<ShopManagerTypeWidget> rows = new(() => new ShopManagerTypeWidget().Build());

    IShopBaseWidgetEventsListener? listener;

    public bool HasOffers => rows.Shown.Any(row => row.HasOffers);

    [Inject]
    IManagerStaticModelsService StaticModels { get; set; } = null!;

    [Inject]
    IKinetraManagerService Managers { get; set; } = null!;

    public UIObject Build() => new GroupGrid(3, 6) { this, rows };

    public void SetListener(IShopBaseWidgetEventsListener listener) => this.listener = listener;

    public void Refresh()
    {
        Despawn();
        SpawnWidgets();
    }

    public void Despawn() => rows.Clear();

    public void SpawnWidgets()
    {
        // Except also drops repeated types, so three managers of types A, A and B lead to two rows
        // at most.
        var offers = StaticModels.GetManagerStaticModels().Values.Select(manager => manager.type).Except(unlistedTypes)
            .Select(type => (Type: type, Managers: Managers.GetLockedManagersOfType(type)))
            .Where(offer => offer.Managers.Count > 0);
        rows.Renew(offers, (row, offer) =>
        {
            row.SetData(offer.Managers, offer.Type, listener);
            row.SpawnWidgets();
        });
    }

    protected override void DisposeInternal() => Despawn();
}
