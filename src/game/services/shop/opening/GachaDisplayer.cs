using Orvanta.Core;

namespace Orvanta.Kinetra.UI;

/// <summary>Holds a box for every draft that can be bought or won, and shows one of them at a time.</summary>
public sealed class GachaDisplayer : BaseWidget
{
    readonly DraftLootBoxView[] lootBoxes =
    [
        .. from rarity in Enum.GetValues<eGachaRarity>()
           from trade in GachaWidget.Trades
           select new DraftLootBoxView($"PREMIUM_{rarity}_{trade}", rarity),
    ];

    /// <summary>Null for a draft that has no box.</summary>
    public DraftLootBoxView? CurrentLootBox { get; private set; }

    public UIObject Build() => new UIObject("LootBoxes") { this }.Holding(lootBoxes.Select(box => box.Build()));

    public void ShowLootBoxIdle(string draftId)
    {
        CurrentLootBox = Array.Find(lootBoxes, box => box.DraftID == draftId);
        CurrentLootBox?.ShowIdle();
    }

    /// <summary>Without a box there is no animation to wait for.</summary>
    public void ProceedWithAnimation(IAnimationFinishedListener listener)
    {
        if (CurrentLootBox is null)
            listener.OnAnimationFinished();
        else
            CurrentLootBox.ShowOpeningAnimation(listener);
    }

    public void Hide()
    {
        foreach (var box in lootBoxes)
            box.Hide();
    }

    protected override void InitializeInternal() => Hide();

    protected override void DisposeInternal() => Hide();
}
