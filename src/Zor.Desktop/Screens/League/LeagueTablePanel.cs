using Avalonia;
using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>A narrow table of a league or a group, for the side of a page: places, teams and points.</summary>
public sealed class LeagueTablePanel : Border
{
    public LeagueTablePanel(ChosenLeague league)
        : this(league.LeagueData.Name, LeagueWeeks.Of(league).Standings(), Constants.LEAGUE_TABLE_SCREEN, (int)league.LeagueDataID) { }

    public LeagueTablePanel(Competition competition, CupGroup group)
        : this(
            Translation.GetText("group-letter", ("Letter", $"{Helpers.GetCupGroupLetter(group.GroupNumber)}")),
            StandingViews.Of(competition, group),
            competition.IsClubMode ? Constants.CONTINENTALCUP_TABLE_SCREEN : Constants.INTERNATIONALCUP_TABLE_SCREEN,
            competition.ID
        )
    {
        if (competition.ThirdsToGoOn is > 0 and var thirds)
        {
            var note = Pose.Text(Translation.GetText("zone-best-thirds", ("Number", $"{thirds}")), "small", "t2", "wrap");
            note.Margin = new Thickness(16, 12);
            // Places the note right below the table, because a group has only a few teams.
            var parts = (DockPanel)Child!;
            DockPanel.SetDock(parts.Children[^1], Dock.Top);
            parts.Children.Add(note);
        }
    }

    private LeagueTablePanel(string name, StandingView[] rows, int page, int competition)
    {
        Classes.Add("panel");
        var hub = UI.GetInstance();
        var full = new Button
        {
            Classes = { "quiet", "small" },
            Content = Translation.GetText("full-table"),
            [DockPanel.DockProperty] = Dock.Right,
        };
        hub.Link(full, page, competition, hides: true);
        var title = new TextBlock
        {
            Classes = { "panelTitle", "name" },
            Text = name,
            VerticalAlignment = Avalonia.Layout.VerticalAlignment.Center,
        };
        var head = new DockPanel
        {
            Height = 48,
            Margin = new Thickness(16, 0, 8, 0),
            Children = { full, title },
            [DockPanel.DockProperty] = Dock.Top,
        };
        rows = StandingViews.WithPlaces(rows);
        var own = Array.Find(rows, row => Looks.IsOwn(row.Club));
        var table = new StandingsTable(areCountries: rows[0].Club.Id < 0)
        {
            Items = rows,
            IsOwn = row => row == own,
            IsDense = true,
        };
        table.OnRowPress<StandingView>(row => hub.OpenClub(row.Club.Id));
        if (own != null)
            table.ScrollTo(own);
        Child = new DockPanel { Children = { head, table } };
    }
}
