using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;
using static Zor.Desktop.SearchEditors;

namespace Zor.Desktop;

/// <summary>All filters of the player search, one below the other.</summary>
public sealed class SearchFilters : Border
{
    private readonly PlayerSearch search;
    private readonly double width;
    private readonly Button attributes = new() { HorizontalAlignment = HorizontalAlignment.Stretch };
    private readonly ScrollViewer list = new();

    /// <param name="find">Starts the search.</param>
    /// <param name="reset">Clears all filters.</param>
    /// <param name="isForCountry">Whether the search is for a national team. It has no filters for price, interest and nationality.</param>
    public SearchFilters(PlayerSearch search, bool compact, Action find, Action reset, bool isForCountry = false)
    {
        this.search = search;
        Classes.Add("panel");
        width = ((compact ? 300 : 344) - 32 - 8) / 2.0;
        var positions = new PositionPicker(search.selectedPositions, 32);
        var role = Wide(Roles(search.roleID, id => search.roleID = id));
        var leagues = new Decorator { Child = Wide(Leagues()) };
        var interested = new Switch
        {
            IsChecked = search.interestedOnly,
            HorizontalAlignment = HorizontalAlignment.Right,
            [DockPanel.DockProperty] = Dock.Right,
        }.Id("Interested");
        Avalonia.Automation.AutomationProperties.SetName(interested, Translation.GetText("interested"));
        interested.IsCheckedChanged += (_, _) =>
        {
            search.interestedOnly = interested.IsChecked == true;
            ListChanged?.Invoke();
        };
        attributes.Id("Attributes").OnPress(() => AttributeSearchModal.Open(search.selectedAttributes, CountAttributes));
        CountAttributes();
        positions.Changed += () =>
        {
            Enable();
            ListChanged?.Invoke();
        };
        Enable();

        var wishes = new StackPanel { Spacing = compact ? 10 : 14, Margin = new Thickness(16, compact ? 12 : 16) };
        var clubs = Pair(Named("country", Wide(Countries(() => leagues.Child = Wide(Leagues())))), Named("league", leagues));
        var ages = Ages(search.minAge, search.maxAge, (low, high) => (search.minAge, search.maxAge) = (low, high));
        wishes.Children.AddRange(
            isForCountry
                ? [positions, Named("player-role", role), clubs, ages, attributes]
                :
                [
                    positions,
                    Pair(Named("player-role", role), Named("transfer-status", Wide(Statuses()))),
                    Pair(
                        Named("nationality", Wide(Nationalities(search.natID, id => search.natID = id))),
                        Named("contract-expiry", Wide(Contracts()))
                    ),
                    clubs,
                    ages,
                    Worth(search.minVal, search.maxVal, (low, high) => (search.minVal, search.maxVal) = (low, high)),
                    new DockPanel
                    {
                        Height = 32,
                        Children =
                        {
                            interested,
                            new Snug
                            {
                                Child = new TextBlock { Classes = { "t2", "name" }, Text = Translation.GetText("interested") },
                                VerticalAlignment = VerticalAlignment.Center,
                            },
                        },
                    },
                    attributes,
                ]
        );
        list.Content = wishes;
        var start = new Button
        {
            Classes = { "primary" },
            Content = Translation.GetText("search"),
            HorizontalAlignment = HorizontalAlignment.Stretch,
        }.Id("SearchBtn");
        start.OnPress(find);
        var clear = new Button
        {
            Classes = { "quiet" },
            Content = Translation.GetText("reset"),
            [DockPanel.DockProperty] = Dock.Left,
        }.Id("ResetBtn");
        clear.OnPress(reset);
        Child = new DockPanel
        {
            Children =
            {
                new DockPanel
                {
                    Margin = new Thickness(16, 8, 16, 16),
                    HorizontalSpacing = 8,
                    Children = { clear, start },
                    [DockPanel.DockProperty] = Dock.Bottom,
                },
                list,
            },
        };

        // Roles and attributes depend on the position, so the user has to choose one first. Without it they may not count either.
        void Enable()
        {
            bool isPlaceKnown = search.selectedPositions.Count > 0;
            if (!isPlaceKnown)
            {
                search.roleID = 0;
                role.SetSilently(0);
                search.selectedAttributes.Clear();
                CountAttributes();
            }
            foreach (var wish in new Control[] { role, attributes })
            {
                wish.IsEnabled = isPlaceKnown;
                ToolTip.SetShowOnDisabled(wish, true);
                ToolTip.SetTip(wish, isPlaceKnown ? null : Translation.GetText("choose-position-first"));
            }
        }
    }

    /// <summary>Raised when the user changes a filter that the lists of available players follow at once: position or interest.</summary>
    public event Action? ListChanged;

    /// <summary>Scrolls to where the old filters were, so that the user can change the same one again.</summary>
    public void StandWhere(SearchFilters before)
    {
        var offset = before.list.Offset;
        list.Loaded += (_, _) => list.Offset = offset;
    }

    private ChoiceBox Wide(ChoiceBox box)
    {
        box.Width = width;
        return box;
    }

    private ChoiceBox Statuses()
    {
        (eTransferSearchStatus Status, TextKey Key)[] all =
        [
            (eTransferSearchStatus.Any, "any"),
            (eTransferSearchStatus.NotListed, "not-listed"),
            (eTransferSearchStatus.Listed, "transfer-listed"),
            (eTransferSearchStatus.FreeAgent, "free-agent"),
            (eTransferSearchStatus.LoanListed, "loan-listed"),
        ];
        return Choice(
            "transfer-status",
            all.Select(entry => new ChoiceView(Translation.GetText(entry.Key))),
            Array.FindIndex(all, entry => entry.Status == search.TransferSearchStatus),
            place => search.TransferSearchStatus = all[place].Status
        );
    }

    private ChoiceBox Contracts() => SearchEditors.Contracts(search.ContractSearchStatus, chosen => search.ContractSearchStatus = chosen);

    private ChoiceBox Countries(Action changed)
    {
        List<int> countries =
        [
            .. Helpers.GetPlayableCountriesList().OrderBy(CountryData.GetName, StringComparer.Create(AppState.Culture, true)),
        ];
        return OneOf(
            "country",
            countries,
            ChoiceView.Country,
            search.countryID,
            id =>
            {
                search.countryID = id;
                search.PopulateLeagues(id);
                changed();
            }
        );
    }

    private ChoiceBox Leagues()
    {
        List<int> leagues = search.leagueList.ConvertAll(league => (int)league.Id);
        var box = OneOf("league", leagues, id => LeagueData.GetName(id), search.leagueID, id => search.leagueID = id);
        box.IsEnabled = search.countryID > 0;
        return box;
    }

    private void CountAttributes() =>
        attributes.Content =
            search.selectedAttributes.Count == 0
                ? Translation.GetText("player-attribues")
                : Translation.GetText("attributes-chosen", ("Number", search.selectedAttributes.Count.ToString(AppState.Culture)));
}
