namespace Zor.Core.Tests;

public class CollectionTests
{
    [Fact]
    public void PopAndSpliceTakeFromTheList()
    {
        List<int> list = [4, 7, 9];
        Assert.Equal(4, list.Pop());
        Assert.Equal([7, 9], list);
        Assert.Equal("Trying to pop from an empty list", Assert.Throws<InvalidOperationException>(() => new List<int>().Pop()).Message);

        list = [1, 2, 3, 4, 5];
        Assert.Equal([2, 3], list.Splice(1, 2));
        Assert.Equal([1, 4, 5], list);
        Assert.ThrowsAny<ArgumentException>(() => list.Splice(2, 2));
        Assert.Equal([1, 4, 5], list);
    }

    [Theory]
    [InlineData(2, 10, new[] { 3, 4, 5 })]
    [InlineData(-3, 2, new[] { 1, 2 })]
    [InlineData(9, 2, new int[0])]
    [InlineData(0, -1, new int[0])]
    public void SlicesOnlyShortenPastTheEnds(int start, int count, int[] expected) =>
        Assert.Equal(expected, Extensions.Slice([1, 2, 3, 4, 5], start, count));

    [Fact]
    public void ARowRunsOverTheFirstIndex() =>
        Assert.Equal(
            [2, 4, 6],
            new[,]
            {
                { 1, 2 },
                { 3, 4 },
                { 5, 6 },
            }.SliceRow(1)
        );

    [Fact]
    public void AQueueKeepsItsNewestEntries()
    {
        var queue = new FixedLengthQueue<int>(6);
        for (int i = 1; i <= 8; i++)
            queue.Enqueue(i);
        Assert.Equal([3, 4, 5, 6, 7, 8], queue);
        queue.Limit = 3;
        Assert.Equal(6, queue.Count);
        queue.Enqueue(9);
        Assert.Equal([7, 8, 9], queue);
        Assert.Throws<ArgumentOutOfRangeException>(() => queue.Limit = 0);
    }

    [Fact]
    public void StableSortKeepsTiesWhateverTheComparisonSays()
    {
        List<(int key, int order)> items = [.. Enumerable.Range(0, 200).Select(i => (i * 7 % 5, i))];
        items.StableSort((a, b) => a.key - b.key);
        Assert.Equal(items.OrderBy(item => item.key).ThenBy(item => item.order), items);
        items.StableSort((_, _) => 1);
        Assert.Equal(200, items.Distinct().Count());
    }
}
