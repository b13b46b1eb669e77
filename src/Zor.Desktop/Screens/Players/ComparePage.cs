using Avalonia;
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>
/// Compares two players: their abilities, prices and careers. The second is from the user's squad or shortlist, or found by name.
/// </summary>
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

    /// <summary>
    /// The players that the user can choose for a comparison. They play in the same positions, and those of his squad come first.
    /// </summary>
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
        Helpers.LengthOfName(name) < FewestLetters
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
            (other, name) = (0, field.Text?.Trim() ?? "");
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
        // The list changes with each letter, and Enter compares with its first player.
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
