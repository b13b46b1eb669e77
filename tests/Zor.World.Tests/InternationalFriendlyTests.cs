namespace Zor.World.Tests;

public class InternationalFriendlyTests
{
    /// <summary>Days between match days, from Saturday 5 August 2023 on.</summary>
    [Theory]
    [InlineData("7 7 7 7 7", "")]
    [InlineData("7 7 7 7 7 7", "2023-08-11 2023-09-01 2023-09-15")]
    [InlineData("4 3 7 4 3 7 7 7 4 3 7 7", "2023-08-18 2023-09-15 2023-10-06")]
    [InlineData("5 7 7 7 7 7 7", "2023-08-11 2023-08-25 2023-09-15")] // a pause may end on the day before its Friday, which then counts for the next one too
    public void FriendliesFallOnFridaysOfLongPauses(string pauses, string expected)
    {
        var days = new List<DateTime> { new(2023, 8, 5, 15, 0, 0) };
        foreach (string pause in pauses.Split(' '))
            days.Add(days[^1].AddDays(int.Parse(pause, System.Globalization.CultureInfo.InvariantCulture)));
        var friendlies = InternationalFriendly.GetAutoFriendlyPossibleDates(days, new(2023, 7, 1));
        Assert.Equal(expected, string.Join(' ', friendlies.Select(TemplateDate.ToText)));
    }
}
