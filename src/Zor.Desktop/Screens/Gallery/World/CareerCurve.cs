namespace Zor.Desktop;

/// <summary>A figure of a player from his first year to his last, by age.</summary>
public static class CareerCurve
{
    public const int FirstAge = 16,
        LastAge = 42;

    private const int StepsOfYear = 6;

    /// <summary>The years that he plays; what lies before his first known rating or after his retirement is the second line.</summary>
    public static IReadOnlyList<GraphLine> Lines(
        PlayerData player,
        Func<PlayerForecast, double> figure,
        Avalonia.Media.ISolidColorBrush colour
    )
    {
        double start = AgeOf(player, player.GetStartDate()),
            end = EndOf(player);
        var all = Enumerable
            .Range(0, (LastAge - FirstAge) * StepsOfYear + 1)
            .Select(step => FirstAge + step / (double)StepsOfYear)
            .Select(age => (age, figure(new PlayerForecast(player, DateOf(player, age)))))
            .ToList();
        return
        [
            new GraphLine("Career", all.FindAll(point => point.age >= start && point.age <= end), colour),
            new GraphLine("Beyond", all, Paint.T3, IsQuiet: true),
        ];
    }

    public static IReadOnlyList<(double Age, string Name)> Moments(PlayerData player)
    {
        var curve = player.RatingData;
        List<(double Age, string Name)> moments = [(AgeOf(player, player.GetStartDate()), "Start")];
        if (!player.StartInDecline)
        {
            moments.Add((AgeOf(player, curve.PotentialDate), "Peak"));
            moments.Add((AgeOf(player, curve.DeclineDate), "Decline"));
        }
        moments.Add((EndOf(player), "Retirement"));
        return moments.Where(moment => moment.Age is >= FirstAge and <= LastAge).OrderBy(moment => moment.Age).ToList();
    }

    public static double AgeOf(PlayerData player, DateTime date) => (date - player.DateOfBirth).TotalDays / 365.25;

    /// <summary>Whoever was past the age when the career began still played on for a while.</summary>
    private static double EndOf(PlayerData player) => Math.Max(player.RetirementAge, AgeOf(player, player.GetStartDate()));

    private static DateTime DateOf(PlayerData player, double age) => player.DateOfBirth.AddDays(Math.Ceiling(age * 365.25));
}
