namespace Zor.World;

/// <summary>One measure of a career that was played automatically, with the range that makes a career worth playing.</summary>
public sealed record CareerTarget(string Name, double Value, double Least, double Most)
{
    private const double LongestHoard = 1.5;

    public bool IsMet => Value >= Least && Value <= Most;

    public override string ToString() =>
        string.Create(CultureInfo.InvariantCulture, $"{Name}: {Value:0.##}, wanted {Least:0.##} to {Most:0.##}");

    public static IEnumerable<CareerTarget> Of(LedCareer career) => career.IsIdle ? OfNeglect(career) : OfWork(career);

    /// <summary>Targets for a club without leadership: most such clubs decline over the years, and their boards must notice.</summary>
    private static IEnumerable<CareerTarget> OfNeglect(LedCareer career)
    {
        const int LongestPatience = 6;
        int seasons = career.Seasons.Count;
        if (career.Sacked != null || seasons > LongestPatience && career.Seasons[^1].Rating < career.Seasons[0].Rating)
            yield return new("whole seasons before he is sacked", seasons, 1, LongestPatience);
        if (career.Sacked != null)
            yield return new("trust of the fans at the end", career.Run.Game.ManagedClubProfile.CurrentClubConfidence.FanConfidence, 0, 50);
    }

    /// <summary>Targets for a club that is led. Without a whole season, only the dismissal can be judged.</summary>
    private static IEnumerable<CareerTarget> OfWork(LedCareer career)
    {
        const double Any = double.PositiveInfinity;
        yield return new("sacked", career.Sacked == null ? 0 : 1, 0, 0);
        var seasons = career.Seasons;
        if (seasons.Count == 0)
            yield break;
        var objectives = seasons.SelectMany(season => season.Objectives).ToList();
        yield return new("lowest balance, in seasons of income", seasons.Min(season => season.LowestBalance / season.Income), 0, Any);
        yield return new("last balance, in seasons of income", seasons[^1].Balance / seasons[^1].Income, 0, LongestHoard);
        yield return new("left of a season's income, %", 100 * seasons.Average(season => season.ShareLeft), -10, 35);
        yield return new("objectives met, %", Share(objectives.Count(objective => objective.IsMet), objectives.Count), 35, 90);
        yield return new("trust of the board", seasons.Average(season => season.BoardTrust), 30, 100);
        yield return new("trust of the fans", seasons.Average(season => season.FanTrust), 25, 100);
        yield return new("injuries a season", seasons.Average(season => season.Injuries), 15, 75);
        yield return new("messages a week", seasons.Average(season => season.Messages) / 52, 2, 15);
        yield return new("questions of players a week", seasons.Average(season => season.Questions) / 52, 0.2, 4);
    }

    private static double Share(int part, int whole) => whole == 0 ? 50 : 100.0 * part / whole;
}
