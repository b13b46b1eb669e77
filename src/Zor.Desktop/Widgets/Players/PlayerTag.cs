using Avalonia.Media;

namespace Zor.Desktop;

/// <summary>What stands beside a player's name for a while: an icon and a word, such as "3 weeks" or "Listed".</summary>
public sealed record PlayerTag(string Text, string? Icon = null, IBrush? Colour = null)
{
    /// <summary>What a short mark stands for.</summary>
    public string? Meaning { get; init; }
}
