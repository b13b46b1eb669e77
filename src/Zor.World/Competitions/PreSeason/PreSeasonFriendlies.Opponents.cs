namespace Zor.World;

/// <remarks>The opponents of famous clubs and of the user's club.</remarks>
internal sealed partial class PreSeasonFriendlies
{
    private const int MaxAverageRatingDifference = 10;
    private const int NumDomesticFixturesForTopClubs = 1;
    private const int NumNonDomesticFixturesForTopClubs = 2;
    private const int UsualPicks = 3;

    /// <summary>Famous clubs that already have a match abroad, by whether it is their first or their second.</summary>
    private readonly HashSet<(int Match, short Club)> topClubsUsedForFriendlyWeek = [];

    private OrderedDictionary<short, List<short>> GetNonDomesticOpponentsForTopClubs(List<short> clubs)
    {
        OrderedDictionary<short, List<short>> found = [];
        foreach (short club in clubs)
            if (GetRandomTopOpponentsFromDifferentAssociation(club) is { Count: > 0 } opponents)
                found[club] = opponents;
        return found;
    }

    /// <summary>Two famous clubs at most, from two other countries. Only every second famous club is considered.</summary>
    private List<short> GetRandomTopOpponentsFromDifferentAssociation(short club)
    {
        List<short> chosen = [];
        if (!topClubs.Contains(club))
            return chosen;
        for (int i = 0; i < topClubs.Count && chosen.Count < NumNonDomesticFixturesForTopClubs; i += 2)
        {
            short candidate = topClubs[i];
            int country = Club.GetAssociationID(candidate);
            if (
                country == Club.GetAssociationID(club)
                || chosen.Count > 0 && country == Club.GetAssociationID(chosen[^1])
                || topClubsUsedForFriendlyWeek.Contains((chosen.Count, candidate))
                || topClubsUsedForFriendlyWeek.Contains((chosen.Count, club))
            )
                continue;
            topClubsUsedForFriendlyWeek.Add((chosen.Count, candidate));
            topClubsUsedForFriendlyWeek.Add((chosen.Count, club));
            chosen.Add(candidate);
        }
        return chosen;
    }

    /// <summary>
    /// Chooses opponents for the user's club: first a weaker one, then equal ones. The last one comes from another league if possible.
    /// </summary>
    private List<short> GetManagedClubDomesticFriendliesList(List<short> clubs, OrderedDictionary<short, List<short>> abroad)
    {
        List<short> picks = [];
        if (!clubs.Contains(managedClubId))
            return picks;
        var candidates = clubs.FindAll(club => club == managedClubId || !abroad.ContainsKey(club));
        int count =
            abroad.TryGetValue(managedClubId, out var opponents) && opponents.Count == NumNonDomesticFixturesForTopClubs
                ? NumDomesticFixturesForTopClubs
                : UsualPicks;
        for (int i = 0; i < count; i++)
        {
            candidates.Shuffle();
            var others = candidates.FindAll(club => club != managedClubId && !picks.Contains(club));
            if (i == count - 1 && others.FindAll(IsOfOtherLeague) is { Count: > 0 } elsewhere)
                others = elsewhere;
            if (Pick(others, isFirst: i == 0) is not 0 and var pick)
                picks.Add(pick);
        }
        return picks;
    }

    private bool IsOfOtherLeague(short club) => Club.GetLeagueDataId(club) != Club.GetLeagueDataId(managedClubId);

    /// <returns>0 when nobody is left.</returns>
    private short Pick(List<short> others, bool isFirst)
    {
        int own = Rating(managedClubId);
        var (least, most) = isFirst ? (own - 20, own - 5) : (own - MaxAverageRatingDifference, own + MaxAverageRatingDifference);
        var fitting = others.FindAll(club => Rating(club) >= least && Rating(club) <= most);
        if (fitting.Count > 0)
            return fitting[0];
        short below = others.Where(club => Rating(club) < own).OrderByDescending(Rating).FirstOrDefault();
        short above = others.Where(club => Rating(club) > own).OrderBy(Rating).FirstOrDefault();
        if (below != 0 && above != 0)
            return Game.GetInstance().Random.GetRand() % 2 == 0 ? below : above;
        return below != 0 ? below : above;

        static int Rating(short club) => Game.clubData(club)!.AverageRating;
    }
}
