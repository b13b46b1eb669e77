namespace Zor.World;

/// <summary>Orders players given as rating, match-day rating and age: the highest first, and of equal players the oldest.</summary>
public sealed class SortRatingThenMatchdayRatingThenAge : IComparer<int[]>
{
    private const int Figures = 3;

    public int Compare(int[]? a, int[]? b) => Math.Sign(b.AsSpan(0, Figures).SequenceCompareTo(a.AsSpan(0, Figures)));
}
