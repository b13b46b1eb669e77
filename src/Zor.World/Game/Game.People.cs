namespace Zor.World;

public partial class Game
{
    /// <summary>The ratings of the day by league.</summary>
    public Dictionary<int, IntValueCache> LeagueRatingCache { get; private set; } = [];

    /// <summary>Lets somebody read the world without the career noticing: chance stays where it was, and no rating of the day is fixed earlier than without him.</summary>
    public void Undisturbed(Action read)
    {
        var ratings = LeagueRatingCache;
        LeagueRatingCache = new(ratings);
        try
        {
            Random.Undisturbed(() => Rand.Undisturbed(read));
        }
        finally
        {
            LeagueRatingCache = ratings;
        }
    }

    /// <summary>Gives clubs, managers and players their personality colours.</summary>
    public void InitRGYBCodes()
    {
        int seed = Random.GetSeed();
        Random.SetSeed(Seed);
        ClubList.InitRGYBCodes();
        ManagerList.InitRGYBCodes();
        PlayerList.InitRGYBCodes();
        Random.SetSeed(seed);
    }

    /// <summary>Retires the players of every country whose season starts in this month; in June also those of countries that are not played, and of no club then and in autumn.</summary>
    public void ProcessMonthsRetirementsAndRespawns(int currentMonth)
    {
        const int June = 6,
            October = 10;
        g_player_respawnprofile.FillRespawnProfile(false);
        var due = g_LeagueData
            .Values.Where(league => league.IsTopDivision && league.SeasonOneStart == currentMonth)
            .Select(league => (int)league.AssociationID)
            .ToList();
        var beginning = due.ToList();
        if (currentMonth == June)
        {
            due.AddRange(
                g_UnplayableLeagueData
                    .Values.Select(league => (int)league.AssociationID)
                    .Distinct()
                    .Where(id => Association.GetTopDivision(id) == null && !due.Contains(id))
            );
        }
        if (currentMonth is June or October)
            due.Add(Club.NoClubAssociationID);
        due.ForEach(Association.RetireAssoc);
        ClubList.BeginSeason(beginning);
        foreach (var team in g_InternationalTeam.Values)
            team.BuildSquadIfNeeded();
    }
}
