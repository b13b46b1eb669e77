namespace Zor.World;

/// <summary>A figure by which a concern is judged.</summary>
/// <param name="Name">What it is called in the code.</param>
/// <param name="Value">As it is now.</param>
/// <param name="IsGood">Whether it speaks for contentment; null for one that only explains others.</param>
public readonly record struct ConcernFigure(string Name, object Value, bool? IsGood = null)
{
    public static ConcernFigure Mood(string name, PlayerConcernSummary summary) =>
        new(name, summary, summary == PlayerConcernSummary.Indifferent ? null : summary < PlayerConcernSummary.Indifferent);
}
