/*
 * Shows a table of national teams beside the squad of the chosen one. The constructor subscribes
 * to Chosen, then fills, sorts and selects, so the first selection also fills the squad. Open only
 * has to select a team; the same event brings up its squad.
 */
using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>The national teams and the players they have called up.</summary>
public sealed class NationsView : Grid
{
    /// <summary>
    /// The rating is the average DisplayRating of the squad, cut to a whole number: 71.8 gives 71.
    /// The average needs a squad with at least one player.
    /// </summary>
    private static readonly Column<InternationalTeam>[] columns =
    [
        WorldColumns.Picture<InternationalTeam>("Badge", 24, 24, team => Looks.Nation((short)team.AssociationID).Badge, 0),
        Columns.Text<InternationalTeam>("Name", "country", 200, team => InternationalTeam.GetName(team.AssociationID), 0, look: "bold"),
        Columns.Text<InternationalTeam>("Continent", "continent", 120, team => team.CountryData.ContinentName, 3, look: "t2"),
        Columns.Text<InternationalTeam>(
            "Formation",
            "Formation",
            140,
            team => FormationData.Formations[team.FormationID].Name,
            2,
            look: "t2"
        ),
        Columns.Text<InternationalTeam>("Ground", "stadium", 220, team => StadiumData.GetName(team.StadiumID), 4, look: "t2"),
        WorldColumns.Rating<InternationalTeam>(team => (int)team.Squad.playerData.Average(player => player.DisplayRating)),
    ];

    private readonly Table<InternationalTeam> teams = new(columns) { IsDense = true };

    public NationsView(bool compact)
    {
        var squad = new SquadPanel();
        teams.Chosen += team =>
        {
            if (team != null)
                squad.Show(team);
        };
        ColumnSpacing = 16;
        ColumnDefinitions = new ColumnDefinitions(compact ? "*,650" : "*,700");
        Children.Add(new Border { Classes = { "panel" }, Child = teams });
        SetColumn(squad, 1);
        Children.Add(squad);
        teams.Items = Game.GetInstance().g_InternationalTeam.Values.ToArray();
        // Sorting comes before Order[0] is read, so the team chosen at the start is the first by
        // name.
        teams.SortBy("Name");
        teams.Selected = teams.Order[0];
    }

    public void Open(InternationalTeam team)
    {
        teams.Selected = team;
        // The selected row may lie outside the visible part of the table.
        teams.ScrollTo(team);
    }
}
