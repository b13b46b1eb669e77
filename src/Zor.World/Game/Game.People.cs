namespace Zor.World;

public partial class Game
{
    /// <summary>The average ratings of the leagues, each kept for the day on which it was computed.</summary>
    public Dictionary<int, IntValueCache> LeagueRatingCache { get; private set; } = [];

    /// <summary>
    /// Runs code that only reads the world, and puts random numbers and kept ratings back afterwards, so that reading never changes the
    /// career.
    /// </summary>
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

    /// <summary>
    /// Retires the players of every country whose season starts in this month. In June this includes the countries that are not played, and
    /// in June and autumn the players without a club.
    /// </summary>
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
