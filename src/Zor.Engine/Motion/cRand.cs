namespace ME;

/// <summary>The generator of all random numbers in a match.</summary>
public sealed class cRand(int seed) : Rand(seed)
{
    /// <summary>An element of the list; an empty list costs no draw.</summary>
    public T? list<T>(IReadOnlyList<T> list) => list.Count == 0 ? default : list[Int(list.Count)];

    /// <summary>A vector over the pitch of the given length, in any direction.</summary>
    public v3d randXY(float scale)
    {
        float angle = Float() * Trig.PI * 2f;
        return new(Trig.Cos(angle) * scale, Trig.Sin(angle) * scale, 0f);
    }
}
