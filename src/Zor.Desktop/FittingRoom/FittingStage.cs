using Avalonia;
using Avalonia.Controls;
using Avalonia.Input;

namespace Zor.Desktop;

/// <summary>The free part of a page through which the fitting room is seen. Dragging in it turns the man round.</summary>
public sealed class FittingStage : TurnStage
{
    private const float DegreesPerPixel = .4f;

    private readonly FittingRoom room;
    private readonly Func<Control> drawn;
    private SceneHost? host;

    /// <param name="drawn">Makes the drawing that stands in for the man where there is no 3D.</param>
    public FittingStage(FittingRoom room, Func<Control> drawn) => (this.room, this.drawn) = (room, drawn);

    /// <summary>Where there is no 3D, draws the man anew after a change.</summary>
    public void Refresh()
    {
        Children.Clear();
        bool has3D = host is { WhyFlat: null };
        Cursor = has3D ? new Cursor(StandardCursorType.SizeWestEast) : null;
        if (has3D)
            return;
        host?.Hide();
        Children.Add(drawn());
    }

    protected override void OnAttachedToVisualTree(VisualTreeAttachmentEventArgs e)
    {
        base.OnAttachedToVisualTree(e);
        host = Stage.Current!.Scene;
        host.Changed += Refresh;
        LayoutUpdated += Centre;
        if (host.WhyFlat == null)
            host.Show(room);
        Refresh();
    }

    protected override void OnDetachedFromVisualTree(VisualTreeAttachmentEventArgs e)
    {
        base.OnDetachedFromVisualTree(e);
        host!.Changed -= Refresh;
        LayoutUpdated -= Centre;
        host.Hide();
    }

    // Where the free part lies in the picture is only known when everything around it has its place.
    private void Centre(object? sender, EventArgs e)
    {
        if (host is not { Bounds: { Width: > 0, Height: > 0 } picture } || this.TransformToVisual(host) is not { } way)
            return;
        double middle = new Point(Bounds.Width / 2, 0).Transform(way).X;
        room.Aside = (float)(middle / picture.Width * 2 - 1);
        room.Aspect = (float)(picture.Width / picture.Height);
    }

    protected override void Turn(double pixels) => room.Turn -= (float)pixels * DegreesPerPixel;
}
