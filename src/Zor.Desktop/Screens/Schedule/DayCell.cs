using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;
using Avalonia.Media;

namespace Zor.Desktop;

/// <summary>A day of the month: how many matches there are, of which kind, and the one of the user.</summary>
public sealed class DayCell : Button
{
    private readonly Border frame = new() { CornerRadius = new CornerRadius(4), BorderThickness = new Thickness(2) };
    private readonly bool isEmpty;
    private readonly bool isToday;

    public DayCell(DateTime date, List<Fixture> fixtures, int most, bool compact)
    {
        Date = date;
        isEmpty = fixtures.Count == 0;
        isToday = date == Game.GetInstance().CurrentDate.Date;
        Classes.Add("bare");
        Margin = new Thickness(compact ? 2 : 3);
        HorizontalAlignment = HorizontalAlignment.Stretch;
        VerticalAlignment = VerticalAlignment.Stretch;
        HorizontalContentAlignment = HorizontalAlignment.Stretch;
        VerticalContentAlignment = VerticalAlignment.Stretch;
        Avalonia.Automation.AutomationProperties.SetName(this, $"{date.ToString("D", AppState.Culture)}, {fixtures.Count} matches");
        frame.Padding = new Thickness(compact ? 6 : 10, compact ? 4 : 8);
        frame.Child = isEmpty ? Number(date, "t3") : Full(fixtures, most, compact);
        Content = frame;
        IsChosen = false;
    }

    public DateTime Date { get; }

    public bool IsChosen
    {
        set
        {
            frame.Background =
                value ? Paint.ClubWash
                : isEmpty ? Paint.Stripe
                : Paint.Raise;
            frame.BorderBrush =
                value ? Paint.ClubLine
                : isToday ? Paint.T3
                : Paint.None;
        }
    }

    private DockPanel Full(List<Fixture> fixtures, int most, bool compact)
    {
        var bar = new FillBar
        {
            FillAmount = (double)fixtures.Count / most,
            Fill = Paint.ClubLine,
            Height = compact ? 4 : 6,
            VerticalAlignment = VerticalAlignment.Bottom,
        };
        var kinds = fixtures.Select(fixture => fixture.competitiontype).Distinct().ToList();
        var kind = new TextBlock
        {
            Classes = { "small", "t2", "name" },
            Text = kinds.Count == 1 ? Helpers.GetCompetitionTypeName(kinds[0]) : "Various",
        }.Id("CompType");
        var count = new TextBlock { Classes = { compact ? "sub" : "title" }, Text = fixtures.Count.ToString(AppState.Culture) }.Id(
            "NumFixtures"
        );
        var words = new StackPanel
        {
            VerticalAlignment = VerticalAlignment.Bottom,
            Margin = new Thickness(0, 0, 0, compact ? 3 : 6),
            Children =
            {
                count,
                new Snug { Child = kind },
            },
        };
        var head = new DockPanel { Children = { Number(Date, "t2") } };
        if (fixtures.Find(fixture => fixture.IsUserTeamInvolved) is { } own)
            head.Children.Add(Own(own, compact));
        DockPanel.SetDock(head, Dock.Top);
        DockPanel.SetDock(bar, Dock.Bottom);
        return new DockPanel { Children = { head, bar, words } };
    }

    private static TextBlock Number(DateTime date, string tone) =>
        new TextBlock
        {
            Classes = { "bold", tone },
            Text = date.Day.ToString(AppState.Culture),
            VerticalAlignment = VerticalAlignment.Top,
        }.Id("Date");

    /// <summary>The opponent of the user's club, and the result.</summary>
    private static StackPanel Own(Fixture fixture, bool compact)
    {
        short own = Game.GetCurrentUserClubID();
        var view = FixtureViews.Of(fixture, own);
        var score = new TextBlock
        {
            Classes = { "small", "bold" },
            Text = view.Score?.ToString() ?? (compact ? "" : TimeDateHelpers.FormatTimeOnly(fixture.Time)),
            VerticalAlignment = VerticalAlignment.Center,
        };
        double size = compact ? 20 : 26;
        var badge = new Picture(new BadgeRecipe(view.Opponent ?? ClubLook.None), size);
        return new StackPanel
        {
            Orientation = Orientation.Horizontal,
            Spacing = 6,
            HorizontalAlignment = HorizontalAlignment.Right,
            Children = { score, badge },
        };
    }
}
