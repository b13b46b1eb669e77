using System.Numerics;

namespace Zor.Desktop;

/// <summary>People all around the listener, each where he sits, in the echo of the stands.</summary>
/// <param name="loops">Whether the sound repeats. What is still heard at its end then goes on at its beginning.</param>
sealed class Crowd(double seconds, bool loops, uint seed)
{
    // How many samples later a sound from one side reaches the ear on the other side.
    private const int EarDelay = Sound.Rate / 1600;

    private readonly float[] left = new float[(int)(seconds * Sound.Rate)],
        right = new float[(int)(seconds * Sound.Rate)];

    private Noise chance = new(seed);

    /// <summary>A random number between two others.</summary>
    public double Draw(double lowest, double highest) => lowest + (highest - lowest) * (chance.Next() + 1) / 2;

    /// <summary>Adds many people to the crowd. Each of them utters one of the given sounds.</summary>
    /// <param name="when">Gives the second at which the next person begins.</param>
    public Crowd Join(int people, IReadOnlyList<float[]> utterances, Func<double> when, float level = 1)
    {
        for (int i = 0; i < people; i++)
            Join(utterances[(int)Draw(0, utterances.Count - .001)], when(), (float)Draw(-1, 1), level * (float)Draw(.3, 1));
        return this;
    }

    /// <param name="side">From -1, on the left, to 1.</param>
    public Crowd Join(float[] utterance, double at, float side, float level)
    {
        int start = (int)(at * Sound.Rate),
            late = (int)(EarDelay * side);
        Add(left, utterance, start + Math.Max(0, late), level * MathF.Sqrt((1 - side * .8f) / 2));
        Add(right, utterance, start + Math.Max(0, -late), level * MathF.Sqrt((1 + side * .8f) / 2));
        return this;
    }

    /// <summary>Adds the echo of the stands and finishes the sound.</summary>
    /// <param name="loudness">The level of the loudest second, as a part of full scale.</param>
    /// <param name="level">How the loudness changes in the course of the sound, which runs from 0 to 1.</param>
    /// <param name="far">From 0 to 1: how much the air on the way dampens the high tones.</param>
    public Sound Cut(float loudness, Func<float, float>? level = null, float far = .5f)
    {
        Parallel.Invoke(() => Echo(left, 0, far), () => Echo(right, 23, far));
        double loudest = 0;
        for (int second = 0; second + Sound.Rate <= left.Length; second += Sound.Rate / 2)
        {
            double sum = 0;
            for (int i = second; i < second + Sound.Rate; i++)
                sum += left[i] * left[i] + right[i] * right[i];
            loudest = Math.Max(loudest, sum);
        }
        float gain = loudness / (float)Math.Sqrt(loudest / 2 / Sound.Rate);
        foreach (float[] ear in (float[][])[left, right])
            for (int i = 0; i < ear.Length; i++)
                ear[i] = Round(ear[i] * gain) * (level?.Invoke((float)i / ear.Length) ?? 1);
        return new Sound(left, right);
    }

    // Rounds off single peaks. Otherwise everything else would have to be quieter because of them.
    private static float Round(float sample) => .8f * MathF.Tanh(sample / .8f);

    private void Add(float[] ear, float[] utterance, int start, float level)
    {
        int done = 0;
        while (done < utterance.Length)
        {
            int place = start + done;
            if (loops)
                place %= ear.Length;
            else if (place >= ear.Length)
                return;
            int count = Math.Min(utterance.Length - done, ear.Length - place);
            AddScaled(ear.AsSpan(place, count), utterance.AsSpan(done, count), level);
            done += count;
        }
    }

    private static void AddScaled(Span<float> sum, ReadOnlySpan<float> samples, float level)
    {
        int i = 0;
        for (; i <= sum.Length - Vector<float>.Count; i += Vector<float>.Count)
            (new Vector<float>(sum[i..]) + new Vector<float>(samples[i..]) * level).CopyTo(sum[i..]);
        for (; i < sum.Length; i++)
            sum[i] += samples[i] * level;
    }

    private void Echo(float[] ear, int spread, float far)
    {
        var stands = new Hall(spread, size: 2.5f);
        float air = 0;
        // In a loop, the echo of its end is still heard at its beginning.
        for (int i = loops ? -3 * Sound.Rate : 0; i < ear.Length; i++)
        {
            float sample = ear[i < 0 ? ear.Length + i : i],
                echo = stands.Next(sample);
            air += (sample + echo - air) * (1 - far);
            if (i >= 0)
                ear[i] = air;
        }
    }
}
