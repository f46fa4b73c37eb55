using Orvanta.Kinetra.Modules.Investigations;

namespace Orvanta.Kinetra.UI;

/// <summary>What the studio's films have taught it.</summary>
public interface IAnalysisMenuController
{
    Sequence ShowMenu();
}

/// <summary>What comes in and what goes out.</summary>
public interface IBalanceMenuController
{
    Sequence ShowMenu();
}

/// <summary>The tree of everything that can be researched.</summary>
public interface IInvestigationsMenuController
{
    Sequence ShowMenu();

    /// <summary>Opens it at the tab of these researches.</summary>
    void Show(eInvestigationType type);

    /// <summary>Opens a single research.</summary>
    void Show(KinetraInvestigationController investigation);
}

/// <summary>The directors and actors whom the studio knows.</summary>
public interface IContactListMenuController
{
    Sequence ShowMenu();
}

public interface IQuestsPopupController
{
    void Show();
}

public interface IShopMenuController
{
    void Show();

    void ShowAndGoToGems();

    /// <summary>Opens the shop at its managers, with the header above it.</summary>
    /// <param name="onClosed">Called once, when the shop is closed the next time.</param>
    void ShowAndGoToManagers(Action onClosed);

    /// <summary>Scrolls the open shop to the packs of directors and actors.</summary>
    void FocusOnGachas();
}
