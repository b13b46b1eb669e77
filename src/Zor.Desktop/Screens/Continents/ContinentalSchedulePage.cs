using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>A continental competition or a tournament of national teams, week by week.</summary>
[Screen(Constants.CONTINENTALCUP_SCHEDULE_SCREEN), Screen(Constants.INTERNATIONALCUP_SCHEDULE_SCREEN)]
public sealed class ContinentalSchedulePage : ContinentalPage
{
    protected override Control Draw(Competition competition, bool compact)
    {
        var choices = Choices(competition);
        DockPanel.SetDock(choices, Dock.Top);
        var page = new DockPanel { VerticalSpacing = FrameSizes.Of(compact).Gap, Children = { choices } };
        var weeks = CalendarWeeks.Of(
            Game.GetInstance()
                .g_season.Schedule.Index.OfCompetition(
                    competition.IsInternationalMode ? CompetitionType.International : CompetitionType.Continental,
                    competition.ID
                )
        );
        page.Children.Add(
            weeks.Count == 0
                ? NotBegun(competition, compact)
                : new MatchWeeks(weeks, CalendarWeeks.Next(weeks), week => CalendarWeeks.TitleOf(weeks[week]), choices, compact)
        );
        return page;
    }
}
