namespace Zor.World;

/// <summary>The football world while it is built: what people wrote in content/world, and what the builder's steps have drawn from it so far.</summary>
public sealed class WorldSource
{
    /// <summary>The day on which every age, contract and transfer of the built world is measured.</summary>
    public static readonly DateTime StartDate = new(2023, 7, 1, 0, 0, 0, DateTimeKind.Utc);

    public required string Folder { get; init; }

    public required WorldTuning Tuning { get; init; }

    /// <summary>Sorted by id. The first three are no countries: friendlies, players without club, and one unused.</summary>
    public required List<SourceCountry> Countries { get; init; }

    public required Dictionary<string, SourceCountry> CountryByCode { get; init; }

    /// <summary>The played leagues, an association's together and by division, then the unplayed ones.</summary>
    public required List<SourceLeague> Leagues { get; init; }

    public required List<SourceCup> Cups { get; init; }

    public required List<SourceCompetition> Competitions { get; init; }

    public required List<SourceFormation> Formations { get; init; }

    public required Dictionary<string, ClubStyle> ClubStyles { get; init; }

    public required Dictionary<string, NamePool> Names { get; init; }

    public required List<string> Sponsors { get; init; }

    public required NameGuard Guard { get; init; }

    /// <summary>The calendars by the names of their files, in the order of these names.</summary>
    public required Dictionary<string, SourceCalendar> Calendars { get; init; }

    public required List<SourceCupPlan> CupPlans { get; init; }

    public required List<SourceCompetitionRound> CompetitionRounds { get; init; }

    public required List<SourceTournament> Tournaments { get; init; }

    public required List<SourceFounders> Founders { get; init; }

    public List<SourceClub> Clubs { get; } = [];

    public List<SourceStadium> Stadiums { get; } = [];

    public List<SourcePlayer> Players { get; } = [];

    public List<SourceManager> Managers { get; } = [];

    public List<SourceNationalTeam> NationalTeams { get; } = [];

    public List<SourceTier> Tiers { get; } = [];

    public List<CupScheduleRec> CupRounds { get; } = [];

    /// <summary>The leagues' model seasons by the names of their files.</summary>
    public OrderedDictionary<string, GenericFixtureTemplate> Templates { get; } = [];

    public IEnumerable<SourceLeague> PlayedLeagues => Leagues.Where(l => l.Played);

    public Chance Chance(string subject) => new(Tuning.Seed, subject);
}
