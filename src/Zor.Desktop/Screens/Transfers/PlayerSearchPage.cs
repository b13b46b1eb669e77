using Avalonia;
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Input;
using Avalonia.Layout;
using Avalonia.VisualTree;

namespace Zor.Desktop;

/// <summary>Finds players by their name, their abilities or their price, or on the lists of available ones.</summary>
[Screen(Constants.TRANSFER_PLAYER_SEARCH_SCREEN), Screen(Constants.SEARCH_SCREEN)]
public sealed class PlayerSearchPage : GamePage
{
    private const int MostShown = 30,
        FewestLetters = 2;

    /// <summary>
    /// How many seconds of each frame a search may take, so that the window still reacts, and after how many seconds a sign appears.
    /// </summary>
    private const double Slice = .008,
        Noticeable = .2;

    private PlayerSearch search = new();

    /// <summary>
    /// Empty filters, shown after a search by name, which ignores them. The user's own filters come back with the next list.
    /// </summary>
    private PlayerSearch besideName = new();
    private SearchTab tab;
    private string words = "";
    private List<PlayerData> found = [];
    private List<FoundTeam> teams = [];
    private Routine? searching;
    private SearchFilters? filters;

    public bool IsSearching => searching?.IsRunning == true;

    private bool IsFoundByName => tab == SearchTab.Found && words != "";

    public override object? Choice
    {
        get => (tab, words, found, teams);
        set
        {
            // The earlier results are shown again without a new search.
            searching?.Stop();
            if (value is (SearchTab list, string name, List<PlayerData> players, List<FoundTeam> sides))
                (tab, words, found, teams) = (list, name, players, sides);
        }
    }

    protected override void OnOpened()
    {
        searching?.Stop();
        if (Subject is string name)
        {
            (found, teams, words, tab) = ([], [], name, SearchTab.Found);
            FindByName(name);
        }
        else if (Subject is bool isForSale)
            tab = isForSale ? SearchTab.ForSale : SearchTab.ForLoan;
    }

    protected override void LetGo() => filters = null;

    protected override Control Draw(bool compact)
    {
        double gap = FrameSizes.Of(compact).Gap;
        var listed = tab switch
        {
            SearchTab.ForSale => TransferLists.TransferList(),
            SearchTab.ForLoan => TransferLists.LoanList(search),
            SearchTab.FreeAgents => TransferLists.FreeAgents(search),
            SearchTab.Shortlist => TransferLists.ShortList(),
            // The results are sorted by value. In reverse, the cheaper of two equally good players comes first. A name has no filters that could
            // lead to those who are left out, so everybody who has it is listed.
            _ => [.. (words == "" ? found.Take(MostShown) : found).Reverse()],
        };
        var players = tab switch
        {
            SearchTab.ForSale or SearchTab.FreeAgents => Wanted(listed),
            _ => listed,
        };
        var table = new PlayerTable(tab == SearchTab.FreeAgents ? PlayerColumns.FreeAgents : PlayerColumns.Search)
        {
            Items = players.ConvertAll(View),
            IsDense = true,
        }.Id($"{tab} {words}");
        bool isByName = tab == SearchTab.Found && words != "",
            isFiltered =
                tab == SearchTab.Found
                || listed.Count > players.Count
                || tab != SearchTab.Shortlist && (search.interestedOnly || search.selectedPositions.Count > 0);
        table.NoData.Title = Translation.GetText(
            IsSearching ? "search-runs"
            : isByName ? "nobody-of-this-name"
            : isFiltered ? "gn-No-Results"
            : "nobody-on-this-list"
        );
        table.NoData.Advice = Translation.GetText(
            isByName ? "name-advice"
            : isFiltered ? "no-results-advice"
            : tab == SearchTab.Shortlist ? "shortlist-advice"
            : "list-advice"
        );
        // The list of free agents begins with those who would join, so it keeps its order.
        if (tab != SearchTab.FreeAgents)
            table.SortBy("RatingHexagon", falling: true);
        table.OnRowPress<PlayerView>(player => Hub.ChangeScreen(Constants.PLAYER_PROFILE_SCREEN, player.Id, forceRedraw: true));
        var main = new DockPanel { Children = { Head(compact, players.Count), table } };
        if (tab == SearchTab.Found && found.Count > players.Count)
            main.Children.Insert(1, MostValuable(players.Count));
        bool hasClubs = tab == SearchTab.Found && teams.Count > 0;
        var page = new Grid
        {
            ColumnDefinitions = new ColumnDefinitions(
                compact ? "300,*"
                : hasClubs ? "344,*,400"
                : "344,*"
            ),
            ColumnSpacing = gap,
        };
        var wishes = new SearchFilters(IsFoundByName ? besideName : search, compact, Find, Reset);
        wishes.ListChanged += () =>
        {
            if (tab is SearchTab.ForSale or SearchTab.ForLoan or SearchTab.FreeAgents)
                Redraw();
        };
        if (filters != null)
            wishes.StandWhere(filters);
        filters = wishes;
        var lists = new Grid { RowDefinitions = new RowDefinitions("*,Auto"), Children = { main } };
        page.Children.Add(wishes);
        page.Children.Add(
            new Border
            {
                Classes = { "panel" },
                Child = lists,
                [Grid.ColumnProperty] = 1,
            }
        );
        if (hasClubs)
        {
            var list = new ClubResults(teams, isNarrow: !compact);
            if (compact)
            {
                // Behind the players, as in a wide window, so that each list keeps its own order when the window is resized.
                list.Height = 176;
                Grid.SetRow(list, 1);
                lists.Children.Add(list);
            }
            else
            {
                Grid.SetColumn(list, 2);
                page.Children.Add(list);
            }
        }
        return page;
    }

    /// <summary>The players of a list who play where the user looks for somebody, and who would join him if he asks for that.</summary>
    private List<PlayerData> Wanted(List<PlayerData> players) =>
        players.FindAll(player => search.HasPositions(player) && (!search.interestedOnly || TransferLists.WouldJoin(player)));

    /// <summary>
    /// A note that only the most valuable players are listed. The table begins with the best ones, so they would seem to be the best of
    /// all.
    /// </summary>
    private TextBlock MostValuable(int shown)
    {
        var note = Pose.Text(
            Translation.GetText(
                "found-most-valuable",
                ("Shown", shown.ToString(AppState.Culture)),
                ("Number", found.Count.ToString("N0", AppState.Culture))
            ),
            "small",
            "t2",
            "name"
        );
        note.Margin = new Thickness(16, 8);
        DockPanel.SetDock(note, Dock.Bottom);
        return note;
    }

    private static PlayerView View(PlayerData player) =>
        PlayerViews.Briefly(player) with
        {
            ContractEnd = player.HasClub ? player.Contract.ExpiryDate : null,
            Answer = player.IsFreeAgent ? AnswerOf(player) : null,
        };

    private static TextKey AnswerOf(PlayerData player) => TransferLists.WouldJoin(player) ? "yes" : "no";

    private DockPanel Head(bool compact, int shown)
    {
        List<TextKey> names = ["transfer-listed", "for-loan", "free-agents", "short-list"];
        if (tab == SearchTab.Found || found.Count + teams.Count > 0)
            names.Add("found");
        var lists = new Tabs
        {
            Classes = { "segments" },
            VerticalAlignment = VerticalAlignment.Center,
            ItemsSource = names.Select(key => Translation.GetText(key)).ToArray(),
            SelectedIndex = (int)tab,
        }.Id("Lists");
        lists.SelectionChanged += (_, _) =>
        {
            if (lists.SelectedIndex < 0 || lists.SelectedIndex == (int)tab)
                return;
            tab = (SearchTab)lists.SelectedIndex;
            Redraw();
        };
        var field = new TextBox
        {
            PlaceholderText = Translation.GetText("search-club-player"),
            Text = words,
            Width = compact ? 200 : 280,
            HorizontalAlignment = HorizontalAlignment.Right,
            VerticalAlignment = VerticalAlignment.Center,
            [DockPanel.DockProperty] = Dock.Right,
        }.Id("QuickSearch");
        field.KeyDown += (_, e) =>
        {
            if (e.Key != Key.Enter)
                return;
            e.Handled = true;
            Hub.Look(() => FindByName(field.Text ?? ""));
        };
        string count =
            tab == SearchTab.Found && found.Count > shown
                ? Translation.GetText(
                    "players-of-all",
                    ("Shown", shown.ToString(AppState.Culture)),
                    ("Number", found.Count.ToString("N0", AppState.Culture))
                )
                : Counted.Players(shown);
        var byClub = new Button
        {
            Classes = { "icon" },
            Content = new GameIcon { Icon = "ShieldSearch", Size = 20 },
            VerticalAlignment = VerticalAlignment.Center,
            [DockPanel.DockProperty] = Dock.Right,
        }.Id("SearchClub");
        AutomationProperties.SetName(byClub, Translation.GetText("search-club"));
        ToolTip.SetTip(byClub, Translation.GetText("search-club"));
        Hub.Link(byClub, Constants.CLUB_SEARCH_SCREEN, hides: true);
        var head = new DockPanel
        {
            Height = 64,
            Margin = new Thickness(16, 0),
            HorizontalSpacing = 12,
            Children = { byClub, field, lists },
            [DockPanel.DockProperty] = Dock.Top,
        };
        if (!compact && !(tab == SearchTab.Found && teams.Count > 0))
            head.Children.Add(
                new TextBlock
                {
                    Classes = { "t2", "name" },
                    Text = count,
                    VerticalAlignment = VerticalAlignment.Center,
                }
            );
        return head;
    }

    private void Find() =>
        Hub.Look(() =>
        {
            if (IsFoundByName && besideName.HasWishes)
                (search, besideName) = (besideName, search);
            else if (IsFoundByName || !search.HasWishes)
            {
                Helpers.ShowToast(Translation.GetText("search-n-options"), ToastKind.Bad);
                return;
            }
            Begin(search.Weigh(), "", []);
        });

    /// <param name="named">The clubs and national teams that were found by the same name.</param>
    private void Begin(IEnumerable<PlayerData?> everybody, string name, List<FoundTeam> named)
    {
        searching?.Stop();
        searching = Routines.Current.Start(Search(everybody, name, named), this);
    }

    /// <summary>
    /// Checks all players, a few in each frame. It pauses while days pass and then starts again, because players may have come or gone.
    /// </summary>
    private IEnumerable<Wait> Search(IEnumerable<PlayerData?> everybody, string name, List<FoundTeam> named)
    {
        List<PlayerData> fitting = [];
        var players = everybody.GetEnumerator();
        double begun = Routines.Current.RealTime;
        for (bool isOver = false, hasSign = false; !isOver; )
        {
            if (Hub.IsBusy)
            {
                while (Hub.IsBusy)
                    yield return Wait.NextFrame;
                fitting.Clear();
                players = everybody.GetEnumerator();
                // The page has been drawn again without the sign.
                hasSign = false;
            }
            Hub.Look(() => isOver = !Go());
            if (isOver)
                break;
            if (!hasSign && Routines.Current.RealTime - begun > Noticeable)
            {
                hasSign = true;
                ShowSign();
            }
            yield return Wait.NextFrame;
        }
        (found, teams, words, tab) = (PlayerSearch.ByValue(fitting), named, name, SearchTab.Found);
        searching = null;
        if (this.IsAttachedToVisualTree())
            Redraw();
        // After a search by name the results take the focus, so that the user can go on with the keyboard.
        if (name != "" && TopLevel.GetTopLevel(this)?.FocusManager?.GetFocusedElement() is null or TextBox)
            this.GetVisualDescendants()
                .OfType<Table>()
                .OrderBy(table => table is not PlayerTable)
                .FirstOrDefault(table => table.Items.Count > 0)
                ?.FocusFirst();

        bool Go()
        {
            var clock = System.Diagnostics.Stopwatch.StartNew();
            while (clock.Elapsed.TotalSeconds < Slice)
            {
                if (!players.MoveNext())
                    return false;
                if (players.Current is { } player)
                    fitting.Add(player);
            }
            return true;
        }
    }

    /// <summary>Covers the page while a search runs, with a button that cancels it.</summary>
    private void ShowSign() =>
        Children.Add(
            new Border
            {
                Background = Paint.Dim,
                Child = new Border
                {
                    Classes = { "panel", "padded" },
                    HorizontalAlignment = HorizontalAlignment.Center,
                    VerticalAlignment = VerticalAlignment.Center,
                    Child = Pose.Column(
                        16,
                        new LoadSpinner
                        {
                            Width = 40,
                            Height = 40,
                            HorizontalAlignment = HorizontalAlignment.Center,
                        },
                        Pose.Text(Translation.GetText("search-runs")),
                        Pose.Button(
                                Translation.GetText("cancel"),
                                () =>
                                {
                                    searching?.Stop();
                                    Redraw();
                                }
                            )
                            .Id("CancelSearch")
                    ),
                },
            }
        );

    private void FindByName(string name)
    {
        name = name.Trim();
        if (name.Length < FewestLetters)
        {
            Helpers.ShowToast(Translation.GetText("enter-valid-name", ("3", FewestLetters.ToString(AppState.Culture))), ToastKind.Bad);
            return;
        }
        besideName.Reset();
        Begin(PlayerSearch.WeighByName(name), name, FoundTeam.Find(name, MostShown));
    }

    private void Reset()
    {
        searching?.Stop();
        search.Reset();
        (found, teams, words, tab) = ([], [], "", SearchTab.ForSale);
        Redraw();
    }
}
