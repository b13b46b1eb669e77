using Avalonia;
using Avalonia.Controls;
using Avalonia.Controls.Presenters;
using Avalonia.Media;
using Avalonia.VisualTree;
using Zor.Desktop;

namespace Zor.Tools;

/// <summary>Finds texts that overlap with something beside them, or are covered by something.</summary>
public static class Neighbours
{
    // The letters of a line do not reach its very edge, so small overlaps are harmless.
    private const double Slack = 2;

    /// <summary>Something that covers more than this share of a page replaces it. Nobody is meant to read what is below.</summary>
    private const double Sheet = .25;

    /// <summary>Each text that overlaps with something beside it, and what that is.</summary>
    public static IEnumerable<(string Text, string Other)> Meetings(Visual page)
    {
        var shown = new Marks(page);
        foreach (var panel in page.GetVisualDescendants().OfType<Panel>().Where(panel => panel.IsEffectivelyVisible))
        {
            var children = panel.Children.Where(child => child.IsVisible).ToList();
            if (children.Count < 2 || panel is not (Grid or StackPanel or Avalonia.Controls.DockPanel or WrapPanel))
                continue;
            var marks = children.ConvertAll(shown.Of);
            var places = marks.ConvertAll(all => all.Aggregate(default(Rect), (place, mark) => place.Union(mark.Place)));
            for (int one = 0; one < children.Count; one++)
            for (int other = 0; other < children.Count; other++)
            {
                if (one == other || !places[one].Intersects(places[other]) || panel is Grid && ShareCell(children[one], children[other]))
                    continue;
                foreach (var text in marks[one].Where(mark => mark.IsText))
                foreach (var mark in marks[other].Where(mark => (!mark.IsText || one < other) && Meet(text.Place, mark.Place)))
                    yield return (text.NameIn(children[one]), mark.NameIn(children[other]));
            }
        }
    }

    /// <summary>
    /// Each text that is covered by a part of a layer above it, and what that is. Explanations that open over a page for a while may cover
    /// it.
    /// </summary>
    public static IEnumerable<(string Text, string Other)> Covers(Visual page)
    {
        var shown = new Marks(page);
        double sheet = page.Bounds.Width * page.Bounds.Height * Sheet;
        foreach (var panel in page.GetVisualDescendants().OfType<Panel>().Where(panel => panel.IsEffectivelyVisible))
        {
            if (panel.GetType() != typeof(Panel) || panel.Children.Count(child => child.IsVisible) < 2)
                continue;
            List<Mark> below = [];
            foreach (var layer in panel.Children.Where(child => child is { IsVisible: true, Opacity: > 0 }).OrderBy(child => child.ZIndex))
            {
                var marks = shown.Of(layer);
                var sheets = layer
                    .GetSelfAndVisualDescendants()
                    .OfType<Control>()
                    .Where(part => part.IsEffectivelyVisible && HasGround(part))
                    .Select(part => OnPage(part, new Rect(part.Bounds.Size), page))
                    .Where(place => place.Width * place.Height > sheet)
                    .ToList();
                below.RemoveAll(text => sheets.Exists(place => place.Intersects(text.Place)));
                foreach (var text in layer is InfoTooltipDisplay ? [] : below)
                    if (marks.FindIndex(mark => Meet(text.Place, mark.Place)) is >= 0 and var cover)
                        yield return (text.NameIn(layer), marks[cover].NameIn(layer));
                below.AddRange(marks.Where(mark => mark.IsText));
            }
        }
    }

    /// <summary>Each text that is covered by the Continue button in the corner.</summary>
    public static IEnumerable<string> UnderContinue(Visual window)
    {
        if (
            window.GetVisualDescendants().OfType<GameFrame>().FirstOrDefault() is not { } frame
            || frame.Children.OfType<ContinueButton>().FirstOrDefault(button => button.IsEffectivelyVisible) is not { } corner
        )
            return [];
        var place = OnPage(corner, new Rect(corner.Bounds.Size), frame);
        return frame
            .Children.OfType<PageHost>()
            .SelectMany(new Marks(frame).Of)
            .Where(mark => mark.IsText && Meet(mark.Place, place))
            .Select(text => text.NameIn(corner));
    }

    private static bool HasGround(Control part) =>
        ((part as Border)?.Background ?? (part as Panel)?.Background ?? (part as ContentPresenter)?.Background)
            is { Opacity: > 0 }
                and not ISolidColorBrush { Color.A: 0 };

    private static Rect Letters(TextBlock text)
    {
        var lines = text.TextLayout.TextLines;
        double left = lines.Min(line => line.Start),
            right = lines.Max(line => line.Start + line.Width);
        return new Rect(text.Padding.Left + left, text.Padding.Top, right - left, text.TextLayout.Height);
    }

    /// <summary>The visible area of a part of a control on the page; empty when none of it is visible.</summary>
    private static Rect OnPage(Control control, Rect part, Visual page)
    {
        if (control.TransformToVisual(page) is not { } toPage)
            return default;
        var place = part.TransformToAABB(toPage);
        foreach (var frame in control.GetSelfAndVisualAncestors().TakeWhile(above => above != page).Where(above => above.ClipToBounds))
            if (frame.TransformToVisual(page) is { } frameToPage)
                place = place.Intersect(new Rect(frame.Bounds.Size).TransformToAABB(frameToPage));
        return place;
    }

    private static bool Meet(Rect text, Rect other)
    {
        var shared = text.Intersect(other);
        return shared.Width > Slack && shared.Height > Math.Max(Slack, text.Height / 4);
    }

    // Controls in the same cell overlap on purpose.
    private static bool ShareCell(Control one, Control other) =>
        Overlap(Grid.GetColumn(one), Grid.GetColumnSpan(one), Grid.GetColumn(other), Grid.GetColumnSpan(other))
        && Overlap(Grid.GetRow(one), Grid.GetRowSpan(one), Grid.GetRow(other), Grid.GetRowSpan(other));

    private static bool Overlap(int first, int firstSpan, int second, int secondSpan) =>
        first < second + secondSpan && second < first + firstSpan;

    /// <summary>A text, or a filled area that would cover one.</summary>
    private readonly record struct Mark(string? Words, Rect Place)
    {
        public bool IsText => Words != null;

        public string NameIn(Control control) => IsText ? $"\"{Words}\"" : control.GetType().Name;
    }

    /// <summary>
    /// Finds the texts and filled areas of a page. Those of each control are kept, since every panel around it needs them again.
    /// </summary>
    private sealed class Marks
    {
        private readonly Visual page;
        private readonly List<Mark> all = [];
        private readonly Dictionary<Visual, Range> places = [];

        public Marks(Visual page)
        {
            this.page = page;
            Add(page);
        }

        public List<Mark> Of(Control control) => all[places[control]];

        private void Add(Visual part)
        {
            int first = all.Count;
            if (part is TextBlock { IsEffectivelyVisible: true, Text: { Length: > 0 } words } text)
                all.Add(new(words, OnPage(text, Letters(text), page)));
            else if (part is Control { IsEffectivelyVisible: true } control and (Border or ContentPresenter) && HasGround(control))
                all.Add(new(null, OnPage(control, new Rect(control.Bounds.Size), page)));
            foreach (var child in part.GetVisualChildren())
                Add(child);
            places[part] = first..all.Count;
        }
    }
}
