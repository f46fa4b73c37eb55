using System.Diagnostics;

namespace Orvanta.Engine.Tests.Storage;

/// <summary>
/// A disk that takes everything, and refuses only when that is sent on to where it is kept: a network disk over its quota, a failing one,
/// or, as here, one that promises more room than there is.
/// </summary>
public sealed class LateDiskTests : IDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory("kinetra-late-").FullName;

    string Room => Path.Combine(folder, "room");

    string Disk => Path.Combine(folder, "disk");

    public LateDiskTests()
    {
        Directory.CreateDirectory(Room);
        Directory.CreateDirectory(Disk);
    }

    public void Dispose()
    {
        Run($"umount '{Disk}'; umount '{Room}'");
        Directory.Delete(folder, recursive: true);
    }

    [Fact]
    public void What_it_refuses_does_not_take_the_place_of_what_it_has()
    {
        Assert.SkipUnless(OperatingSystem.IsLinux() && Environment.IsPrivilegedProcess && Run($"""
            mount -t tmpfs -o size=16m none '{Room}' && truncate -s 64M '{Room}/image' &&
            mkfs.ext4 -q '{Room}/image' && mount -o loop '{Room}/image' '{Disk}'
            """), "needs the right to mount a disk");
        var file = Path.Combine(Disk, "file");
        SafeFile.Write(file, "1"u8, keepPrevious: true);
        Run($"cat /dev/zero >'{Room}/rest'");

        Assert.ThrowsAny<IOException>(() => SafeFile.Write(file, new byte[100_000], keepPrevious: true));

        Assert.Equal("1", File.ReadAllText(file));
    }

    static bool Run(string commands)
    {
        using var shell = Process.Start(new ProcessStartInfo("sh", ["-c", commands]) { RedirectStandardError = true })!;
        shell.WaitForExit();
        return shell.ExitCode == 0;
    }
}
