using Avalonia;
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>A day in a club's calendar: its opponent and the result, or a cup round that is still to be drawn.</summary>
public sealed class CalendarCell : Button
{
    private readonly bool compact;

    /// <summary>The style class that gives texts their colour.</summary>
    private readonly string tone;

    private Panel Parts { get; } = new();

    /// <param name="isOutside">The day belongs to the month before or after.</param>
    public CalendarCell(DateTime date, ScheduleLine? line, bool isOutside, bool isToday, bool compact)
    {
        this.compact = compact;
        tone = isOutside ? "t3" : "t2";
        Classes.Add("bare");
        Margin = new Thickness(compact ? 2 : 3);
        HorizontalAlignment = HorizontalAlignment.Stretch;
        VerticalAlignment = VerticalAlignment.Stretch;
        var number = new TextBlock { Classes = { "bold", isToday ? "bold" : tone }, Text = date.Day.ToString(AppState.Culture) };
        Parts.Margin = new Thickness(compact ? 6 : 10, compact ? 4 : 8);
        Parts.Children.Add(number);
        // Home matches also have another background, but colour alone is not enough for every user.
        if (line?.Match is { NeutralGround: null } match)
            Parts.Children.Add(
                new TextBlock
                {
                    Classes = { "small", tone },
                    Text = Translation.GetText(match.IsHome ? "next-fixture-home" : "next-fixture-away"),
                    Margin = new Thickness(compact ? 22 : 26, 0, 0, 0),
                }
            );
        if (line != null)
            Parts.Children.AddRange(Show(line));
        var ground = new Border
        {
            CornerRadius = new CornerRadius(4),
            Background =
                line?.Match is { IsHome: true, NeutralGround: null } ? Paint.ClubWash
                : line != null ? Paint.Raise
                : Paint.Stripe,
        };
        var frame = new Border
        {
            CornerRadius = new CornerRadius(4),
            BorderThickness = new Thickness(2),
            BorderBrush = isToday ? Paint.Chalk : Paint.None,
            Child = Parts,
        };
        Content = new Panel { Children = { ground, frame } };
        // On days of other months the background and the badges are fainter, but texts stay readable.
        if (isOutside)
        {
            foreach (var part in Parts.Children.OfType<Picture>().Append<Control>(ground))
                part.Opacity *= .5;
        }
        AutomationProperties.SetName(this, $"{date.ToString("D", AppState.Culture)} {line?.Match?.Opponent?.Name ?? line?.Competition}");
        // The short names of some competitions are the same, so a tooltip shows the full one.
        if (line != null)
            ToolTip.SetTip(this, line.Competition);
        (IsHitTestVisible, Focusable) = (line != null, line != null);
        this.OnPress(line == null ? null : line.Open);
    }

    /// <summary>Lets the user arrange a friendly on this free day.</summary>
    public void Offer(Action arrange)
    {
        var icon = new GameIcon
        {
            Icon = "Plus",
            Size = compact ? 20 : 28,
            Foreground = Paint.T2,
            HorizontalAlignment = HorizontalAlignment.Center,
            VerticalAlignment = VerticalAlignment.Center,
        };
        Parts.Children.AddRange([icon, Words(Translation.GetText("friendly"), tone)]);
        AutomationProperties.SetName(this, $"{AutomationProperties.GetName(this)}{Translation.GetText("arrange-friendly")}");
        (IsHitTestVisible, Focusable) = (true, true);
        this.OnPress(arrange);
    }

    /// <summary>Lets a friendly be called off.</summary>
    public void OfferCancel(Action cancel)
    {
        var button = new Button
        {
            Classes = { "danger", "icon", "small" },
            Content = new GameIcon { Icon = "Close", Size = 16 },
            HorizontalAlignment = HorizontalAlignment.Right,
            VerticalAlignment = VerticalAlignment.Top,
        };
        AutomationProperties.SetName(button, Translation.GetText("cancel-friendly"));
        button.OnPress(cancel);
        Parts.Children.Add(button);
    }

    protected override Type StyleKeyOverride => typeof(Button);

    private IEnumerable<Control> Show(ScheduleLine line)
    {
        double badge = compact ? 34 : 60,
            mark = compact ? 16 : 22;
        if (line.Match is not { } match)
        {
            yield return new Picture(line.Mark, badge * .8)
            {
                Opacity = .7,
                HorizontalAlignment = HorizontalAlignment.Center,
                VerticalAlignment = VerticalAlignment.Center,
            };
            yield return Words(line.Entry.CompetitionName, tone);
            yield break;
        }
        yield return new Picture(line.Mark, mark)
        {
            HorizontalAlignment = HorizontalAlignment.Right,
            VerticalAlignment = VerticalAlignment.Top,
        };
        yield return new Picture((match.Opponent ?? ClubLook.None).Badge, badge)
        {
            HorizontalAlignment = HorizontalAlignment.Center,
            VerticalAlignment = VerticalAlignment.Center,
            Margin = new Thickness(0, 0, 0, compact ? 6 : 10),
        };
        if (match.Score is { } score)
        {
            yield return new Border
            {
                Background = Bands.Form(match.Result ?? 'D'),
                CornerRadius = new CornerRadius(4),
                HorizontalAlignment = HorizontalAlignment.Center,
                VerticalAlignment = VerticalAlignment.Bottom,
                Padding = new Thickness(8, compact ? 0 : 2),
                Child = new TextBlock
                {
                    Classes = { "small", "bold" },
                    Text = score.ToString(),
                    Foreground = Paint.FormText,
                },
            };
        }
        else
        {
            yield return Words(Looks.ShortNameOf(match.Opponent), tone);
        }
    }

    private static Snug Words(string text, string look) =>
        new()
        {
            Child = Pose.Text(text, "caption", look, "name"),
            HorizontalAlignment = HorizontalAlignment.Center,
            VerticalAlignment = VerticalAlignment.Bottom,
        };
}
