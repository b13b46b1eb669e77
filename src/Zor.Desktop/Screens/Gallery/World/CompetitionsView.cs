using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>Continental competitions with their first entrants, and the cups of the countries.</summary>
public sealed class CompetitionsView : Grid
{
    private readonly StackPanel entrants = new() { Spacing = 16, Margin = new Thickness(16) };

    public CompetitionsView(bool compact)
    {
        var competitions = new RecordTable<Competition>(
            [
                new("", 26, competition => WorldCells.Picture(new TrophyRecipe(competition.IsClubMode ? TrophyKind.Continental : TrophyKind.International, competition.ID), 24, 30)),
                new("Competition", 0, competition => WorldCells.Name(competition.Name)),
                new("Clubs", 40, competition => WorldCells.Number(competition.NumClubs), HorizontalAlignment.Right),
                new("Holder", 190, Holder, InCompact: false),
            ],
            compact,
            ShowEntrants);
        var cups = new RecordTable<CupData>(
            [
                new("", 24, cup => WorldCells.Flag(cup.CountryCode, 16)),
                new("Cup", 0, cup => WorldCells.Name(cup.Name)),
                new("", 24, cup => Holder(cup) is { } club ? WorldCells.Badge(club) : new Panel()),
                new("Holder", 180, cup => WorldCells.Second(Holder(cup)?.Name ?? "–"), InCompact: false),
            ],
            compact);
        ColumnSpacing = 16;
        ColumnDefinitions = new ColumnDefinitions(compact ? "360,*,330" : "540,*,540");
        Children.Add(new Border { Classes = { "panel" }, Child = competitions });
        Children.Add(At(1, new Border { Classes = { "panel" }, Child = new ScrollViewer { Content = entrants } }));
        Children.Add(At(2, new Border { Classes = { "panel" }, Child = cups }));
        competitions.Show(Game.GetInstance().g_competitions.Values, openFirst: true);
        cups.Show(Game.GetInstance().g_CupData.Values);
    }

    private void ShowEntrants(Competition competition)
    {
        entrants.Children.Clear();
        entrants.Children.Add(Pose.Text(competition.Name, "heading"));
        Add("Qualifying rounds", competition.Qualifiers.InCup);
        Add("Play-off round", competition.PlayoffAutoQualifyClubIDs);
        Add(competition.Qualifiers.InCup.Count > 0 ? "Group stage" : "First entrants", competition.ClubIDs);
        if (entrants.Children.Count == 1)
            entrants.Children.Add(Pose.Text(competition.IsClubMode ? "Its clubs are found when the season begins." : "National teams qualify for each edition.", "t2", "wrap"));
    }

    private void Add(string stage, List<short> clubs)
    {
        if (clubs.Count == 0)
            return;
        var list = new WrapPanel { ItemSpacing = 8, LineSpacing = 8 };
        foreach (var club in clubs.ConvertAll(id => Game.GetInstance().g_ClubData[id]))
        {
            var badge = WorldCells.Badge(club);
            badge.VerticalAlignment = VerticalAlignment.Center;
            var name = WorldCells.Name(club.Name);
            name.VerticalAlignment = VerticalAlignment.Center;
            list.Children.Add(new Border { Classes = { "raise" }, Padding = new Thickness(8, 5), Width = 206, Child = new DockPanel { HorizontalSpacing = 8, Children = { badge, name } } });
        }
        entrants.Children.Add(Pose.Column(8, Pose.Text($"{stage}, {clubs.Count} clubs", "panelTitle"), list));
    }

    private static Control Holder(Competition competition)
    {
        short winner = Competition.GetLastWinnerClubID(competition.ID);
        string name = winner == 0 ? "–" : competition.IsClubMode ? Club.GetName(winner, false, true) : CountryData.GetName(winner);
        return WorldCells.Second(name);
    }

    private static Club? Holder(CupData cup) => Game.clubData(CupData.GetLastWinnerClubID(cup.CupDataID));

    private static T At<T>(int column, T control) where T : Control
    {
        SetColumn(control, column);
        return control;
    }
}
