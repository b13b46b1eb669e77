using Avalonia;
using Avalonia.Controls;
using Avalonia.Media;
using Avalonia.Media.TextFormatting;

namespace Zor.Desktop;

/// <summary>A name in one or more lines. If a word is wider than a line, the letters get smaller, so that it is not broken anywhere.</summary>
public sealed class SnugName : Decorator
{
    private double scale = 1;

    protected override Size MeasureOverride(Size availableSize)
    {
        if (Child is not TextBlock name)
            return default;
        // Only now it has its font.
        name.Measure(Size.Infinity);
        var font = new Typeface(name.FontFamily, name.FontStyle, name.FontWeight, name.FontStretch);
        double widest = (name.Text ?? "").Split(' ', '-').Max(WidthOf);
        scale = Math.Clamp(availableSize.Width / Math.Max(1, widest), Snug.Least, 1);
        name.Measure(availableSize / scale);
        return name.DesiredSize * scale;

        double WidthOf(string word)
        {
            using var line = new TextLayout(word, font, name.FontSize, null, letterSpacing: name.LetterSpacing);
            return Math.Ceiling(line.WidthIncludingTrailingWhitespace);
        }
    }

    protected override Size ArrangeOverride(Size finalSize)
    {
        if (Child is { } name)
            Snug.Place(name, new Rect(finalSize), scale);
        return finalSize;
    }
}
