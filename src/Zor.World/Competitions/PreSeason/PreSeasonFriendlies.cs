namespace Zor.World;

/// <summary>Lays out one summer's friendlies, country by country.</summary>
/// <param name="topClubs">The famous clubs of the user's continent, who also meet each other across borders.</param>
internal sealed partial class PreSeasonFriendlies(short managedClubId, List<short> topClubs)
{
    private const int FirstHour = 15;
    private const int FriendlyDates = 6;
    private const int FewFriendlies = 3;
    private const int DaysOfWeek = 7;

    private static Schedule Schedule => Game.GetInstance().g_season.Schedule;

    public void Generate(int associationId, bool isManagedAssociation)
    {
        var first = PreSeason.SeasonStart(associationId).AddHours(FirstHour);
        var clubs = GetAssociationClubList(associationId, isManagedAssociation);
        var abroad = GetNonDomesticOpponentsForTopClubs(clubs);
        var picks = isManagedAssociation ? GetManagedClubDomesticFriendliesList(clubs, abroad) : [];
        var met = clubs.ToDictionary(club => club, _ => new List<short>());
        GenerateFixtures(met, first, associationId, abroad, picks, clubs);
        CreateFriendlyFixtureForClubsWithNone(clubs, met, associationId, first);
    }

    private List<short> GetAssociationClubList(int associationId, bool isManagedAssociation)
    {
        var clubs = Association.GetClubList(associationId).ToList();
        clubs.Shuffle();
        if (isManagedAssociation && clubs.Remove(managedClubId))
            clubs.Insert(0, managedClubId);
        return clubs;
    }

    /// <summary>Saturdays and Wednesdays in turn. The last two belong to the matches abroad.</summary>
    private void GenerateFixtures(
        Dictionary<short, List<short>> met,
        DateTime date,
        int associationId,
        OrderedDictionary<short, List<short>> abroad,
        List<short> picks,
        List<short> clubs
    )
    {
        for (int left = FriendlyDates - 1; left >= 0; left--)
        {
            // A club that another country has invited for this day is away.
            var pool = clubs.FindAll(club => IsFree(club, date));
            foreach (var (club, opponents) in abroad)
            {
                if (opponents.Count <= left || !pool.Contains(club) || !IsFree(opponents[left], date))
                    continue;
                CreateGeneratedFixture(associationId, club, opponents[left], date);
                pool.Remove(club);
                met[club].Add(opponents[left]);
            }
            pool.Shuffle();
            if (picks.Count > 0)
            {
                short pick = picks.Pop();
                pool.RemoveAll(club => club == managedClubId || club == pick);
                pool.InsertRange(0, [managedClubId, pick]);
            }
            for (int i = 0; i + 1 < pool.Count; i += 2)
            {
                // Clubs of one league see enough of each other.
                int other = pool.FindIndex(i + 1, club => LeagueOf(club) != LeagueOf(pool[i]));
                if (other > i + 1)
                    (pool[i + 1], pool[other]) = (pool[other], pool[i + 1]);
                if (met[pool[i]].Contains(pool[i + 1]))
                    continue;
                CreateGeneratedFixture(associationId, pool[i], pool[i + 1], date);
                met[pool[i]].Add(pool[i + 1]);
                met[pool[i + 1]].Add(pool[i]);
            }
            date = date.AddDays(date.DayOfWeek == DayOfWeek.Saturday ? 4 : 3);
        }
    }

    /// <summary>The user's club keeps the middle of the week free, for what it may want to enter.</summary>
    private void CreateGeneratedFixture(int associationId, short clubOneId, short clubTwoId, DateTime date)
    {
        if (date.DayOfWeek != DayOfWeek.Wednesday || clubOneId != managedClubId && clubTwoId != managedClubId)
            PreSeason.CreateFixture(associationId, clubOneId, clubTwoId, date);
    }

    /// <summary>Whoever has met nobody plays on the first weekend, who has met one club on the second, and who has met two on the third.</summary>
    private static void CreateFriendlyFixtureForClubsWithNone(
        List<short> clubs,
        Dictionary<short, List<short>> met,
        int associationId,
        DateTime first
    )
    {
        for (int count = 0; count < FewFriendlies; count++)
        {
            var date = first.AddDays(DaysOfWeek * count);
            var few = clubs.FindAll(club => met[club].Count == count && IsFree(club, date));
            for (int i = 0; i + 1 < few.Count; i += 2)
                PreSeason.CreateFixture(associationId, few[i], few[i + 1], date);
        }
    }

    private static short LeagueOf(short club) => Game.clubData(club)!.LeagueID;

    private static bool IsFree(short club, DateTime date) => !Schedule.MatchesAround(club, date, Schedule.DaysOfRest).Any();
}
