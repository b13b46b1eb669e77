using Avalonia.Media;

namespace Zor.Desktop;

/// <summary>A line of a list of titles and values.</summary>
public sealed record Fact(string Title, string Value, IBrush? Colour = null);
