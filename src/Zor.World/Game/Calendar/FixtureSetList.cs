namespace Zor.World;

/// <summary>The fixture sets of a schedule.</summary>
public sealed class FixtureSetList : SavedList<FixtureSet>
{
    /// <summary>The place of the first set that is not before a date, or one past the last.</summary>
    public int FirstFrom(DateTime date) => List.FirstFrom(date, set => set.Date);

    /// <summary>Whether that place is still the one, for those who ask again and again.</summary>
    public bool IsFirstFrom(DateTime date, int place) =>
        place <= List.Count && (place == 0 || List[place - 1].Date < date) && (place == List.Count || List[place].Date >= date);
}
