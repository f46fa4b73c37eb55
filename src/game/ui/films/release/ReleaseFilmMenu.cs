/*
 * Runs the premiere on one stage and two steps that share the same earnings. SetData has to come
 * before the menu is shown: it passes the film to the stage and the earnings to both steps.
 * PreShow then opens the first step, PostShow plays the critics' reaction, and the start button of
 * the navigation goes to the Listener, which releases the film.
 */
using Orvanta.Core;
using Orvanta.Kinetra.Modules.FilmEarnings;

namespace Orvanta.Kinetra.UI;

/// <summary>The premiere: first the critics, then the box office. The only way out is to release the film.</summary>
public sealed partial class ReleaseFilmMenu : KinetraMenu
{
    /// <summary>
    /// The stretches cover 0 to 10 without gap or overlap, so each whole notation in that range has
    /// one sound.
    /// </summary>
    static readonly (NotationInterval Notations, string Sound)[] reactions =
        [(new(0, 4), "ui_badCritics"), (new(5, 8), "ui_goodCritics"), (new(9, 10), "ui_PerfectCritics")];

    readonly PremiereStage stage = new();
    readonly ReleaseFilmMenuReviewsSubmenu reviewsSubmenu;
    readonly ReleaseFilmMenuRevenueSubmenu revenueSubmenu = new();

    SubmenuNavigationWidget navigationWidget = null!;
    FilmEarningsData earningsData;

    /// <summary>
    /// Field initializers run before this body, so the stage already exists when the reviews
    /// receive it.
    /// </summary>
    public ReleaseFilmMenu() => reviewsSubmenu = new ReleaseFilmMenuReviewsSubmenu(stage);

    protected override IEnumerable<IWidget> Widgets => [navigationWidget];

    [Inject]
    IReleaseFilmMenuEventsListener Listener { get; set; } = null!;

    public void SetData(FilmEarningsData earnings)
    {
        earningsData = earnings;
        stage.SetData(earnings.film);
        reviewsSubmenu.SetData(Listener, earnings);
        revenueSubmenu.SetData(Listener, earnings);
    }

    public override void OnAndroidBackButtonClicked() { }

    protected override void InitializeInternal()
    {
        // The steps are not among Widgets, so the menu initializes them here itself and disposes
        // of them below.
        reviewsSubmenu.Initialize();
        revenueSubmenu.Initialize();
        base.InitializeInternal();
    }

    protected override void DisposeInternal()
    {
        reviewsSubmenu.Dispose();
        revenueSubmenu.Dispose();
        base.DisposeInternal();
    }

    protected override void SubscribeToEventsInternal()
    {
        base.SubscribeToEventsInternal();
        navigationWidget.onStartClicked += Listener.OnStartButtonClicked;
    }

    protected override void UnSubscribeToEventsInternal()
    {
        base.UnSubscribeToEventsInternal();
        navigationWidget.onStartClicked -= Listener.OnStartButtonClicked;
    }

    protected override void PreShow()
    {
        base.PreShow();
        navigationWidget.ShowSubmenu(0);
    }

    protected override void PostShow()
    {
        base.PostShow();
        // A notation of 8 falls in the second stretch and plays ui_goodCritics. One outside all of
        // them makes Find return a default tuple, whose Sound is null, and nothing is played.
        if (Array.Find(reactions, reaction => reaction.Notations.Holds(earningsData.criticsNotation)).Sound is { } sound)
            soundService.PlaySound(sound);
    }
}

/// <summary>Hears how the premiere goes.</summary>
public interface IReleaseFilmMenuEventsListener
{
    void OnStartButtonClicked();

    void OnCriticsAnimationFinished();

    void OnRevenueAnimationFinished();
}
