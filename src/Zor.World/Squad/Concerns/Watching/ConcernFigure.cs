namespace Zor.World;

/// <summary>A figure from which a concern is worked out, for developers.</summary>
/// <param name="Name">Its name in the code.</param>
/// <param name="Value">Its present value.</param>
/// <param name="Colour">Green if it makes the player happy, red if it makes him unhappy; empty if it only explains other figures.</param>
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
