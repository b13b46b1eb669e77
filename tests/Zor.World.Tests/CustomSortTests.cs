namespace Zor.World.Tests;

[Collection(ProcessWide.Name)]
public sealed class CustomSortTests : IDisposable
{
    private readonly PlainWorld world = new();

    public void Dispose() => world.Dispose();

    [Fact]
    public void HigherRatingsComeFirstAndSurnamesPartEqualOnes()
    {
        Add(1, 70, "Smith");
        Add(2, 80, "Brown");
        Add(3, 70, "Öberg");
        Add(4, 70, "Price");
        Add(5, 70, "Price");
        Assert.Equal([2, 3, 4, 5, 1], Util.SortListDescending([1, 2, 3, 4, 5]));
        Assert.Equal([3, 5, 4, 1, 2], Util.SortListAscending([1, 2, 3, 5, 4]));
        List<int> players = [5, 4, 3, 2, 1];
        players.StableSort(CustomSort.SortByRatingDesc);
        Assert.Equal([2, 3, 5, 4, 1], players);
        Assert.Equal(
            (-10, 10, 0),
            (
                CustomSort.SortByRatingQuickOnlyDesc(2, 1),
                CustomSort.SortByRatingQuickOnlyDesc(1, 2),
                CustomSort.SortByRatingQuickOnlyDesc(1, 3)
            )
        );
    }

    [Fact]
    public void TheHighestValueComesFirst() =>
        Assert.Equal(
            [1, -1, 0, 1],
            new[] { (5, 9), (9, 5), (9, 9), (-3, 0) }.Select(pair => CustomSort.ClubSortByValue(new(1, pair.Item1), new(2, pair.Item2)))
        );

    [Theory]
    [InlineData(7, 25, 6, 30, -1)]
    [InlineData(6, 24, 6, 30, 1)]
    [InlineData(6, 30, 6, 30, 0)]
    public void RatingThenMatchDayThenAgeDecide(int matchday, int age, int otherMatchday, int otherAge, int order) =>
        Assert.Equal(order, new SortRatingThenMatchdayRatingThenAge().Compare([80, matchday, age], [80, otherMatchday, otherAge]));

    private void Add(int id, byte rating, string surname) => world.Player(PlayerPosition.MC, rating: rating, id: id).Surname = surname;
}
