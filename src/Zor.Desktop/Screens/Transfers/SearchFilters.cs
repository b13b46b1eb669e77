using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>All that the user can ask for in a player, one below the other.</summary>
public sealed class SearchFilters : Border
{
    private const int MinimumPlayersRequiredForButton = 25, Thousand = 1000, DearestChoice = 100_000;

    /// <summary>In thousands: small steps where most players are, up to the last that the user can choose.</summary>
    private static readonly int[] Values = [.. Steps()];

    private static (Game? Career, List<int> Countries) nations;

    private readonly PlayerSearch search;
    private readonly double width;
    private readonly Button attributes = new() { HorizontalAlignment = HorizontalAlignment.Stretch };

    /// <param name="find">Looks for the players who fit.</param>
    /// <param name="reset">Forgets all wishes.</param>
    public SearchFilters(PlayerSearch search, bool compact, Action find, Action reset)
    {
        this.search = search;
        Classes.Add("panel");
        width = ((compact ? 300 : 344) - 32 - 8) / 2.0;
        var positions = new PositionPicker(search.selectedPositions, compact ? 24 : 28);
        var role = Roles();
        var leagues = new Decorator { Child = Leagues() };
        var interested = new Switch { IsChecked = search.interestedOnly, HorizontalAlignment = HorizontalAlignment.Right, [DockPanel.DockProperty] = Dock.Right }.Id("Interested");
        Avalonia.Automation.AutomationProperties.SetName(interested, Translation.GetText("interested"));
        interested.IsCheckedChanged += (_, _) => search.interestedOnly = interested.IsChecked == true;
        attributes.Id("Attributes").OnPress(() => AttributeSearchModal.Open(search.selectedAttributes, CountAttributes));
        CountAttributes();
        positions.Changed += () => Enable();
        Enable();

        var wishes = new StackPanel
        {
            Spacing = compact ? 10 : 14,
            Margin = new Thickness(16, compact ? 12 : 16),
            Children =
            {
                positions,
                Pair(Named("player-role", role), Named("transfer-status", Statuses())),
                Pair(Named("nationality", Nationalities()), Named("contract-expiry", Contracts())),
                Pair(Named("country", Countries(() => leagues.Child = Leagues())), Named("league", leagues)),
                Ages(),
                Worth(),
                new DockPanel { Height = 32, Children = { interested, new TextBlock { Classes = { "t2", "name" }, Text = Translation.GetText("interested"), VerticalAlignment = VerticalAlignment.Center } } },
                attributes,
            },
        };
        var start = new Button { Classes = { "primary" }, Content = Translation.GetText("search"), HorizontalAlignment = HorizontalAlignment.Stretch }.Id("SearchBtn");
        start.OnPress(find);
        var clear = new Button { Classes = { "quiet" }, Content = Translation.GetText("reset"), [DockPanel.DockProperty] = Dock.Left }.Id("ResetBtn");
        clear.OnPress(reset);
        Child = new DockPanel { Children = { new DockPanel { Margin = new Thickness(16, 8, 16, 16), HorizontalSpacing = 8, Children = { clear, start }, [DockPanel.DockProperty] = Dock.Bottom }, new ScrollViewer { Content = wishes } } };

        // What a style of play or an attribute is worth depends on the position.
        void Enable() => role.IsEnabled = attributes.IsEnabled = search.selectedPositions.Count > 0;
    }

    private static IEnumerable<int> Steps()
    {
        for (double value = 0; value < DearestChoice; value = MonetaryHelpers.IncrementMonetaryValue(value, true))
            yield return (int)value;
        yield return DearestChoice;
    }

    private static string Any => Translation.GetText("any");

    private static StackPanel Named(string key, Control editor) => new() { Spacing = 4, Children = { new TextBlock { Classes = { "caption", "name" }, Text = Translation.GetText(key) }, editor } };

    private static Grid Pair(Control left, Control right)
    {
        Grid.SetColumn(right, 1);
        return new Grid { ColumnDefinitions = new ColumnDefinitions("*,*"), ColumnSpacing = 8, Children = { left, right } };
    }

    private ChoiceBox Choice(string key, IEnumerable<ChoiceView> choices, int selected, Action<int> chosen) => new(Translation.GetText(key), choices, Math.Max(selected, 0), chosen) { Width = width };

    /// <summary>One of many ids, with none for any.</summary>
    private ChoiceBox OneOf(string key, List<int> ids, Func<int, ChoiceView> show, int now, Action<int> chosen) =>
        Choice(key, [Any, .. ids.Select(show)], ids.IndexOf(now) + 1, place => chosen(place == 0 ? 0 : ids[place - 1]));

    private ChoiceBox Roles() => OneOf("player-role", [.. Constants.GetAllPlayerDescriptions()], id => Helpers.GetPlayerDescriptionString(id), search.roleID, id => search.roleID = id);

    private ChoiceBox Statuses()
    {
        (eTransferSearchStatus Status, string Key)[] all = [(eTransferSearchStatus.Any, "any"), (eTransferSearchStatus.NotListed, "not-listed"), (eTransferSearchStatus.Listed, "transfer-listed"), (eTransferSearchStatus.FreeAgent, "free-agent"), (eTransferSearchStatus.LoanListed, "loan-listed")];
        return Choice("transfer-status", all.Select(entry => new ChoiceView(Translation.GetText(entry.Key))), Array.FindIndex(all, entry => entry.Status == search.TransferSearchStatus), place => search.TransferSearchStatus = all[place].Status);
    }

    private ChoiceBox Contracts()
    {
        // Any comes first here as everywhere.
        int[] places = [ContractLengthSearch.anyIndex, .. Enumerable.Range(0, ContractLengthSearch.anyIndex)];
        return Choice("contract-expiry", places.Select(place => new ChoiceView(ContractLengthSearch.GetContractSearchStringFromSliderVal(place))), Array.IndexOf(places, (int)search.ContractSearchStatus), chosen =>
        {
            search.ContractSearchStatus = (ContractSearchEnquiry)places[chosen];
            search.maxContractMonths = ContractLengthSearch.GetMonthsFromSliderValue(places[chosen]);
        });
    }

    /// <summary>Only nations with enough players to choose from.</summary>
    private ChoiceBox Nationalities()
    {
        var career = Game.GetInstance();
        if (nations.Career != career)
        {
            nations = (career, [.. career.g_PlayerData.Values.CountBy(player => (int)player.CountryDataID).Where(nation => nation.Value >= MinimumPlayersRequiredForButton && Game.countryData(nation.Key) != null)
                .Select(nation => nation.Key).OrderBy(CountryData.GetNationality, StringComparer.Create(AppState.Culture, true))]);
        }
        return OneOf("nationality", nations.Countries, id => new ChoiceView(CountryData.GetNationality(id), new FlagRecipe(CountryData.GetCode(id))), search.natID, id => search.natID = id);
    }

    private ChoiceBox Countries(Action changed)
    {
        List<int> countries = [.. Helpers.GetPlayableCountriesList().OrderBy(CountryData.GetName, StringComparer.Create(AppState.Culture, true))];
        return OneOf("country", countries, id => new ChoiceView(CountryData.GetName(id), new FlagRecipe(CountryData.GetCode(id))), search.countryID, id =>
        {
            search.countryID = id;
            search.PopulateLeagues(id);
            changed();
        });
    }

    private ChoiceBox Leagues()
    {
        List<int> leagues = search.leagueList.ConvertAll(league => (int)league.Id);
        var box = OneOf("league", leagues, id => LeagueData.GetName(id), search.leagueID, id => search.leagueID = id);
        box.IsEnabled = search.countryID > 0;
        return box;
    }

    private RangeEditor Ages()
    {
        var editor = new RangeEditor(Translation.GetText("Squad-Age"), PlayerSearch.LowestAge, PlayerSearch.HighestAge, 1, age => age >= PlayerSearch.HighestAge ? $"{age:0}+" : $"{age:0}");
        editor.Set(search.minAge, Math.Min(search.maxAge, PlayerSearch.HighestAge));
        editor.Changed += (low, high) => (search.minAge, search.maxAge) = ((int)low, (int)high);
        return editor;
    }

    private RangeEditor Worth()
    {
        int last = Values.Length - 1;
        var editor = new RangeEditor(Translation.GetText("Squad-Value"), 0, last, 1, place => MonetaryHelpers.GetValueText((double)Values[(int)place] * Thousand, true) + ((int)place == last ? "+" : ""));
        editor.Set(Array.FindLastIndex(Values, value => value * Thousand <= search.minVal), Array.FindLastIndex(Values, value => value * Thousand <= search.maxVal));
        editor.Changed += (low, high) => (search.minVal, search.maxVal) = (Values[(int)low] * Thousand, (int)high == last ? int.MaxValue : Values[(int)high] * Thousand);
        return editor;
    }

    private void CountAttributes() => attributes.Content = search.selectedAttributes.Count == 0
        ? Translation.GetText("player-attribues")
        : Translation.GetText("attributes-chosen", ("Number", search.selectedAttributes.Count.ToString(AppState.Culture)));
}
