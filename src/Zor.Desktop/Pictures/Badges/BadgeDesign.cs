namespace Zor.Desktop;

/// <summary>
/// The design of a badge. Colours that it leaves open are chosen from the club's two colours, so that everything stands out.
/// </summary>
/// <param name="Motif">The name of the figure in the middle among <see cref="Motifs"/>, unless there are letters.</param>
/// <param name="Swapped">Whether the second colour is the background and the first lies on it.</param>
public sealed record BadgeDesign(
    BadgeShape Shape,
    BadgeField Field,
    string Motif,
    int Year,
    bool Swapped = false,
    string? Letters = null,
    string? MotifColour = null,
    string? RingColour = null,
    string? RimColour = null
)
{
    /// <summary>The badge's own two colours, if it does not use those of the shirts.</summary>
    public (string First, string Second)? Colours { get; init; }

    /// <summary>The text on the badge instead of the club's name, and its colour.</summary>
    public (string Text, string Colour)? Lettering { get; init; }
}
