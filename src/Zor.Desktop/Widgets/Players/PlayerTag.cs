using Avalonia.Media;

namespace Zor.Desktop;

/// <summary>What stands beside a player's name for a while: an icon and a word, such as "3 weeks" or "Listed".</summary>
public sealed record PlayerTag(string Text, string? Icon = null, IBrush? Colour = null)
{
    /// <summary>What a short mark stands for.</summary>
    public string? Meaning { get; init; }

    /// <summary>What it tells of him, if that is one of the things by which squads are sorted.</summary>
    public PlayerStatus? Status { get; init; }
}
