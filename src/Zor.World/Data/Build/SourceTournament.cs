namespace Zor.World;

/// <summary>A tournament of national teams as written in tournaments.json.</summary>
public sealed class SourceTournament
{
    /// <summary>The name of its file.</summary>
    public string Name { get; init; } = "";

    public int Groups { get; init; }

    /// <summary>How many groups play on one day.</summary>
    public int GroupsADay { get; init; }

    public int StartMonth { get; init; }

    public int StartDay { get; init; }

    public string StartDayOfWeek { get; init; } = "";

    /// <summary>The year in which it is first held; without one it never is.</summary>
    public int? FirstYear { get; set; }

    /// <summary>Every fourth year, as long as there are dates: a career has no last one.</summary>
    public IEnumerable<int> Years
    {
        get
        {
            for (int? year = FirstYear; year <= DateTime.MaxValue.Year; year += InternationalConfig.YearsBetweenEditions)
                yield return year.Value;
        }
    }

    /// <summary>Year to country code, where the host is known.</summary>
    public Dictionary<int, string> Hosts { get; init; } = [];

    /// <summary>Country codes from which other hosts are drawn.</summary>
    public string PossibleHosts { get; init; } = "";

    /// <summary>The codes of all countries that are host or can be.</summary>
    public IEnumerable<string> HostCodes => Hosts.Values.Concat(PossibleHosts.Split(' ', StringSplitOptions.RemoveEmptyEntries));

    public List<SourceKnockoutStage> Knockout { get; init; } = [];
}
