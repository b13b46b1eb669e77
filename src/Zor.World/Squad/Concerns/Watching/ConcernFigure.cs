namespace Zor.World;

/// <summary>A figure by which a concern is judged.</summary>
/// <param name="Name">What it is called in the code.</param>
/// <param name="Value">As it is now.</param>
/// <param name="Colour">Green speaks for contentment, red against it; empty for one that only explains others.</param>
public readonly record struct ConcernFigure(string Name, object Value, string Colour = "")
{
    public const string Good = "green",
        Fair = "orange",
        Bad = "red";

    public ConcernFigure(string name, object value, bool isGood)
        : this(name, value, isGood ? Good : Bad) { }

    public static ConcernFigure Mood(string name, PlayerConcernSummary summary) =>
        new(
            name,
            summary,
            summary == PlayerConcernSummary.Indifferent ? Fair
                : summary < PlayerConcernSummary.Indifferent ? Good
                : Bad
        );
}
