namespace Zor.World;

/// <summary>Chance for the world builder: each subject draws from a stream of its own, so that a change to one leaves the others as they were.</summary>
public sealed class Chance
{
    private const double Draws = 0x7FFFFFFE;

    private readonly RNG random = new();

    public Chance(int seed, string subject)
    {
        uint hash = 2166136261;
        foreach (char letter in subject)
            hash = unchecked((hash ^ letter) * 16777619);
        hash = unchecked(hash ^ ((uint)seed * 2654435761));
        random.SetSeed((int)(hash % 2147483645) + 1);
        for (int i = 0; i < 8; i++)
            random.GetRand();
    }

    /// <summary>A random number from 0 up to, but never, 1.</summary>
    public double Fraction() => random.GetRand() / Draws;

    public double Between(double low, double high) => low + (high - low) * Fraction();

    /// <summary>Both bounds are inclusive.</summary>
    public int Between(int low, int high) => low + (int)(Fraction() * (high - low + 1));

    public bool Happens(double probability) => Fraction() < probability;

    /// <summary>Roughly normal with deviation 1, never beyond 4.25. It needs no logarithm, whose last digits differ between machines.</summary>
    public double Bell()
    {
        double sum = -3;
        for (int i = 0; i < 6; i++)
            sum += Fraction();
        return sum * 1.4142135623730951;
    }

    public T Pick<T>(IReadOnlyList<T> items) => items[(int)(Fraction() * items.Count)];

    public int PickWeighted(IReadOnlyList<double> weights)
    {
        double sum = 0;
        for (int i = 0; i < weights.Count; i++)
            sum += weights[i];
        double at = Fraction() * sum;
        for (int i = 0; i < weights.Count; i++)
        {
            at -= weights[i];
            if (at < 0)
                return i;
        }
        return weights.Count - 1;
    }

    public void Shuffle<T>(IList<T> items)
    {
        for (int i = items.Count - 1; i > 0; i--)
        {
            int j = (int)(Fraction() * (i + 1));
            (items[i], items[j]) = (items[j], items[i]);
        }
    }
}
