using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>The players of another club: first team, reserves and those it has lent out, with what the user may know of them.</summary>
public sealed class ClubSquadView : Border
{
    /// <summary>The columns don't show how the ratings of other clubs' players will develop: only scouts find that out.</summary>
    private static readonly (TextKey Name, IReadOnlyList<Column<PlayerView>> Columns)[] Contents =
    [
        (
            "general",
            [
                PlayerColumns.Number,
                PlayerColumns.Position,
                PlayerColumns.Face,
                PlayerColumns.NameAndTags,
                PlayerColumns.Nation,
                PlayerColumns.Age,
                PlayerColumns.Rating,
                PlayerColumns.Condition,
                PlayerColumns.Morale,
                PlayerColumns.Average,
                PlayerColumns.Value,
                PlayerColumns.Wage,
            ]
        ),
        ("stats", PlayerColumns.Season),
        ("contract", PlayerColumns.Contracts),
        ("attr-type-technical", AttributeColumns.Technical),
        ("attr-type-physical", AttributeColumns.Physical),
        ("mental", AttributeColumns.Mental),
    ];

    private readonly Club club;
    private readonly Decorator table = new();
    private readonly TextBlock count = new() { Classes = { "t2", "name" }, VerticalAlignment = VerticalAlignment.Center };
    private SquadTab tab = UI.GetInstance().SquadTab;
    private int content;

    public ClubSquadView(Club club)
    {
        this.club = club;
        Classes.Add("panel");
        var tabs = new Tabs
        {
            Classes = { "segments" },
            VerticalAlignment = VerticalAlignment.Center,
            ItemsSource = new[]
            {
                Translation.GetText("first-team"),
                Translation.GetText("reserve-team"),
                Translation.GetText("loaned-out"),
            },
            SelectedIndex = (int)tab,
        }.Id("SquadButtons");
        tabs.SelectionChanged += (_, _) =>
        {
            tab = (SquadTab)Math.Max(0, tabs.SelectedIndex);
            UI.GetInstance().Look(Fill);
        };
        var options = new OptionsBar { VerticalAlignment = VerticalAlignment.Center, [DockPanel.DockProperty] = Dock.Right }.Id(
            "SquadOptions"
        );
        options.Add(
            Translation.GetText("squad-columns"),
            Contents.Select(entry => new ChoiceView(Translation.GetText(entry.Name), Icon: "ViewGridOutline")),
            choice =>
            {
                content = choice;
                UI.GetInstance().Look(Fill);
            },
            content
        );
        Child = new DockPanel
        {
            Children =
            {
                new DockPanel
                {
                    Height = 56,
                    Margin = new Thickness(16, 0),
                    HorizontalSpacing = 12,
                    Children = { tabs, options, count },
                    [DockPanel.DockProperty] = Dock.Top,
                },
                table,
            },
        };
        Fill();
    }

    /// <summary>Shows why a player cannot play, which is public. Other tags would reveal what his club keeps to itself.</summary>
    private static PlayerView View(PlayerData player) => PlayerViews.OfSquad(player) with { Tags = PlayerTags.Absence(player) };

    private void Fill()
    {
        var players = SquadList.PlayersOf(club, tab);
        count.Text = SquadList.Count(tab, players.Count);
        var list = new PlayerTable(Contents[content].Columns) { Items = players.ConvertAll(View), IsDense = true };
        list.NoData.Title = Translation.GetText("no-players");
        list.OnRowPress<PlayerView>(player => UI.GetInstance().ChangeScreen(Constants.PLAYER_PROFILE_SCREEN, player.Id, forceRedraw: true));
        table.Child = list;
    }
}
