using Avalonia;
using Avalonia.Controls;
using Avalonia.Media;

namespace Zor.Desktop;

/// <summary>A tab that slides its panel out from the edge of the window and back, and turns its own arrow.</summary>
public class PopoutTab : Button
{
    private const double Seconds = .25,
        Curve = .7;

    private readonly RotateTransform turn = new();
    private TranslateTransform? shift;
    private Routine? slide;

    public PopoutTab()
    {
        Classes.AddRange(["icon", "small"]);
        Content = new GameIcon
        {
            Icon = "ChevronRight",
            Size = 20,
            RenderTransform = turn,
        };
        this.OnPress(Popout);
    }

    public PopoutDirection Direction { get; set; }

    public bool poppedOut { get; private set; }

    protected override Type StyleKeyOverride => typeof(Button);

    public void Popout()
    {
        if (Parent is not Control panel)
            return;
        poppedOut = !poppedOut;
        panel.RenderTransform = shift ??= new TranslateTransform();
        // The distance is measured for each slide, since the panel's size may have changed.
        var target = poppedOut ? Way(panel.Bounds.Size) : default;
        Vector from = new(shift.X, shift.Y);
        double angle = turn.Angle,
            endAngle = poppedOut ? 180 : 0;
        slide?.Stop();
        slide = Routines.Current.Animate(
            Motion.Less ? 0 : Seconds,
            part => Math.Pow(part, Curve),
            part =>
            {
                var at = from + (target - from) * part;
                (shift.X, shift.Y) = (at.X, at.Y);
                turn.Angle = angle + (endAngle - angle) * part;
            },
            this
        );
    }

    private Vector Way(Size panel) =>
        Direction switch
        {
            PopoutDirection.LEFT_TO_RIGHT => new(panel.Width, 0),
            PopoutDirection.RIGHT_TO_LEFT => new(-panel.Width, 0),
            PopoutDirection.TOP_TO_BOTTOM => new(0, panel.Height),
            _ => new(0, -panel.Height),
        };
}
