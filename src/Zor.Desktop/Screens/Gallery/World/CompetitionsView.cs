/*
 * Lays out three panels side by side: a table of competitions, the first entrants of the chosen
 * one, and a table of cups. Control runs through the competition table's Chosen event: the
 * constructor subscribes first, then fills the table and selects a row, so that this first
 * selection already fills the middle panel. ShowEntrants rebuilds the shared entrants stack on
 * each choice and hands the stages to AddStage. The cups table only displays; choosing a cup
 * drives nothing here.
 */
using Avalonia;
using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>Continental competitions with their first entrants, and the cups of the countries.</summary>
public sealed class CompetitionsView : Grid
{
    private static readonly Column<Competition>[] competitionColumns =
    [
        WorldColumns.Picture<Competition>(
            "Trophy",
            24,
            30,
            competition => new TrophyRecipe(competition.IsClubMode ? TrophyKind.Continental : TrophyKind.International, competition.ID),
            0
        ),
        Columns.Text<Competition>("Name", "competition", 200, competition => competition.Name, 0, look: "bold"),
        Columns.Number<Competition>("Clubs", "teams", 44, competition => competition.NumClubs, 1),
        Columns.Text<Competition>("Holder", "holder", 170, Holder, 2, look: "t2"),
    ];

    private static readonly Column<CupData>[] cupColumns =
    [
        WorldColumns.Picture<CupData>("Flag", 24, 16, cup => new FlagRecipe(cup.CountryCode), 0),
        Columns.Text<CupData>("Name", "cup", 180, cup => cup.Name, 0, look: "bold"),
        Columns.Of<CupData, ClubCell>(
            "Holder",
            "holder",
            200,
            (cell, cup) => cell.Show(Looks.Club(CupData.GetLastWinnerClubID(cup.CupDataID))),
            1,
            align: Avalonia.Layout.HorizontalAlignment.Left
        ),
    ];

    private readonly StackPanel entrants = new() { Spacing = 16, Margin = new Thickness(16) };

    public CompetitionsView(bool compact)
    {
        var competitions = new Table<Competition>(competitionColumns) { IsDense = true };
        competitions.Chosen += competition =>
        {
            if (competition != null)
                ShowEntrants(competition);
        };
        var cups = new Table<CupData>(cupColumns) { IsDense = true };
        ColumnSpacing = 16;
        ColumnDefinitions = new ColumnDefinitions(compact ? "366,*,380" : "560,*,540");
        Add(0, competitions);
        Add(1, new ScrollViewer { Content = entrants });
        Add(2, cups);
        // A sample career's competitions win when there are some; a null or empty collection falls
        // through to those of the running game.
        competitions.Items = SampleCareer.Competitions is { Count: > 0 } all ? all : Game.GetInstance().g_competitions.Values.ToArray();
        // Must follow the filling of Items, because Order[0] is the first row in the table's
        // present order and needs at least one row.
        competitions.Selected = competitions.Order[0];
        cups.Items = Game.GetInstance().g_CupData.Values.ToArray();
    }

    private void Add(int column, Control content)
    {
        var panel = new Border { Classes = { "panel" }, Child = content };
        SetColumn(panel, column);
        Children.Add(panel);
    }

    private void ShowEntrants(Competition competition)
    {
        entrants.Children.Clear();
        entrants.Children.Add(Pose.Text(competition.Name, "heading"));
        // Matches only a value of exactly three arrays. A competition without an entry gives no
        // match, and no stage is added.
        if (SampleCareer.FirstEntrants.GetValueOrDefault(competition.ID) is [var qualifiers, var playoffs, var others])
        {
            AddStage("Qualifying rounds", qualifiers);
            AddStage("Play-off round", playoffs);
            // The third title depends on the first stage: lengths 8, 0 and 32 give "Group stage,
            // 32 clubs", while 0, 0 and 32 give "First entrants, 32 clubs".
            AddStage(qualifiers.Length > 0 ? "Group stage" : "First entrants", others);
        }
        // Only the heading is there, either because no entrants are known or because all three
        // stages were empty and AddStage skipped them.
        if (entrants.Children.Count == 1)
            entrants.Children.Add(
                Pose.Text(
                    competition.IsClubMode ? "Its clubs are found when the season begins." : "National teams qualify for each edition.",
                    "t2",
                    "wrap"
                )
            );
    }

    private void AddStage(string stage, short[] clubs)
    {
        if (clubs.Length == 0)
            return;
        var list = new WrapPanel { ItemSpacing = 8, LineSpacing = 8 };
        foreach (short club in clubs)
        {
            var cell = new ClubCell();
            cell.Show(Looks.Club(club));
            list.Children.Add(
                new Border
                {
                    Classes = { "raise" },
                    Padding = new Thickness(8, 5),
                    Width = 206,
                    Child = cell,
                }
            );
        }
        entrants.Children.Add(Pose.Column(8, Pose.Text($"{stage}, {clubs.Length} clubs", "panelTitle"), list));
    }

    /// <summary>
    /// Takes the value of the last honours entry as the winner's ID. An empty list yields a default
    /// entry with the value 0, so it ends in null just like a recorded 0. IsClubMode decides
    /// whether the ID is looked up among clubs or national teams.
    /// </summary>
    private static string? Holder(Competition competition) =>
        competition.Honours.LastOrDefault().Value switch
        {
            0 => null,
            var winner => competition.IsClubMode ? Club.GetName(winner, false, true) : InternationalTeam.GetName(winner),
        };
}
