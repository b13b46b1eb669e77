using Avalonia;
using Avalonia.Controls;
using Avalonia.Controls.Primitives;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>The teams that already have a place in the groups, and those that still play for one.</summary>
public sealed class QualifiersView : Grid
{
    public QualifiersView(Competition competition, bool compact)
    {
        var rounds = competition
            .Qualifiers.Turn.Chunk(2)
            .Select(legs => legs.SelectMany(turn => turn.Fixture).ToList())
            .Where(round => round.Count > 0)
            .ToList();
        var players = rounds.SelectMany(round => round).SelectMany(match => match.TeamIDs).ToHashSet();
        ColumnSpacing = FrameSizes.Of(compact).Gap;
        Add(Clubs("automatic-qualifiers", competition.ClubIDs.Where(club => !players.Contains(club)), compact));
        if (competition.PlayoffAutoQualifyClubIDs.Count > 0)
            Add(Clubs("playoffs", competition.PlayoffAutoQualifyClubIDs, compact));
        foreach (var (number, round) in rounds.Index())
            Add(
                Panel(
                    Translation.GetText(number == 0 ? "qualifiers" : "playoffs"),
                    new MatchList(MatchWeekPanel.ByDay(round.OrderBy(match => match.Time)))
                )
            );
    }

    private static Border Clubs(TextKey title, IEnumerable<short> clubs, bool compact)
    {
        var list = new UniformGrid
        {
            Columns = 2,
            RowSpacing = 8,
            ColumnSpacing = 8,
            Margin = new Thickness(16, 4, 16, 16),
            VerticalAlignment = VerticalAlignment.Top,
        };
        foreach (short club in clubs)
        {
            var cell = new ClubCell { IsBold = true };
            cell.Show(Looks.Club(club));
            var card = new Border
            {
                Classes = { Game.IsUserClub(club) ? "wash" : "raise" },
                CornerRadius = new CornerRadius(6),
                Padding = new Thickness(10, compact ? 5 : 9),
                Child = cell,
            };
            var button = new Button
            {
                Classes = { "bare" },
                HorizontalAlignment = HorizontalAlignment.Stretch,
                Content = card,
            };
            UI.GetInstance().LinkToClub(button, club);
            list.Children.Add(button);
        }
        return Panel(Translation.GetText(title), new ScrollViewer { Content = list });
    }

    private static Border Panel(string title, Control content) =>
        new()
        {
            Classes = { "panel" },
            Child = new DockPanel
            {
                Children =
                {
                    new TextBlock
                    {
                        Classes = { "panelTitle" },
                        Text = title,
                        Margin = new Thickness(16, 14, 16, 8),
                        [DockPanel.DockProperty] = Dock.Top,
                    },
                    content,
                },
            },
        };

    private void Add(Border panel)
    {
        ColumnDefinitions.Add(new ColumnDefinition(1, GridUnitType.Star));
        SetColumn(panel, ColumnDefinitions.Count - 1);
        Children.Add(panel);
    }
}
