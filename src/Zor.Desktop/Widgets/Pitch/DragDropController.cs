using Avalonia;
using Avalonia.Controls;
using Avalonia.Input;
using Avalonia.Interactivity;
using Avalonia.Media;
using Avalonia.VisualTree;

namespace Zor.Desktop;

/// <summary>An area with parts that can be picked up and moved with the pointer. The page decides where they may be put down.</summary>
public class DragDropController : Canvas
{
    /// <summary>The tag of empty places, which can't be picked up.</summary>
    public const string OpenSlot = "TrainingOpenSlot";

    // A movement up to this many units is a press, not a drag, since a hand is never quite still.
    private const double Still = 4;

    private static readonly Point nowhere = new(double.NegativeInfinity, double.NegativeInfinity);

    private Routine? dragging;
    private ITransform? resting;
    private TopLevel? window;

    public DragDropController() => Background = Paint.None;

    public bool draggingObject { get; private set; }

    public Control? objectToDrag { get; private set; }

    /// <summary>Whether the parts can be pressed but not moved.</summary>
    public bool IsLocked { get; set; }

    public Point firstPressCoords { get; private set; }

    public Point currentMousePos { get; private set; }

    /// <summary>How many seconds the present drag has lasted.</summary>
    public float pressTime { get; private set; }

    /// <summary>Raised when a part has left its place.</summary>
    public event Action<Control>? PickedUp;

    /// <summary>Raised when a part has been let go at a point, which is outside everything if it is to go back to its place.</summary>
    public event Action<Control, Point>? Dropped;

    /// <summary>Raised when a part has been pressed without being moved.</summary>
    public event Action<Control>? Pressed;

    /// <summary>Places a part with its middle at a point.</summary>
    public static void Centre(Control part, Point at)
    {
        var size = part.Bounds.Size == default ? part.DesiredSize : part.Bounds.Size;
        SetLeft(part, at.X - size.Width / 2);
        SetTop(part, at.Y - size.Height / 2);
    }

    protected override void OnAttachedToVisualTree(VisualTreeAttachmentEventArgs e)
    {
        base.OnAttachedToVisualTree(e);
        window = TopLevel.GetTopLevel(this);
        window?.AddHandler(KeyDownEvent, OnAnyKey, RoutingStrategies.Tunnel);
    }

    protected override void OnDetachedFromVisualTree(VisualTreeAttachmentEventArgs e)
    {
        window?.RemoveHandler(KeyDownEvent, OnAnyKey);
        base.OnDetachedFromVisualTree(e);
    }

    protected override void OnPointerPressed(PointerPressedEventArgs e)
    {
        base.OnPointerPressed(e);
        if (!e.GetCurrentPoint(this).Properties.IsLeftButtonPressed)
            return;
        firstPressCoords = currentMousePos = e.GetPosition(this);
        var hit = Children
            .Reverse()
            .Where(child =>
                child.IsVisible && child.IsHitTestVisible && child.Bounds.Contains(firstPressCoords) && !OpenSlot.Equals(child.Tag)
            )
            .ToList();
        // An empty corner of one part may lie over what is seen of another.
        var seen = e.Source as Visual;
        objectToDrag = hit.Find(child => child == seen || child.IsVisualAncestorOf(seen)) ?? hit.FirstOrDefault();
        if (objectToDrag == null)
            return;
        e.Pointer.Capture(this);
        draggingObject = true;
        dragging = Routines.Current.Start(Drag(objectToDrag), this);
    }

    protected override void OnPointerMoved(PointerEventArgs e)
    {
        base.OnPointerMoved(e);
        currentMousePos = e.GetPosition(this);
    }

    protected override void OnPointerReleased(PointerReleasedEventArgs e)
    {
        base.OnPointerReleased(e);
        currentMousePos = e.GetPosition(this);
        LetGo(isOver: true);
    }

    protected override void OnPointerCaptureLost(PointerCaptureLostEventArgs e)
    {
        base.OnPointerCaptureLost(e);
        LetGo(isOver: false);
    }

    /// <summary>While a part is held, Escape puts it back and does not lead away from the page.</summary>
    private void OnAnyKey(object? sender, KeyEventArgs e)
    {
        if (e.Key != Key.Escape || !draggingObject)
            return;
        e.Handled = true;
        LetGo(isOver: false);
    }

    private IEnumerable<Wait> Drag(Control part)
    {
        while (IsLocked || Distance() < Still)
        {
            yield return Wait.NextFrame;
            pressTime += Routines.Current.RealFrameTime;
        }
        Lift(part);
        while (true)
        {
            Centre(part, currentMousePos);
            yield return Wait.NextFrame;
            pressTime += Routines.Current.RealFrameTime;
        }
    }

    private void Lift(Control part)
    {
        resting = part.RenderTransform;
        part.RenderTransform = new ScaleTransform(1.08, 1.08);
        part.ZIndex = 1;
        PickedUp?.Invoke(part);
    }

    private void LetGo(bool isOver)
    {
        if (!draggingObject || objectToDrag is not { } part)
            return;
        bool moved = part.ZIndex == 1 || !IsLocked && Distance() >= Still;
        dragging?.Stop();
        draggingObject = false;
        objectToDrag = null;
        pressTime = 0;
        part.RenderTransform = resting;
        part.ZIndex = 0;
        if (!moved && isOver)
            Pressed?.Invoke(part);
        else if (moved)
        {
            Centre(part, currentMousePos);
            AudioController.Instance.PlayTacticsPlayerDrop();
            Dropped?.Invoke(part, isOver ? currentMousePos : nowhere);
        }
    }

    private double Distance() => ((Vector)(currentMousePos - firstPressCoords)).Length;
}
