namespace Zor.World;

/// <summary>How many players of each nationality there are in one line of the team, one age group and one band of potential.</summary>
public sealed class PlayerNationalityProfile
{
    public OrderedDictionary<int, int> nationalityCount { get; set; } = [];

    /// <summary>The nationalities. Those of the world's first day are sorted by number of players, the most first.</summary>
    public List<int> nationalityList { get; set; } = [];

    public void IncrementNationalityCount(int nationality)
    {
        if (!nationalityCount.ContainsKey(nationality))
            nationalityList.Add(nationality);
        nationalityCount[nationality] = CountOf(nationality) + 1;
    }

    public void DecrementNationalityCount(int nationality)
    {
        if (nationalityCount.ContainsKey(nationality))
            nationalityCount[nationality] = Math.Max(CountOf(nationality) - 1, 0);
    }

    public int CountOf(int nationality) => nationalityCount.GetValueOrDefault(nationality);

    public void Clear()
    {
        nationalityCount.Clear();
        nationalityList.Clear();
    }
}
