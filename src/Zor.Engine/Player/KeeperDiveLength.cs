namespace ME;

/// <summary>How long a goalkeeper's dive lasts, by how far to the side he reaches and how high the ball is.</summary>
public sealed class KeeperDiveLength
{
    private const int Size = 3;

    private readonly Entry[] entries;

    /// <param name="entries">three reaches for each of three heights, both rising</param>
    public KeeperDiveLength(Entry[] entries)
    {
        if (!IsTable(entries))
            throw new ArgumentException("A dive table has three reaches for each of three heights.", nameof(entries));
        this.entries = entries;
    }

    public static bool IsTable(Entry[]? entries)
    {
        if (entries?.Length != Size * Size)
            return false;
        for (int i = 0; i < entries.Length; i++)
        {
            var entry = entries[i];
            bool rises = (i % Size == 0 || entry.reach > entries[i - 1].reach) && (i < Size || entry.height > entries[i - Size].height);
            bool fits = entry.height == entries[i / Size * Size].height && entry.reach == entries[i % Size].reach;
            if (!rises || !fits || !(entry.seconds > 0f) || !float.IsFinite(entry.seconds))
                return false;
        }
        return true;
    }

    /// <summary>Between two entries the time is interpolated; beyond the last it stays the same.</summary>
    public float GetDiveTime(float x, float y)
    {
        int column = x > entries[1].reach ? 1 : 0,
            row = y > entries[Size].height ? 1 : 0;
        float across = Share(x, entries[column].reach, entries[column + 1].reach);
        float up = Share(y, entries[row * Size].height, entries[(row + 1) * Size].height);
        float low = Between(row * Size + column, across),
            high = Between((row + 1) * Size + column, across);
        return low + (high - low) * up;
    }

    private static float Share(float value, float from, float to) => Math.Clamp((value - from) / (to - from), 0f, 1f);

    private float Between(int index, float share) => entries[index].seconds + (entries[index + 1].seconds - entries[index].seconds) * share;

    /// <summary>One measured dive.</summary>
    public readonly record struct Entry(float reach, float height, float seconds);
}
