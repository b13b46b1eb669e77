using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;
using Avalonia.Media;

namespace Zor.Desktop;

/// <summary>The small marks for what happens in a match.</summary>
public static class MatchMarks
{
    public static GameIcon Goal(bool isOwn) => new() { Icon = "Soccer", Size = 16, Foreground = isOwn ? Paint.Neg : Paint.Chalk, VerticalAlignment = VerticalAlignment.Center };

    public static Border Card(IBrush colour) => new() { Width = 10, Height = 14, CornerRadius = new CornerRadius(2), Background = colour, VerticalAlignment = VerticalAlignment.Center };

    public static GameIcon Change => new() { Icon = "SwapHorizontal", Size = 16, Foreground = Paint.T3, VerticalAlignment = VerticalAlignment.Center };

    public static GameIcon Injury => new() { Icon = "MedicalBag", Size = 16, Foreground = Paint.Neg, VerticalAlignment = VerticalAlignment.Center };
}
