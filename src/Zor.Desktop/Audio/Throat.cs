namespace Zor.Desktop;

/// <summary>One person's voice: a buzz from the cords, shaped by a mouth that moves from one vowel to another.</summary>
sealed class Throat
{
    /// <summary>The frequencies at which a mouth resonates. Open vowels carry joy, round ones pity and anger.</summary>
    public sealed record Vowel(double First, double Second, double Third);

    public static readonly Vowel Ah = new(800, 1300, 2700),
        Eh = new(560, 1800, 2600),
        Ee = new(320, 2200, 3000),
        Oh = new(470, 880, 2500),
        Uh = new(340, 760, 2300);

    // After this many samples, pitch and mouth change a little.
    private const int Step = 64;

    private static readonly (float Width, float Level)[] Rings = [(.3f, .75f), (.24f, 1.3f), (.22f, 1.1f), (.3f, .5f)];

    private readonly double size;
    private Noise chance;

    /// <param name="seed">Makes a person: the size of his head decides what all his vowels sound like.</param>
    public Throat(uint seed)
    {
        chance = new Noise(seed);
        size = 1 + .13 * chance.Next();
    }

    /// <summary>A sound that begins and ends in silence.</summary>
    /// <param name="pitch">Hertz in the course of the sound, which runs from 0 to 1.</param>
    /// <param name="level">Loudness in the course of the sound, which runs from 0 to 1.</param>
    public float[] Utter(double seconds, Func<float, double> pitch, Func<float, float> level, Vowel from, Vowel to)
    {
        var samples = new float[(int)(seconds * Sound.Rate)];
        var mouth = new BandPass[Rings.Length];
        double phase = 0,
            waver = 5 + chance.Next(),
            at = 9 * chance.Next();
        // People who shout are a little hoarse.
        float hoarse = .25f + .15f * chance.Next(),
            last = 0;
        Span<double> rings = stackalloc double[Rings.Length];
        for (int i = 0; i < samples.Length; i += Step)
        {
            float part = (float)i / samples.Length;
            double speed = pitch(part) * (1 + .014 * Math.Sin((double)i / Sound.Rate * waver * Math.Tau + at)) / Sound.Rate;
            float force = level(part);
            rings[0] = size * (from.First + (to.First - from.First) * part);
            rings[1] = size * (from.Second + (to.Second - from.Second) * part);
            rings[2] = size * (from.Third + (to.Third - from.Third) * part);
            rings[3] = size * 4200;
            for (int j = i; j < Math.Min(i + Step, samples.Length); j++)
            {
                phase += speed;
                if (phase >= 1)
                    phase--;
                last += (force - last) * .01f;
                float buzz = ((float)phase * 2 - 1 + hoarse * chance.Next()) * last,
                    sung = 0;
                for (int ring = 0; ring < Rings.Length; ring++)
                    sung += mouth[ring].Next(buzz, rings[ring], Rings[ring].Width) * Rings[ring].Level;
                samples[j] = sung;
            }
        }
        for (int i = 0; i < Math.Min(Step * 4, samples.Length); i++)
            samples[^(i + 1)] *= (float)i / (Step * 4);
        return samples;
    }
}
