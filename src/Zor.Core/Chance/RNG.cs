namespace Zor.Core;

/// <summary>The generator of all random numbers of a career. The same seed always gives the same ones.</summary>
public sealed class RNG
{
    private readonly Rand rand = new(0);

    public RNG() { }

    public RNG(int seed) => rand.setSeed(seed);

    /// <summary>The current state: the last draw, not the seed that was set.</summary>
    public int GetSeed() => rand.getSeed();

    /// <summary>
    /// The rest of the state. A save needs it besides the seed, so that the career continues with the same random numbers.
    /// </summary>
    public int ZeroStates
    {
        get => rand.ZeroStates;
        set => rand.ZeroStates = value;
    }

    public void SetSeed(int seed) => rand.setSeed(seed);

    /// <summary>Runs some code and then restores the state, as if nothing had been drawn.</summary>
    public void Undisturbed(Action draw)
    {
        var (seed, zeroStates) = (GetSeed(), ZeroStates);
        try
        {
            draw();
        }
        finally
        {
            SetSeed(seed);
            ZeroStates = zeroStates;
        }
    }

    /// <summary>Runs some code with random numbers from another seed, and then restores the state.</summary>
    public void DrawFrom(int seed, Action draw)
    {
        int before = GetSeed();
        SetSeed(seed);
        try
        {
            draw();
        }
        finally
        {
            SetSeed(before);
        }
    }

    public int GetRand() => rand.Next() % 0x7FFFFFFE;

    public int GetRand(int max) => max == 0 ? 0 : rand.Int(max);

    /// <summary>Both bounds are inclusive; the range wraps rather than overflows.</summary>
    public int GetRand(int min, int max) => max == 0 ? 0 : unchecked(min + rand.Int(max - min + 1));

    public byte GetRandByteLessThan(int Value) => unchecked((byte)Rand.Remainder(rand.Int(int.MaxValue), Value));

    /// <summary>Truncates toward zero, so that 0 comes twice as often in a range across it.</summary>
    public int Range(int min, int max) => max == 0 ? 0 : (int)(((float)max - (float)min) * rand.Float() + (float)min);

    public double GetRand(double min, double max) => max == 0.0 ? 0.0 : rand.minMax((float)min, (float)max);

    public void Shuffle<T>(Span<T> places) => rand.Shuffle(places);

    public float BellCurve(int n) => rand.bellCurve(n);
}
