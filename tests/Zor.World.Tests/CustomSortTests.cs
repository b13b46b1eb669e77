namespace Zor.World.Tests;

public class CustomSortTests
{
    [Theory]
    [InlineData(81.0f, "Young", 80.9f, "Adams", -1)]
    [InlineData(80.9f, "Young", 80.1f, "Adams", 1)]
    [InlineData(80.1f, "Öberg", 80.9f, "Price", -1)]
    [InlineData(75f, "Smith", 75.5f, "Smith", 0)]
    public void SurnamesPartEqualWholeRatings(float ratingA, string surnameA, float ratingB, string surnameB, int expected) =>
        Assert.Equal(expected, Math.Sign(CustomSort.SortByRatingDesc(ratingA, surnameA, ratingB, surnameB)));

    [Fact]
    public void TheHighestValueComesFirst() =>
        Assert.Equal([1, -1, 0, 1], new[] { (5, 9), (9, 5), (9, 9), (-3, 0) }.Select(pair => CustomSort.SortByValue(pair.Item1, pair.Item2)));

    [Theory]
    [InlineData(7, 25, 6, 30, -1)]
    [InlineData(6, 24, 6, 30, 1)]
    [InlineData(6, 30, 6, 30, 0)]
    public void RatingThenMatchDayThenAgeDecide(int matchday, int age, int otherMatchday, int otherAge, int order) =>
        Assert.Equal(order, new SortRatingThenMatchdayRatingThenAge().Compare([80, matchday, age], [80, otherMatchday, otherAge]));
}
