using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>A team in its colours, and its players.</summary>
public sealed class SquadPanel : Border
{
    private readonly Border head = new() { Height = 72, Padding = new Thickness(16, 0) };
    private readonly RecordTable<PlayerData> players;

    public SquadPanel(bool compact)
    {
        Classes.Add("panel");
        players = new RecordTable<PlayerData>(
            [
                new("No.", 28, player => Pose.Text(player.SquadNo == 0 ? "–" : $"{player.SquadNo}", "t2"), HorizontalAlignment.Right),
                new("", 28, player => WorldCells.Image(ImageType.Player, player.Id, 26, 30)),
                new("Player", 0, player => WorldCells.Name(player.Name)),
                new("", 22, player => WorldCells.Flag(player.CountryDataID)),
                new("Age", 30, player => WorldCells.Number(player.Age), HorizontalAlignment.Right),
                new("Position", 104, player => new PositionChip { Position = player.Position }),
                new("Rating", 42, player => new RatingHexagon { Rating = player.RatingQuick }, HorizontalAlignment.Center),
                new("Potential", 56, player => WorldCells.Number(player.SupposedPotential), HorizontalAlignment.Right, InCompact: false),
                new("Foot", 44, player => WorldCells.Second(Helpers.GetPreferredFootString(player.Foot)), InCompact: false),
            ],
            compact);
        DockPanel.SetDock(head, Dock.Top);
        Child = new DockPanel { Children = { head, players } };
    }

    public void Show(Club club)
    {
        var look = Looks.Club(club.ID);
        var ground = Game.GetInstance().g_StadiumData[club.StadiumDataID];
        Show(ClubTheme.Of(look), WorldCells.Badge(club, 48), club.Name,
            $"{ground.Name}, {ground.Size.ToString("N0", AppState.Culture)} seats, founded {club.YearFounded}", club.squad);
    }

    public void Show(InternationalTeam team)
    {
        var (first, second) = FlagBook.MainColours(team.Code) ?? (Shade.Chalk, Shade.Ink);
        Show(ClubTheme.Of(first, second), WorldCells.Picture(new NationalBadgeRecipe(team.Code), 48, 48), CountryData.GetName(team.AssociationID),
            $"{StadiumData.GetName(team.StadiumID)}, {StadiumData.GetSizeOrig(team.StadiumID).ToString("N0", AppState.Culture)} seats", team.Squad);
    }

    private void Show(ClubTheme colours, Picture badge, string name, string ground, PlayerSquad squad)
    {
        var title = Pose.Text(name, "heading", "name");
        var second = Pose.Text(ground, "small", "name");
        title.Foreground = second.Foreground = Pose.Brush(colours.On);
        var words = Pose.Column(2, title, second);
        words.VerticalAlignment = VerticalAlignment.Center;
        words.Margin = new Thickness(14, 0, 0, 0);
        DockPanel.SetDock(badge, Dock.Left);
        head.Background = Pose.Brush(colours.Fill);
        head.Child = new DockPanel { Children = { badge, words } };
        players.Show(squad.playerData.OrderBy(player => Helpers.GetPlayerBasicPosition(player.Position)).ThenByDescending(player => player.CacheRating));
    }
}
