using Avalonia.Media;

namespace Zor.Desktop;

/// <summary>A slice of a pie chart, or a bar of a bar chart.</summary>
public sealed record ChartPart(string Name, double Value, ISolidColorBrush Colour);
