using System.Text.Json;

namespace Zor.World;

/// <summary>Reads the files of content/world. It goes on after a fault, so that one run names them all.</summary>
public sealed class WorldSourceReader
{
    private static readonly JsonSerializerOptions Options = new(JsonSerializerDefaults.Web)
    {
        ReadCommentHandling = JsonCommentHandling.Skip,
        AllowTrailingCommas = true,
        UnmappedMemberHandling = System.Text.Json.Serialization.JsonUnmappedMemberHandling.Disallow,
        RespectNullableAnnotations = true,
    };

    /// <summary>The lowest and the highest rating of a league. Beyond them, its players would need ratings that do not exist.</summary>
    private const double WeakestLeague = 60,
        StrongestLeague = 90;

    private readonly string folder;
    private readonly List<string> faults = [];

    private WorldSourceReader(string folder) => this.folder = folder;

    public static WorldSource Read(string folder) => new WorldSourceReader(folder).Read();

    private WorldSource Read()
    {
        var countries = ReadFile<List<SourceCountry>>("countries.json");
        var leagues = ReadFile<List<SourceLeague>>("leagues.json");
        var world = new WorldSource
        {
            Folder = folder,
            Tuning = ReadFile<WorldTuning>("tuning.json"),
            Countries = WithIds(countries),
            CountryByCode = ByCode(countries),
            Leagues = leagues,
            Cups = ReadFile<List<SourceCup>>("cups.json"),
            Competitions = ReadFile<List<SourceCompetition>>("competitions.json"),
            Formations = ReadFile<List<SourceFormation>>("formations.json"),
            ClubStyles = ReadFolder<ClubStyle>("clubs"),
            Names = ReadFolder<NamePool>("names"),
            Sponsors = ReadFile<List<string>>("sponsors.json"),
            Guard = new NameGuard(ReadFile<List<string>>(NameGuard.FileName)),
            Calendars = ReadFolder<SourceCalendar>("calendars"),
            CupPlans = ReadFile<List<SourceCupPlan>>("cup-rounds.json"),
            CompetitionRounds = ReadFile<List<SourceCompetitionRound>>("competition-rounds.json"),
            Tournaments = ReadFile<List<SourceTournament>>("tournaments.json"),
            Founders = ReadFile<List<SourceFounders>>("founders.json"),
        };
        if (faults.Count == 0)
        {
            CheckIds("countries.json", "id", countries.ConvertAll(country => country.Id));
            CheckIds("leagues.json", "league", leagues.ConvertAll(league => league.Id));
            CheckIds("cups.json", "cup", world.Cups.ConvertAll(cup => cup.Id));
            CheckIds("competitions.json", "competition", world.Competitions.ConvertAll(competition => competition.Id));
            CheckReferences(world);
        }
        if (faults.Count == 0)
            faults.AddRange(CalendarSources.FaultsIn(world));
        return faults.Count == 0 ? world : throw new WorldSourceException(faults);
    }

    private T ReadFile<T>(string name)
        where T : new()
    {
        try
        {
            using var stream = GameFiles.OpenRead(Path.Combine(folder, name));
            return JsonSerializer.Deserialize<T>(stream, Options) ?? throw new JsonException("the file holds nothing");
        }
        catch (Exception error) when (error is JsonException or IOException or UnauthorizedAccessException)
        {
            faults.Add($"{name}: {error.Message}");
            return new T();
        }
    }

    private Dictionary<string, T> ReadFolder<T>(string name)
        where T : new()
    {
        string path = Path.Combine(folder, name);
        if (!Directory.Exists(path))
        {
            faults.Add($"{name}: the folder is missing");
            return [];
        }
        return Directory
            .GetFiles(path, "*.json")
            .Order(StringComparer.Ordinal)
            .ToDictionary(f => Path.GetFileNameWithoutExtension(f), f => ReadFile<T>(Path.Combine(name, Path.GetFileName(f))));
    }

    /// <summary>Countries with leagues have fixed ids; the others fill the gaps in the order of their codes.</summary>
    private static List<SourceCountry> WithIds(List<SourceCountry> countries)
    {
        var taken = countries.Select(c => c.Id).Where(id => id != 0).ToHashSet();
        int next = 4;
        foreach (var country in countries.Where(c => c.Id == 0).OrderBy(c => c.Code, StringComparer.Ordinal))
        {
            while (taken.Contains(next))
                next++;
            country.Id = next++;
        }
        SourceCountry[] pseudo =
        [
            new()
            {
                Id = 1,
                Name = "Friendly",
                Nationality = "Friendly",
                Code = "N/A",
            },
            new()
            {
                Id = 2,
                Name = "Unknown",
                Nationality = "Unknown",
                Code = "UNK",
            },
            new()
            {
                Id = 3,
                Name = "Unused",
                Nationality = "Unused",
                Code = "UNU",
            },
        ];
        return [.. pseudo, .. countries.OrderBy(c => c.Id)];
    }

    private Dictionary<string, SourceCountry> ByCode(List<SourceCountry> countries)
    {
        var byCode = new Dictionary<string, SourceCountry>();
        foreach (var country in countries)
            if (!byCode.TryAdd(country.Code, country))
                faults.Add($"countries.json: {country.Code} stands there twice");
        return byCode;
    }

    private void CheckIds(string file, string kind, List<int> ids) =>
        faults.AddRange(ids.CountBy(id => id).Where(id => id.Value > 1).Select(id => $"{file}: {kind} {id.Key} stands there twice"));

    private void CheckReferences(WorldSource world)
    {
        void Country(string file, string record, string code)
        {
            if (!world.CountryByCode.ContainsKey(code))
                faults.Add($"{file}: {record} names the unknown country {code}");
        }

        foreach (var league in world.Leagues)
        {
            Country("leagues.json", $"league {league.Id}", league.Country);
            if (league.Rating is < WeakestLeague or > StrongestLeague)
                faults.Add(
                    $"leagues.json: league {league.Id} is rated {league.Rating.ToString(CultureInfo.InvariantCulture)}, and not {WeakestLeague} to {StrongestLeague}"
                );
            if (league.Foreigners is <= 0 or >= 100)
                faults.Add($"leagues.json: league {league.Id} doesn't say how many foreigners play there");
            if (!world.ClubStyles.ContainsKey(league.Country))
                faults.Add($"clubs: {league.Country}.json is missing, and league {league.Id} needs its towns");
            if (!world.Names.ContainsKey(league.Country))
                faults.Add($"names: {league.Country}.json is missing, and league {league.Id} needs its people");
        }
        foreach (var cup in world.Cups)
            Country("cups.json", $"cup {cup.Id}", cup.Country);
        foreach (string code in world.Tuning.NationalTeams)
        {
            Country("tuning.json", "nationalTeams", code);
            if (!world.Names.ContainsKey(code))
                faults.Add($"names: {code}.json is missing, and the country has a national team");
            if (world.CountryByCode.GetValueOrDefault(code)?.Second == "")
                faults.Add($"countries.json: {code} has a national team and no second colour");
        }
        foreach (var founders in world.Founders)
        {
            Country("founders.json", "a squad", founders.Country);
            foreach (string place in $"{founders.Eleven} {founders.Bench} {founders.Boys}".Split(' '))
                if (!Enum.TryParse<PlayerPosition>(place, out _))
                    faults.Add($"founders.json: {founders.Country} names the unknown place {place}");
            foreach (string strength in founders.Strengths.Split(' '))
                if (!Enum.TryParse<ME.AttributeType>(strength, out var attribute) || (int)attribute >= AttributeRanking.Attributes)
                    faults.Add($"founders.json: {founders.Country} names the unknown attribute {strength}");
        }
        foreach (string code in world.Tuning.Talents.Split(' '))
            Country("tuning.json", "talents", code);
        foreach (var (code, pool) in world.Names)
        {
            Country("names", $"{code}.json", code);
            if (pool.Skin.Count != 6 || pool.Hair.Count != 8)
                faults.Add($"names: {code}.json needs 6 weights for skins and 8 for hair colours");
            foreach (string descent in pool.Descents.Keys.Where(descent => !world.Names.ContainsKey(descent)))
                faults.Add($"names: {code}.json names people from {descent}, and {descent}.json is missing");
        }
        foreach (var (code, style) in world.ClubStyles)
            if (style.Patrons.Length == 0 && style.StadiumNames.Exists(n => n.Contains("{n}") || n.Contains("{h}")))
                faults.Add($"clubs: {code}.json names grounds after people and has no patrons");
        foreach (var formation in world.Formations)
            if (formation.Places.Count != 11 || formation.Places.Exists(p => p.Length != 2))
                faults.Add($"formations.json: {formation.Name} has {formation.Places.Count} places in place of 11");
    }
}
