namespace Zor.Desktop;

/// <summary>A strip of silence on which a short sound is put together, layer on layer.</summary>
sealed class Tape(double seconds)
{
    // Below half of full scale, so that several sounds at once do not clip.
    private const float Peak = .48f;

    private readonly float[] samples = new float[(int)(seconds * Sound.Rate)];
    private uint layers;

    /// <summary>A tone that slides from one pitch to another and dies away; the overtone makes it less pure.</summary>
    public Tape Tone(
        double at,
        double from,
        double to,
        double decay,
        double level,
        double overtone = 0,
        double attack = .002,
        double slide = 30
    )
    {
        double phase = 0;
        return Add(
            at,
            time =>
            {
                phase += Math.Tau * (to + (from - to) * Math.Exp(-time * slide)) / Sound.Rate;
                return (Math.Sin(phase) + overtone * Math.Sin(2 * phase)) * Swell(time, attack, decay) * level;
            }
        );
    }

    /// <summary>A struck bar or coin: the ratio decides the metal, and the ring grows purer as it fades.</summary>
    public Tape Bell(double at, double pitch, double decay, double level, double ratio = 3.51, double clang = 1.6) =>
        Add(
            at,
            time =>
                Math.Sin(Math.Tau * pitch * time + clang * Math.Exp(-time * 9) * Math.Sin(Math.Tau * pitch * ratio * time))
                * Swell(time, .001, decay)
                * level
        );

    /// <summary>
    /// Air or a brush: noise around a frequency that moves over the given time. It is loudest in the middle, unless another part is given.
    /// </summary>
    public Tape Air(double at, double length, double from, double to, double level, float width = .5f, double peakAt = .5)
    {
        var noise = new Noise(++layers);
        var filter = new BandPass();
        return Add(
            at,
            time =>
            {
                double part = time / length;
                if (part >= 1)
                    return 0;
                double swell = part < peakAt ? part / peakAt : (1 - part) / (1 - peakAt);
                return filter.Next(noise.Next(), from * Math.Pow(to / from, part), width) * swell * swell * level * 3;
            }
        );
    }

    public Tape Tones(double at, double step, double decay, double level, double overtone, params ReadOnlySpan<double> pitches)
    {
        for (int i = 0; i < pitches.Length; i++)
            Tone(at + i * step, pitches[i], pitches[i], decay, level, overtone, attack: .006);
        return this;
    }

    /// <summary>Evens out the level and fades both ends, which would click otherwise.</summary>
    public Sound Cut(float loudness = 1)
    {
        const int fadeIn = Sound.Rate / 1000;
        int fadeOut = samples.Length / 3;
        for (int i = 0; i < fadeIn; i++)
            samples[i] *= (float)i / fadeIn;
        for (int i = 0; i < fadeOut; i++)
            samples[^(i + 1)] *= MathF.Sin(MathF.PI / 2 * i / fadeOut);
        float highest = samples.Max(Math.Abs);
        for (int i = 0; i < samples.Length; i++)
            samples[i] *= Peak * loudness / highest;
        return new Sound(samples);
    }

    private static double Swell(double time, double attack, double decay) => Math.Min(1, time / attack) * Math.Exp(-time / decay);

    private Tape Add(double at, Func<double, double> wave)
    {
        int start = (int)(at * Sound.Rate);
        for (int i = start; i < samples.Length; i++)
            samples[i] += (float)wave((double)(i - start) / Sound.Rate);
        return this;
    }
}
