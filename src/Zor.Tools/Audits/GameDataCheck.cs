using Zor.Core;
using Zor.World;

namespace Zor.Tools;

/// <summary>Checks the loaded football world. What is missing in its data is logged and written into reports.</summary>
public sealed partial class GameDataCheck(string workingFolder)
{
    public const string CHECKS_DIRECTORY = "DataChecks/";
    public const string StadiumReport = "stadiumdata.csv";
    public const string CompetitionReport = "competitiondata.csv";

    private const short LAST_EUROPEAN_SEASON = 2019;
    private const short LAST_REST_OF_THE_WORLD_SEASON = 2018;

    /// <summary>How many clubs each league needs for its format, by its id.</summary>
    // csharpier-ignore
    private static readonly Dictionary<int, int> ExpectedClubs = new()
    {
        [14] = 20, [15] = 20, [89] = 20, [90] = 22, [95] = 18, [96] = 18, [28] = 20, [29] = 24, [30] = 24, [31] = 24, [32] = 24,
        [36] = 20, [37] = 20, [38] = 18, [39] = 18, [40] = 18, [41] = 20, [51] = 20, [52] = 20,
    };

    private readonly string folder = Path.Combine(workingFolder, CHECKS_DIRECTORY);

    private List<int> leagueIds = [];
    private List<int> cupIds = [];
    private List<int> continentalCupIds = [];
    private List<int> playerIds = [];

    public void RunGameDataChecks()
    {
        Init();
        RunStadiumDataChecks();
        RunCompetitionFormatChecks();
        RunCompetitionHistoryChecks();
    }

    public void Init()
    {
        var game = Game.GetInstance();
        leagueIds = [.. game.g_LeagueData.Keys];
        cupIds = [.. game.g_CupData.Keys];
        continentalCupIds = [.. game.g_competitions.Keys];
        playerIds = [.. game.g_PlayerData.Keys];
        Directory.CreateDirectory(folder);
    }

    public bool RunStadiumDataChecks()
    {
        using var report = Report(StadiumReport, "Club ID,Club Name,Club Data ID,Stadium ID,Stadium Name");
        StadiumStaticData.Load();
        bool complete = true;
        foreach (int leagueId in leagueIds)
        {
            foreach (var club in League(leagueId).Clubs.Where(club => !StadiumStaticData.StadiumList.ContainsKey(club.ClubDataID)))
            {
                string ground = StadiumData.GetName(club.StadiumDataID);
                Logs.Write(
                    LogType.Error,
                    $"Clubs stadium does not have static data - clubId:{club.ID} clubName:{club.Name} clubDataId:{club.ClubDataID} stadiumId:{club.StadiumDataID} stadiumName:{ground}"
                );
                report.WriteLine($"{club.ID},{club.Name},{club.ClubDataID},{club.StadiumDataID},{ground}");
                complete = false;
            }
        }
        return complete;
    }

    public bool RunCompetitionFormatChecks()
    {
        bool fits = true;
        foreach (
            var league in Game.GetInstance()
                .g_LeagueData.Values.Where(league => ExpectedClubs.TryGetValue(league.Id, out int clubs) && league.ClubIDs.Count != clubs)
        )
        {
            Logs.Write(
                LogType.Error,
                $"League does not have the expected number of teams - this could break the custom cup leagueId:{league.Id} leagueName:{league.Name} leagueDivision:{league.Division}"
            );
            fits = false;
        }
        return fits;
    }

    public bool RunCompetitionHistoryChecks()
    {
        using var report = Report(CompetitionReport, "Year,Comp Type,Comp ID,Comp Name,Country");
        var game = Game.GetInstance();
        bool complete = true;
        foreach (int id in leagueIds)
        {
            var league = League(id);
            short year = LastSeason(CountryData.GetContinent(league.AssociationID) == (int)Continent.Europe);
            if (league.Division != 1 || league.Honours.ContainsKey(year))
                continue;
            string country = game.g_CountryData[league.AssociationID].Name;
            Logs.Write(
                LogType.Error,
                $"League does not winners for {year} - leagueId:{id} leagueDataId:{league.Id} leagueName:{league.Name} leagueCounty:{country}"
            );
            report.WriteLine($"{year},League,{league.Id},{league.Name},{country}");
            complete = false;
        }
        foreach (int id in cupIds)
        {
            var cup = game.g_CupData[id];
            var country = CountryData.getCountryDataFromCode(cup.CountryCode);
            short year = LastSeason(country?.ContinentId == (int)Continent.Europe);
            if (cup.CupOrderIndex != 1 || cup.Honours.ContainsKey(year))
                continue;
            Logs.Write(
                LogType.Error,
                $"Cup does not winners for {year} - cupId:{id} cupDataId:{cup.CupDataID} cupName:{cup.Name} cupCounty:{country?.Name}"
            );
            report.WriteLine($"{year},Cup,{cup.CupDataID},{cup.Name},{country?.Name}");
            complete = false;
        }
        foreach (int id in continentalCupIds)
        {
            var competition = game.g_competitions[id];
            short year = LastSeason(competition.Continents.Contains((int)Continent.Europe));
            if (competition.Honours.ContainsKey(year))
                continue;
            Logs.Write(LogType.Error, $"Continental Cup does not winners for {year} - cupId:{id} cupName:{competition.Name}");
            report.WriteLine($"{year},ContiCup,{id},{competition.Name},");
            complete = false;
        }
        return complete;
    }

    private static short LastSeason(bool inEurope) => inEurope ? LAST_EUROPEAN_SEASON : LAST_REST_OF_THE_WORLD_SEASON;

    private static LeagueData League(int id) => Game.GetInstance().g_LeagueData[unchecked((byte)id)];

    /// <summary>Opens a report. Each line is written to the disk at once, so that nothing is lost in a crash.</summary>
    private StreamWriter Report(string name, string header)
    {
        var report = new StreamWriter(Path.Combine(folder, name)) { AutoFlush = true, NewLine = "\n" };
        report.WriteLine(header);
        return report;
    }
}
