using System.Text.RegularExpressions;
using Avalonia;
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Controls.Presenters;
using Avalonia.Layout;
using Avalonia.Media;
using Avalonia.Media.TextFormatting;
using Avalonia.VisualTree;
using Zor.Desktop;
using Peer = Avalonia.Automation.Peers.ControlAutomationPeer;

namespace Zor.Tools;

/// <summary>Checks a page for faults that people would overlook in hundreds of pictures.</summary>
/// <param name="wrote">
/// Whether a text comes from the language's texts, which must not be cut off. Names of people and clubs may be, and so may teasers that a
/// press opens.
/// </param>
public sealed partial class Inspector(Findings findings, Func<string, bool>? wrote = null)
{
    // Differences up to this size come from rounding to whole pixels.
    private const double Slack = 1.5;

    private const int FewestLetters = 2,
        LongestFigure = 12,
        LongestUnit = 4;

    public void Look(Window window)
    {
        foreach (
            var visual in window
                .GetVisualDescendants()
                .OfType<Control>()
                .Where(control => control.IsEffectivelyVisible && control.Bounds is { Width: > 0, Height: > 0 })
        )
        {
            // Invisible texts are left out, such as rows for which a list has no room. The stage itself does not count: it is only visible
            // while its picture is taken.
            if (
                visual is TextBlock text
                && text.GetSelfAndVisualAncestors().TakeWhile(above => above is not Stage).All(above => above.Opacity > 0)
            )
                Read(text);
            if (visual is Button button && IsNameless(button))
                findings.Add($"a button without words or a name: {button.GetType().Name} in {button.Parent?.GetType().Name}");
            if (visual is RowItem row && Peer.CreatePeerForElement(row).GetName().Count(char.IsLetter) < FewestLetters)
                findings.Add($"nobody can tell a row by ear: \"{Peer.CreatePeerForElement(row).GetName()}\"");
            if (IsLeaf(visual) && !IsClipped(visual))
                Place(visual, window);
        }
        foreach (var (text, other) in Neighbours.Meetings(window))
            findings.Add($"{text} runs into {other} beside it");
        foreach (var (text, other) in window.GetVisualDescendants().OfType<PageHost>().SelectMany(Neighbours.Covers))
            findings.Add($"{other} lies on {text}");
        foreach (string text in Neighbours.UnderContinue(window))
            findings.Add($"Continue lies on {text}");
    }

    private void Read(TextBlock block)
    {
        string text = block.Inlines is { Count: > 0 } inlines ? inlines.Text ?? "" : block.Text ?? "";
        if (text == "")
            return;
        if (Missing().IsMatch(text))
            findings.Add($"a text is missing: {text}");
        // Pages for developers show texts with their placeholders.
        if (text.Contains('{') && block.FindAncestorOfType<DataSheet>() == null)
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
        // A single line may have less height than its font asks for, as long as the letters are not cut off.
        bool isTooLow = layout.TextLines.Count > 1 && layout.Height > height + Slack;
        if (block.TextTrimming == TextTrimming.None && layout.Width > width + Slack || isTooLow)
            findings.Add($"cut off: \"{text}\"");
        else if (
            layout.TextLines.Any(line => line.HasCollapsed)
            && (IsFigure(text) || wrote?.Invoke(text) == true)
            && !block.Classes.Contains("teaser")
        )
            findings.Add($"cut short: \"{text}\"");
        else if (FrameThatCuts(block) is { } frame)
            findings.Add($"cut by its {frame.GetType().Name}: \"{text}\"");
    }

    /// <summary>
    /// Whether the text is a number, with or without a unit. If a name is cut off, the rest can be guessed, but not if it is a number.
    /// </summary>
    private static bool IsFigure(string text) =>
        text.Length <= LongestFigure && text.Any(char.IsDigit) && text.Count(char.IsLetter) <= LongestUnit;

    /// <summary>
    /// The part of the page that cuts off some of the letters. Areas that scroll or move do not count, since everything in them can be seen
    /// at some time.
    /// </summary>
    private static Visual? FrameThatCuts(TextBlock block)
    {
        var letters = Letters(block);
        return block
            .GetSelfAndVisualAncestors()
            .TakeWhile(above => above is not (ScrollContentPresenter or Canvas or PageHost or Stage))
            .FirstOrDefault(above =>
                above.ClipToBounds
                && block.TransformToVisual(above) is { } toFrame
                && letters.TransformToAABB(toFrame) is var place
                && new Rect(above.Bounds.Size) is var frame
                && frame.Intersects(place)
                && !frame.Inflate(Slack).Contains(place)
            );
    }

    /// <summary>The area that the letters really cover. It can be larger than their line.</summary>
    internal static Rect Letters(TextBlock block)
    {
        var all = default(Rect);
        // Text that is higher than its place sticks out at the top, or at both ends.
        double over = Math.Max(0, block.TextLayout.Height - block.Bounds.Height),
            top =
                block.Padding.Top
                - block.VerticalAlignment switch
                {
                    VerticalAlignment.Center => over / 2,
                    VerticalAlignment.Bottom => over,
                    _ => 0,
                };
        foreach (var line in block.TextLayout.TextLines)
        {
            double bottom = top + line.Height + line.OverhangAfter;
            all = all.Union(new Rect(block.Padding.Left + line.Start, bottom - line.Extent, line.Width, line.Extent));
            top += line.Height;
        }
        return all;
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

    // Whether a button has neither a text nor a name. Parts of other controls, such as the ends of a scroll bar, need none.
    private static bool IsNameless(Button button) =>
        button is { TemplatedParent: null, Focusable: true }
        && string.IsNullOrEmpty(AutomationProperties.GetName(button))
        && !button
            .GetVisualDescendants()
            .OfType<TextBlock>()
            .Any(text => !string.IsNullOrEmpty(text.Text) || text.Inlines is { Count: > 0 });

    private static bool IsLeaf(Control control) => control is TextBlock or Avalonia.Controls.Shapes.Shape or Button or TextBox;

    // Whether a control may be larger than its frame, because it scrolls or is cut off on purpose. The window itself cuts off everything,
    // so it does not count.
    private static bool IsClipped(Control control) =>
        control
            .GetVisualAncestors()
            .TakeWhile(above => above is not (PageHost or Stage))
            .Any(above => above is ScrollContentPresenter || above.ClipToBounds);

    [GeneratedRegex(@"###|UNKNOWN|\bNaN\b|∞|\b0001\b")]
    private static partial Regex Missing();
}
