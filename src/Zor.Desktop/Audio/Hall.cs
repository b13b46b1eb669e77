namespace Zor.Desktop;

/// <summary>The echo of walls: sound runs round in loops of different length and comes back softer and duller.</summary>
/// <param name="spread">Makes the echo of one ear unlike that of the other.</param>
/// <param name="size">1 for a small hall.</param>
sealed class Hall(int spread, float size = 1)
{
    private const float Strength = .8f,
        Dullness = .35f;

    private readonly float[][] loops = Make(spread, size, 1557, 1617, 1491, 1422, 1277, 1356),
        diffusers = Make(spread, size, 225, 556);

    private readonly float[] dull = new float[6];
    private readonly int[] places = new int[8];

    /// <summary>Takes the next sample and gives the echo that is heard together with it.</summary>
    public float Next(float input)
    {
        float echo = 0;
        for (int i = 0; i < loops.Length; i++)
        {
            ref float sample = ref Step(loops[i], ref places[i]);
            echo += sample;
            dull[i] = sample * (1 - Dullness) + dull[i] * Dullness;
            sample = input + dull[i] * Strength;
        }
        for (int i = 0; i < diffusers.Length; i++)
        {
            ref float sample = ref Step(diffusers[i], ref places[loops.Length + i]);
            float old = sample;
            sample = echo + old * .5f;
            echo = old - echo;
        }
        return echo * .16f;
    }

    private static float[][] Make(int spread, float size, params int[] lengths) =>
        [.. lengths.Select(length => new float[(int)(length * size) + spread])];

    private static ref float Step(float[] loop, ref int place)
    {
        if (++place >= loop.Length)
            place = 0;
        return ref loop[place];
    }
}
