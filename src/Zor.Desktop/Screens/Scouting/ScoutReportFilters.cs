using Avalonia;
using Avalonia.Controls;
using Avalonia.Controls.Primitives;
using Avalonia.LogicalTree;

namespace Zor.Desktop;

/// <summary>A button that opens the filters for the players in the scouts' reports.</summary>
public sealed class ScoutReportFilters : Panel
{
    private const int FirstBand = 40,
        LastBand = 90,
        Band = 10;

    private static readonly int[] Ages =
    [
        .. Enumerable.Range(PlayerSearch.LowestAge, PlayerSearch.HighestAge - PlayerSearch.LowestAge + 1),
    ];

    private readonly Popup menu = new()
    {
        Placement = PlacementMode.BottomEdgeAlignedRight,
        IsLightDismissEnabled = true,
        VerticalOffset = 4,
    };

    /// <param name="players">All players in the reports.</param>
    /// <param name="changed">Called when the user closes the filters, to show the players that fit.</param>
    public ScoutReportFilters(ScoutReportFilter filter, List<PlayerData> players, Action changed)
    {
        var bandsOfValue =
            players.Count == 0
                ? []
                : ScoutReportFilter.ValueBands(players.Min(player => player.Value), players.Max(player => player.Value));
        // What the filter asks for stays a choice when the players who suggested it are gone. Otherwise it would read "any".
        double[] values = [.. bandsOfValue.Concat(new[] { filter.minValue, filter.maxValue }.Where(value => value > 0)).Distinct().Order()];
        int[] positions =
        [
            .. players
                .Select(player => player.PreferredPosition)
                .Append(filter.position)
                .Where(position => position != 0)
                .Distinct()
                .OrderBy(Helpers.GetPlayerBasicPosition)
                .ThenBy(Short, StringComparer.Create(AppState.Culture, true)),
        ];
        int[] bands = [.. Enumerable.Range(0, (LastBand - FirstBand) / Band + 1).Select(step => FirstBand + step * Band)];
        var fields = new UniformGrid
        {
            Columns = 2,
            ColumnSpacing = 12,
            RowSpacing = 12,
            Margin = new Thickness(12),
            Width = 380,
            Children =
            {
                Field("minimum-age", Ages, age => age.ToString(AppState.Culture), filter.minAge, age => filter.minAge = age, "any-limit"),
                Field("maximum-age", Ages, age => age.ToString(AppState.Culture), filter.maxAge, age => filter.maxAge = age, "any-limit"),
                Field("minimum-value", values, Money, filter.minValue, value => filter.minValue = value, "any-limit"),
                Field("maximum-value", values, Money, filter.maxValue, value => filter.maxValue = value, "any-limit"),
                Field("Squad-Rating", bands, BandText, filter.rating, band => filter.rating = band),
                Field("potential", bands, BandText, filter.potential, band => filter.potential = band),
                Field("position", positions, Short, filter.position, position => filter.position = position),
                SearchEditors.Named(
                    "would-join",
                    Box<TextKey>(
                        "would-join",
                        ["yes", "no"],
                        key => Translation.GetText(key),
                        filter.interested is { } isKeen
                            ? isKeen
                                ? 0
                                : 1
                            : -1,
                        place => filter.interested = place < 0 ? null : place == 0
                    )
                ),
            },
        };
        string text =
            filter.Count == 0
                ? Translation.GetText("filter")
                : Translation.GetText("filters-set", ("Number", filter.Count.ToString(AppState.Culture)));
        var button = new Button
        {
            Content = Pose.Row(
                8,
                new GameIcon
                {
                    Icon = "FilterOutline",
                    Size = 18,
                    VerticalAlignment = Avalonia.Layout.VerticalAlignment.Center,
                },
                Pose.Text(text)
            ),
        }.Id("Filter");
        button.OnPress(() => menu.IsOpen = !menu.IsOpen);
        menu.PlacementTarget = button;
        menu.Child = new Border { Classes = { "menu" }, Child = fields };
        // The filters also close when the page does, which must not be redrawn then.
        menu.Closed += (_, _) =>
        {
            if (((ILogical)this).IsAttachedToLogicalTree)
                changed();
        };
        Children.AddRange([button, menu]);
    }

    private static StackPanel Field<T>(TextKey key, T[] choices, Func<T, string> write, T now, Action<T> chosen, TextKey? any = null)
        where T : struct =>
        SearchEditors.Named(
            key,
            Box(key, choices, write, Array.IndexOf(choices, now), place => chosen(place < 0 ? default : choices[place]), any)
        );

    /// <summary>A drop-down whose first choice is "any", with the value -1.</summary>
    private static ChoiceBox Box<T>(TextKey key, T[] choices, Func<T, string> write, int now, Action<int> chosen, TextKey? any = null) =>
        new(
            Translation.GetText(key),
            [Translation.GetText(any ?? "any"), .. choices.Select(choice => new ChoiceView(write(choice)))],
            now + 1,
            place => chosen(place - 1)
        )
        {
            Width = 184,
        };

    private static string Short(int position) => Helpers.GetSpacedPositionString(position);

    private static string Money(double value) => MonetaryHelpers.GetValueText(value, true);

    private static string BandText(int band) => $"{band}–{band + Band - 1}";
}
