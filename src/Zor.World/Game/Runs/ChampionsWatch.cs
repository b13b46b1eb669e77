namespace Zor.World;

/// <summary>Checks whether leagues are exciting, which means that more than one club can win them.</summary>
public sealed class ChampionsWatch(Game game, WorldFigures figures, Action<FormattableString> find)
{
    private const int YearsLookedAt = 10;
    private const int LongestReign = 10;

    /// <summary>So long a reign happens in the history of football, but in few leagues at a time.</summary>
    private const int RareReign = 9;

    private const double MostRareReigns = 0.1;

    /// <summary>How many times running the champion of each top division has won it, by the id of the league.</summary>
    private readonly Dictionary<int, int> reigns = [];

    /// <summary>Called when the season's champion has been written down.</summary>
    public void EndSeason(LeagueData league)
    {
        if (!league.IsTopDivision)
            return;
        var champions = league.Honours.OrderByDescending(title => title.Key).Select(title => title.Value).ToList();
        figures.Note(WorldFigure.Champions, game.CurrentDate.Year, champions.Take(YearsLookedAt).Distinct().Count());
        int reign = reigns[league.Id] = champions.TakeWhile(club => club == champions[0]).Count();
        if (reign > LongestReign)
            find($"{Game.clubData(champions[0])?.Name} has won the {league.Name} {reign} times running");
    }

    /// <summary>Called once a year, when most leagues have ended their seasons.</summary>
    public void EndYear()
    {
        int rare = reigns.Values.Count(reign => reign >= RareReign);
        if (rare > MostRareReigns * reigns.Count)
            find($"{rare} of {reigns.Count} leagues have had the same champion {RareReign} times running or more");
    }
}
