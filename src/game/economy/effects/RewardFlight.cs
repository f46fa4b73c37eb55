using System.Numerics;
using Orvanta.Core.Audio;

namespace Orvanta.Kinetra.Modules.ResourcesEffects;

/// <summary>The way of one currency's rewards to the header: one at a time, and none gets lost.</summary>
sealed class RewardFlight(ResourceEffects? effects, ISoundService sounds, Tweens tweens)
{
    const float Duration = 1;

    Sequence? running;
    Action? landing;

    /// <param name="from">Where the reward is earned, counted from the middle of the screen.</param>
    /// <param name="land">What makes the reward count.</param>
    /// <param name="arrived">Told when everything has been shown.</param>
    /// <param name="depart">Shown before the reward sets off.</param>
    public void Begin(Vector2 from, Action land, Action? arrived, Action? depart = null)
    {
        if (effects is null)
        {
            land();
            arrived?.Invoke();
            return;
        }

        landing = land;
        running = tweens.Sequence().SetId("UI")
            .Append(() => depart?.Invoke())
            .Append(() => effects.ShowTrail(from))
            .Append(Tween.To(() => effects.Trail.Position, place => effects.Trail.Position = place, effects.Counter.Position, Duration))
            .Append(Land)
            .Append(effects.Arrive)
            .OnComplete(() =>
            {
                sounds.PlaySound(Sounds.MoneyUpdate);
                arrived?.Invoke();
            });
    }

    /// <summary>Makes the reward on its way count, once.</summary>
    public void Land()
    {
        var land = landing;
        landing = null;
        land?.Invoke();
    }

    /// <summary>Lets the reward arrive now. Whoever hears of it may send the next one, which then arrives as well.</summary>
    public void Finish()
    {
        while (running is { IsActive: true })
            running.Complete();
    }

    /// <summary>Ends the flight where it is.</summary>
    public void Stop()
    {
        running?.Kill();
        landing = null;
        effects?.HideTrail();
    }

    /// <summary>Ends the flight because the studio closes; the reward still counts, but nobody is told.</summary>
    public void Abort()
    {
        Land();
        Stop();
    }
}
