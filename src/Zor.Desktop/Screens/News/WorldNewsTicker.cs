/*
 * Writes the headlines into one long line, once, in the constructor, and places it in a canvas
 * that clips it. When the pointer enters, a routine runs Scroll, which moves the line by changing
 * the X of a transform that was attached beforehand. The field run remembers that routine, so that
 * two never move the line together.
 */
using Avalonia;
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Controls.Documents;
using Avalonia.Input;
using Avalonia.Layout;
using Avalonia.Media;

namespace Zor.Desktop;

/// <summary>The latest headlines in one line, which scrolls while the pointer is over it. A press opens the news.</summary>
public sealed class WorldNewsTicker : Button
{
    public const double TickerHeight = 36;

    private const double TickerPixelsPerSecond = 150,
        Step = 1 / 30.0,
        Margins = 16;

    /// <summary>
    /// In languages that are written from the right, marks keep Latin names on both sides of the divider from changing places.
    /// </summary>
    private static string StoryDivider => Constants.usingRTL ? $"{Written.FromTheRight}    |    {Written.FromTheRight}" : "    |    ";

    private readonly TextBlock line = new() { Classes = { "bold" }, VerticalAlignment = VerticalAlignment.Center };
    /// <summary>
    /// A canvas lets its child take its full width, which Scroll needs to measure the line;
    /// clipping hides what sticks out.
    /// </summary>
    private readonly Canvas mask = new() { ClipToBounds = true };
    private readonly TranslateTransform place = new();
    private Routine? run;

    public WorldNewsTicker(UI hub)
    {
        Classes.AddRange(["bare", "card"]);
        (Height, HorizontalAlignment, HorizontalContentAlignment) = (
            TickerHeight,
            HorizontalAlignment.Stretch,
            HorizontalAlignment.Stretch
        );
        Write();
        line.RenderTransform = place;
        mask.Children.Add(line);
        // A canvas does not centre its children, so the offset is computed: (36 - 20) / 2 = 8.
        Canvas.SetTop(line, (TickerHeight - 20) / 2);
        Content = new DockPanel
        {
            Margin = new Thickness(Margins, 0),
            HorizontalSpacing = 12,
            Children =
            {
                new GameIcon
                {
                    Icon = "Newspaper",
                    Size = 18,
                    Foreground = Paint.T2,
                    VerticalAlignment = VerticalAlignment.Center,
                },
                mask,
            },
        };
        AutomationProperties.SetName(this, Translation.GetText("world-news"));
        hub.Link(this, Constants.WORLD_NEWS_SCREEN);
    }

    protected override Type StyleKeyOverride => typeof(Button);

    protected override void OnPointerEntered(PointerEventArgs e)
    {
        base.OnPointerEntered(e);
        // Entering again during a round does not restart it, and with reduced motion the line
        // stays still. Nothing here reacts to the pointer leaving, so a round that has begun goes
        // on to its end.
        if (!Motion.Less && run is not { IsRunning: true })
            run = Routines.Current.Start(Scroll(), this);
    }

    /// <summary>Scrolls the line out at the left, and then in again from the right to its place.</summary>
    private IEnumerable<Wait> Scroll()
    {
        double left = 0;
        for (bool isBack = false; !isBack || left > 0; )
        {
            // The distance follows the time that really passed, not Step, so a late wake-up does
            // not slow the line: 0.04 seconds move it by 6 pixels.
            double before = Routines.Current.RealTime;
            yield return Wait.Seconds(Step);
            left -= TickerPixelsPerSecond * (Routines.Current.RealTime - before);
            if (left < -line.Bounds.Width)
                (left, isBack) = (mask.Bounds.Width, true);
            place.X = Math.Round(left);
        }
        // The last move usually overshoots a little below 0, so the line is put back exactly.
        place.X = 0;
    }

    private void Write()
    {
        var headlines = WorldNews.Headlines().ConvertAll(InboxRules.Plain);
        // ConvertAll has made a new list, so this text is not added to the one that Headlines
        // returned. It also keeps the line from being empty.
        if (headlines.Count == 0)
            headlines.Add(Translation.GetText("no-news"));
        foreach (var (number, headline) in headlines.Index())
        {
            if (number > 0)
                line.Inlines!.Add(new Run(StoryDivider) { Foreground = Paint.Info });
            line.Inlines!.Add(new Run(number == 0 ? Caption.Of(headline) : headline));
        }
    }
}
