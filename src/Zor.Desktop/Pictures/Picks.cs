namespace Zor.Desktop;

/// <summary>Seeded choices for pictures. The career's own chance is never touched, so looking at a face changes no season.</summary>
sealed class Picks
{
    private ulong state;

    public Picks(long seed)
    {
        state = (ulong)(uint)(seed * 2654435761L) % 2147483646 + 1;
        Next();
        Next();
    }

    /// <summary>A number from 0 up to, but not including, 1.</summary>
    public double Next()
    {
        state = state * 16807 % 2147483647;
        return state / 2147483647.0;
    }

    public int Below(int count) => (int)(Next() * count);

    public T From<T>(ReadOnlySpan<T> choices) => choices[Below(choices.Length)];
}
