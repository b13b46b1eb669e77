namespace Zor.World;

/// <summary>All competitions that are being played now, in all countries.</summary>
public partial class Season
{
    /// <summary>The season that was started last, in any country.</summary>
    public string SeasonID { get; set; } = "NOT_INITIALISED";

    /// <summary>The leagues of an association stand together, top division first.</summary>
    public List<ChosenLeague> Leagues { get; set; } = [];

    public List<Cup> Cups { get; set; } = [];

    public bool Finished { get; set; }

    public Schedule Schedule { get; set; } = new();

    /// <summary>Associations whose season has ended and whose next one has not begun.</summary>
    public List<int> CountriesBetweenSeasons { get; set; } = [];

    /// <summary>Associations whose play-offs already have their clubs.</summary>
    public List<int> CountriesLeaguesComplete { get; set; } = [];

    /// <summary>The leagues of the running seasons whose champions have their title.</summary>
    public List<int> LeaguesWithChampion { get; set; } = [];

    public SeasonIDStringManager seasonIdStringManager { get; set; } = new();
}
