/*
 * Plays a reel of trailers against a real-time countdown and reports to its listener how the
 * viewing ended. SetData stores the reel and the start time and draws the first trailer. From then
 * on the tick turns elapsed time into a whole second, and a change of second redraws the
 * countdown, cuts to the next trailer or ends the reel. The fields shownSecond and shownTrailer
 * remember what is on screen, so work is done only on a change. The menu doesn't close itself: the
 * listener does that after either outcome.
 */
using Orvanta.Core;
using Orvanta.Kinetra.Look;
using Orvanta.Kinetra.Modules.Videos;
using Orvanta.Times;

namespace Orvanta.Kinetra.UI;

/// <summary>The rewarded video: three trailers one after the other, under a countdown.</summary>
public sealed partial class ComingAttractionsMenu : KinetraMenu
{
    public const int Trailers = 3;

    const int Seconds = VideoService.MIN_TIME_FOR_SUCCESS;
    /// <summary>
    /// Integer division, so Seconds has to be a multiple of Trailers. With 30 seconds each trailer
    /// gets 10, and second / 10 stays within 0 to 2 until the end; with 31, second 30 would already
    /// give index 3.
    /// </summary>
    const int SecondsPerTrailer = Seconds / Trailers;
    const float CutDuration = .5f;

    readonly PosterImage[] programPosters = new PosterImage[Trailers];
    readonly CanvasGroup[] programGroups = new CanvasGroup[Trailers];

    PosterImage poster = null!;
    CanvasGroup posterGroup = null!;
    CanvasGroup billingGroup = null!;
    Label ribbonLabel = null!;
    Label titleLabel = null!;
    Label kindLabel = null!;
    Label taglineLabel = null!;
    Label countdownLabel = null!;
    Slider strip = null!;
    ButtonBase leaveButton = null!;

    IReadOnlyList<Trailer> reel = [];
    int start;
    int shownSecond;
    int shownTrailer;

    protected override IEnumerable<(ButtonBase, Action)> Buttons => [(leaveButton, WalkOut)];

    /// <summary>False while the menu comes and goes, so that a reel ends only once.</summary>
    bool IsPlaying => HasFocus && uiSystem.CurrentMenu == this;

    [Inject]
    IComingAttractionsEventsListener Listener { get; set; } = null!;

    /// <summary>The clock by which the video service decides whether a video counts, so that the countdown agrees with it.</summary>
    [Inject]
    ITimeService Time { get; set; } = null!;

    /// <summary>
    /// Has to run before the menu is shown, because the tick counts from start and indexes the
    /// reel. It needs exactly Trailers entries: more would overrun programPosters, fewer would fail
    /// when a later trailer comes up.
    /// </summary>
    public void SetData(IReadOnlyList<Trailer> trailers)
    {
        (reel, start) = (trailers, Time.RealTime);
        foreach (var (index, trailer) in reel.Index())
            programPosters[index].Poster = new Poster(SpriteNames.Of("", trailer.Theme), SpriteNames.Of("", trailer.Genre), trailer.Title);
        ShowCountdown(0);
        ShowTrailer(0);
    }

    public override void OnAndroidBackButtonClicked() => WalkOut();

    /// <summary>The menu below may have lifted the header; it does so again when it is uncovered.</summary>
    protected override void PreShow()
    {
        base.PreShow();
        uiSystem.Header.ResetSortingLayer();
    }

    protected override void TickInternal(float deltaTime)
    {
        base.TickInternal(deltaTime);
        // Capped at Seconds, so after a long gap the final second is still hit exactly and the
        // equality test below can end the reel.
        var second = Math.Min(Time.RealTime - Waits.Start(ref start, Time.RealTime), Seconds);
        // While the menu isn't playing, shownSecond stays as it was. The first tick after focus
        // returns therefore sees a difference and jumps straight to the right trailer, or to the
        // end.
        if (second == shownSecond || !IsPlaying)
            return;

        // Storing the second before the listener is told keeps OnReelEnded from being raised again
        // on the next tick, since the capped second no longer changes.
        ShowCountdown(second);
        if (second == Seconds)
            Listener.OnReelEnded();
        else if (second / SecondsPerTrailer != shownTrailer)
            ShowTrailer(second / SecondsPerTrailer);
    }

    /// <summary>
    /// Shared by the leave button and the Android back button. A press during the closing
    /// transition is ignored, so the listener isn't asked to close twice.
    /// </summary>
    void WalkOut()
    {
        if (IsPlaying)
            Listener.OnWalkedOut();
    }

    void ShowCountdown(int second)
    {
        shownSecond = second;
        countdownLabel.Text = string.Format(Engine.Texts.Get("UI_ATTRACTIONS_COUNTDOWN"), Seconds - second);
        strip.Value = (float)second / Seconds;
    }

    void ShowTrailer(int index)
    {
        var (trailer, texts) = (reel[shownTrailer = index], Engine.Texts);
        poster.Poster = programPosters[index].Poster;
        ribbonLabel.Text = texts.Get(trailer.IsInProduction ? "UI_ATTRACTIONS_IN_PRODUCTION" : "UI_ATTRACTIONS_COMING_SOON");
        titleLabel.Text = trailer.Title;
        kindLabel.Text = $"{texts.Get($"UI_GENRE_{trailer.Genre}_LABEL")} · {texts.Get($"UI_THEMATIC_{trailer.Theme}_LABEL")}";
        taglineLabel.Text = texts.Get($"UI_ATTRACTIONS_TAGLINE_{trailer.Genre}");
        foreach (var (place, group) in programGroups.Index())
            group.Alpha = place == index ? 1 : .4f;

        posterGroup.BouncyScaleIn(1, CutDuration);
        billingGroup.FadeIn(2 * CutDuration);
        soundService.PlaySound(SpriteNames.Of("ui_", trailer.Theme) + "Thematic");
    }
}

public interface IComingAttractionsEventsListener
{
    void OnReelEnded();

    /// <summary>The player leaves before the end.</summary>
    void OnWalkedOut();
}
