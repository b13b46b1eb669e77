using Avalonia.Media;

namespace Zor.Desktop;

/// <summary>A note beside a player's name: an icon and a short text, such as "3 weeks" or "Listed".</summary>
public sealed record PlayerTag(string Text, string? Icon = null, IBrush? Colour = null)
{
    /// <summary>What the text stands for, if it is only an abbreviation.</summary>
    public string? Meaning { get; init; }

    /// <summary>The status behind the note, if squads can be sorted by it.</summary>
    public PlayerStatus? Status { get; init; }
}
