namespace Zor.Desktop.Tests;

public sealed class ClubCalendarTests
{
    private static readonly DateTime SeasonStart = new(2023, 8, 12);

    [Theory]
    [InlineData("2023-08-10", "2023-08-12", true)]
    [InlineData("2023-08-10", "2023-08-09", false)]
    [InlineData("2023-08-12", "2023-08-12", false)]
    [InlineData("2023-08-12", "2023-08-16", true)]
    [InlineData("2023-08-12", "2023-08-18", false)]
    [InlineData("2023-08-12", "2023-09-09", true)]
    [InlineData("2023-08-12", "2023-09-13", false)]
    public void FriendliesHaveRoomOnFreeDaysOfTheFirstWeeks(string today, string day, bool isOpen) =>
        Assert.Equal(isOpen, UserFriendlies.IsOpen(DateTime.Parse(day), DateTime.Parse(today).AddHours(9), SeasonStart));

    [Fact]
    public void ADayShowsItsMatchBeforeARoundToBeDrawn()
    {
        FixtureScheduleInfo[] season =
        [
            Day(1, "old round", true),
            Day(5, "cup", true),
            Day(5, "league", false),
            Day(5, "other cup", true),
            Day(8, "first", true),
            Day(8, "second", true),
            Day(2, "played", false),
        ];

        var days = CalendarScheduleSetup.OnePerDay(season, SeasonStart.AddDays(3));

        Assert.Equal(["played", "league", "second"], days.Select(day => day.CompetitionName));
    }

    [Theory]
    [InlineData("2024-06-01", "2023-08")]
    [InlineData("2023-07-31", "2024-05")]
    [InlineData("2024-05-31", "2024-05")]
    public void TheMonthsOfASeasonGoRound(string month, string shown) =>
        Assert.Equal(shown, ClubCalendar.Wrapped(DateTime.Parse(month), SeasonStart, new DateTime(2024, 5, 19)).ToString("yyyy-MM"));

    private static FixtureScheduleInfo Day(int day, string name, bool isPlaceholder) =>
        new()
        {
            Date = SeasonStart.AddDays(day).AddHours(15),
            CompetitionName = name,
            isPlaceholder = isPlaceholder,
        };
}
