namespace Zor.Desktop;

/// <summary>Calculates the curve of one of a player's figures by his age.</summary>
public static class CareerCurve
{
    public const int FirstAge = 16,
        LastAge = 42;

    private const int StepsOfYear = 6;

    /// <summary>Two lines: the figure during the player's career, and a quiet one that also covers the years before and after it.</summary>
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

    /// <summary>The age at which the player retires, but never before the day on which his career starts.</summary>
    private static double EndOf(PlayerData player) => Math.Max(player.RetirementAge, AgeOf(player, player.GetStartDate()));

    private static DateTime DateOf(PlayerData player, double age) => player.DateOfBirth.AddDays(Math.Ceiling(age * 365.25));
}
