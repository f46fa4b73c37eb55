using Orvanta.Kinetra.UI;

namespace Orvanta.Kinetra.Modules.Currency;

/// <summary>Has the server take gems for something that a menu offers, while the player waits behind the loading popup.</summary>
public sealed class GemPayments(ICurrencyService currencies, Localization texts, GameTime time)
{
    const double SecondsOfImpatience = 1;

    double lastStart = double.NegativeInfinity;

    /// <summary>The button that ends a wait appears where the one was that began it: a double click must not cost gems.</summary>
    public bool HasJustStarted => time.Now < lastStart + SecondsOfImpatience;

    [Inject]
    ILoadingPopupController LoadingPopup { get; set; } = null!;

    /// <summary>The player has begun something that gems could finish.</summary>
    public void NoteStart() => lastStart = time.Now;

    /// <param name="gems">The price at the moment of the click.</param>
    /// <param name="isStillWanted">Asked before the gems are taken, and again after: what has ended by itself meanwhile costs nothing.</param>
    /// <param name="onPaid">Runs once the server has taken the gems.</param>
    /// <param name="onNeedless">Runs instead when nothing was bought.</param>
    public void Pay(int gems, Func<bool> isStillWanted, Action onPaid, Action? onNeedless = null)
    {
        if (!isStillWanted())
            return;
        LoadingPopup.Show(texts.Get("UI_WAITING_SERVER_DESC"), () =>
        {
            if (isStillWanted())
                currencies.SpendGems(gems, onPaid, onNeedless, isStillWanted);
            else
                LoadingPopup.Hide().OnComplete(() => onNeedless?.Invoke());
        });
    }
}
