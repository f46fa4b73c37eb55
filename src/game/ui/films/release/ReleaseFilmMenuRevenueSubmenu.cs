/*
 * Plays the count of tickets and takings for the Earnings of the step. ShowInitialValues puts
 * counters and slider at zero, where the animation starts. AnimateElements then builds one
 * sequence: a stretch for each entry of Balances, then ideas and wheels together, and last the
 * money effect. OnAnimationFinished reports the end to the Listener.
 */
using Orvanta.Core;

namespace Orvanta.Kinetra.UI;

/// <summary>The last step of the premiere: reviews and hype fill the seats, and the takings roll in on the wheels of the till.</summary>
public sealed partial class ReleaseFilmMenuRevenueSubmenu : ReleaseStep
{
    const string TicketsSound = "ui_tickets_loop";
    const int WheelTurns = 13;
    const float PauseBeforeIncome = .25f;

    /// <summary>The units come first.</summary>
    readonly SlotWidget[] slotWidgets = [.. Enumerable.Range(0, 9).Select(_ => new SlotWidget())];

    Label criticsNotationLabel = null!;
    Label filmDurationLabel = null!;
    Label marketSizeAmountLabel = null!;
    Label qualityTicketsBalanceLabel = null!;
    Label hypeTicketsBalanceLabel = null!;
    Label ticketsSoldAmountLabel = null!;
    Label ticketPriceAmountLabel = null!;
    Label techPointsAmountLabel = null!;
    Label incomeFactorLabel = null!;
    Badge incomeFactorBadge = null!;
    Slider ticketsSoldSlider = null!;
    ParticleBurst ticketsSoldSliderFX = null!;
    Sparks moneyIncomeFX = null!;
    AudioSource? ticketsSoldSliderAudioSource;

    /// <summary>What draws an audience, in the order in which it is counted.</summary>
    (Label Label, int Tickets, int Maximum)[] Balances =>
    [
        (qualityTicketsBalanceLabel, Earnings.ticketsFromStudioQuality, Earnings.maxTicketsFromStudioQuality),
        (hypeTicketsBalanceLabel, Earnings.ticketsFromHype, Earnings.maxTicketsFromHype),
    ];

    /// <summary>
    /// The source has to exist before AnimateElements runs, because CreateStepSequence uses it
    /// without a check for null. Its clip is sought by name and stays null if no effect bears it.
    /// </summary>
    protected override void InitializeInternal() => ticketsSoldSliderAudioSource = new AudioSource(Engine.Audio, Engine.Mixer.Effects)
    {
        Clip = Engine.Sounds.Effects.FirstOrDefault(clip => clip.Name == TicketsSound),
        Loop = true,
    };

    protected override void ShowInitialValues()
    {
        criticsNotationLabel.Text = Earnings.criticsNotation.ToDotSeparated("N0");
        filmDurationLabel.Text = Earnings.film.TotalRecordingTime.ToShortReadableTime(2, TIME_UNIT.SECOND, TIME_UNIT.HOUR);
        marketSizeAmountLabel.Text = Earnings.marketSizeObjective.ToDotSeparated("N0");
        ticketPriceAmountLabel.Text = Earnings.ticketPrice.ToDotSeparated("N0");
        incomeFactorLabel.Text = "x" + Earnings.incomeFactor.ToDotSeparated("0.##");
        // A factor of 1 changes nothing, so its badge is hidden; 1.5 shows as x1.5.
        incomeFactorBadge.IsActive = Earnings.incomeFactor > 1;
        foreach (var (label, _, maximum) in Balances)
            label.Text = Balance(0, maximum);
        ticketsSoldAmountLabel.Text = techPointsAmountLabel.Text = "0";
        ticketsSoldSlider.Value = 0;
        moneyIncomeFX.IsActive = false;
    }

    protected override Sequence AnimateElements()
    {
        // sold is the running total at which each stretch begins. With 300 tickets from quality
        // and 200 from hype, the first leads from 0 to 300 and the second from 300 to 500.
        var (sequence, sold) = (Engine.Tweens.Sequence(), 0);
        foreach (var (label, tickets, maximum) in Balances)
        {
            sequence.Append(MoneyUtils.TweenBalance(label, 0, tickets, maximum, StepDuration))
                .Join(CreateStepSequence(sold, sold + tickets))
                .AppendInterval(IntervalDuration);
            sold += tickets;
        }

        // Appended after the loop, so the takings begin only when the last stretch and its
        // interval are over.
        return sequence.Append(() => SoundService.PlaySound("ui_progress_bar_money"))
            .Join(MoneyUtils.TweenMoney(techPointsAmountLabel, 0, Earnings.ideaPointsEarnings, StepDuration))
            .Join(AnimateSlots(Earnings.instantEarnings))
            .AppendInterval(PauseBeforeIncome)
            .Append(() => moneyIncomeFX.IsActive = true);
    }

    protected override void OnAnimationFinished() => Listener.OnRevenueAnimationFinished();

    protected override void OnDisable()
    {
        base.OnDisable();
        // The clip loops, and the Stop within the sequence may not have been reached when the page
        // closes.
        ticketsSoldSliderAudioSource?.Stop();
    }

    /// <summary>Leads the tickets sold, and the seats that they fill, from one number to the next.</summary>
    Sequence CreateStepSequence(int from, int to)
    {
        // The market is the whole of the slider: 500 tickets sold in a market of 2000 fill a
        // quarter of it.
        var market = Earnings.marketSizeObjective;
        var step = Engine.Tweens.Sequence()
            .Append(ticketsSoldSliderAudioSource!.Play)
            .Join(MoneyUtils.TweenMoney(ticketsSoldAmountLabel, from, to, StepDuration))
            .Join(MoneyUtils.TweenSlide(ticketsSoldSlider, Share(from, market), Share(to, market), StepDuration))
            .Append(ticketsSoldSliderAudioSource.Stop);
        // The burst is added only if the stretch brought tickets; one from 300 to 300 ends without
        // it.
        return to > from ? step.Append(ticketsSoldSliderFX.Play) : step;
    }

    Sequence AnimateSlots(int amount)
    {
        var wheels = Engine.Tweens.Sequence();
        foreach (var (place, slot) in slotWidgets.Index())
        {
            // Takes the digits from the units up: 1204 gives 4, 0, 2 and 1, after which amount is
            // 0 and the other five wheels get NoDigit. The test of place keeps a single 0 for
            // takings of nothing. Nine wheels can show up to 999999999.
            wheels.Join(slot.Play(amount > 0 || place == 0 ? amount % 10 : SlotWidget.NoDigit, WheelTurns));
            amount /= 10;
        }

        return wheels;
    }
}
