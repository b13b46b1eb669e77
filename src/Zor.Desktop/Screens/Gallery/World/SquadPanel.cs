using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>A team in its colours, and its players.</summary>
public sealed class SquadPanel : Border
{
    private static readonly Column<PlayerView>[] columns =
    [
        PlayerColumns.Number, PlayerColumns.Face, PlayerColumns.Name, PlayerColumns.Age, PlayerColumns.Position, PlayerColumns.Rating,
        Columns.Number<PlayerView>("Potential", "potential", 56, player => Game.playerData(player.Id).SupposedPotential, 4),
        Columns.Text<PlayerView>("Foot", "Squad-Foot", 48, player => Helpers.GetPreferredFootString(player.Foot), 5, look: "t2"),
    ];

    private readonly Border head = new() { Height = 72, Padding = new Thickness(16, 0) };
    private readonly PlayerTable players = new(columns) { IsDense = true };

    public SquadPanel()
    {
        Classes.Add("panel");
        DockPanel.SetDock(head, Dock.Top);
        Child = new DockPanel { Children = { head, players } };
    }

    public void Show(Club club)
    {
        var badge = new Picture { Width = 48, Height = 48 };
        ImageController.Instance.LoadImage(club.ID, badge, ImageType.Club);
        Show(ClubTheme.Of(Looks.Club(club.ID)), badge, club.Name, $"{Ground(club.StadiumDataID)}, founded {club.YearFounded}", club.squad);
    }

    public void Show(InternationalTeam team)
    {
        var (first, second) = FlagBook.MainColours(team.Code) ?? (Shade.Chalk, Shade.Ink);
        var badge = new Picture { Width = 48, Height = 48 };
        ImageController.Instance.LoadInternationalTeamImage(team, badge);
        Show(ClubTheme.Of(first, second), badge, CountryData.GetName(team.AssociationID), Ground(team.StadiumID), team.Squad);
    }

    private static string Ground(int id) => $"{StadiumData.GetName(id)}, {StadiumData.GetSizeOrig(id).ToString("N0", AppState.Culture)} seats";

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
        players.Items = squad.playerData
            .OrderBy(player => Helpers.GetPlayerBasicPosition(player.Position)).ThenByDescending(player => player.CacheRating)
            .Select(PlayerViews.Of)
            .ToArray();
    }
}
