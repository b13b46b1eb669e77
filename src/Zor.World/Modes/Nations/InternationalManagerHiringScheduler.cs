namespace Zor.World;

/// <summary>The countries that look for a manager, in the order in which they began.</summary>
public sealed class InternationalManagerHiringScheduler
{
    public List<InternationalHiring> CountriesLookingForManager { get; set; } = [];

    /// <summary>Once a day. A search that ends makes room for the next one, which then waits until tomorrow.</summary>
    public void Run()
    {
        for (int i = 0; i < CountriesLookingForManager.Count; i++)
            Game.GetInstance().Do("search for a manager", CountriesLookingForManager[i].ProcessSearch);
    }

    /// <summary>One search is enough, however often the post falls vacant.</summary>
    public void AddCountryLookingForManager(int countryId)
    {
        if (GetCountryHiring(countryId) == null)
            CountriesLookingForManager.Add(new InternationalHiring(countryId));
    }

    public void RemoveCountryLookingForManager(int teamId)
    {
        if (GetCountryHiring(teamId) is { } search)
            CountriesLookingForManager.Remove(search);
    }

    public InternationalHiring? GetCountryHiring(int teamId) => CountriesLookingForManager.Find(search => search.CountryID == teamId);
}
