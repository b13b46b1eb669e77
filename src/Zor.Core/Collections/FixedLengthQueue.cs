namespace Zor.Core;

/// <summary>A queue that forgets its oldest entries to stay within its limit.</summary>
public class FixedLengthQueue<T> : Queue<T>
{
    private int limit;

    public FixedLengthQueue() => limit = 10;

    public FixedLengthQueue(int limit)
        : base(Checked(limit)) => this.limit = limit;

    /// <summary>A lower limit takes effect when the next entry comes.</summary>
    public int Limit
    {
        get => limit;
        set => limit = Checked(value);
    }

    public new void Enqueue(T item)
    {
        CheckLimit();
        base.Enqueue(item);
    }

    /// <summary>Makes room for one more entry.</summary>
    public void CheckLimit()
    {
        while (Count >= limit)
            Dequeue();
    }

    private static int Checked(int limit)
    {
        ArgumentOutOfRangeException.ThrowIfLessThan(limit, 1);
        return limit;
    }
}
