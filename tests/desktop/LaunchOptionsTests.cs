/*
 * Checks how LaunchOptions.Read turns the command line into options, where the data folder lies by
 * default, and which arguments end in an ObstacleException.
 */
using Orvanta.Kinetra.Desktop;

namespace Orvanta.Desktop.Tests;

public sealed class LaunchOptionsTests
{
    [Fact]
    public void Every_option_is_read()
    {
        var options = LaunchOptions.Read(["--size", "720x1280", "--data", "saves", "--server", "http://localhost:8080/base/"]);

        Assert.Equal((720, 1280), options.Size);
        // A relative folder is resolved against the current directory.
        Assert.Equal(Path.GetFullPath("saves"), options.DataFolder);
        Assert.Equal("http://localhost:8080/base/", options.Server?.AbsoluteUri);
    }

    /// <summary>
    /// Whether a scene is allowed can only be judged after the last argument, since --dev may
    /// follow it.
    /// </summary>
    [Fact]
    public void A_scene_may_be_named_before_development_mode() =>
        Assert.Equal("walk", LaunchOptions.Read(["--scene", "walk", "--dev"]).Scene);

    [Fact]
    public void A_fresh_profile_keeps_the_studio_too()
    {
        Assert.SkipUnless(OperatingSystem.IsLinux(), "is told where the profile is in another way");
        var former = Environment.GetEnvironmentVariable("XDG_DATA_HOME");
        // The variable belongs to the whole process, hence the finally. The folder doesn't exist,
        // and Read must name it all the same.
        Environment.SetEnvironmentVariable("XDG_DATA_HOME", "/home/nobody-yet/share");
        try
        {
            Assert.Equal("/home/nobody-yet/share/Kinetra", LaunchOptions.Read([]).DataFolder);
        }
        finally
        {
            Environment.SetEnvironmentVariable("XDG_DATA_HOME", former);
        }
    }

    /// <summary>
    /// "localhost:8080" is a valid URI whose scheme is "localhost", so parsing alone won't refuse
    /// it. A scene fails without --dev, and an unknown one even with it.
    /// </summary>
    [Theory]
    [InlineData("--sise", "720x1280")]
    [InlineData("--size", "720")]
    [InlineData("--size", "0x1280")]
    [InlineData("--size", "-720x1280")]
    [InlineData("--server", "localhost:8080")]
    [InlineData("--server", "file:///etc")]
    [InlineData("--data")]
    [InlineData("--data", "")]
    [InlineData("--shot", "city.png")]
    [InlineData("--scene", "walk")]
    [InlineData("--dev", "--scene", "moon")]
    public void What_cannot_be_meant_is_refused(params string[] arguments) =>
        Assert.Throws<ObstacleException>(() => LaunchOptions.Read(arguments));
}
