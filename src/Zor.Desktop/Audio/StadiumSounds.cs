namespace Zor.Desktop;

/// <summary>The noises of a full stadium, calculated when one is first needed.</summary>
public static class StadiumSounds
{
    // A vowel is where the throat rings: an open one for joy, a round one for pity and anger.
    private static readonly (double Pitch, float Width, float Level)[] Ah = [(760, .32f, 1), (1250, .28f, .75f), (2700, .25f, .3f)],
        Oh = [(430, .3f, 1), (820, .28f, .6f), (2500, .25f, .12f)],
        Uh = [(320, .3f, 1), (700, .3f, .45f), (2300, .3f, .08f)];

    /// <summary>Samples for which a voice keeps its pitch.</summary>
    private const int Step = 64;

    private static readonly Lazy<Sound>[] All =
    [
        new(Whistle),
        new(() => new Tape(.16).Tone(0, 210, 74, .035, 1, .15, slide: 60).Air(0, .03, 2600, 900, .35, .8f, .05).Cut(.9f)),
        new(() => Voices(13, 70, Uh, 95, 260, _ => .8f, .9f, loops: true, murmur: .85f)),
        new(() => Voices(6.5, 110, Ah, 170, 460, part => Swell(part, .04f, .45f), 1)),
        new(() => Voices(2.8, 80, Oh, 300, 150, part => Swell(part, .1f, .3f), .9f, falls: true)),
        new(() => Voices(2.2, 60, Oh, 240, 150, part => Swell(part, .14f, .25f), .6f, falls: true)),
        new(() => Voices(11, 100, Ah, 150, 380, _ => 1, .95f, loops: true, murmur: .5f)),
        new(() => Voices(2.6, 60, Ah, 260, 420, part => Swell(part, .12f, .5f), .7f, murmur: .25f)),
        new(() => Voices(3, 80, Uh, 120, 190, part => Swell(part, .2f, .6f), .85f)),
        new(Clapping),
    ];

    public static Sound Get(MatchAudioClip clip) => All[(int)clip].Value;

    private static float Swell(float part, float attack, float hold) =>
        part < attack ? part / attack
        : part < hold ? 1
        : MathF.Pow(1 - (part - hold) / (1 - hold), 1.6f);

    // The ball inside makes it flutter between two close tones.
    private static Sound Whistle()
    {
        var samples = new float[(int)(.75 * Sound.Rate)];
        var noise = new Noise(5);
        double first = 0,
            second = 0;
        for (int i = 0; i < samples.Length; i++)
        {
            float time = (float)i / Sound.Rate,
                part = (float)i / samples.Length,
                flutter = .62f + .38f * MathF.Sin(time * 38 * MathF.Tau);
            first += Math.Tau * (2860 + 40 * flutter) / Sound.Rate;
            second += Math.Tau * (3130 + 55 * flutter) / Sound.Rate;
            float level = MathF.Min(1, part * 30) * MathF.Min(1, (1 - part) * 9);
            samples[i] = level * flutter * ((float)(Math.Sin(first) + .7 * Math.Sin(second)) * .24f + noise.Next() * .03f);
        }
        return new Sound(samples);
    }

    /// <summary>Many throats at once. Each has a pitch of its own that wavers; together they are shaped by the vowel that all of them sing.</summary>
    /// <param name="murmur">From 0 to 1, how much of it is breath and talk.</param>
    /// <param name="falls">The pitch sinks as hope does.</param>
    private static Sound Voices(
        double seconds,
        int people,
        (double Pitch, float Width, float Level)[] vowel,
        double lowest,
        double highest,
        Func<float, float> level,
        float loudness,
        bool loops = false,
        float murmur = .35f,
        bool falls = false
    )
    {
        const int fade = Sound.Rate;
        int length = (int)(seconds * Sound.Rate),
            whole = loops ? length + fade : length;
        var raw = new float[whole];
        var chance = new Noise((uint)(people * 31 + lowest));
        for (int person = 0; person < people; person++)
        {
            double pitch = lowest * Math.Pow(highest / lowest, (chance.Next() + 1) / 2),
                phase = (chance.Next() + 1) / 2,
                waver = 3 + 2 * chance.Next(),
                start = chance.Next() * 9,
                strength = .6 + .4 * chance.Next();
            double pace = .12 + .1 * (chance.Next() + 1);
            for (int i = 0; i < whole; i += Step)
            {
                double time = (double)i / Sound.Rate;
                double own =
                    pitch * (1 + .018 * Math.Sin(time * waver * Math.Tau + start)) * (falls ? 1.15 - .35 * i / whole : 1) / Sound.Rate;
                // Nobody shouts all the time.
                float breath = (float)((.55 + .45 * Math.Sin(time * pace * Math.Tau + start * 3)) * strength);
                for (int j = i; j < Math.Min(i + Step, whole); j++)
                {
                    phase += own;
                    if (phase >= 1)
                        phase--;
                    raw[j] += ((float)phase * 2 - 1) * breath;
                }
            }
        }
        var noise = new Noise(17);
        float spread = 1 / MathF.Sqrt(people);
        for (int i = 0; i < whole; i++)
            raw[i] = raw[i] * spread * (1 - murmur) + noise.Next() * murmur * 1.4f;

        var sung = new float[whole];
        foreach (var (pitch, width, strength) in vowel)
        {
            var filter = new BandPass();
            for (int i = 0; i < whole; i++)
                sung[i] += filter.Next(raw[i], pitch, width) * strength;
        }
        var samples = sung[..length];
        // The end flows into the beginning.
        for (int i = 0; loops && i < fade; i++)
        {
            float part = (float)i / fade;
            samples[i] = sung[i] * MathF.Sqrt(part) + sung[length + i] * MathF.Sqrt(1 - part);
        }
        float highestSample = samples.Max(Math.Abs);
        for (int i = 0; i < length; i++)
            samples[i] *= .48f * loudness / highestSample * level((float)i / length);
        return new Sound(samples);
    }

    private static Sound Clapping()
    {
        const double seconds = 5;
        var samples = new float[(int)(seconds * Sound.Rate)];
        var chance = new Noise(23);
        for (int clap = 0; clap < 2600; clap++)
        {
            int at = (int)((chance.Next() + 1) / 2 * (samples.Length - 900));
            var filter = new BandPass();
            double pitch = 1300 + 700 * chance.Next();
            float strength = .3f + .3f * (chance.Next() + 1);
            for (int i = 0; i < 900; i++)
                samples[at + i] += filter.Next(chance.Next(), pitch, .5f) * MathF.Exp(-i / 130f) * strength;
        }
        float highest = samples.Max(Math.Abs);
        for (int i = 0; i < samples.Length; i++)
            samples[i] *= .4f / highest * Swell((float)i / samples.Length, .12f, .55f);
        return new Sound(samples);
    }
}
