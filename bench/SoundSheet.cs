/*
 * Loads the sound library, prepares its effects, then renders each clip once to print its length,
 * loudness and cost, with the time of each stage. If a folder is given, the same samples are also
 * written there as 16-bit stereo WAV files.
 */
using System.Diagnostics;

namespace Orvanta.Bench;

/// <summary>A sheet for whoever composes: what each sound of the studio costs and how loud it is.</summary>
static class SoundSheet
{
    public static string Folder { get; } = Path.Combine(AppContext.BaseDirectory, "content", "sounds");

    /// <param name="folders">Where to write all sounds as WAV files, and where to read the recipes; both can be left out.</param>
    public static void Print(string[] folders)
    {
        var log = new EngineLog();
        log.Written += entry => Console.Error.WriteLine(entry.Message);

        var watch = Stopwatch.StartNew();
        // Recipes are read from the second folder only if exactly two are given; otherwise they
        // come from the content folder.
        var library = new AudioLibrary(folders is [_, var recipes] ? recipes : Folder, log);
        Console.WriteLine($"read {library.Effects.Count} effects and {library.Songs.Count} songs in {watch.ElapsedMilliseconds} ms");

        watch.Restart();
        library.PrepareEffects().Wait();
        Console.WriteLine($"made all effects in {watch.ElapsedMilliseconds} ms");

        foreach (var clip in library.Effects.Concat(library.Songs))
        {
            watch.Restart();
            var samples = clip.Render();
            // Rendering time as a share of playing time: 0.05 s for a clip of 2 s prints as 2.5 %.
            var cost = watch.Elapsed.TotalSeconds / clip.Length;
            var peak = samples.Max(Math.Abs);
            // The root of the mean square, over the samples of both channels together.
            var average = Math.Sqrt(samples.Average(sample => sample * (double)sample));
            Console.WriteLine(
                $"{clip.Name,-28} {clip.Length,7:F2} s  peak {Decibels(peak),6:F1}  average {Decibels(average),6:F1} dB  {cost:P2}");
            if (folders.Length > 0)
                WriteWav(Path.Combine(Directory.CreateDirectory(folders[0]).FullName, clip.Name + ".wav"), samples);
        }
    }

    /// <summary>
    /// Full level 1 gives 0 dB and 0.5 about -6. The floor of 1e-6 makes silence -120 dB, where the
    /// logarithm of zero would be minus infinity.
    /// </summary>
    static double Decibels(double level) => 20 * Math.Log10(Math.Max(level, 1e-6));

    static void WriteWav(string path, float[] samples)
    {
        using var writer = new BinaryWriter(File.Create(path));
        // Written as bytes, since BinaryWriter would put a length before a string.
        writer.Write("RIFF"u8);
        // The bytes that follow this field: 36 of header and two per sample. 1,000 samples give
        // 2,036.
        writer.Write(36 + samples.Length * 2);
        writer.Write("WAVEfmt "u8);
        writer.Write(16);
        // The format fields in order: PCM, two channels, sample rate, bytes per second, 4 bytes
        // for a pair of samples, 16 bits per sample.
        writer.Write((short)1);
        writer.Write((short)2);
        writer.Write(AudioClip.SampleRate);
        writer.Write(AudioClip.SampleRate * 4);
        writer.Write((short)4);
        writer.Write((short)16);
        writer.Write("data"u8);
        writer.Write(samples.Length * 2);
        foreach (var sample in samples)
            writer.Write((short)Math.Round(Math.Clamp(sample, -1, 1) * short.MaxValue));
    }
}
