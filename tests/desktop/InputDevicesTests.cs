/*
 * Pins down StepsOnMac: whole tenths are divided by seven, so -2.3 gives -23/70, while near misses
 * such as .10000610 stay as they are.
 */
using Orvanta.Kinetra.Desktop;

namespace Orvanta.Desktop.Tests;

public sealed class InputDevicesTests
{
    [Theory]
    [InlineData(.1f, 1 / 70f)]
    [InlineData(-2.3f, -23 / 70f)]
    [InlineData(.10000610f, .10000610f)]
    [InlineData(-1.7999878f, -1.7999878f)]
    public void On_a_Mac_a_list_follows_the_fingers_on_a_trackpad_and_a_wheel_keeps_its_steps(float reported, float steps) =>
        Assert.Equal(steps, InputDevices.StepsOnMac(reported), 1e-6f);
}
