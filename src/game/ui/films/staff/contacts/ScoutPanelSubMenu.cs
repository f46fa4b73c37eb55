/*
 * Deals candidates of two trades as cards on a paged scroll and passes the chosen one to the
 * listener to be hired. SetData fills the list once, Refresh builds cards, dots and buttons from
 * it, and OnSelect turns the page in sight into SelectedWorker. New candidates come through Renew
 * from three sides: the countdown checked on every tick, the refresh button and a watched video.
 * Methods that change the list alone draw nothing, so Refresh has to follow them.
 */
using Orvanta.Core;
using Orvanta.Kinetra.Modules.Drafts;
using Orvanta.Kinetra.Modules.MovieWorkers;
using Orvanta.Kinetra.Modules.People;
using Orvanta.Saves;
using Orvanta.Times;

namespace Orvanta.Kinetra.UI;

/// <summary>The tab with the candidates whom the scouts have found. New ones come after a while, or a few times on demand.</summary>
public sealed partial class ScoutPanelSubMenu : NavigationSubsection, IPaginationScrollHandler
{
    /// <summary>
    /// The order counts: SelectMany keeps it, so the actors' cards lie before the directors'.
    /// </summary>
    static readonly eKinetraPeopleType[] trades = [eKinetraPeopleType.ACTOR, eKinetraPeopleType.DIRECTOR];

    readonly PaginationDotsWidget dots = new();
    /// <summary>
    /// Its life is passed on by hand: initializing, disposing, subscribing and ticking each have a
    /// line in the matching override below.
    /// </summary>
    readonly VideoButton renewButton = new();

    PooledRows<StaffInfoWidget> cards = null!;
    PaginationScroll paginationScroll = null!;
    ButtonBase hireButton = null!;
    ButtonBase shopButton = null!;
    RefreshButton refreshButton = null!;
    Label renewTimer = null!;
    Label adviceLabel = null!;
    Icon emptyChair = null!;

    /// <summary>
    /// Also the sign that SetData has run. DisposeInternal sets it back to null, so the next
    /// SetData loads candidates again.
    /// </summary>
    IContactListMenuEventsListener? listener;
    /// <summary>
    /// A candidate's place here is also the number of their page and dot. After a change the
    /// numbers fit again only once Refresh has run.
    /// </summary>
    List<MovieWorkerController> generatedWorkers = [];

    /// <summary>Seconds until new candidates come by themselves.</summary>
    public int TimeToNextRefresh { get; private set; }

    /// <summary>The candidate who would be hired; none while the cards are being dealt.</summary>
    public MovieWorkerController? SelectedWorker { get; private set; }

    protected override IEnumerable<(ButtonBase, Action)> Buttons =>
        [(hireButton, OnAddButtonCLicked), (refreshButton, OnRefreshButtonClicked), (shopButton, OnShopButtonClicked)];

    [Inject]
    IDraftSystem Drafts { get; set; } = null!;

    [Inject]
    ITimeService Time { get; set; } = null!;

    [Inject]
    IKinetraSaveService SaveService { get; set; } = null!;

    [Inject]
    ContactListMenuController ContactListMenu { get; set; } = null!;

    [Inject]
    IShopMenuController ShopMenu { get; set; } = null!;

    /// <summary>Only the first time: later visits find the candidates that were left.</summary>
    public void SetData(IContactListMenuEventsListener listener)
    {
        if (this.listener is not null)
            return;
        this.listener = listener;
        generatedWorkers = [.. trades.SelectMany(trade => Drafts.GetOrGenerateRegularDraft(trade).candidates)];
    }

    public override void Refresh()
    {
        SelectedWorker = null;
        // The index is caught when the cards are dealt. With two actors and one director, the
        // director's card becomes "Candidate_2" and a click on it selects page 2.
        cards.Renew(generatedWorkers.Index(), (card, candidate) =>
        {
            card.SetWorker(candidate.Item);
            card.Object.Name = "Candidate_" + candidate.Index;
            card.SetChosen(false);
            card.SetCallback((_, _) => paginationScroll.Select(candidate.Index));
        });
        hireButton.Object.IsActive = generatedWorkers.Count > 0;
        emptyChair.IsActive = generatedWorkers.Count == 0;
        adviceLabel.Text = Engine.Texts.Get(generatedWorkers.Count > 0 ? "UI_SCOUT_ADVICE" : "UI_SCOUT_NOBODY_LEFT");
        dots.SetNumDots(generatedWorkers.Count);
        // Comes after the dots are laid out: SetNumDots paints them all plain and would wipe a
        // mark that OnSelect had set.
        paginationScroll.Refresh();
        RefreshRenewButton();
        RefreshRefreshButton();
        ShowTimer();
    }

    public void OnScroll() { }

    public void OnSelect(int index)
    {
        // An index outside the list, as with no candidates at all, gives null instead of throwing.
        // No card is then marked, and the hire button does nothing.
        SelectedWorker = generatedWorkers.ElementAtOrDefault(index);
        dots.SelectDot(index);
        foreach (var card in cards.Shown)
            card.SetChosen(card.WorkerController == SelectedWorker);
    }

    /// <summary>
    /// Takes the worker out of the list alone; the card stays in sight until Refresh. A worker who
    /// isn't in the list changes nothing.
    /// </summary>
    public void OnMovieWorkerAddedToContacts(MovieWorkerController worker) => generatedWorkers.Remove(worker);

    /// <summary>
    /// Replaces the whole list, including candidates nobody hired. Tries, drawing and saving are
    /// left to Renew.
    /// </summary>
    public void RenewDrafts(bool restartCooldown) =>
        generatedWorkers = [.. trades.SelectMany(trade => Drafts.GenerateRegularDraft(trade, restartCooldown).candidates)];

    /// <summary>
    /// Renew runs this when the countdown ends, so candidates who come by themselves also bring the
    /// tries back.
    /// </summary>
    public void ResetButtons()
    {
        Drafts.ResetTries();
        RefreshRenewButton();
        RefreshRefreshButton();
    }

    public void RefreshCooldown()
    {
        refreshButton.RefreshCooldown();
        var before = TimeToNextRefresh;
        if (TimeLeft() <= 0)
            Renew(restartCooldown: true, ResetButtons);
        // Asked again, because Renew may have moved the last refresh time.
        TimeToNextRefresh = TimeLeft();
        // The text is written when the number of seconds changes, not on every tick.
        if (TimeToNextRefresh != before)
            ShowTimer();

        // With a cooldown of 3600, a last refresh at 1000 and the time at 4590, 10 seconds are
        // left. At 4600 it is 0 and Renew runs.
        int TimeLeft() => Drafts.Settings.cooldownDuration + Drafts.LastRefreshTime - Time.RealTime;
    }

    public void RefreshRenewButton()
    {
        renewButton.SetVideoLabel($"{Engine.Texts.Get("UI_RENEW")}\n{Drafts.RenewTriesLeft}/{Drafts.Settings.renewButtonTries}");
        renewButton.HasReward = Drafts.RenewTriesLeft > 0;
        renewButton.Refresh();
    }

    public void RefreshRefreshButton()
    {
        refreshButton.SetLabel($"{Engine.Texts.Get("UI_REFRESH")}\n{Drafts.RefreshTriesLeft}/{Drafts.Settings.refreshButtonTries}");
        // With no tries left the button goes away, whereas the renew button stays and loses just
        // its reward.
        refreshButton.Object.IsActive = Drafts.RefreshTriesLeft > 0;
    }

    protected override void InitializeInternal()
    {
        paginationScroll.SetHandler(this);
        renewButton.Initialize();
        renewButton.SetData("ScoutPanel");
    }

    protected override void DisposeInternal()
    {
        cards.Clear();
        paginationScroll.SetHandler(null);
        renewButton.Dispose();
        (listener, generatedWorkers) = (null, []);
    }

    protected override void SubscribeToEventsInternal()
    {
        renewButton.SubscribeToEvents();
        renewButton.onVideoWatched += OnvideoWatched;
    }

    protected override void UnSubscribeToEventsInternal()
    {
        renewButton.UnSubscribeToEvents();
        // Must mirror the subscription above, or after subscribing again one video would bring new
        // candidates twice.
        renewButton.onVideoWatched -= OnvideoWatched;
    }

    protected override void TickInternal(float deltaTime)
    {
        renewButton.Tick(deltaTime);
        RefreshCooldown();
    }

    /// <summary>A double click hires one: the next candidate, who has come in their place, wasn't chosen.</summary>
    void OnAddButtonCLicked()
    {
        if (SelectedWorker is { } worker && !Engine.Input.IsDoubleClick)
            listener?.OnAddButtonClicked(worker);
    }

    /// <summary>A double click brings new faces once: those who have only just come haven't been looked at.</summary>
    void OnRefreshButtonClicked()
    {
        if (!Engine.Input.IsDoubleClick)
            Renew(restartCooldown: false, Drafts.UseRefreshTry);
    }

    void OnvideoWatched() => Renew(restartCooldown: false, Drafts.UseRenewTry);

    /// <summary>
    /// The shop is opened from the completion callback, so it doesn't come up while the contact
    /// menu is still being hidden.
    /// </summary>
    void OnShopButtonClicked() => ContactListMenu.HideMenu().OnComplete(() =>
    {
        ShopMenu.Show();
        ShopMenu.FocusOnGachas();
    });

    /// <summary>
    /// The order matters: the tries are settled before Refresh, so that the buttons show the new
    /// counts, and saving comes last, after both the draft and the tries have changed.
    /// </summary>
    void Renew(bool restartCooldown, Action settleTries)
    {
        RenewDrafts(restartCooldown);
        settleTries();
        Refresh();
        SaveService.Save();
    }

    /// <summary>
    /// Writes the seconds that RefreshCooldown stored last and doesn't work them out itself.
    /// </summary>
    void ShowTimer()
    {
        var left = TimeToNextRefresh.ToShortReadableTime();
        renewTimer.Text = $"{Engine.Texts.Get("UI_REFRESH_BUTTON_TITLE")} <color=#2F43ED>{left}</color>";
    }
}
