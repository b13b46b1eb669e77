using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>The season of a continental competition week by week.</summary>
[Screen(Constants.CONTINENTALCUP_SCHEDULE_SCREEN)]
public sealed class ContinentalSchedulePage : ContinentalPage
{
    protected override Control Draw(Competition competition, bool compact)
    {
        var choices = Choices(competition);
        DockPanel.SetDock(choices, Dock.Top);
        var page = new DockPanel { VerticalSpacing = FrameSizes.Of(compact).Gap, Children = { choices } };
        var weeks = ContinentalWeeks.Of(Game.GetInstance().g_season.Schedule.Index.OfCompetition(CompetitionType.Continental, competition.ID));
        page.Children.Add(weeks.Count == 0
            ? new EmptyNote { Title = Translation.GetText("continental-not-begun", ("Name", competition.Name)) }
            : new MatchWeeks(weeks, ContinentalWeeks.Next(weeks), week => ContinentalWeeks.TitleOf(weeks[week]), choices, compact));
        return page;
    }
}
