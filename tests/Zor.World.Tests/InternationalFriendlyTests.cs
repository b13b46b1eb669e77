namespace Zor.World.Tests;

public class InternationalFriendlyTests
{
    /// <summary>Days between match days, from Wednesday 2 August 2023 on. Players are away from Thursday to Saturday.</summary>
    [Theory]
    [InlineData("7 7", "")]
    [InlineData("7 7 7 7 7 7", "2023-08-04 2023-08-25 2023-09-08")]
    [InlineData("3 4 7 3 4 7 7 7 3 4 7 7", "2023-08-11 2023-09-08 2023-09-29")]
    [InlineData("3 7 7 7 7 7 7 7", "")] // every Friday is the day before a match
    [InlineData("7 7 7 1 6 7 7 7", "2023-08-04 2023-09-01 2023-09-15")] // a match on Thursday keeps the players at home
    public void FriendliesFallOnFridaysOfLongPauses(string pauses, string expected)
    {
        var days = new List<DateTime> { new(2023, 8, 2, 15, 0, 0) };
        foreach (string pause in pauses.Split(' '))
            days.Add(days[^1].AddDays(int.Parse(pause, System.Globalization.CultureInfo.InvariantCulture)));
        var friendlies = InternationalFriendly.GetAutoFriendlyPossibleDates(days, new(2023, 7, 1));
        Assert.Equal(expected, string.Join(' ', friendlies.Select(TemplateDate.ToText)));
    }
}
