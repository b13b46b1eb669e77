using System.Globalization;
using Zor.Core;
using Zor.World;

namespace Zor.Tools;

/// <summary>Prints the final tables of leagues and the winners of cups.</summary>
public static class SeasonPaper
{
    private const string PlayoffMark = " (play-off)";
    private const int WinnersShown = 11;

    public static void Print(SeasonOutcome season)
    {
        Console.WriteLine($"{CountryData.GetCode(season.Association)} {season.Season}");
        foreach (var league in season.Leagues)
        {
            string[] parts =
            [
                $"champion {Name(league.Champion)}",
                Listed("up", league.Promoted, league.PlayoffWinner),
                Listed("down", league.Relegated, 0),
                Array.IndexOf(league.Table, Game.GetCurrentUserClubID()) is >= 0 and var above
                    ? $"place {above + 1} for {Name(Game.GetCurrentUserClubID())}"
                    : "",
            ];
            Console.WriteLine($"  {LeagueData.GetName(league.League)}: {string.Join("; ", parts.Where(part => part != ""))}");
        }
        foreach (var cup in season.Cups)
            Console.WriteLine($"  {CupData.GetName(cup.Cup)}: winner {Name(cup.Winner)}; final lost by {Name(cup.RunnerUp)}");
    }

    public static void Print(IEnumerable<TitleOutcome> titles)
    {
        foreach (var season in titles.GroupBy(title => title.Season))
        {
            Console.WriteLine($"Continent {season.Key}");
            foreach (var title in season)
                Console.WriteLine(
                    $"  {Competition.GetName(title.Competition)}: winner {Name(title.Winner)}; final lost by {Name(title.RunnerUp)}"
                );
        }
    }

    public static void Print(IEnumerable<TournamentOutcome> tournaments)
    {
        foreach (var tournament in tournaments)
            Console.WriteLine(
                $"{tournament.Name} {tournament.Year}: winner {CountryData.GetName(tournament.Winner)}; final lost by {CountryData.GetName(tournament.RunnerUp)}"
            );
    }

    public static void Print(IEnumerable<MarketOutcome> markets)
    {
        foreach (var market in markets)
        {
            Console.WriteLine(
                string.Create(
                    CultureInfo.InvariantCulture,
                    $"Market {market.Season}: {market.Transfers} transfers for {market.Fees / 1e6:0} million, {market.Loans} loans, {market.FreeSignings} free signings"
                )
            );
            foreach (var move in market.Dearest)
                Console.WriteLine(
                    string.Create(
                        CultureInfo.InvariantCulture,
                        $"  {move.Amount / 1e6:0.0} million: {move.playerData.Name} ({move.playerData.CacheRating}), {Name(move.ClubBidToId)} to {Name(move.ClubBidFromId)}"
                    )
                );
        }
    }

    public static void Print(IEnumerable<AwardOutcome> awards)
    {
        foreach (var season in awards.GroupBy(award => award.Season))
        {
            Console.WriteLine($"Awards {season.Key}");
            foreach (var award in season)
                Console.WriteLine($"  {award.Type}: {string.Join(", ", award.Winners.Take(WinnersShown).Select(Told))}");
        }

        static string Told(AwardsContainer winner) =>
            $"{Game.playerData(winner.playerid).Name} ({Game.playerData(winner.playerid).CacheRating}, {Name(winner.clubid)})";
    }

    public static void Print(IEnumerable<MoraleOutcome> morale)
    {
        foreach (var squad in morale)
        {
            Console.WriteLine($"Morale at {squad.Who}: {squad.Players} players, 1 to 10: {string.Join(' ', squad.Morale)}");
            Console.WriteLine(
                $"  concerned - happy: {string.Join(", ", squad.Concerns.Select(concern => $"{concern.Name} {concern.Concerned} - {concern.Happy}"))}"
            );
        }
    }

    public static void Print(IEnumerable<ManagersOutcome> managers)
    {
        foreach (var year in managers.GroupBy(outcome => outcome.Year))
        {
            var worst = year.MaxBy(outcome => outcome.Sacked)!;
            Console.WriteLine(
                $"Managers {year.Key}: {year.Sum(outcome => outcome.Sacked)} sacked, {worst.Sacked} of them in the {LeagueData.GetName(worst.League)}; {year.Sum(outcome => outcome.Left)} left"
            );
        }
    }

    public static void PrintNationalManagers(IReadOnlyDictionary<int, int> changed)
    {
        int countries = Game.GetInstance().g_InternationalTeam.Count;
        foreach (var (year, number) in changed)
            Console.WriteLine(
                string.Create(
                    CultureInfo.InvariantCulture,
                    $"National managers {year}: {number} of {countries} changed, {100 * number / countries} %"
                )
            );
    }

    /// <summary>Prints the user's results with national teams.</summary>
    public static void Print(ManagedInternationalTeamProfile profile)
    {
        foreach (var job in profile.CareerHistory.Values)
        foreach (var season in job.seasonHistory.Values)
            Console.WriteLine(
                $"User with {CountryData.GetName(job.ClubID)} {season.SeasonID}: {season.GamesPlayed} matches, {season.Wins} won, {season.Loses} lost, {profile.GetSeasonTrophyCount(job.ClubID, season.SeasonID)} trophies"
            );
    }

    /// <returns>The exit code of the program.</returns>
    public static int PrintFindings(IReadOnlyCollection<RunFinding> findings)
    {
        foreach (var finding in findings)
            Console.WriteLine(finding);
        Console.WriteLine(findings.Count == 0 ? "no findings" : string.Create(CultureInfo.InvariantCulture, $"{findings.Count} findings"));
        return findings.Count == 0 ? ExitCodes.Success : ExitCodes.Findings;
    }

    private static string Listed(string word, short[] clubs, short playoffWinner) =>
        clubs.Length == 0
            ? ""
            : $"{word} {string.Join(", ", clubs.Select(club => Name(club) + (club == playoffWinner ? PlayoffMark : "")))}";

    private static string Name(short club) => Club.GetName(club, false, true);
}
