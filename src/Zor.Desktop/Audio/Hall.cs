namespace Zor.Desktop;

/// <summary>The echo of a small hall: sound runs round in loops of different length and comes back softer and duller.</summary>
sealed class Hall
{
    private const float Strength = .8f,
        Dullness = .35f;

    private static readonly int[] Loops = [1557, 1617, 1491, 1422, 1277, 1356],
        Diffusers = [225, 556];

    /// <summary>Adds the echo of one loop of music to both channels. The end is played in first, so that it rings into the beginning.</summary>
    public void Fill(float[] source, float[] left, float[] right)
    {
        Parallel.Invoke(() => Run(source, left, 0), () => Run(source, right, 23));
    }

    private static void Run(float[] source, float[] channel, int spread)
    {
        var loops = Loops.Select(length => new float[length + spread]).ToArray();
        var diffusers = Diffusers.Select(length => new float[length + spread]).ToArray();
        var dull = new float[loops.Length];
        int warmUp = Math.Min(source.Length, 4 * Sound.Rate);
        for (int i = -warmUp; i < source.Length; i++)
        {
            float input = source[i < 0 ? source.Length + i : i],
                echo = 0;
            int time = i + warmUp;
            for (int loop = 0; loop < loops.Length; loop++)
            {
                ref float place = ref loops[loop][time % loops[loop].Length];
                echo += place;
                dull[loop] = place * (1 - Dullness) + dull[loop] * Dullness;
                place = input + dull[loop] * Strength;
            }
            foreach (var diffuser in diffusers)
            {
                ref float place = ref diffuser[time % diffuser.Length];
                float old = place;
                place = echo + old * .5f;
                echo = old - echo;
            }
            if (i >= 0)
                channel[i] += echo * .16f;
        }
    }
}
