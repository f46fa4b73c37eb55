/*
 * Compares the light in the middle of each minute with the next, through a whole day.
 */
using System.Numerics;

namespace Orvanta.Engine.Tests;

public sealed class LotLightTests
{
    [Fact]
    public void Nobody_sees_the_light_change_from_one_minute_to_the_next()
    {
        const int minutes = 24 * 60;
        for (var minute = 0; minute < minutes; minute++)
        {
            // The remainder leads the last minute back to the first: 1440.5 becomes .5.
            var (now, next) = (LotLight.At((minute + .5f) / minutes), LotLight.At((minute + 1.5f) % minutes / minutes));
            var change = Vector3.Abs(next.Sun + next.Sky - now.Sun - now.Sky);
            Assert.True(MathF.Max(change.X, MathF.Max(change.Y, change.Z)) < .01f, $"at {minute / 60}:{minute % 60:00}");
        }
    }
}
