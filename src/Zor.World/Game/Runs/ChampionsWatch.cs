namespace Zor.World;

/// <summary>Checks whether a league is exciting, which means that more than one club can win it.</summary>
public sealed class ChampionsWatch(Game game, WorldFigures figures, Action<FormattableString> find)
{
    private const int YearsLookedAt = 10;
    private const int LongestReign = 15;

    /// <summary>Called when the season's champion has been written down.</summary>
    public void EndSeason(LeagueData league)
    {
        if (!league.IsTopDivision)
            return;
        var champions = league.Honours.OrderByDescending(title => title.Key).Select(title => title.Value).ToList();
        figures.Note(WorldFigure.Champions, game.CurrentDate.Year, champions.Take(YearsLookedAt).Distinct().Count());
        int reign = champions.TakeWhile(club => club == champions[0]).Count();
        if (reign > LongestReign)
            find($"{Game.clubData(champions[0])?.Name} has won the {league.Name} {reign} times running");
    }
}
