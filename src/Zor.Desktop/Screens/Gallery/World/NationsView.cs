using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>The national teams and the players they have called up.</summary>
public sealed class NationsView : Grid
{
    private readonly RecordTable<InternationalTeam> teams;

    public NationsView(bool compact)
    {
        var squad = new SquadPanel(compact);
        teams = new RecordTable<InternationalTeam>(
            [
                new("", 24, team => WorldCells.Picture(new NationalBadgeRecipe(team.Code), 24, 24)),
                new("Country", 0, team => WorldCells.Name(CountryData.GetName(team.AssociationID))),
                new("Continent", 130, team => WorldCells.Second(team.CountryData.ContinentName), InCompact: false),
                new("Formation", 160, team => WorldCells.Second(FormationData.Formations[team.FormationID].Name), InCompact: false),
                new("Ground", 260, team => WorldCells.Second(StadiumData.GetName(team.StadiumID)), InCompact: false),
                new("Players", 52, team => WorldCells.Number(team.Squad.Count), HorizontalAlignment.Right),
                new("Rating", 42, team => new RatingHexagon { Rating = (int)team.Squad.playerData.Average(player => player.RatingQuick) }, HorizontalAlignment.Center),
            ],
            compact,
            squad.Show);
        ColumnSpacing = 16;
        ColumnDefinitions = new ColumnDefinitions(compact ? "*,560" : "*,700");
        Children.Add(new Border { Classes = { "panel" }, Child = teams });
        SetColumn(squad, 1);
        Children.Add(squad);
        teams.Show(
            Game.GetInstance().g_InternationalTeam.Values.OrderBy(team => CountryData.GetName(team.AssociationID), StringComparer.Create(AppState.Culture, true)),
            openFirst: true);
    }

    public void Open(InternationalTeam team) => teams.Open(team);
}
