namespace Zor.World;

/// <remarks>Which clubs play in a cup, and in which round they enter: the weakest first.</remarks>
public partial class Cup
{
    private const byte NoLeague = 99;

    public static void CreateListOfAllTeamsInvolved(Cup cup)
    {
        switch (CupData.GetCupData(cup.CupDataID)?.SubType)
        {
            case CupTypeID.DomesticCup:
                CreateClubListForKnockoutCup(cup);
                break;
            case CupTypeID.CommunityShield:
                CreateClubListForShield(cup);
                break;
        }
    }

    /// <summary>
    /// Enters the clubs that play in continental competitions, then those of the leagues from the top, then as many others as are needed.
    /// </summary>
    public static void CreateClubListForKnockoutCup(Cup cup)
    {
        int abroad = Sum(cup.ContinentalTeamsForRound),
            total = Sum(cup.LeagueTeamsForRound) + abroad;
        cup.TeamsLeftToJoin = [];
        int left = total - AddContinentalClubs(cup);
        if (cup.TeamsLeftToJoin.Count != abroad)
            DebugZor.LogError(
                $"Cup data check error in cup: {cup.CupDataID}. Cup requires {abroad} Continental qualifing teams to be added but {cup.TeamsLeftToJoin.Count} were actually added."
            );
        var lastSeason = TablesBefore(cup.AssocID);
        foreach (var league in Association.GetAllLeagues(cup.AssocID))
        foreach (var (place, club) in BestFirst(league, lastSeason).Index())
            if (left > 0 && AddTeamToCupObject(cup, 0, (byte)(place + 1), (byte)league.Division, club))
                left--;
        if (left > 0)
            AddClubsWithoutLeague(cup, left);
        cup.TeamsLeftToJoin =
        [
            .. cup
                .TeamsLeftToJoin.OrderByDescending(entrant => entrant.ContinentalQualified)
                .ThenBy(entrant => entrant.Division)
                .ThenBy(entrant => entrant.LeaguePos)
                .Reverse(),
        ];
        Debug.Assert(cup.TeamsLeftToJoin.Count == total, $"Cup {cup.CupDataID} has {cup.TeamsLeftToJoin.Count} clubs for {total} places.");
    }

    /// <summary>Enters last season's champion and cup winner. If one club won both, the next best club enters too.</summary>
    public static void CreateClubListForShield(Cup cup)
    {
        int places = Sum(cup.LeagueTeamsForRound);
        string season = Association.GetCurrentSeasonID(cup.AssocID);
        var clubs = Season.IsFirstSeason(season, cup.AssocID)
            ? CupData.GetCupData(cup.CupDataID)!.Entrants
            : BestOf(cup.AssocID, Season.GetPreviousSeasonID(season), places);
        cup.TeamsLeftToJoin = [];
        foreach (var (place, club) in clubs.Take(places).Index())
            AddTeamToCupObject(cup, 0, (byte)(place + 1), 1, club);
    }

    /// <returns>False for a club that is already in the list.</returns>
    public static bool AddTeamToCupObject(Cup cup, byte isContinental, byte pos, byte div, short clubID)
    {
        if (cup.TeamsLeftToJoin.Exists(entrant => entrant.ClubId == clubID))
            return false;
        cup.TeamsLeftToJoin.Add(
            new CupTeamsInfo
            {
                ContinentalQualified = isContinental,
                Division = div,
                LeaguePos = pos,
                ClubId = clubID,
            }
        );
        return true;
    }

    /// <summary>
    /// The clubs of a league, best first, by last season's table and then by expectation. The cup is made before the first match of the
    /// league, whose own table says nothing yet.
    /// </summary>
    private static List<short> BestFirst(ChosenLeague league, List<short> lastSeason) =>
        Enumerable
            .Range(0, league.NumClubs)
            .Select(league.GetClubAtPos)
            .OrderBy(club => lastSeason.IndexOf(club) is >= 0 and var place ? place : int.MaxValue)
            .ThenBy(league.GetPredictedLeaguePosition)
            .ToList();

    /// <summary>The final tables of last season from the top of the country to its end; none before the second season.</summary>
    private static List<short> TablesBefore(int associationId)
    {
        string season = Association.GetCurrentSeasonID(associationId);
        return Season.IsFirstSeason(season, associationId)
            ? []
            :
            [
                .. Season
                    .GetSeasonLog((short)associationId, Season.GetPreviousSeasonID(season))
                    ?.Leagues.SelectMany(log => log.AllLeaguePositions)
                    ?? [],
            ];
    }

    private static int Sum(Dictionary<byte, byte> clubs) => clubs.Values.Sum(count => count);

    /// <returns>How many places are used up; a club that was found twice uses two.</returns>
    private static int AddContinentalClubs(Cup cup)
    {
        if (cup.ContinentalTeamsForRound.Count == 0)
            return 0;
        var clubs = CompetitionRules
            .ThatLeadPastFirstRounds(cup.AssocID)
            .Select(rules => Game.GetInstance().g_competitions.GetValueOrDefault((int)rules.ID))
            .OfType<Competition>()
            .SelectMany(competition =>
                (IEnumerable<short>)[.. competition.Qualifiers.InCup, .. competition.ClubIDs, .. competition.PlayoffAutoQualifyClubIDs]
            )
            .Where(club => Game.clubData(club)?.AssociationID == cup.AssocID)
            .Take(cup.ContinentalTeamsForRound.Values.First())
            .ToList();
        foreach (var (place, club) in clubs.Index())
            AddTeamToCupObject(cup, 1, (byte)(place + 1), 1, club);
        return clubs.Count;
    }

    private static void AddClubsWithoutLeague(Cup cup, int places)
    {
        var clubs = ClubList.GetAllUnPlayableClubsForAssoc(cup.AssocID);
        int byes = cup.ByesForRound.GetValueOrDefault((byte)0);
        if (clubs.Count + byes < places)
            DebugZor.LogError(
                $"Cup data error. Cup: {cup.CupDataID}. Incorrect num teams to fill. Unplayable.Count = {clubs.Count}, byes = {byes}, numTeamsLeftToJoin = {places}"
            );
        cup.TeamsLeftToJoin.AddRange(
            clubs
                .Take(places)
                .Select(club => new CupTeamsInfo
                {
                    Division = NoLeague,
                    LeaguePos = NoLeague,
                    ClubId = club,
                })
        );
    }

    private static List<short> BestOf(int associd, string seasonId, int places)
    {
        var season = Season.CreateOrGetSeasonLog((short)associd, seasonId);
        List<short> table = season.Leagues.FirstOrDefault()?.AllLeaguePositions ?? [];
        List<short> clubs = [table.FirstOrDefault(), season.CupWinners.FirstOrDefault()];
        if (places > 2)
        {
            int cup = CupData.GetFirstCupIDForCountry(associd);
            if (!season.CupRunnersUp.ContainsKey(cup))
                DebugZor.LogError($"CUP Error getting teams for shield match. No Cup runner up was found for cup: {cup}");
            clubs.AddRange([table.ElementAtOrDefault(1), season.CupRunnersUp.GetValueOrDefault(cup)]);
        }
        return clubs.Concat(table).Where(club => club != 0).Distinct().Take(places).ToList();
    }
}
