using Avalonia;
using Avalonia.Controls;
using Avalonia.Headless;
using Avalonia.Headless.XUnit;
using Avalonia.Input;
using Avalonia.VisualTree;

namespace Zor.Desktop.Tests;

public class PlayerTableTests
{
    [AvaloniaFact]
    public void EveryHeadingSortsRisingFirstAndLeavesEqualRowsInTheirOrder()
    {
        var table = new PlayerTable { Items = SampleSquad.Many(1000) };
        using var window = new TestWindow(table);
        foreach (var column in PlayerColumns.Squad.Where(column => column.Key != null))
        {
            var before = table.Order.ToList();
            table.Node<Button>(column.Id).Press();
            AssertSorted(before, table.Order, column.Key!, rising: true);
            before = table.Order.ToList();
            table.Node<Button>(column.Id).Press();
            AssertSorted(before, table.Order, column.Key!, rising: false);
        }
    }

    [AvaloniaFact]
    public void ATableThatIsDrawnAnewKeepsTheOrderOfEqualRows()
    {
        var table = new PlayerTable { Items = SampleSquad.Many(100) };
        using var window = new TestWindow(table);
        table.Node<Button>(PlayerColumns.Rating.Id).Press();
        table.Node<Button>(PlayerColumns.Position.Id).Press();
        var anew = new PlayerTable { Items = table.Items, Sorting = table.Sorting };
        Assert.Equal(table.Order, anew.Order);
    }

    /// <summary>
    /// Numbers and positions stand before the names, but a screen reader should begin with the name, not with them or the captain's mark.
    /// </summary>
    [AvaloniaFact]
    public void WhoListensHearsTheNameOfARowFirst()
    {
        var table = new PlayerTable { Items = [.. SampleSquad.Many(3).Select(player => player with { Tags = [new PlayerTag("C")] })] };
        using var window = new TestWindow(table);
        var rows = table.GetVisualDescendants().OfType<ListBoxItem>().ToList();
        Assert.Equal(3, rows.Count);
        foreach (var (player, row) in table.Order.Zip(rows))
        {
            string heard = Avalonia.Automation.Peers.ControlAutomationPeer.CreatePeerForElement(row).GetName();
            Assert.StartsWith(player.FullName, heard);
            Assert.Contains(Helpers.GetSpacedPositionString(player.Position), heard);
        }
    }

    /// <summary>In a search the user wants the best and the most expensive players.</summary>
    [AvaloniaTheory]
    [InlineData("PlayerValue", false)]
    [InlineData("RatingHexagon", false)]
    [InlineData("PlayerAge", true)]
    public void ASearchBringsTheBestAndTheDearestFirst(string heading, bool rising)
    {
        var table = new PlayerTable(PlayerColumns.Search) { Items = SampleSquad.Many(100) };
        using var window = new TestWindow(table);
        var before = table.Order.ToList();
        table.Node<Button>(heading).Press();
        AssertSorted(before, table.Order, PlayerColumns.Search.First(column => column.Id == heading).Key!, rising);
    }

    [AvaloniaFact]
    public void AnAttributeBringsTheBestFirstAndIsUnknownOfMenWhomNobodyHasSeen()
    {
        float?[] values = [40, 70, null];
        var men = SampleSquad
            .Many(3)
            .Zip(
                values,
                (man, value) =>
                    man with
                    {
                        Attributes = value is { } all
                            ? new()
                            {
                                attrs = [],
                                attrsDisplay = [.. Enumerable.Repeat(all, 30)],
                                groupedAttrs = [],
                                desc = 0,
                                isKeeper = false,
                            }
                            : null,
                    }
            )
            .ToArray();
        var table = new PlayerTable(AttributeColumns.Physical) { Items = men };
        using var window = new TestWindow(table);
        table.Node<Button>("Attribute4").Press();
        window.Settle();
        Assert.Equal((men[1], men[2]), (table.Order[0], table.Order[2]));
        Assert.Equal(5, table.GetVisualDescendants().OfType<TextBlock>().Count(cell => cell.Text == "??"));
    }

    [AvaloniaFact]
    public void TagsBesideTheNameHaveAHeadingOfTheirOwnThatSortsByThem()
    {
        PlayerStatus?[] tags = [null, PlayerStatus.TransferListed, PlayerStatus.Injured, null, PlayerStatus.TransferBid];
        var men = SampleSquad
            .Many(tags.Length)
            .Zip(tags, (man, tag) => man with { Tags = tag == null ? [] : [new PlayerTag("C"), new PlayerTag("") { Status = tag }] })
            .ToArray();
        var table = new PlayerTable { Items = men };
        using var window = new TestWindow(table);
        table.Node<Button>("PlayerNameAside").Press();
        Assert.Equal([men[4], men[2], men[1], men[0], men[3]], table.Order);
        table.Node<Button>("PlayerNameAside").Press();
        Assert.Equal([men[1], men[2], men[4], men[0], men[3]], table.Order);
    }

    [AvaloniaFact]
    public void OnlyRowsInViewExistAndAnEmptyTableSaysSo()
    {
        var table = new PlayerTable { Items = SampleSquad.Many(1000) };
        using var window = new TestWindow(table);
        Assert.InRange(table.GetVisualDescendants().OfType<PlayerRow>().Count(), 20, 40);
        Assert.False(table.NoData.IsVisible);
        table.Items = [];
        window.Settle();
        Assert.True(table.Node("NoData").IsEffectivelyVisible);
        Assert.DoesNotContain(table.GetVisualDescendants().OfType<PlayerRow>(), row => row.IsEffectivelyVisible);
    }

    [AvaloniaFact]
    public void ADoubleClickChoosesARowThatCanBeLetGo()
    {
        var table = new PlayerTable { Items = SampleSquad.Many(3), CanLetGo = true };
        using var window = new TestWindow(table);
        var row = table.GetVisualDescendants().OfType<ListBoxItem>().First();
        window.Click(row);
        window.Click(row);
        Assert.Same(table.Order[0], table.Selected);
    }

    [AvaloniaFact]
    public void KeysGoThroughTheWholeTableAndRowsFollow()
    {
        var table = new PlayerTable { Items = SampleSquad.Many(1000) };
        using var window = new TestWindow(table);
        table.FocusFirst();
        foreach (
            var (key, times, place) in new[] { (PhysicalKey.ArrowDown, 60, 60), (PhysicalKey.End, 1, 999), (PhysicalKey.ArrowUp, 60, 939) }
        )
        {
            for (int i = 0; i < times; i++)
                window.Window.KeyPressQwerty(key, RawInputModifiers.None);
            window.Settle();
            Assert.Same(table.Order[place], table.Selected);
            var rows = InView();
            var chosen = Assert.Single(rows, row => row.Item == table.Selected);
            Assert.True(chosen.FindAncestorOfType<ListBoxItem>()!.IsFocused);
            int first = table.Order.ToList().IndexOf(rows[0].Item!);
            Assert.Equal(table.Order.Skip(first).Take(rows.Count), rows.Select(row => row.Item));
        }
        table.Items = SampleSquad.Many(3);
        window.Settle();
        Assert.Equal(table.Order, InView().Select(row => row.Item));

        List<PlayerRow> InView() =>
            table
                .GetVisualDescendants()
                .OfType<PlayerRow>()
                .Where(row =>
                    row.IsEffectivelyVisible && row.TranslatePoint(default, table) is { Y: >= 0 } place && place.Y < table.Bounds.Height
                )
                .OrderBy(row => row.TranslatePoint(default, table)!.Value.Y)
                .ToList();
    }

    [AvaloniaFact]
    public void RefreshingAPlayerRedrawsHisRowAlone()
    {
        var now = SampleSquad.All.ToDictionary(player => player.Id);
        var table = new PlayerTable { Items = SampleSquad.All, Read = id => now[id] };
        using var window = new TestWindow(table);
        var rows = table.GetVisualDescendants().OfType<PlayerRow>().ToDictionary(row => row.playerID, row => row.Item);

        foreach (int id in now.Keys)
            now[id] = now[id] with { Fitness = 12, Morale = 3, SquadNo = 0, Chemistry = null };
        PlayerRow.RefreshPlayerRow(9);
        PlayerRow.RefreshPlayerRow(4711);

        var changed = table.GetVisualDescendants().OfType<PlayerRow>().Where(row => !ReferenceEquals(row.Item, rows[row.playerID]));
        Assert.Equal([9], changed.Select(row => row.playerID));
        var content = table.Node("Player9/PlayerContent");
        Assert.Equal("12%", content.Node<TextBlock>("PlayerCondition/Value").Text);
        Assert.Equal("-", content.Node<TextBlock>("Chemistry/Text").Text);
        Assert.Equal("", content.Node<TextBlock>("PlayerNumber").Text);
        Assert.All(
            [
                "RatingPotential/OldRating",
                "RatingPotential/NewRating",
                "RatingPotential/Bar BG",
                "RatingPotential/Decline/DeclineArrow",
                "PlayerInfoBox/PlayerInfo",
                "MoraleInfoRowPanel/PlayerMoral",
            ],
            path => Assert.NotNull(content.TryNode(path))
        );
        Assert.Same(now[9], table.Order.Single(player => player.Id == 9));
    }

    [Theory]
    [InlineData(1600, new[] { true, true, true, true })]
    [InlineData(400, new[] { true, true, false, true })]
    [InlineData(200, new[] { true, false, false, true })]
    public void ColumnsLeaveByPriorityButNeverTheSortedOne(double room, bool[] shown)
    {
        var layout = new ColumnLayout([(100, 0, false), (120, 1, false), (150, 2, true), (60, 3, false)]);
        Assert.True(layout.Fit(room, keptColumn: 3));
        Assert.Equal(shown, layout.Widths.Select(width => width > 0));
        Assert.False(layout.Fit(room, keptColumn: 3));
        Assert.Equal(room, layout.Widths.Sum() + (shown.Count(column => column) - 1) * ColumnLayout.Gap, .01);
    }

    private static void AssertSorted(
        IReadOnlyList<PlayerView> before,
        IReadOnlyList<PlayerView> after,
        Func<PlayerView, IComparable?> key,
        bool rising
    )
    {
        var place = before.Select((player, index) => (player.Id, index)).ToDictionary();
        foreach (var (first, second) in after.Zip(after.Skip(1)))
        {
            var (a, b) = (key(first), key(second));
            int order =
                a == null || b == null
                    ? (a == null).CompareTo(b == null)
                    : (rising ? 1 : -1)
                        * (
                            a is string x && b is string y
                                ? string.Compare(x, y, StringComparison.InvariantCultureIgnoreCase)
                                : a.CompareTo(b)
                        );
            Assert.True(order < 0 || order == 0 && place[first.Id] < place[second.Id], $"{a} before {b}");
        }
    }
}
