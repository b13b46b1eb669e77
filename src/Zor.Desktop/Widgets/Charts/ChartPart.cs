using Avalonia.Media;

namespace Zor.Desktop;

/// <summary>One slice or one bar.</summary>
public sealed record ChartPart(string Name, double Value, ISolidColorBrush Colour);
