using Avalonia;
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>A player beside another: what both can do, what they cost and what they have done. The other is one of the user's squad or shortlist, or anybody whom he finds by name.</summary>
[Screen(Constants.PLAYER_COMPARE_SCREEN, IsAboutOne = true)]
public sealed class ComparePage : GamePage
{
    private const int FewestLetters = 3,
        MostFound = 100;

    private string name = "";
    private int other;

    public override object? Choice
    {
        get => (other, name);
        set => (other, name) = value is (int id, string words) ? (id, words) : (0, "");
    }

    /// <summary>Whom the user can put beside a player: men for the same places, those of his squad first.</summary>
    public static List<PlayerData> Rivals(PlayerData player)
    {
        var own =
            Shell.Mode == GameMode.International
                ? Game.GetInstance().CurrentManagedInternationalTeam?.Squad.playerData ?? []
                : Game.CurrentUserClubData?.squad.playerData.FindAll(member => member.GetFirstTeam()) ?? [];
        return
        [
            .. own.OrderByDescending(member => member.DisplayRating)
                .Concat(TransferLists.ShortList())
                .DistinctBy(member => member.Id)
                .Where(member => member.Id != player.Id && (member.Position & player.Position) != 0),
        ];
    }

    protected override void OnOpened() => (other, name) = ((Subject as PlayerPair)?.Second ?? 0, "");

    protected override Control Draw(bool compact)
    {
        var players = Game.GetInstance().g_PlayerData;
        if (!players.TryGetValue((Subject as PlayerPair)?.First ?? Subject as int? ?? 0, out var player))
            return new EmptyNote { Title = Translation.GetText("no-players") };
        var found = Found(player);
        var second = players.GetValueOrDefault(other) ?? found.FirstOrDefault();
        Control comparison =
            second == null
                ? new Border
                {
                    Classes = { "panel" },
                    Child = new EmptyNote
                    {
                        Title = Translation.GetText("nobody-to-compare"),
                        Advice = Translation.GetText("nobody-to-compare-advice"),
                    },
                }
                : new PlayerComparison(player, second, compact);
        Grid.SetColumn(comparison, 1);
        return new Grid
        {
            ColumnDefinitions = new ColumnDefinitions(compact ? "320,*" : "400,*"),
            ColumnSpacing = FrameSizes.Of(compact).Gap,
            Children = { Others(player, found, second), comparison },
        };
    }

    private List<PlayerData> Found(PlayerData player) =>
        name.Length < FewestLetters
            ? Rivals(player)
            : PlayerSearch.SearchByName(name).Where(man => man.Id != player.Id).Take(MostFound).ToList();

    private Border Others(PlayerData player, List<PlayerData> found, PlayerData? chosen)
    {
        var field = new TextBox
        {
            Text = name,
            PlaceholderText = Translation.GetText("compare-with-name"),
            Margin = new Thickness(12),
            [DockPanel.DockProperty] = Dock.Top,
        }.Id("Name");
        AutomationProperties.SetName(field, Translation.GetText("compare-with-name"));
        field.KeyDown += (_, press) =>
        {
            if (press.Key != Avalonia.Input.Key.Enter)
                return;
            press.Handled = true;
            name = field.Text?.Trim() ?? "";
            Redraw();
        };
        var table = new PlayerTable([PlayerColumns.Position, PlayerColumns.Name, PlayerColumns.Rating with { IsFixed = true }])
        {
            Items = found.ConvertAll(PlayerViews.Briefly),
            IsDense = true,
            IsOwn = man => man.Id == chosen?.Id,
        };
        table.OnRowPress<PlayerView>(man =>
        {
            other = man.Id;
            Redraw();
        });
        // The list follows each letter; Enter compares with the first on it.
        field.TextChanged += (_, _) =>
        {
            if (field.Text?.Trim() is not { } typed || typed == name)
                return;
            name = typed;
            Hub.Look(() => table.Items = Found(player).ConvertAll(PlayerViews.Briefly));
        };
        return new Border
        {
            Classes = { "panel" },
            Child = new DockPanel { Children = { field, table } },
        };
    }
}
