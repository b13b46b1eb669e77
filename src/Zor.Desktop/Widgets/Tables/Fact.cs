using Avalonia.Media;

namespace Zor.Desktop;

/// <summary>A line of a list of titles and values.</summary>
/// <param name="Gain">What is to come on top, with its sign.</param>
/// <param name="Tip">What the pointer tells of it.</param>
public sealed record Fact(string Title, string Value, IBrush? Colour = null, string? Gain = null, string? Tip = null);
