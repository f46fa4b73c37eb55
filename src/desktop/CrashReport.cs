using System.Runtime.InteropServices;
using System.Text;
using Orvanta.Core.Server;
using Orvanta.Kinetra.Desktop.Rendering;

namespace Orvanta.Kinetra.Desktop;

/// <summary>Leaves a file behind when the program ends in a failure that nobody foresaw, and tells the player where it is.</summary>
static class CrashReport
{
    public const string FileName = "crash.txt";

    /// <summary>From now on, on all threads.</summary>
    /// <param name="getFolder">Asked when it happens.</param>
    public static void Enable(Func<string> getFolder) => AppDomain.CurrentDomain.UnhandledException += (_, failure) =>
    {
        LastWords.Say(Write((Exception)failure.ExceptionObject, getFolder()));
        Environment.Exit(1);
    };

    /// <returns>What to tell the player: where the report is, or the report itself if it can't be written.</returns>
    public static string Write(Exception failure, string folder)
    {
        var path = Path.Combine(folder, FileName);
        var report = $"""
            Time: {DateTime.UtcNow:u}
            System: {RuntimeInformation.OSDescription} ({RuntimeInformation.RuntimeIdentifier}), {RuntimeInformation.FrameworkDescription}
            Graphics: {OpenGl.Driver}

            {Mask(failure.ToString())}

            """;
        try
        {
            SafeFile.Write(path, Encoding.UTF8.GetBytes(report));
        }
        catch (Exception refused) when (refused is IOException or UnauthorizedAccessException)
        {
            return report;
        }
        var reason = Mask(failure.GetBaseException().Message).ReplaceLineEndings(" ").TrimEnd('.');
        return $"The game has failed ({reason}). Start it again, or install it anew; if that doesn't help, report it with the file {path}.";
    }

    static string Mask(string text) => Secrets.Mask(Secrets.MaskAddress(text));
}
