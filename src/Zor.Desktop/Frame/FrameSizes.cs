namespace Zor.Desktop;

/// <summary>How much of the window the bars take.</summary>
/// <param name="Margin">The space around the page.</param>
/// <param name="Gap">The space between its panels.</param>
public readonly record struct FrameSizes(double Bar, double Rail, double Continue, double Margin, double Gap)
{
    public static FrameSizes Of(bool compact) => compact ? new(64, 64, 184, 16, 12) : new(72, 208, 216, 24, 16);
}
