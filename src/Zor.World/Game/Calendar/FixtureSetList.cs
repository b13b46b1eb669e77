namespace Zor.World;

/// <summary>The fixture sets of a schedule.</summary>
public sealed class FixtureSetList : SavedList<FixtureSet>
{
    /// <inheritdoc cref="DateSearch.FirstFrom"/>
    public int FirstFrom(DateTime date, int near = -1) => List.FirstFrom(date, set => set.Date, near);
}
