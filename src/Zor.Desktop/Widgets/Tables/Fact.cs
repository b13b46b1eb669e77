using Avalonia.Media;

namespace Zor.Desktop;

/// <summary>A line with a title and a value.</summary>
/// <param name="Gain">What will be added to the value, with its sign.</param>
/// <param name="Tip">The tooltip of the line.</param>
public sealed record Fact(string Title, string Value, IBrush? Colour = null, string? Gain = null, string? Tip = null);
