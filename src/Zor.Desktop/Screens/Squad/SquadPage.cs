using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>The user's squad as a table, and beside it the chosen player and how strong each line is.</summary>
[Screen(Constants.SQUAD_LIST_SCREEN, IsOfOwnClub = true)]
public sealed class SquadPage : GamePage
{
    private static readonly (TextKey Name, string Icon, IReadOnlyList<Column<PlayerView>> Columns)[] Contents =
    [
        ("general", "ViewGridOutline", PlayerColumns.Squad),
        ("stats", "ChartBar", PlayerColumns.Season),
        ("contract", "FileSign", PlayerColumns.Contracts),
        ("attr-type-technical", "Soccer", AttributeColumns.Technical),
        ("attr-type-physical", "RunFast", AttributeColumns.Physical),
        ("mental", "HeadCogOutline", AttributeColumns.Mental),
    ];

    private static readonly (TextKey Name, string Icon, BasicPosition? Line)[] Lines =
    [
        ("all-positions", "FilterOutline", null),
        ("goalkeepers", "HandBackRightOutline", BasicPosition.Keeper),
        ("tactics-defenders", "ShieldOutline", BasicPosition.Defender),
        ("tactics-midfielders", "SwapHorizontal", BasicPosition.Midfielder),
        ("tactics-forwards", "BullseyeArrow", BasicPosition.Forward),
    ];

    private readonly Decorator peek = new();

    // The tables are kept while the user is on the page, so that they have the same order and the same chosen row when it is drawn anew.
    private readonly Dictionary<IReadOnlyList<Column<PlayerView>>, PlayerTable> tables = [];
    private int content;
    private int line;
    private int chosen;

    private static SquadTab Tab
    {
        get => Hub.SquadTab;
        set => Hub.SquadTab = value;
    }

    /// <summary>When only goalkeepers are listed, their special attributes are shown.</summary>
    private IReadOnlyList<Column<PlayerView>> ShownColumns =>
        Contents[content].Columns is var columns && columns == AttributeColumns.Technical && Lines[line].Line == BasicPosition.Keeper
            ? AttributeColumns.Keeping
            : columns;

    public override object? Choice
    {
        get => (Tab, line, chosen);
        set
        {
            if (value is (SquadTab list, int part, int player))
                (Tab, line, chosen) = (list, part, player);
        }
    }

    /// <summary>If the page is opened for a player, it shows the list in which he stands.</summary>
    protected override void OnOpened()
    {
        content = 0;
        tables.Clear();
        if (Subject is int player && Game.CurrentUserClubData is { } club && SquadList.TabOf(club, player) is { } list)
            (Tab, line, chosen) = (list, 0, player);
    }

    protected override Control Draw(bool compact)
    {
        var sizes = FrameSizes.Of(compact);
        var club = Game.CurrentUserClubData!;
        var squad = SquadList.PlayersOf(club, Tab);
        var shown = squad
            .FindAll(player => Lines[line].Line is not { } wanted || SquadReportData.LineOf(player) == wanted)
            .ConvertAll(PlayerViews.OfSquad);
        // All players of that list are on loan, so the note would only take the room of their names.
        if (Tab == SquadTab.LoanedOut)
            shown = shown.ConvertAll(player => player with { Tags = [.. player.Tags.Where(tag => tag.Status != PlayerStatus.OnLoan)] });
        var table = Table();
        // When the chosen player has left the list, the next one is chosen, so that the same button can move him too.
        var heir = table.HeirOf(player => player.Id == chosen, player => shown.Exists(other => other.Id == player.Id));
        table.Items = shown;
        var first =
            shown.Find(player => player.Id == chosen)
            ?? shown.Find(player => player.Id == heir?.Id)
            ?? shown.MaxBy(player => player.Rating);
        table.Selected = first;
        Peek(first?.Id ?? 0);

        var head = Head(squad.Count);
        (peek.Parent as Panel)?.Children.Remove(peek);
        var side = new DockPanel { VerticalSpacing = sizes.Gap };
        if (compact)
        {
            side.Children.Add(peek);
        }
        else
        {
            DockPanel.SetDock(peek, Dock.Top);
            side.Children.AddRange([peek, new LineStrengthPanel(club.squad.playerData)]);
        }
        return new TableWithSide(head, table, side, compact);
    }

    private PlayerTable Table()
    {
        if (!tables.TryGetValue(ShownColumns, out var table))
        {
            tables[ShownColumns] = table = new PlayerTable(ShownColumns);
            table.Chosen += player =>
            {
                if (player != null && player.Id != chosen)
                    Peek(player.Id);
            };
            table.Opened += player => Hub.ChangeScreen(Constants.PLAYER_PROFILE_SCREEN, player.Id);
        }
        (table.Parent as Panel)?.Children.Remove(table);
        table.IsDense = true;
        return table;
    }

    private DockPanel Head(int players)
    {
        var tabs = new Tabs
        {
            Classes = { "segments" },
            VerticalAlignment = VerticalAlignment.Center,
            Items =
            {
                new Tab { Content = Translation.GetText("first-team") },
                new Tab { Content = Translation.GetText("reserve-team") },
                new Tab { Content = Translation.GetText("loaned-out") },
            },
            SelectedIndex = (int)Tab,
        }.Id("SquadButtons");
        tabs.SelectionChanged += (_, _) =>
        {
            if (tabs.SelectedIndex < 0 || tabs.SelectedIndex == (int)Tab)
                return;
            Tab = (SquadTab)tabs.SelectedIndex;
            Redraw();
        };
        var options = new OptionsBar { VerticalAlignment = VerticalAlignment.Center, [DockPanel.DockProperty] = Dock.Right }.Id(
            "SquadOptions"
        );
        options.Add(
            Translation.GetText("squad-columns"),
            Contents.Select(entry => new ChoiceView(Translation.GetText(entry.Name), Icon: entry.Icon)),
            choice =>
            {
                content = choice;
                Redraw();
            },
            content
        );
        options.Add(
            Translation.GetText("position"),
            Lines.Select(entry => new ChoiceView(Translation.GetText(entry.Name), Icon: entry.Icon)),
            choice =>
            {
                line = choice;
                Redraw();
            },
            line
        );
        return new DockPanel
        {
            Height = 64,
            Margin = new Thickness(16, 0),
            HorizontalSpacing = 12,
            Children =
            {
                tabs,
                options,
                new TextBlock
                {
                    Classes = { "t2", "name" },
                    Text = SquadList.Count(Tab, players),
                    VerticalAlignment = VerticalAlignment.Center,
                },
            },
        };
    }

    private void Peek(int player)
    {
        chosen = player;
        peek.Child = player == 0 ? null : new PlayerPeek(Hub, Game.playerData(player), Stage.GetCompact(this), Redraw);
    }
}
