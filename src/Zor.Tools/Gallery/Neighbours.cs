using Avalonia;
using Avalonia.Controls;
using Avalonia.Controls.Presenters;
using Avalonia.Media;
using Avalonia.VisualTree;
using Zor.Desktop;

namespace Zor.Tools;

/// <summary>Finds texts that run into what a panel has put beside them, or that something lies on.</summary>
public static class Neighbours
{
    // Letters do not fill their lines to the last pixel.
    private const double Slack = 2;

    /// <summary>What covers so much of a page has taken its place; whatever is below is not meant to be read.</summary>
    private const double Sheet = .25;

    /// <summary>Each text that meets something beside it, and what that is.</summary>
    public static IEnumerable<(string Text, string Other)> Meetings(Visual page)
    {
        foreach (var panel in page.GetVisualDescendants().OfType<Panel>().Where(panel => panel.IsEffectivelyVisible))
        {
            var children = panel.Children.Where(child => child.IsVisible).ToList();
            if (children.Count < 2 || panel is not (Grid or StackPanel or DockPanel or WrapPanel))
                continue;
            var marks = children.ConvertAll(child => Marks(child, page).ToList());
            var places = marks.ConvertAll(all => all.Aggregate(default(Rect), (place, mark) => place.Union(mark.Place)));
            for (int one = 0; one < children.Count; one++)
            for (int other = 0; other < children.Count; other++)
            {
                if (one == other || !places[one].Intersects(places[other]) || panel is Grid && ShareCell(children[one], children[other]))
                    continue;
                foreach (var text in marks[one].Where(mark => mark.IsText))
                foreach (var mark in marks[other].Where(mark => (!mark.IsText || one < other) && Meet(text.Place, mark.Place)))
                    yield return (text.Name, mark.Name);
            }
        }
    }

    /// <summary>Each text on which a part of a layer above it lies, and what that is. What opens over a page for a while may cover it.</summary>
    public static IEnumerable<(string Text, string Other)> Covers(Visual page)
    {
        double sheet = page.Bounds.Width * page.Bounds.Height * Sheet;
        foreach (var panel in page.GetVisualDescendants().OfType<Panel>().Where(panel => panel.IsEffectivelyVisible))
        {
            if (panel.GetType() != typeof(Panel) || panel.Children.Count(child => child.IsVisible) < 2)
                continue;
            List<(string Name, bool IsText, Rect Place)> below = [];
            foreach (var layer in panel.Children.Where(child => child.IsVisible).OrderBy(child => child.ZIndex))
            {
                var marks = Marks(layer, page).ToList();
                var sheets = layer
                    .GetSelfAndVisualDescendants()
                    .OfType<Control>()
                    .Where(part => part.IsEffectivelyVisible && HasGround(part))
                    .Select(part => OnPage(part, new Rect(part.Bounds.Size), page))
                    .Where(place => place.Width * place.Height > sheet)
                    .ToList();
                below.RemoveAll(text => sheets.Exists(place => place.Intersects(text.Place)));
                foreach (var text in layer is InfoTooltipDisplay ? [] : below)
                    if (marks.Find(mark => Meet(text.Place, mark.Place)) is { Name: not null } cover)
                        yield return (text.Name, cover.Name);
                below.AddRange(marks.Where(mark => mark.IsText));
            }
        }
    }

    private static bool HasGround(Control part) =>
        ((part as Border)?.Background ?? (part as Panel)?.Background ?? (part as ContentPresenter)?.Background)
            is { Opacity: > 0 }
                and not ISolidColorBrush { Color.A: 0 };

    /// <summary>What a control shows: its texts, and the grounds that would cover another's.</summary>
    private static IEnumerable<(string Name, bool IsText, Rect Place)> Marks(Control control, Visual page)
    {
        foreach (var part in control.GetSelfAndVisualDescendants().OfType<Control>().Where(part => part.IsEffectivelyVisible))
        {
            if (part is TextBlock { Text: { Length: > 0 } words } text)
                yield return ($"\"{words}\"", true, OnPage(part, Letters(text), page));
            else if (part is Border or ContentPresenter && HasGround(part))
                yield return (control.GetType().Name, false, OnPage(part, new Rect(part.Bounds.Size), page));
        }
    }

    private static Rect Letters(TextBlock text)
    {
        var lines = text.TextLayout.TextLines;
        double left = lines.Min(line => line.Start),
            right = lines.Max(line => line.Start + line.Width);
        return new Rect(text.Padding.Left + left, text.Padding.Top, right - left, text.TextLayout.Height);
    }

    /// <summary>Where a part of a control is seen on the page; nowhere when it is cut away.</summary>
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

    // Children of one cell lie over one another on purpose.
    private static bool ShareCell(Control one, Control other) =>
        Overlap(Grid.GetColumn(one), Grid.GetColumnSpan(one), Grid.GetColumn(other), Grid.GetColumnSpan(other))
        && Overlap(Grid.GetRow(one), Grid.GetRowSpan(one), Grid.GetRow(other), Grid.GetRowSpan(other));

    private static bool Overlap(int first, int firstSpan, int second, int secondSpan) =>
        first < second + secondSpan && second < first + firstSpan;
}
