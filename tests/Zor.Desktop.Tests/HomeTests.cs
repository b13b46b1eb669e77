using Avalonia.Headless.XUnit;

namespace Zor.Desktop.Tests;

public class HomeTests
{
    [AvaloniaTheory]
    [InlineData(1, 3, "1 2 3")]
    [InlineData(2, 3, "1 2 3")]
    [InlineData(10, 3, "9 10 11")]
    [InlineData(20, 3, "18 19 20")]
    [InlineData(17, 10, "11 12 13 14 15 16 17 18 19 20")]
    public void TheTableShowsTheClubAmongItsNeighbours(short place, int rows, string shown)
    {
        var table = Enumerable
            .Range(1, 20)
            .Select(row => new StandingView(row, ClubLook.None with { Id = row }, 0, 0, 0, 0, 0, 0))
            .ToList();

        Assert.Equal(shown, string.Join(' ', HomeTablePanel.Neighbours(table, place, rows).Select(row => row.Place)));
    }
}
