namespace Zor.World;

/// <remarks>How played matches are stored in the history database and read back.</remarks>
public partial class Schedule
{
    private IEnumerable<Fixture> AllFixtures => schedule.SelectMany(set => set.Fixtures);

    /// <summary>Stores the played matches that were not stored yet.</summary>
    public void PersistPlayedFixtures() =>
        SQLiteService.Current.fixtureTableManager.AddToSql(
            AllFixtures.Where(fixture => fixture is { isPlayed: true, fixtureId: < 0, fixtureClubs: not null }).ToList()
        );

    public void ClearPlayedFixtures()
    {
        foreach (var fixture in AllFixtures)
            fixture.ClearSQL();
    }

    /// <summary>Reads the sides and events of all played matches at once. One by one this would take minutes.</summary>
    public void RestorePlayedFixtures() =>
        SQLiteService.Current.fixtureTableManager.Restore(AllFixtures.Where(fixture => fixture.IsOnlyStored));

    /// <summary>
    /// Reads all stored matches back into memory before the history database is replaced. The next save stores them anew.
    /// </summary>
    public void TakeBackStoredFixtures()
    {
        RestorePlayedFixtures();
        ForgetStoredAfter(0);
    }

    /// <summary>Marks the matches as not stored whose row is later than the last one in this history database.</summary>
    public void ForgetStoredAfter(int lastId)
    {
        foreach (var fixture in AllFixtures)
            if (fixture.fixtureId > lastId)
                fixture.fixtureId = -1;
    }

    /// <summary>Finds the played matches in an older history. Another one may have given their ids to others since.</summary>
    public void FindStored(IEnumerable<FixtureRec> rows)
    {
        var ids = new Dictionary<(DateTime, int, int, int), int>();
        foreach (var row in rows)
            ids[(row.time, row.competitionId, row.homeClubId, row.awayClubId)] = row.Id;
        foreach (var fixture in AllFixtures.Where(fixture => fixture.IsPlayed))
            fixture.fixtureId = ids.GetValueOrDefault((fixture.Time, fixture.CompetitionID, fixture.HomeTeamID, fixture.AwayTeamID), -1);
    }
}
