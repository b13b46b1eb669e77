using System.Text.RegularExpressions;
using Avalonia;
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Controls.Presenters;
using Avalonia.Media;
using Avalonia.Media.TextFormatting;
using Avalonia.VisualTree;
using Zor.Desktop;

namespace Zor.Tools;

/// <summary>Looks a shown page over for faults that the eye would miss on one of a hundred pictures.</summary>
public sealed partial class Inspector(Findings findings)
{
    // Sizes are rounded to whole pixels here and there.
    private const double Slack = 1.5;

    public void Look(Window window)
    {
        foreach (
            var visual in window
                .GetVisualDescendants()
                .OfType<Control>()
                .Where(control => control.IsEffectivelyVisible && control.Bounds is { Width: > 0, Height: > 0 })
        )
        {
            if (visual is TextBlock text)
                Read(text);
            if (visual is Button button && IsNameless(button))
                findings.Add($"a button without words or a name: {button.GetType().Name} in {button.Parent?.GetType().Name}");
            if (IsLeaf(visual) && !IsClipped(visual))
                Place(visual, window);
        }
        foreach (var (text, other) in Neighbours.Meetings(window))
            findings.Add($"{text} runs into {other} beside it");
        foreach (var (text, other) in window.GetVisualDescendants().OfType<PageHost>().SelectMany(Neighbours.Covers))
            findings.Add($"{other} lies on {text}");
    }

    private void Read(TextBlock block)
    {
        string text = block.Inlines is { Count: > 0 } inlines ? inlines.Text ?? "" : block.Text ?? "";
        if (text == "")
            return;
        if (Missing().IsMatch(text))
            findings.Add($"a text is missing: {text}");
        if (text.Contains('{'))
            findings.Add($"a gap is not filled: {text}");
        var layout = block.TextLayout;
        foreach (var run in layout.TextLines.SelectMany(line => line.TextRuns).OfType<ShapedTextRun>())
        {
            if (
                run.GlyphRun.GlyphInfos.Any(glyph => glyph.GlyphIndex == 0)
                && run.Text.ToString().Any(letter => !char.IsControl(letter) && !char.IsWhiteSpace(letter))
            )
                findings.Add($"no font has every letter of \"{run.Text}\"");
        }
        double width = block.Bounds.Width - block.Padding.Left - block.Padding.Right,
            height = block.Bounds.Height - block.Padding.Top - block.Padding.Bottom;
        if (block.TextTrimming == TextTrimming.None && layout.Width > width + Slack || layout.Height > height + Slack)
            findings.Add($"cut off: \"{text}\"");
    }

    private void Place(Control control, Window window)
    {
        if (control.TransformToVisual(window) is not { } toWindow)
            return;
        var where = new Rect(control.Bounds.Size).TransformToAABB(toWindow);
        if (
            where.Left < -Slack
            || where.Top < -Slack
            || where.Right > window.Bounds.Width + Slack
            || where.Bottom > window.Bounds.Height + Slack
        )
            findings.Add(
                $"outside the window: {control.GetType().Name}{(control is TextBlock text ? $" \"{text.Text}\"" : "")} at {where.Left:0},{where.Top:0} to {where.Right:0},{where.Bottom:0}"
            );
    }

    // Icons alone need a name, which is their tooltip as well. Parts of other controls, such as the ends of a scroll bar, do not.
    private static bool IsNameless(Button button) =>
        button is { TemplatedParent: null, Focusable: true }
        && string.IsNullOrEmpty(AutomationProperties.GetName(button))
        && !button
            .GetVisualDescendants()
            .OfType<TextBlock>()
            .Any(text => !string.IsNullOrEmpty(text.Text) || text.Inlines is { Count: > 0 });

    private static bool IsLeaf(Control control) => control is TextBlock or Avalonia.Controls.Shapes.Shape or Button or TextBox;

    // What scrolls or is cut by its frame may reach beyond it. The window itself cuts everything, so it does not count.
    private static bool IsClipped(Control control) =>
        control
            .GetVisualAncestors()
            .TakeWhile(above => above is not (PageHost or Stage))
            .Any(above => above is ScrollContentPresenter || above.ClipToBounds);

    [GeneratedRegex(@"###|UNKNOWN|\bNaN\b|∞|\b0001\b")]
    private static partial Regex Missing();
}
