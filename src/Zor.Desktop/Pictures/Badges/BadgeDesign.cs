namespace Zor.Desktop;

/// <summary>What is on a badge. Colours left open are chosen from the club's two so that everything can be told apart.</summary>
/// <param name="Motif">The figure in the middle, a name of <see cref="Motifs"/>, unless there are letters.</param>
/// <param name="Swapped">The second colour is the ground, and the first is laid on it.</param>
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
    /// <summary>Two colours of its own, where it does not take those of the shirts.</summary>
    public (string First, string Second)? Colours { get; init; }

    /// <summary>What is written on it in place of the club's name, and in which colour.</summary>
    public (string Text, string Colour)? Lettering { get; init; }
}
