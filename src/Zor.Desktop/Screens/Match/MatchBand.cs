using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>The strip below a match's picture: tabs at the left; ground, date and competition at the right.</summary>
public sealed class MatchBand : Border
{
    public MatchBand(Fixture fixture, Control? tabs, bool compact)
    {
        Classes.Add("chrome");
        Height = compact ? 44 : 60;
        Padding = new Thickness(10, 0, compact ? 16 : 24, 0);
        var facts = new StackPanel
        {
            Orientation = Orientation.Horizontal,
            Spacing = compact ? 16 : 24,
            HorizontalAlignment = HorizontalAlignment.Right,
            [DockPanel.DockProperty] = Dock.Right,
        };
        var competition = new Button { Classes = { "bare" }, Content = Fact("TrophyOutline", MatchTexts.Occasion(fixture)) };
        UI.GetInstance().LinkToCompetition(competition, (CompetitionType)fixture.competitiontype, fixture.CompetitionID);
        facts.Children.Add(competition);
        facts.Children.Add(Fact("MapMarkerOutline", StadiumData.GetName(fixture.stadiumid)));
        if (fixture.IsPlayed)
            facts.Children.Add(Fact("AccountGroupOutline", fixture.attendance.ToString("N0", AppState.Culture)));
        facts.Children.Add(Fact("CalendarBlankOutline", TimeDateHelpers.GetCurrentDateString(fixture.Time)));
        Child = new DockPanel { Children = { facts, tabs ?? new Panel() } };
    }

    private static DockPanel Fact(string icon, string text) => Pose.Marked(icon, text, Paint.T2, "t2");
}
