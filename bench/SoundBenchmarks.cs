using BenchmarkDotNet.Attributes;

namespace Orvanta.Bench;

/// <summary>A second of a song, played by the studio's own orchestra, beside a second of one plain tone.</summary>
public class SoundBenchmarks
{
    readonly float[] tone = new float[AudioClip.SampleRate * 2];
    readonly AudioClip song = new AudioLibrary(SoundSheet.Folder, new EngineLog()).Songs[0];

    [Benchmark(Baseline = true)]
    public void PlainTone()
    {
        for (var i = 0; i < tone.Length; i += 2)
            tone[i] = tone[i + 1] = MathF.Sin(i * .03f);
    }

    [Benchmark]
    public float[] Song() => song.Render(seconds: 1);
}
