using System.Globalization;
using Avalonia;
using Avalonia.Controls;
using Avalonia.Controls.Documents;
using Avalonia.Media;

namespace Zor.Desktop;

/// <summary>The common parts of all charts: the way in which they write, and their colours.</summary>
public abstract class Chart : Control
{
    // A chart is not mirrored when the layout runs from right to left.
    protected override bool BypassFlowDirectionPolicies => true;

    protected const double SmallText = 12;

    static Chart() => AffectsRender<Chart>(TextElement.FontFamilyProperty);

    /// <summary>Writes a number as short as a bar or an axis needs it.</summary>
    protected static string Short(double value) =>
        Math.Abs(value) switch
        {
            < 100_000 => value.ToString("0.##", AppState.Culture),
            < 1_000_000 => MonetaryHelpers.InUnits(value.Round(1_000), "0.#"),
            < 1e15 => MonetaryHelpers.InUnits(value, "#,0.#"),
            _ => value.ToString("0.#E+0", AppState.Culture),
        };

    protected FormattedText Write(string text, IBrush colour, double size = SmallText, FontWeight weight = FontWeight.Normal)
    {
        var typeface = new Typeface(TextElement.GetFontFamily(this), FontStyle.Normal, weight);
        // In Arabic, the parts of a text with a number must run from right to left.
        if (Constants.usingRTL)
            text = $"\u202B{text}\u202C";
        var written = new FormattedText(text, CultureInfo.InvariantCulture, FlowDirection.LeftToRight, typeface, size, colour);
        written.SetFontFeatures(TextFeatures.Of(text));
        return written;
    }

    /// <summary>Draws a text at a point. With 0, its left or upper edge is there; with 1, its right or lower one.</summary>
    protected static void Draw(DrawingContext context, FormattedText text, Point at, double horizontal, double vertical = .5) =>
        context.DrawText(text, new Point(at.X - text.Width * horizontal, at.Y - text.Height * vertical));
}
