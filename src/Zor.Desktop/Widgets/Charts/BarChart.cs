using Avalonia;
using Avalonia.Media;

namespace Zor.Desktop;

/// <summary>A bar for each value, with the number on it and the name below. Negative values hang below the line.</summary>
public class BarChart : Chart
{
    private const double Gap = 8,
        Names = 22,
        NumberHeight = 24;

    private IReadOnlyList<ChartPart> parts = [];

    public IReadOnlyList<ChartPart> Parts
    {
        get => parts;
        set
        {
            parts = value;
            InvalidateVisual();
        }
    }

    /// <summary>The value of a bar that has the full height. If it is not set, that is the highest bar.</summary>
    public double Maximum { get; set; }

    /// <summary>The value of a bar without any height, for figures that are all far above 0.</summary>
    public double Minimum { get; set; }

    public Func<double, string> WriteValue { get; set; } = Short;

    public bool HasNames { get; set; } = true;

    protected override Size MeasureOverride(Size availableSize) => new(0, 112);

    public override void Render(DrawingContext context)
    {
        if (parts.Count == 0)
        {
            context.DrawLine(new Pen(Paint.Line, 1), new Point(0, Bounds.Height - .5), new Point(Bounds.Width, Bounds.Height - .5));
            return;
        }
        double top = Maximum > 0 ? Maximum : AxisScale.OfBars(parts.Select(part => part.Value)).Top,
            foot = Math.Min(Minimum, parts.Min(part => part.Value));
        double wide = Math.Min(96, (Bounds.Width - (parts.Count - 1) * Gap) / parts.Count);
        double height = Bounds.Height - (HasNames ? Names : 0);
        // Leaves room for numbers that are wider than their bars. They stand above the bar, also above the highest one.
        double above = parts.Any(part => part.Value >= 0 && !Holds(wide, part)) ? NumberHeight : 0,
            below = parts.Any(part => part.Value < 0 && !Holds(wide, part)) ? NumberHeight : 0;
        double unit = (height - above - below) / (top - foot),
            ground = below + (foot < 0 ? -foot * unit : 0);
        double left = (Bounds.Width - wide * parts.Count - Gap * (parts.Count - 1)) / 2;
        foreach (var (i, part) in parts.Index())
        {
            double x = left + i * (wide + Gap),
                length = Math.Abs(part.Value - (foot < 0 ? 0 : foot)) * unit,
                line = height - ground;
            var bar = part.Value < 0 ? new Rect(x, line, wide, length) : new Rect(x, line - length, wide, length);
            context.DrawRectangle(
                part.Colour,
                null,
                new RoundedRect(bar, part.Value < 0 ? 0 : 3, part.Value < 0 ? 0 : 3, part.Value < 0 ? 3 : 0, part.Value < 0 ? 3 : 0)
            );
            // The number stands inside the bar if it fits there, and otherwise at its end.
            bool inside = length >= NumberHeight && Holds(wide, part);
            var ink = inside
                ? ClubPaint.Brush(Shade.InkOn(new SkiaSharp.SKColor(part.Colour.Color.R, part.Colour.Color.G, part.Colour.Color.B)))
                : Paint.Chalk;
            double middle =
                part.Value < 0
                    ? bar.Bottom + (inside ? -NumberHeight / 2 : NumberHeight / 2 - 2)
                    : bar.Top + (inside ? NumberHeight / 2 : -NumberHeight / 2 + 2);
            Draw(
                context,
                Write(WriteValue(part.Value), ink, 13, FontWeight.Bold),
                new Point(x + wide / 2, Math.Clamp(middle, 8, height - 8)),
                .5
            );
            if (HasNames)
            {
                var name = Write(part.Name, Paint.T3);
                name.MaxTextWidth = wide + Gap - 2;
                name.MaxLineCount = 1;
                name.Trimming = TextTrimming.CharacterEllipsis;
                name.TextAlignment = TextAlignment.Center;
                context.DrawText(name, new Point(x - Gap / 2 + 1, Bounds.Height - name.Height));
            }
        }
        if (foot < 0)
            context.DrawLine(new Pen(Paint.Line, 1), new Point(0, height - ground), new Point(Bounds.Width, height - ground));
    }

    private bool Holds(double width, ChartPart part) => Write(WriteValue(part.Value), Paint.Chalk, 13, FontWeight.Bold).Width <= width;
}
