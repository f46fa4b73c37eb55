using System.Numerics;

namespace Orvanta.Core;

/// <summary>Lets the hours pass, on from the one that a clock has set: everything that is drawn hears how much of the day is over.</summary>
public sealed class SetDayCycleTime : Component, IUpdated
{
    /// <summary>0 to 1.</summary>
    public float dayProgress { get; private set; }

    public bool isAnimated { get; set; } = true;

    public float secondsPerDay { get; init; } = 10;

    public void Update(float delta)
    {
        if (!isAnimated)
            return;
        var timeElapsed = Engine.World.ShaderValues.GetValueOrDefault("_CyclePosition").X * secondsPerDay + delta;
        dayProgress = Math.Clamp(timeElapsed % secondsPerDay / secondsPerDay, 0, 1);
        SetDayCycle(dayProgress);
    }

    public void SetDayCycle(float progress) => Engine.World.ShaderValues["_CyclePosition"] = new Vector4(progress);

    /// <summary>The handler for a clock or a slider that sets the time of day.</summary>
    public void OnDayProgressChanged(float progress) => SetDayCycle(progress);
}
