namespace Orvanta.Engine.Tests.Audio;

/// <summary>Measures interleaved stereo at 44.1 kHz the way broadcasters do (ITU-R BS.1770, without gating).</summary>
static class LoudnessMeter
{
    static readonly Biquad headShelf = new(1.53084123, -2.65098000, 1.16907908, -1.66365511, .71259543);
    static readonly Biquad rumbleCut = new(1, -2, 1, -1.98916967, .98919904);

    /// <summary>Second-order Butterworth at 200 Hz.</summary>
    static readonly Biquad lowPass = new(.00019897, .00039794, .00019897, -1.95970703, .96050292);

    public static double Lufs(float[] stereo) => -.691 + 10 * Math.Log10(Power(stereo, headShelf, rumbleCut));

    /// <summary>The part of the energy that lies below 200 Hz, where a laptop's speakers play nothing.</summary>
    public static double BassShare(float[] stereo) => Power(stereo, lowPass) / Power(stereo);

    /// <summary>The mean squares of both channels, added up.</summary>
    static double Power(float[] stereo, params Biquad[] filters)
    {
        var energy = 0d;
        for (var channel = 0; channel < 2; channel++)
        {
            var chain = filters.ToArray();
            for (var i = channel; i < stereo.Length; i += 2)
            {
                double sample = stereo[i];
                foreach (ref var filter in chain.AsSpan())
                    sample = filter.Next(sample);
                energy += sample * sample;
            }
        }
        return energy / (stereo.Length / 2);
    }

    struct Biquad(double b0, double b1, double b2, double a1, double a2)
    {
        double first, second;

        public double Next(double input)
        {
            var output = b0 * input + first;
            (first, second) = (b1 * input - a1 * output + second, b2 * input - a2 * output);
            return output;
        }
    }
}
