using Avalonia.Animation.Easings;

namespace Zor.Desktop;

/// <summary>How things move: they come in quickly and stop softly, and leave faster and faster.</summary>
public static class Easing
{
    private static readonly SplineEasing Arrive = new(.2, 0, 0, 1),
        Leave = new(.4, 0, 1, 1);

    public static double In(double part) => Arrive.Ease(part);

    public static double Out(double part) => Leave.Ease(part);
}
