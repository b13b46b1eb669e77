namespace Zor.World;

/// <summary>The countries that look for a manager.</summary>
public sealed class InternationalManagerHiringScheduler
{
    public List<InternationalHiring> CountriesLookingForManager { get; set; } = [];
}
