namespace Zor.World;

/// <summary>The fixture sets of a schedule.</summary>
public sealed class FixtureSetList : SavedList<FixtureSet>
{
    /// <summary>The place of the first set that is not before a date, or one past the last.</summary>
    public int FirstFrom(DateTime date) => List.FirstFrom(date, set => set.Date);
}
