using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>Compares two players: their abilities, prices and careers. The second is from the user's squad.</summary>
[Screen(Constants.PLAYER_COMPARE_SCREEN, IsAboutOne = true)]
public sealed class ComparePage : GamePage
{
    private int other;

    public override object? Choice
    {
        get => other;
        set => other = value as int? ?? 0;
    }

    /// <summary>The players of the user's squad whom he can choose for a comparison: those who play in the same positions.</summary>
    public static List<PlayerData> Rivals(PlayerData player)
    {
        var own =
            Shell.Mode == GameMode.International
                ? Game.GetInstance().CurrentManagedInternationalTeam?.Squad.playerData ?? []
                : Game.CurrentUserClubData?.squad.playerData.FindAll(member => member.GetFirstTeam()) ?? [];
        return
        [
            .. own.OrderByDescending(member => member.DisplayRating)
                .Where(member => member.Id != player.Id && (member.Position & player.Position) != 0),
        ];
    }

    protected override void OnOpened() => other = 0;

    protected override Control Draw(bool compact)
    {
        var players = Game.GetInstance().g_PlayerData;
        if (!players.TryGetValue(Subject as int? ?? 0, out var player))
            return new EmptyNote { Title = Translation.GetText("no-players") };
        var rivals = Rivals(player);
        var second = players.GetValueOrDefault(other) ?? rivals.FirstOrDefault();
        Control comparison =
            second == null
                ? new Border
                {
                    Classes = { "panel" },
                    Child = new EmptyNote
                    {
                        Title = Translation.GetText(
                            Shell.Mode == GameMode.Club && Game.CurrentUserClubData == null
                                ? "you-are-currently-unemployed"
                                : "nobody-to-compare"
                        ),
                    },
                }
                : new PlayerComparison(player, second, compact);
        Grid.SetColumn(comparison, 1);
        return new Grid
        {
            ColumnDefinitions = new ColumnDefinitions(compact ? "320,*" : "400,*"),
            ColumnSpacing = FrameSizes.Of(compact).Gap,
            Children = { Others(rivals, second), comparison },
        };
    }

    private Border Others(List<PlayerData> rivals, PlayerData? chosen)
    {
        var table = new PlayerTable([PlayerColumns.Position, PlayerColumns.Name, PlayerColumns.Rating with { IsFixed = true }])
        {
            Items = rivals.ConvertAll(PlayerViews.Briefly),
            IsDense = true,
            IsOwn = man => man.Id == chosen?.Id,
        };
        table.OnRowPress<PlayerView>(man =>
        {
            other = man.Id;
            Redraw();
        });
        return new Border { Classes = { "panel" }, Child = table };
    }
}
