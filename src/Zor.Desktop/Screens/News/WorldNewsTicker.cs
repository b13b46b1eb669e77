using Avalonia;
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Controls.Documents;
using Avalonia.Layout;
using Avalonia.Media;

namespace Zor.Desktop;

/// <summary>The headlines of the last days run past in one line. A press opens the news.</summary>
public sealed class WorldNewsTicker : Button
{
    public const double TickerHeight = 36;

    private const double TickerPixelsPerSecond = 150, Margins = 16;
    private const string StoryDivider = "    |    ";

    private readonly TextBlock line = new() { Classes = { "bold" }, VerticalAlignment = VerticalAlignment.Center };
    private readonly Canvas mask = new() { ClipToBounds = true };

    public WorldNewsTicker(UI hub)
    {
        Classes.AddRange(["bare", "card"]);
        (Height, HorizontalAlignment, HorizontalContentAlignment) = (TickerHeight, HorizontalAlignment.Stretch, HorizontalAlignment.Stretch);
        Write();
        mask.Children.Add(line);
        Canvas.SetTop(line, (TickerHeight - 20) / 2);
        Content = new DockPanel
        {
            Margin = new Thickness(Margins, 0),
            HorizontalSpacing = 12,
            Children = { new GameIcon { Icon = "Newspaper", Size = 18, Foreground = Paint.T2, VerticalAlignment = VerticalAlignment.Center }, mask },
        };
        AutomationProperties.SetName(this, Translation.GetText("world-news"));
        hub.Link(this, Constants.WORLD_NEWS_SCREEN);
    }

    protected override Type StyleKeyOverride => typeof(Button);

    protected override void OnAttachedToVisualTree(VisualTreeAttachmentEventArgs e)
    {
        base.OnAttachedToVisualTree(e);
        // The first words stand there already; later ones come in from the right.
        Canvas.SetLeft(line, 0);
        if (!Motion.Less)
            Routines.Current.Start(Scroll(), this);
    }

    private IEnumerable<Wait> Scroll()
    {
        for (double left = 0; ;)
        {
            yield return Wait.NextFrame;
            left -= TickerPixelsPerSecond * Routines.Current.RealFrameTime;
            if (left < -line.Bounds.Width)
                left = mask.Bounds.Width;
            Canvas.SetLeft(line, left);
        }
    }

    private void Write()
    {
        var headlines = WorldNews.Headlines().ConvertAll(InboxRules.Plain);
        if (headlines.Count == 0)
            headlines.Add(Translation.GetText("no-news"));
        foreach (var (place, headline) in headlines.Index())
        {
            if (place > 0)
                line.Inlines!.Add(new Run(StoryDivider) { Foreground = Paint.Info });
            line.Inlines!.Add(new Run(place == 0 ? Translation.Upper(headline) : headline));
        }
    }
}
