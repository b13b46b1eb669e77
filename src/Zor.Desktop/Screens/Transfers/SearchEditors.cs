using System.Runtime.CompilerServices;
using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>Controls with which the user describes the player that he wants. The value 0 means any.</summary>
public static class SearchEditors
{
    private const int MinimumPlayersRequiredForButton = 25,
        Thousand = 1000,
        DearestChoice = 100_000;

    /// <summary>In thousands: small steps where most players are, up to the last that the user can choose.</summary>
    private static readonly int[] Values = [.. Steps()];

    private static readonly ConditionalWeakTable<Game, List<int>> nations = [];

    /// <summary>A control below its name.</summary>
    public static StackPanel Named(TextKey key, Control editor) =>
        new()
        {
            Spacing = 4,
            Children =
            {
                new TextBlock { Classes = { "caption", "name" }, Text = Translation.GetText(key) },
                editor,
            },
        };

    public static Grid Pair(Control left, Control right)
    {
        Grid.SetColumn(right, 1);
        return new Grid
        {
            ColumnDefinitions = new ColumnDefinitions("*,*"),
            ColumnSpacing = 8,
            Children = { left, right },
        };
    }

    public static ChoiceBox Choice(TextKey key, IEnumerable<ChoiceView> choices, int selected, Action<int> chosen) =>
        new(Translation.GetText(key), choices, Math.Max(selected, 0), chosen);

    /// <summary>A drop-down of ids. Its first choice is "any", with the value 0.</summary>
    public static ChoiceBox OneOf(TextKey key, List<int> ids, Func<int, ChoiceView> show, int now, Action<int> chosen) =>
        Choice(
            key,
            [Translation.GetText("any"), .. ids.Select(show)],
            ids.IndexOf(now) + 1,
            place => chosen(place == 0 ? 0 : ids[place - 1])
        );

    /// <summary>Only styles of play that the world's players have.</summary>
    public static ChoiceBox Roles(int now, Action<int> chosen) =>
        OneOf(
            "player-role",
            [.. Constants.GetAllPlayerDescriptions().Where(id => PositionDraw.Draws(id))],
            id => Helpers.GetPlayerDescriptionString(id),
            now,
            chosen
        );

    public static ChoiceBox Contracts(ContractSearchEnquiry now, Action<ContractSearchEnquiry> chosen)
    {
        // Any comes first here as everywhere.
        int[] places = [ContractLengthSearch.anyIndex, .. Enumerable.Range(0, ContractLengthSearch.anyIndex)];
        return Choice(
            "contract-expiry",
            places.Select(place => new ChoiceView(ContractLengthSearch.GetContractSearchStringFromSliderVal(place))),
            Array.IndexOf(places, (int)now),
            place => chosen((ContractSearchEnquiry)places[place])
        );
    }

    /// <summary>Only nations with enough players to choose from.</summary>
    public static ChoiceBox Nationalities(int now, Action<int> chosen) =>
        OneOf(
            "nationality",
            nations.GetValue(
                Game.GetInstance(),
                static career =>
                    [
                        .. career
                            .g_PlayerData.Values.CountBy(player => (int)player.CountryDataID)
                            .Where(nation => nation.Value >= MinimumPlayersRequiredForButton && Game.countryData(nation.Key) != null)
                            .Select(nation => nation.Key)
                            .OrderBy(CountryData.GetNationality, StringComparer.Create(AppState.Culture, true)),
                    ]
            ),
            id => new ChoiceView(CountryData.GetNationality(id), new FlagRecipe(CountryData.GetCode(id))),
            now,
            chosen
        );

    public static RangeEditor Ages(int youngest, int oldest, Action<int, int> changed)
    {
        var editor = new RangeEditor(
            Translation.GetText("Squad-Age"),
            PlayerSearch.LowestAge,
            PlayerSearch.HighestAge,
            1,
            age => age >= PlayerSearch.HighestAge ? $"{age:0}+" : $"{age:0}"
        );
        editor.Set(youngest, Math.Min(oldest, PlayerSearch.HighestAge));
        editor.Changed += (low, high) => changed((int)low, (int)high);
        return editor;
    }

    /// <summary>The range of a player's value. The highest choice includes all players above it.</summary>
    public static RangeEditor Worth(int cheapest, int dearest, Action<int, int> changed)
    {
        int last = Values.Length - 1;
        var editor = new RangeEditor(
            Translation.GetText("Squad-Value"),
            0,
            last,
            1,
            place => MonetaryHelpers.GetValueText((double)Values[(int)place] * Thousand, true) + ((int)place == last ? "+" : "")
        );
        editor.Set(
            Array.FindLastIndex(Values, value => value * Thousand <= cheapest),
            Array.FindLastIndex(Values, value => value * Thousand <= dearest)
        );
        editor.Changed += (low, high) =>
            changed(Values[(int)low] * Thousand, (int)high == last ? int.MaxValue : Values[(int)high] * Thousand);
        return editor;
    }

    private static IEnumerable<int> Steps()
    {
        for (double value = 0; value < DearestChoice; value = MonetaryHelpers.IncrementMonetaryValue(value, true))
            yield return (int)value;
        yield return DearestChoice;
    }
}
