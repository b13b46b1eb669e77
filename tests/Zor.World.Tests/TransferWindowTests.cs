using System.Globalization;

namespace Zor.World.Tests;

[Collection(ProcessWide.Name)]
public sealed class TransferWindowTests : IDisposable
{
    private readonly PlainWorld world = new();
    private readonly AssociationTransferWindow windows = new();

    public void Dispose() => world.Dispose();

    [Theory]
    [InlineData("1.7-31.8", "2023-07-01", "2023-08-31", "2024-07-01")]
    [InlineData("1.7-31.8", "2023-08-31", "2023-08-31", "2024-07-01")]
    [InlineData("1.7-31.8", "2023-09-01", "0001-01-01", "2024-07-01")]
    [InlineData("1.7-31.8 1.1-31.1", "2023-07-20", "2023-08-31", "2024-01-01")]
    [InlineData("1.7-31.8 1.1-31.1", "2024-01-05", "2024-01-31", "2024-07-01")]
    [InlineData("15.12-15.1", "2023-12-20", "2024-01-15", "2024-12-15")]
    [InlineData("15.12-15.1", "2024-01-10", "2024-01-15", "2024-12-15")]
    [InlineData("15.12-15.1", "2024-01-20", "0001-01-01", "2024-12-15")]
    [InlineData("10.3-20.3", "2024-03-25", "0001-01-01", "2025-03-10")]
    [InlineData("1.2-29.2", "2023-02-05", "2023-02-28", "2024-02-01")]
    public void EndsAndStartsFollowTheCalendar(string days, string today, string end, string next)
    {
        Set(days);
        world.Game.CurrentDate = Date(today).AddHours(9);
        Assert.Equal(Date(end), windows.CalculateCurrentTransferWindowEndDate.Date);
        Assert.Equal(Date(next), windows.CalculateNextTransferWindowDate);
    }

    [Fact]
    public void AWindowOpensAndClosesWithTheMorning()
    {
        var association = new Association { ID = 1 };
        association.TransferWindowDates.SetWindows([Row("9.6-1.9")]);
        Assert.False(IsOpenAfter("2023-06-08"));
        world.Game.CurrentDate = Date("2023-06-09");
        Assert.True(association.IsFirstDayOfTransferWindow);
        Assert.True(IsOpenAfter("2023-06-09"));
        // The days of June before the window count as well.
        Assert.Equal(new DateTime(2023, 6, 1), association.TransferWindowDates.StartDate);
        Assert.True(IsOpenAfter("2023-09-01") && association.IsLastDayOfTransferWindow);
        world.Game.CurrentDate = Date("2023-09-02");
        Assert.True(association.IsTransferWindowOpen);
        Assert.False(IsOpenAfter("2023-09-02"));

        bool IsOpenAfter(string day)
        {
            world.Game.CurrentDate = Date(day).AddHours(9);
            association.TransferWindowDates.Update(1);
            return association.IsTransferWindowOpen;
        }
    }

    /// <summary>A season from January to November has its long window in winter.</summary>
    [Theory]
    [InlineData("1.7-31.8", "1.1-31.1", "2023-07-10", true, "2023-01-01")]
    [InlineData("1.7-31.8", "1.1-31.1", "2023-01-10", false, "2023-01-01")]
    [InlineData("1.1-28.2", "1.7-31.7", "2023-02-10", true, "2023-07-01")]
    [InlineData("1.1-28.2", "1.7-31.7", "2023-07-10", false, "2023-07-01")]
    public void TheSeasonSaysWhichWindowIsWhich(string before, string middle, string today, bool isPreSeason, string middleStart)
    {
        var first = Row(before);
        first.IsPreSeason = 1;
        windows.SetWindows([first, Row(middle)]);
        world.Game.CurrentDate = Date(today);
        Assert.Equal(isPreSeason ? eWhichTransferWindow.PreSeason : eWhichTransferWindow.MidSeason, windows.WindowId);
        Assert.Equal(Date(middleStart), windows.MidSeasonTransferWindowDate);
    }

    /// <summary>A loan can't end before the player has come, and no later season is left out.</summary>
    [Theory]
    [InlineData("1.7-31.8", "1.1-31.1", 5, "2023-07-10", "2024-01-01 2024-05-04 2025-05-03")]
    [InlineData("1.7-31.8", "1.1-31.1", 5, "2024-01-10", "2024-05-04 2025-05-03")]
    [InlineData("1.7-31.8", "1.1-31.1", 5, "2024-02-10", "2025-01-01 2025-05-03 2026-05-02")]
    [InlineData("1.7-31.8", "1.1-31.1", 5, "2023-10-10", "2024-05-04 2025-05-03")]
    [InlineData("1.1-28.2", "1.7-31.7", 11, "2023-01-10", "2023-07-01 2023-12-31 2024-12-31")]
    [InlineData("1.1-28.2", "1.7-31.7", 11, "2023-07-10", "2023-12-31 2024-12-31")]
    public void LoansEndInTheMiddleOrAtTheEndOfASeason(string before, string middle, byte lastMonth, string today, string ends)
    {
        world.AddLeague(1);
        world.Game.g_LeagueData[1].SeasonOneEnd = lastMonth;
        var first = Row(before);
        first.IsPreSeason = 1;
        windows.SetWindows([first, Row(middle)]);
        world.Game.CurrentDate = Date(today).AddHours(9);
        windows.Update(1);
        Assert.Equal(ends.Split(' ').Select(Date), windows.ValidLoanEndDates(1));
    }

    [Theory]
    [InlineData(29, false)]
    [InlineData(30, true)]
    [InlineData(90, true)]
    [InlineData(91, false)]
    public void StarsMoveInTheMiddleOfAWindow(int days, bool isMiddle)
    {
        windows.StartDate = new DateTime(2023, 6, 1);
        windows.EndDate = windows.StartDate.AddDays(100);
        world.Game.CurrentDate = windows.StartDate.AddDays(days);
        Assert.Equal(isMiddle, windows.IsBigPlayerBidPeriod);
    }

    private static DateTime Date(string text) => DateTime.Parse(text, CultureInfo.InvariantCulture);

    private static TransferWindowRec Row(string days)
    {
        int[] parts = days.Split('.', '-').Select(int.Parse).ToArray();
        return new TransferWindowRec
        {
            StartDay = parts[0],
            StartMonth = parts[1],
            EndDay = parts[2],
            EndMonth = parts[3],
        };
    }

    private void Set(string days) => windows.SetWindows(days.Split(' ').Select(Row));
}
