using Avalonia;
using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>A league table beside something else: places, clubs and points.</summary>
public sealed class LeagueTablePanel : Border
{
    public LeagueTablePanel(ChosenLeague league)
    {
        Classes.Add("panel");
        var hub = UI.GetInstance();
        var full = new Button
        {
            Classes = { "quiet", "small" },
            Content = Translation.GetText("full-table"),
            [DockPanel.DockProperty] = Dock.Right,
        };
        hub.Link(full, Constants.LEAGUE_TABLE_SCREEN, (int)league.LeagueDataID, hides: true);
        var title = new TextBlock
        {
            Classes = { "panelTitle", "name" },
            Text = league.LeagueData.Name,
            VerticalAlignment = Avalonia.Layout.VerticalAlignment.Center,
        };
        var head = new DockPanel
        {
            Height = 48,
            Margin = new Thickness(16, 0, 8, 0),
            Children = { full, title },
            [DockPanel.DockProperty] = Dock.Top,
        };
        var rows = LeagueWeeks.Of(league).Standings();
        short own = Game.GetCurrentUserClubID();
        var table = new StandingsTable
        {
            Items = rows,
            IsOwn = row => row.Club.Id == own,
            IsDense = true,
        };
        table.OnRowPress<StandingView>(row => hub.OpenClub(row.Club.Id));
        if (Array.Find(rows, row => row.Club.Id == own) is { } place)
            table.ScrollTo(place);
        Child = new DockPanel { Children = { head, table } };
    }
}
