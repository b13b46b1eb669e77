using static Zor.Desktop.Throat;

namespace Zor.Desktop;

/// <summary>
/// The noises of a stadium, calculated when one is first needed. A small crowd is not just a quieter one: single people can be heard in it.
/// </summary>
public sealed partial class StadiumSounds
{
    /// <summary>Seconds after which the noise of the crowd repeats. Nobody remembers a shout for so long.</summary>
    private const double Round = 67;

    /// <summary>A crowd of fewer people sounds small.</summary>
    private const int Crowded = 5000;

    private static readonly StadiumSounds Many = new(1),
        Few = new(.06);

    private static readonly Lazy<float[][]> Shouts = new(() => Utterances(64, 300, Shout));

    private readonly Lazy<Sound>[] all;

    /// <summary>How many people are heard for each one in a full stadium.</summary>
    private readonly double share;

    private StadiumSounds(double share)
    {
        this.share = share;
        all =
        [
            new(Whistle),
            // Laptops can't play bass, so a kick is made of a higher thump and the slap of leather.
            new(() => new Tape(.16).Tone(0, 420, 190, .024, 1, .5, slide: 60).Air(0, .05, 2100, 800, 2.2, .7f, .04).Cut(1.5f)),
            new(Murmur),
            new(Cheer),
            new(() => Sigh(170, .12f, 2.8)),
            new(() => Sigh(90, .075f, 2.2)),
            new(Roar),
            new(Jeer),
            new(Boo),
            new(Clapping),
            // The net: its cords give way, and the movement runs back along all of it.
            new(() => new Tape(.5).Air(0, .1, 1500, 3400, 2.4, .8f, .1).Air(.05, .42, 4200, 1900, 1.2, .6f, .1).Cut(1.4f)),
        ];
    }

    /// <summary>The noises of a crowd of this size.</summary>
    public static StadiumSounds Of(int people) => people < Crowded ? Few : Many;

    public Sound Get(MatchAudioClip clip) => all[(int)clip].Value;

    /// <summary>Makes all of them, which takes some seconds of a processor.</summary>
    public void Prepare()
    {
        foreach (var sound in all)
            _ = sound.Value;
    }

    private int People(int ofMany) => (int)Math.Ceiling(ofMany * share);

    private static float Swell(float part, float attack, float hold) =>
        part < attack ? part / attack
        : part < hold ? 1
        : MathF.Pow(1 - (part - hold) / (1 - hold), 1.6f);

    private static float[][] Utterances(int count, uint seed, Func<Throat, Noise, float[]> utter)
    {
        var utterances = new float[count][];
        Parallel.For(0, count, i => utterances[i] = utter(new Throat(seed + (uint)i), new Noise(seed * 7 + (uint)i)));
        return utterances;
    }

    private static double Between(double lowest, double highest, ref Noise chance) => lowest + (highest - lowest) * (chance.Next() + 1) / 2;

    // Some words to a neighbour: syllables that rise and fall, and a voice that sinks at the end.
    private static float[] Talk(Throat throat, Noise chance)
    {
        double seconds = Between(.7, 2.4, ref chance),
            pitch = Between(105, 270, ref chance);
        double syllables = Math.Round(seconds * Between(3.2, 5, ref chance));
        return throat.Utter(
            seconds,
            part => pitch * (1.15 - .3 * part + .08 * Math.Sin(part * syllables * 2)),
            part => MathF.Pow(MathF.Abs(MathF.Sin(part * (float)syllables * MathF.PI)), .7f) * Swell(part, .1f, .6f),
            Any(ref chance),
            Any(ref chance)
        );
    }

    private static float[] Shout(Throat throat, Noise chance)
    {
        double pitch = Between(190, 460, ref chance),
            seconds = Between(.6, 1.9, ref chance);
        return throat.Utter(
            seconds,
            part => pitch * (.85 + .3 * Math.Sin(Math.PI * Math.Pow(part, .6))),
            part => Swell(part, .12f, .5f),
            chance.Next() > 0 ? Eh : Ah,
            Ah
        );
    }

    /// <summary>Cries of many people who feel the same.</summary>
    /// <param name="melody">How the pitch changes in the course of a cry.</param>
    private static float[][] Cries(
        int count,
        uint seed,
        (double Lowest, double Highest) pitches,
        (double Shortest, double Longest) seconds,
        Func<float, double> melody,
        Func<float, float> level,
        Vowel from,
        Vowel to
    ) =>
        Utterances(
            count,
            seed,
            (throat, chance) =>
            {
                double pitch = Between(pitches.Lowest, pitches.Highest, ref chance);
                return throat.Utter(Between(seconds.Shortest, seconds.Longest, ref chance), part => pitch * melody(part), level, from, to);
            }
        );

    private static Vowel Any(ref Noise chance) => ((Vowel[])[Ah, Eh, Ee, Oh, Uh])[(int)Between(0, 4.99, ref chance)];

    private Sound Murmur()
    {
        var crowd = new Crowd(Round, loops: true, 3);
        var talk = Utterances(96, 100, Talk);
        crowd.Join(People(5200), talk, () => Lively(crowd));
        // Single shouts stand out from the talk.
        crowd.Join(Math.Max(25, People(70)), Shouts.Value, () => Lively(crowd), 1.6f);
        return crowd.Cut(.055f);
    }

    // Talk comes in waves, of which none is like the next.
    private static double Lively(Crowd crowd)
    {
        while (true)
        {
            double at = crowd.Draw(0, Round),
                turn = at / Round * Math.Tau,
                life = .5 + .2 * Math.Sin(5 * turn) + .18 * Math.Sin(8 * turn + 1) + .12 * Math.Sin(19 * turn + 2);
            if (crowd.Draw(0, 1) < life)
                return at;
        }
    }

    private Sound Roar()
    {
        var crowd = new Crowd(Round - 4, loops: true, 5);
        crowd.Join(People(6200), Shouts.Value, () => crowd.Draw(0, Round - 4));
        return crowd.Cut(.075f);
    }

    private static float[][] Joy() =>
        Cries(
            64,
            700,
            (230, 560),
            (1.2, 3.2),
            part => .8 + .35 * Math.Sin(Math.PI * Math.Pow(part, .5)),
            part => Swell(part, .06f, .6f),
            Eh,
            Ah
        );

    // All spectators jump up and shout at once, and many of them shout again.
    private Sound Cheer()
    {
        const double seconds = 8;
        var crowd = new Crowd(seconds, loops: false, 7);
        var joy = Joy();
        crowd.Join(People(700), joy, () => crowd.Draw(0, .35), 1.3f).Join(People(1500), joy, () => crowd.Draw(.3, seconds - 1.5));
        return crowd.Cut(.22f, part => Swell(part, .015f, .5f), far: .42f);
    }

    // After a missed chance, people hold their heads: one long vowel that sinks.
    private Sound Sigh(int people, float loudness, double seconds)
    {
        var crowd = new Crowd(seconds, loops: false, (uint)people);
        var pity = Cries(48, 900, (190, 400), (.8, 1.6), part => 1.2 - .5 * part, part => Swell(part, .1f, .35f), Ah, Oh);
        return crowd.Join(People(people * 3), pity, () => crowd.Draw(0, .3)).Cut(loudness, part => Swell(part, .04f, .5f));
    }

    private Sound Jeer()
    {
        var crowd = new Crowd(2.8, loops: false, 11);
        crowd.Join(People(420), Shouts.Value, () => crowd.Draw(0, 1.2));
        var fingers = Utterances(
            6,
            1100,
            (_, chance) =>
            {
                double pitch = Between(1900, 2700, ref chance);
                return [.. new Tape(.7).Tone(0, pitch * .8, pitch, .25, 1, .1, .05, 12).Cut(.5f).Samples.Span];
            }
        );
        return crowd.Join(Math.Max(2, People(9)), fingers, () => crowd.Draw(.1, 1.6), .35f).Cut(.09f, part => Swell(part, .1f, .5f));
    }

    private Sound Boo()
    {
        var crowd = new Crowd(3.2, loops: false, 13);
        var anger = Cries(48, 1300, (120, 240), (1.2, 2.2), part => 1.05 - .12 * part, part => Swell(part, .15f, .6f), Uh, Oh);
        return crowd.Join(People(500), anger, () => crowd.Draw(0, .9)).Cut(.09f, part => Swell(part, .12f, .55f));
    }

    private Sound Clapping()
    {
        const double seconds = 6;
        var crowd = new Crowd(seconds, loops: false, 17);
        return crowd.Join(People(5200), Hands(40), () => crowd.Draw(0, seconds - .1)).Cut(.07f, part => Swell(part, .12f, .5f), far: .3f);
    }

    private static float[][] Hands(int count) =>
        Utterances(
            count,
            1500,
            (_, chance) =>
            {
                var clap = new float[1200];
                var palms = new BandPass();
                double pitch = Between(900, 2100, ref chance);
                for (int i = 0; i < clap.Length; i++)
                    clap[i] = palms.Next(chance.Next(), pitch, .5f) * MathF.Exp(-i / 130f);
                return clap;
            }
        );

    // The little ball inside makes the whistle flutter between two close tones.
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
            samples[i] = level * flutter * ((float)(Math.Sin(first) + .7 * Math.Sin(second)) * .15f + noise.Next() * .02f);
        }
        return new Sound(samples);
    }
}
