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

    /// <summary>Makes friendlies on Saturdays and Wednesdays in turn. The last two days are for matches abroad.</summary>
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
            // A club that plays in another country on this day is not available.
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
                if (met[pool[i]].Contains(pool[i + 1]))
                    continue;
                CreateGeneratedFixture(associationId, pool[i], pool[i + 1], date);
                met[pool[i]].Add(pool[i + 1]);
                met[pool[i + 1]].Add(pool[i]);
            }
            date = date.AddDays(date.DayOfWeek == DayOfWeek.Saturday ? 4 : 3);
        }
    }

    /// <summary>Adds a friendly. The user's club plays none on a Wednesday, so that it has time for a tournament.</summary>
    private void CreateGeneratedFixture(int associationId, short clubOneId, short clubTwoId, DateTime date)
    {
        if (date.DayOfWeek != DayOfWeek.Wednesday || clubOneId != managedClubId && clubTwoId != managedClubId)
            PreSeason.CreateFixture(associationId, clubOneId, clubTwoId, date);
    }

    /// <summary>
    /// Gives clubs with few friendlies another one: on the first weekend those with none, on the second those with one, on the third those
    /// with two.
    /// </summary>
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

    private static bool IsFree(short club, DateTime date) => !Schedule.MatchesAround(club, date, Schedule.DaysOfRest).Any();
}
