namespace Zor.World;

/// <remarks>What is stored of the played matches.</remarks>
public partial class Schedule
{
    private IEnumerable<Fixture> AllFixtures => schedule.SelectMany(set => set.Fixtures);

    /// <summary>Each match is stored once.</summary>
    public void PersistPlayedFixtures() =>
        SQLiteService.Current.fixtureTableManager.AddToSql(
            AllFixtures.Where(fixture => fixture is { isPlayed: true, fixtureId: < 0, fixtureClubs: not null }).ToList()
        );

    public void ClearPlayedFixtures()
    {
        foreach (var fixture in AllFixtures)
            fixture.ClearSQL();
    }

    /// <summary>For those who look at all matches: one by one it would take minutes.</summary>
    public void RestorePlayedFixtures() =>
        SQLiteService.Current.fixtureTableManager.Restore(AllFixtures.Where(fixture => fixture.IsOnlyStored));

    /// <summary>Before the stored matches go: those that still stand in the calendar come back and are stored anew by the next save.</summary>
    public void TakeBackStoredFixtures()
    {
        RestorePlayedFixtures();
        ForgetStoredAfter(0);
    }

    /// <summary>Matches with a later row have none in this history.</summary>
    public void ForgetStoredAfter(int lastId)
    {
        foreach (var fixture in AllFixtures)
            if (fixture.fixtureId > lastId)
                fixture.fixtureId = -1;
    }
}
