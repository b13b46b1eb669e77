using System.Globalization;
using Avalonia;
using Avalonia.Controls;
using Avalonia.Controls.Documents;
using Avalonia.Media;

namespace Zor.Desktop;

/// <summary>What all charts share: how they write and the colours that they go through.</summary>
public abstract class Chart : Control
{
    // Its sides do not change where the layout runs from right to left.
    protected override bool BypassFlowDirectionPolicies => true;

    protected const double SmallText = 12;

    static Chart() => AffectsRender<Chart>(TextElement.FontFamilyProperty);

    /// <summary>A number in as few letters as a bar or an axis has room for.</summary>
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
        // Among Arabic letters a number comes first from the right.
        if (Constants.usingRTL)
            text = $"\u202B{text}\u202C";
        var written = new FormattedText(text, CultureInfo.InvariantCulture, FlowDirection.LeftToRight, typeface, size, colour);
        written.SetFontFeatures([FontFeature.Parse("+tnum"), FontFeature.Parse("+case")]);
        return written;
    }

    /// <summary>Draws text beside a point: 0 puts its left or upper end there, 1 its right or lower end.</summary>
    protected static void Draw(DrawingContext context, FormattedText text, Point at, double horizontal, double vertical = .5) =>
        context.DrawText(text, new Point(at.X - text.Width * horizontal, at.Y - text.Height * vertical));
}
