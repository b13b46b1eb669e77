namespace Zor.Desktop;

/// <summary>
/// Random choices for pictures that are always the same for a seed. They don't use the career's random numbers, so that looking at a face
/// does not change a season.
/// </summary>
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
