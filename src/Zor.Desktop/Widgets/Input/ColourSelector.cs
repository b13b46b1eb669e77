using Avalonia;
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Input;
using Avalonia.Media;
using SkiaSharp;

namespace Zor.Desktop;

/// <summary>A chart to choose a colour from. A press or a drag moves the cursor, and so do the arrow keys.</summary>
public sealed class ColourSelector : Panel
{
    private const double CursorSize = 22,
        KeyStep = .04;

    private readonly ColourChart chart;
    private readonly Border cursor = new()
    {
        Width = CursorSize,
        Height = CursorSize,
        CornerRadius = new CornerRadius(CursorSize / 2),
        BorderBrush = Paint.Chalk,
        BorderThickness = new Thickness(3),
        IsHitTestVisible = false,
    };
    private readonly Canvas marks = new() { IsHitTestVisible = false };
    private Point place;

    /// <param name="now">The present colour. The cursor begins at the closest one in the chart.</param>
    public ColourSelector(string name, ColourChart chart, SKColor now)
    {
        this.chart = chart;
        Focusable = true;
        FlowDirection = Avalonia.Media.FlowDirection.LeftToRight;
        Background = Paint.None;
        Cursor = new Cursor(StandardCursorType.Cross);
        AutomationProperties.SetName(this, name);
        marks.Children.Add(cursor);
        Children.Add(
            new Border
            {
                CornerRadius = new CornerRadius(4),
                ClipToBounds = true,
                Child = new Picture { Recipe = chart },
            }
        );
        Children.Add(marks);
        place = Nearest(now);
        cursor.Background = Pose.Brush(now);
    }

    /// <summary>Raised with each colour that the cursor passes.</summary>
    public event Action<SKColor>? onColourSelected;

    protected override Size ArrangeOverride(Size finalSize)
    {
        Canvas.SetLeft(cursor, place.X * finalSize.Width - CursorSize / 2);
        Canvas.SetTop(cursor, place.Y * finalSize.Height - CursorSize / 2);
        return base.ArrangeOverride(finalSize);
    }

    protected override void OnPointerPressed(PointerPressedEventArgs e)
    {
        base.OnPointerPressed(e);
        e.Pointer.Capture(this);
        Choose(e);
    }

    protected override void OnPointerMoved(PointerEventArgs e)
    {
        base.OnPointerMoved(e);
        if (e.Pointer.Captured == this)
            Choose(e);
    }

    protected override void OnPointerReleased(PointerReleasedEventArgs e)
    {
        base.OnPointerReleased(e);
        e.Pointer.Capture(null);
    }

    protected override void OnKeyDown(KeyEventArgs e)
    {
        base.OnKeyDown(e);
        Vector? step = e.Key switch
        {
            Key.Left => new(-KeyStep, 0),
            Key.Right => new(KeyStep, 0),
            Key.Up => new(0, -KeyStep),
            Key.Down => new(0, KeyStep),
            _ => null,
        };
        if (step == null)
            return;
        e.Handled = true;
        Choose(place + step.Value);
    }

    private void Choose(PointerEventArgs e)
    {
        var at = e.GetPosition(this);
        Choose(new Point(at.X / Bounds.Width, at.Y / Bounds.Height));
    }

    private void Choose(Point at)
    {
        place = new Point(Math.Clamp(at.X, 0, 1), Math.Clamp(at.Y, 0, 1));
        var colour = chart.At(place.X, place.Y);
        cursor.Background = Pose.Brush(colour);
        InvalidateArrange();
        onColourSelected?.Invoke(colour);
    }

    private Point Nearest(SKColor colour) =>
        (from x in Enumerable.Range(0, 41) from y in Enumerable.Range(0, 21) select new Point(x / 40.0, y / 20.0)).MinBy(at =>
            Shade.Distance(chart.At(at.X, at.Y), colour)
        );
}
