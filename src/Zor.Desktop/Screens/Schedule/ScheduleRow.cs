using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>Shows a day of a club's schedule.</summary>
public sealed class ScheduleRow : ItemView<ScheduleLine>
{
    private readonly FixtureLine match = new();
    private readonly Picture mark = new()
    {
        Width = 32,
        Height = 32,
        VerticalAlignment = VerticalAlignment.Center,
    };
    private readonly TextBlock name = new() { Classes = { "bold", "name" } },
        round = new() { Classes = { "small", "t2", "name" } };
    private readonly DockPanel draw;

    public ScheduleRow()
    {
        draw = new DockPanel
        {
            Height = 54,
            HorizontalSpacing = 14,
            Children =
            {
                mark,
                new StackPanel { VerticalAlignment = VerticalAlignment.Center, Children = { name, round } },
            },
        };
        Child = new Panel { Children = { match, draw } };
    }

    protected override void Fill(ScheduleLine item)
    {
        (match.IsVisible, draw.IsVisible) = (item.Match != null, item.Match == null);
        if (item.Match != null)
        {
            match.Show(item.Match);
            UI.Current?.LinkToCompetition(match.Competition, (CompetitionType)item.Entry.CompetitionType, item.Entry.CompetitionID);
            return;
        }
        (name.Text, mark.Recipe) = (item.Competition, item.Mark);
        round.Text = Translation.GetText(
            "round-to-be-drawn",
            ("Round", item.Entry.CompetitionName),
            ("Date", TimeDateHelpers.FormatDayAndMonth(item.Entry.Date))
        );
    }
}
