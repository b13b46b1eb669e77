using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>The squad of the user's national team. He calls up players here or removes them.</summary>
public sealed class CountrySquadView : Decorator
{
    private const int FewestLetters = 2,
        MostShown = 100;

    private readonly ManagedAssociation country;
    private readonly InternationalTeam team;
    private readonly CountrySearch wishes;
    private readonly bool compact;
    private Decorator head = new(),
        figures = new(),
        judgement = new();
    private PlayerTable list = new();

    public CountrySquadView(ManagedAssociation country, CountrySearch wishes, bool compact)
    {
        (this.country, this.wishes, this.compact) = (country, wishes, compact);
        team = country.Data!;
        Draw();
    }

    private static UI Hub => UI.GetInstance();

    private static bool IsNamed => InternationalController.Instance.IsSquadSelectionLocked();

    private void Draw()
    {
        (head, figures, judgement) = (new() { [DockPanel.DockProperty] = Dock.Top }, new() { [DockPanel.DockProperty] = Dock.Top }, new());
        list = wishes.IsOpen ? Others() : Called();
        var squad = new Border
        {
            Classes = { "panel" },
            Child = new DockPanel { Children = { head, figures, list } },
        };
        Control side = wishes.IsOpen ? new SearchFilters(wishes.Players, compact, Find, Reset, isForCountry: true) : judgement;
        Grid.SetColumn(squad, wishes.IsOpen ? 1 : 0);
        Grid.SetColumn(side, wishes.IsOpen ? 0 : 1);
        int width = compact ? 300 : 344;
        Child = new Grid
        {
            ColumnDefinitions = new ColumnDefinitions(wishes.IsOpen ? $"{width},*" : $"*,{width}"),
            ColumnSpacing = FrameSizes.Of(compact).Gap,
            Children = { squad, side },
        };
        Refill();
    }

    /// <summary>Updates the page after the squad has changed. The list keeps its order and its scroll position.</summary>
    private void Refill()
    {
        head.Child = Head();
        figures.Child = wishes.IsOpen
            ? null
            : new FigureStrip(ClubOverview.SquadFigures(team.Squad.playerData)) { Margin = new Thickness(16, 0, 16, compact ? 4 : 12) };
        judgement.Child = Judgement();
        list.Items = wishes.IsOpen ? Free() : SquadList.SortSquadByPosAndRating(team.Squad.playerData).ConvertAll(PlayerViews.OfCountry);
    }

    private DockPanel Head()
    {
        var lists = new Tabs
        {
            Classes = { "segments" },
            VerticalAlignment = VerticalAlignment.Center,
            ItemsSource = new[]
            {
                Translation.GetText("int-squad-count", ("Number", $"{team.Squad.Count}"), ("Most", $"{InternationalTeam.MaxSquadSize}")),
                Translation.GetText("int-add-players"),
            },
            SelectedIndex = wishes.IsOpen ? 1 : 0,
        }.Id("SquadLists");
        lists.SelectionChanged += (_, _) =>
            Hub.Look(() =>
            {
                wishes.IsOpen = lists.SelectedIndex == 1;
                if (wishes.IsOpen && wishes.Found == null)
                    Search();
                Draw();
            });
        var head = new DockPanel
        {
            Height = 64,
            Margin = new Thickness(16, 0),
            HorizontalSpacing = 12,
            Children = { lists },
        };
        if (!wishes.IsOpen)
            return head;
        var name = new TextBox
        {
            PlaceholderText = Translation.GetText("int-search-name"),
            Text = wishes.Words,
            Width = compact ? 170 : 260,
            VerticalAlignment = VerticalAlignment.Center,
            [DockPanel.DockProperty] = Dock.Right,
        }.Id("QuickSearch");
        name.TextChanged += (_, _) =>
        {
            if (name.Text?.Trim() is { } words && words != wishes.Words)
                Hub.Look(() => FindByName(words));
        };
        var all = new Switch
        {
            IsChecked = wishes.ShowsCalled,
            VerticalAlignment = VerticalAlignment.Center,
            [DockPanel.DockProperty] = Dock.Right,
        }.Id("IncludeSelected");
        string words = Translation.GetText("int-include-called");
        Avalonia.Automation.AutomationProperties.SetName(all, words);
        all.IsCheckedChanged += (_, _) =>
            Hub.Look(() =>
            {
                wishes.ShowsCalled = all.IsChecked == true;
                Refill();
            });
        var label = new Snug
        {
            Child = Pose.Text(words, "small", "t2"),
            VerticalAlignment = VerticalAlignment.Center,
            HorizontalAlignment = HorizontalAlignment.Right,
        };
        ToolTip.SetTip(all, words);
        head.Children.AddRange([name, all, label]);
        return head;
    }

    private PlayerTable Called()
    {
        var careers = new Dictionary<int, List<StatContainer>>();
        return Table([
            PlayerColumns.Position,
            PlayerColumns.Face,
            PlayerColumns.NameAndTags,
            PlayerColumns.Club.Ranked(1),
            PlayerColumns.Age,
            PlayerColumns.Rating,
            PlayerColumns.Condition,
            PlayerColumns.Morale.Ranked(3),
            PlayerColumns.Chemistry,
            Total("Caps", "int-tournament-matches", entry => entry.TotalAppearances) with
            {
                Width = 104,
                Priority = 3,
            },
            Total("Goals", "Squad-GoalsScored", entry => entry.GetStat(StatType.Goal)),
            .. Changes(),
        ]);

        // A column with the sum of a figure over the player's whole career in the national team.
        Column<PlayerView> Total(string id, TextKey heading, Func<StatContainer, int> figure) =>
            Columns.Number<PlayerView>(id, heading, 56, player => CareerOf(player.Id).Sum(figure), 2);

        List<StatContainer> CareerOf(int player) =>
            careers.TryGetValue(player, out var career)
                ? career
                : careers[player] = InternationalTeam.CapsOf(Game.playerData(player)).ToList();
    }

    /// <summary>The column that calls players up or removes them; none while the squad is confirmed and cannot change.</summary>
    private IEnumerable<Column<PlayerView>> Changes() => IsNamed ? [] : [CallUpColumn.Of(team, Refill)];

    private PlayerTable Others()
    {
        var table = Table([
            PlayerColumns.Position,
            PlayerColumns.Face.Ranked(4),
            PlayerColumns.Name,
            PlayerColumns.Club.Ranked(1),
            PlayerColumns.Age,
            PlayerColumns.Rating,
            PlayerColumns.Played.Ranked(3),
            PlayerColumns.Goals.Ranked(4),
            PlayerColumns.Average.Ranked(2),
            PlayerColumns.Condition.Ranked(3),
            .. Changes(),
        ]);
        table.NoData.Title = Translation.GetText("gn-No-Results");
        table.NoData.Advice = Translation.GetText("int-no-results-advice");
        return table;
    }

    private List<PlayerView> Free() =>
        (wishes.Found ?? [])
            .Where(player => wishes.ShowsCalled || !team.Squad.players.Contains(player.Id))
            .OrderByDescending(player => player.DisplayRating)
            .Take(MostShown)
            .Select(player => PlayerViews.OfCountry(player).WithSeason(player))
            .ToList();

    private static PlayerTable Table(IReadOnlyList<Column<PlayerView>> columns)
    {
        var table = new PlayerTable(columns) { IsDense = true };
        table.OnRowPress<PlayerView>(player => Hub.ChangeScreen(Constants.PLAYER_PROFILE_SCREEN, player.Id, forceRedraw: true));
        return table;
    }

    /// <summary>
    /// What is wrong with the squad, the button that chooses one automatically, and the button that confirms it when that is due.
    /// </summary>
    private Border Judgement()
    {
        var title = Pose.Text(Translation.GetText("int-squadselect-concern"), "panelTitle");
        title.Margin = new Thickness(16, 14, 16, 8);
        DockPanel.SetDock(title, Dock.Top);
        var pick = Wide(
            Pose.Button(
                    Translation.GetText("auto-pick"),
                    () =>
                        Hub.WhenFree(() =>
                        {
                            if (!IsNamed)
                                InternationalController.Instance.AutoPickSquad();
                            Refill();
                        })
                )
                .Id("AutoPick")
        );
        var name = Wide(
            Pose.Button(Translation.GetText("int-name-squad"), () => Hub.Look(InternationalSquadSelectionModal.Open), "primary")
                .Id("NameSquad")
        );
        name.IsVisible = country.RequiresSquadSelection;
        var foot = IsNamed
            ? Pose.Column(8, Pose.Text(NationTexts.Reason(SquadErrorCode.SquadSelectionLocked), "t2", "wrap"))
            : Pose.Column(8, pick, name);
        foot.Margin = new Thickness(16);
        DockPanel.SetDock(foot, Dock.Bottom);
        return new Border
        {
            Classes = { "panel" },
            ClipToBounds = true,
            Child = new DockPanel { Children = { title, foot, new SquadIssues(country) } },
        };

        static Button Wide(Button button)
        {
            button.HorizontalAlignment = HorizontalAlignment.Stretch;
            return button;
        }
    }

    private void Find() =>
        Hub.Look(() =>
        {
            Search();
            Refill();
        });

    private void Search()
    {
        wishes.Words = "";
        wishes.Players.natID = team.AssociationID;
        wishes.Found = wishes.Players.Search();
    }

    /// <summary>Clears the search and draws the whole page, because the filters change too.</summary>
    private void Reset() =>
        Hub.Look(() =>
        {
            wishes.Players.Reset();
            Search();
            Draw();
        });

    /// <summary>Searches by name with each letter. With an empty name, the filters apply again.</summary>
    private void FindByName(string name)
    {
        if (name == "")
            Search();
        else if (name.Length >= FewestLetters)
            wishes.Found = PlayerSearch.SearchByName(name).FindAll(player => player.CountryDataID == team.AssociationID);
        wishes.Words = name;
        list.Items = Free();
    }
}
