namespace Zor.World;

/// <summary>
/// Walks through the fixtures of a schedule from a date on, including those that are added further ahead during the walk.
/// </summary>
public sealed class ScheduleIterator(FixtureSetList fixtureSetList, DateTime startingAt = default)
{
    public IEnumerable<Fixture> GetNextFixture()
    {
        for (int i = fixtureSetList.FirstFrom(startingAt); i < fixtureSetList.Count(); i++)
        for (int j = 0; j < fixtureSetList[i].Fixtures.Count; j++)
            yield return fixtureSetList[i].Fixtures[j];
    }
}
