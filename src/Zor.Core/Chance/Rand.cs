using System.Runtime.CompilerServices;

namespace Zor.Core;

/// <summary>The minimal-standard generator's state and step; every draw of the game goes through <see cref="Next"/>.</summary>
public class Rand
{
    private const int a = 16807;
    private const int m = 2147483647;
    private const int q = 127773;
    private const int r = 2836;

    private int seed;
    private int zeroStates;

    public Rand(int seed) => this.seed = seed;

    /// <summary>How often the state 0 has come up. Together with the seed it determines all numbers to come.</summary>
    public int ZeroStates
    {
        get => zeroStates;
        set => zeroStates = value;
    }

    public int getSeed() => seed;

    public void setSeed(int value) => seed = value;

    public int Next() => seed = Step(seed);

    /// <summary>Shuffles with one draw for each element. No element stays in its place, and two always change places.</summary>
    public void Shuffle<T>(Span<T> places)
    {
        int state = seed;
        for (int last = places.Length - 1; last >= 0; last--)
        {
            state = Step(state);
            int other = (int)((double)Fraction(state) * last);
            (places[last], places[other]) = (places[other], places[last]);
        }
        seed = state;
    }

    /// <summary>The next state of the generator.</summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    private int Step(int state)
    {
        if (state is <= 0 or >= m)
            return StepFromOutside(state);
        // A fast way to divide by 2^31 - 1: the remainder is the sum of the upper and the lower bits.
        long product = (long)a * state;
        long rest = (product >> 31) + (product & m);
        return (int)(rest < m ? rest : rest - m);
    }

    /// <summary>The next state after one that only a seed can be. The formula cannot continue from 0, so the result there is a counter.</summary>
    private int StepFromOutside(int state)
    {
        int hi = state / q;
        int lo = state - hi * q;
        int t = a * lo - r * hi;
        if (t > 0)
            return t;
        return t < 0 ? t + m : zeroStates++;
    }

    public int Int(int max) => Remainder(Next(), max);

    public float Float() => Fraction(Next());

    public int Toss(float chance) => Float() < chance ? 1 : -1;

    public float minMax(float min, float max) => (max - min) * Float() + min;

    public float bellCurve(int n)
    {
        float sum = 0f;
        for (int i = 0; i < n; i++)
            sum += Float();
        return sum / n - 0.5f;
    }

    public int list(List<int> list) => Pick(list);

    public float list(List<float> list) => Pick(list);

    public string list(List<string> list) => Pick(list);

    /// <summary>
    /// The remainder of a division, but defined for two cases that would fail: by 0 the result is the value itself, by -1 it is 0.
    /// </summary>
    public static int Remainder(int value, int divisor) =>
        divisor switch
        {
            0 => value,
            -1 => 0,
            _ => value % divisor,
        };

    private static float Fraction(int state) => (float)(state % 999999) / 1000000.0f;

    private T Pick<T>(List<T> list)
    {
        Debug.Assert(list.Count > 0, "Zero length list in rand.list()?");
        return list[Int(list.Count)];
    }
}
