using System.Globalization;
using Zor.Core;
using Zor.World;

namespace Zor.Tools;

/// <summary>
/// Plays the first season at a strong, an average and a weak club of each country, or at a founded one, and lists what would disappoint a
/// new player.
/// </summary>
internal static class FirstSeasons
{
    private const string Everywhere = "all";

    /// <param name="countries">Their codes, separated by commas, or "all".</param>
    /// <returns>Null when there is nothing wrong with them.</returns>
    public static string? FindFault(string countries, CareerOptions options) =>
        CodesOf(countries, options)
            .Select(code => new CareerPlan(code, 0, options.Seed, "2030-01-01") { Nation = options.Nation }.FindFault())
            .FirstOrDefault(fault => fault != null);

    public static int Run(string countries, CareerOptions options)
    {
        var findings = new List<string>();
        foreach (string code in CodesOf(countries, options))
        foreach (int rank in options.Found == "" ? [0, 1, 2] : new[] { 0 })
        {
            var game = WorldLoader.Load();
            Save.CurrentSlot = -1;
            var plan = new CareerPlan(code, options.Found == "" ? ClubOf(code, rank) : (short)0, options.Seed, "")
            {
                Nation = options.Nation,
            };
            findings.AddRange(Play(game, plan.WithFounded(options.Found)));
        }
        Console.WriteLine(findings.Count == 0 ? "no findings" : $"{findings.Count} findings");
        return findings.Count == 0 ? ExitCodes.Success : ExitCodes.Findings;
    }

    private static List<string> Play(Game game, CareerPlan plan)
    {
        FirstSeasonWatch? watch = null;
        using var run = new CareerRun(game, plan) { DayPassed = () => watch!.EndDay() };
        watch = new(game, run.Findings);
        string club = $"{plan.Country} {Game.CurrentUserClubData!.Name}";
        double before = Game.CurrentUserClub!.Balance;
        run.To(watch.End);
        watch.CheckCalendar();
        string money = Game.CurrentUserClub is { } user
            ? string.Create(CultureInfo.InvariantCulture, $"{before / 1e6:0.0}M became {user.Balance / 1e6:0.0}M")
            : "its user was dismissed";
        Console.WriteLine($"{club}: {money}");
        foreach (var finding in run.Findings)
            Console.WriteLine($"  {finding}");
        return run.Findings.ConvertAll(finding => $"{club}: {finding}");
    }

    /// <summary>
    /// A club of a country by its rank: the best of the first division, one from the middle of all clubs, or the last of the lowest
    /// division.
    /// </summary>
    private static short ClubOf(string code, int rank)
    {
        var clubs = Association
            .Leagues(CountryData.GetCountryIDFromCode(code))
            .OrderBy(league => league.Division)
            .SelectMany(league => league.Clubs.OrderByDescending(club => club.OrigAverageRating))
            .ToList();
        return clubs[rank * (clubs.Count - 1) / 2].ID;
    }

    private static List<string> CodesOf(string countries, CareerOptions options) =>
        countries != Everywhere ? [.. countries.Split(',')]
        : options.Found != ""
            ? [.. CreateClub.SelectableLeagues.Select(league => CountryData.GetCode(LeagueData.GetLeagueData(league).AssociationID))]
        : [.. Game.GetInstance().g_LeagueData.Values.Select(league => (int)league.AssociationID).Distinct().Select(CountryData.GetCode)];
}
