namespace Zor.Desktop;

/// <summary>Plays a score: electric piano, pad, bass, drums, and vibraphone or flute for the melody, in a small hall.</summary>
sealed class Band(Score score)
{
    // The loudest level, as a part of full scale. It is reached when all instruments play at once.
    private const float Peak = .95f;

    // Samples in which the last notes die away.
    private const int Ring = 4 * Sound.Rate;

    /// <summary>The bars that are calculated before the music starts. A worker calculates the rest while they play.</summary>
    private const int FirstBars = 4;

    private readonly double beat = 60 / score.Tempo;
    private readonly float[] left = new float[(int)(score.Seconds * Sound.Rate) + Ring],
        right = new float[(int)(score.Seconds * Sound.Rate) + Ring],
        hall = new float[(int)(score.Seconds * Sound.Rate) + Ring];
    private readonly Hall leftWall = new(0),
        rightWall = new(23);
    private Noise chance = new(11);

    /// <summary>Gives the piece as soon as its first bars are there; a worker plays the rest.</summary>
    public Track Play()
    {
        var samples = new short[2 * left.Length];
        var track = new Track(samples, 2 * Ring) { Ready = 0 };
        PlayBars(0, FirstBars);
        _ = Core.Background.Run(() => PlayBars(FirstBars, score.Bars.Count));
        return track;

        void PlayBars(int first, int end)
        {
            for (int bar = first; bar < end; bar++)
            {
                PlayBar(bar, score.Bars[bar], score.Bars[(bar + 1) % score.Bars.Count]);
                // Later bars add nothing before their own start, so everything up to there is finished.
                int next = bar + 1 < score.Bars.Count ? (int)((bar + 1.0) * Score.BeatsPerBar * beat * Sound.Rate) : left.Length;
                Master(samples, track.Ready / 2, next);
                track.Ready = 2 * next;
            }
        }
    }

    private void PlayBar(int number, Score.Bar bar, Score.Bar next)
    {
        var players = bar.Section.Players;
        double start = number * Score.BeatsPerBar;
        if (players.Contains("keys"))
            PlayKeys(start, number, bar);
        if (players.Contains("pad"))
            foreach (int pitch in bar.Chord)
                Pad(start, Score.BeatsPerBar, pitch);
        if (players.Contains("bass"))
            PlayBass(start, number, bar, next);
        if (players.Contains("drums"))
        {
            Drum("kick", start, Kick);
            Drum("snare", start, Snare);
        }
        if (players.Contains("drums") || players.Contains("hats"))
            Drum("hat", start, Hat);
        foreach (var note in bar.Melody)
        {
            if (players.Contains("flute"))
                Flute(start + note.Beat, note.Beats, note.Pitch);
            else
                Vibes(start + note.Beat, note.Beats, note.Pitch);
        }
    }

    private void PlayKeys(double start, int number, Score.Bar bar)
    {
        // Two ways to accompany, in turn, so that no bar sounds like the one before.
        (double Beat, double Beats, float Force)[] hits =
            number % 2 == 0
                ? [(0, 1.3, 1), (1.5, .9, .7f), (2.75, 1.1, .75f)]
                : [(0, .7, .8f), (.75, 1.6, .9f), (2.5, .45, .6f), (3.25, .7, .7f)];
        foreach (var (at, beats, force) in hits)
            for (int i = 0; i < bar.Chord.Length; i++)
                Keys(start + at + i * .012, beats, bar.Chord[i], force * (.92f + .08f * chance.Next()));
    }

    private void PlayBass(double start, int number, Score.Bar bar, Score.Bar next)
    {
        Bass(start, 1.4, bar.Bass, 1);
        Bass(start + 1.5, .45, number % 2 == 0 ? bar.Bass : bar.Bass + 7, .7f);
        Bass(start + 2, 1.3, bar.Bass, .9f);
        // The last half beat leads to the next bar's lowest note, from a half tone below or above it.
        Bass(
            start + 3.5,
            .45,
            next.Bass
                + (
                    next.Bass > bar.Bass ? -1
                    : next.Bass < bar.Bass ? 1
                    : 7
                ),
            .65f
        );
    }

    private void Drum(string name, double start, Action<double, float, bool> hit)
    {
        string pattern = score.Drums.GetValueOrDefault(name, "");
        for (int step = 0; step < pattern.Length; step++)
        {
            if (pattern[step] == '.')
                continue;
            float force = (pattern[step] == 'x' ? .55f : 1) * (1 + .12f * chance.Next());
            hit(start + (step + (step % 2 == 1 ? score.Swing : 0)) / 4, force, pattern[step] == 'o');
        }
    }

    private static double Hertz(int pitch) => 440 * Math.Pow(2, (pitch - 69) / 12.0);

    private void Keys(double at, double beats, int pitch, float force)
    {
        float pitchStep = (float)(Math.Tau * Hertz(pitch) / Sound.Rate),
            phase = 0;
        // Low notes to the left, high ones to the right, as the pianist hears them.
        Add(
            at,
            beats * beat,
            .09,
            .1f * force,
            (pitch - 64) * .018f,
            .22f,
            time =>
            {
                phase += pitchStep;
                float ring = MathF.Exp(-time * 3.2f);
                return (
                        MathF.Sin(phase + (1.15f * force * ring + .12f) * MathF.Sin(phase))
                        + .1f * MathF.Exp(-time * 14) * MathF.Sin(phase * 7)
                    ) * MathF.Exp(-time * 1.1f);
            }
        );
    }

    private void Pad(double at, double beats, int pitch)
    {
        float step = (float)(Math.Tau * Hertz(pitch) / Sound.Rate),
            first = 0,
            second = 0;
        Add(
            at,
            beats * beat,
            .9,
            .03f,
            pitch % 2 == 0 ? -.5f : .5f,
            .5f,
            time =>
            {
                first += step * 1.0016f;
                second += step * .9985f;
                return (MathF.Sin(first) + MathF.Sin(second) + .3f * MathF.Sin(first * 2) + .12f * MathF.Sin(second * 3))
                    * Math.Min(1, time / .7f);
            }
        );
    }

    private void Bass(double at, double beats, int pitch, float force)
    {
        float step = (float)(Math.Tau * Hertz(pitch) / Sound.Rate),
            phase = 0;
        Add(
            at,
            beats * beat,
            .05,
            .22f * force,
            0,
            0,
            time =>
            {
                phase += step;
                float pluck = MathF.Exp(-time * 7);
                return MathF.Tanh(
                        1.3f * (MathF.Sin(phase) + (.2f + .5f * pluck) * MathF.Sin(2 * phase) + .25f * pluck * MathF.Sin(3 * phase))
                    )
                    * MathF.Exp(-time * .9f)
                    * Math.Min(1, time / .006f);
            }
        );
    }

    private void Vibes(double at, double beats, int pitch)
    {
        float step = (float)(Math.Tau * Hertz(pitch) / Sound.Rate),
            phase = 0;
        Add(
            at,
            beats * beat + .5,
            .5,
            .18f,
            .15f,
            .45f,
            time =>
            {
                phase += step;
                return MathF.Sin(phase + .9f * MathF.Exp(-time * 8) * MathF.Sin(4 * phase))
                    * MathF.Exp(-time * 1.7f)
                    * (1 + .22f * MathF.Sin(time * 32))
                    * Math.Min(1, time / .003f);
            }
        );
    }

    private void Flute(double at, double beats, int pitch)
    {
        float step = (float)(Math.Tau * Hertz(pitch) / Sound.Rate),
            phase = 0;
        var breath = new Noise((uint)pitch);
        var mouth = new BandPass();
        double hertz = Hertz(pitch);
        Add(
            at,
            beats * beat * .94,
            .09,
            .15f,
            -.12f,
            .5f,
            time =>
            {
                // The vibrato comes late, as a player's does.
                phase += step * (1 + .0045f * Math.Clamp((time - .25f) * 3, 0, 1) * MathF.Sin(time * 33));
                return (
                        MathF.Sin(phase)
                        + .28f * MathF.Sin(2 * phase)
                        + .09f * MathF.Sin(3 * phase)
                        + .25f * mouth.Next(breath.Next(), hertz * 2, .3f)
                    ) * Math.Min(1, time / .06f);
            }
        );
    }

    private void Kick(double at, float force, bool open)
    {
        float phase = 0;
        Add(
            at,
            .35,
            .05,
            .42f * force,
            0,
            .02f,
            time =>
            {
                phase += MathF.Tau * (46 + 90 * MathF.Exp(-time * 32)) / Sound.Rate;
                return MathF.Sin(phase) * MathF.Exp(-time * 8);
            }
        );
    }

    private void Snare(double at, float force, bool open)
    {
        var noise = new Noise((uint)(at * 16) + 3);
        var skin = new BandPass();
        Add(
            at,
            .25,
            .05,
            .3f * force,
            .08f,
            .2f,
            time => skin.Next(noise.Next(), 2400, .9f) * MathF.Exp(-time * 19) + .35f * MathF.Sin(time * 1190) * MathF.Exp(-time * 28)
        );
    }

    private void Hat(double at, float force, bool open)
    {
        var noise = new Noise((uint)(at * 16) + 77);
        float last = 0,
            before = 0;
        Add(
            at,
            open ? .3 : .09,
            .02,
            .055f * force,
            .3f,
            .08f,
            time =>
            {
                float now = noise.Next(),
                    bright = now - 2 * last + before;
                before = last;
                last = now;
                return bright * MathF.Exp(-time * (open ? 13 : 62));
            }
        );
    }

    private void Add(double atBeat, double seconds, double release, float level, float side, float echo, Func<float, float> wave)
    {
        int start = (int)(atBeat * beat * Sound.Rate),
            held = (int)(seconds * Sound.Rate),
            fading = (int)(release * Sound.Rate);
        float toLeft = level * MathF.Min(1, 1 - side),
            toRight = level * MathF.Min(1, 1 + side);
        for (int i = 0; i < Math.Min(held + fading, left.Length - start); i++)
        {
            float sample = wave((float)i / Sound.Rate);
            if (i > held)
                sample *= 1 - (float)(i - held) / fading;
            int place = start + i;
            left[place] += sample * toLeft;
            right[place] += sample * toRight;
            hall[place] += sample * level * echo;
        }
    }

    private void Master(short[] samples, int from, int to)
    {
        for (int i = from; i < to; i++)
        {
            samples[2 * i] = (short)(MathF.Tanh(left[i] + leftWall.Next(hall[i])) * Peak * short.MaxValue);
            samples[2 * i + 1] = (short)(MathF.Tanh(right[i] + rightWall.Next(hall[i])) * Peak * short.MaxValue);
        }
    }
}
