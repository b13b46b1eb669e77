using System.Globalization;
using Zor.World;

namespace Zor.Tools;

/// <summary>Prints the results of a career that was played by the program, as tables.</summary>
public static class CareerPaper
{
    private const double Million = 1e6;

    private static readonly (string Name, Func<BalanceSheet, double> Amount)[] Accounts =
    [
        ("season tickets", sheet => sheet.SeasonTicketReceipts),
        ("gate", sheet => sheet.GateReceipts),
        ("television", sheet => sheet.TVRevenue),
        ("sponsor", sheet => sheet.Sponsor),
        ("shop, boxes, other", sheet => sheet.Merchandise + sheet.Hospitality + sheet.OtherIncome),
        ("prizes", sheet => sheet.PrizeMoney),
        ("chairman", sheet => sheet.CashInjection),
        ("players sold", sheet => sheet.TransfersIn),
        ("players bought", sheet => -sheet.TransfersOut),
        ("players' wages", sheet => -sheet.PlayerWages),
        ("staff", sheet => -sheet.StaffWages),
        (
            "running costs",
            sheet => -(sheet.TrainingGround + sheet.YouthAcademy + sheet.Administration + sheet.Overheads + sheet.GroundMaintenance)
        ),
        ("works", sheet => -sheet.OtherOutgoings),
    ];

    public static void PrintHead() =>
        Console.WriteLine(
            $"{"season", -10} {"club", -24} {"name", 4} {"league", -28} {"place", 8} {"due", 4} {"rating", 6} {"men", 4} {"balance", 9} {"lowest", 9} {"income", 9} {"board", 5} {"fans", 5} {"hurt", 5} {"mail", 5} {"asked", 5}"
        );

    public static void Print(UserSeason season) =>
        Console.WriteLine(
            string.Create(
                CultureInfo.InvariantCulture,
                $"{season.Season, -10} {season.Club, -24} {season.Name, 4} {season.League, -28} {$"{season.Place}/{season.Clubs}", 8} {season.ExpectedPlace, 4} {season.Rating, 6} {season.Players, 4} {season.Balance / Million, 9:0.00} {season.LowestBalance / Million, 9:0.00} {season.Income / Million, 9:0.00} {season.BoardTrust, 5} {season.FanTrust, 5} {season.Injuries, 5} {season.Messages, 5} {season.Questions, 5}"
            )
        );

    public static void PrintFootball(IReadOnlyList<UserSeason> seasons, bool isWatched)
    {
        Console.WriteLine(
            isWatched ? "The match engine played the user's matches" : "The user's matches were drawn quickly like all others"
        );
        foreach (var season in seasons)
            Console.WriteLine($"  {season.Season, -10} {season.Football}");
    }

    public static void PrintMoney(IReadOnlyList<UserSeason> seasons)
    {
        Console.WriteLine("Millions a season");
        foreach (var (name, amount) in Accounts)
            Console.WriteLine(
                $"  {name, -20}{string.Concat(seasons.Select(season => string.Create(CultureInfo.InvariantCulture, $"{amount(season.Books) / Million, 9:0.00}")))}"
            );
    }

    public static void PrintObjectives(IReadOnlyList<UserSeason> seasons)
    {
        Console.WriteLine("Objectives met");
        foreach (var kind in seasons.SelectMany(season => season.Objectives).GroupBy(objective => objective.Kind).OrderBy(kind => kind.Key))
            Console.WriteLine($"  {kind.Key, -24}{kind.Count(objective => objective.IsMet)} of {kind.Count()}");
    }

    public static void PrintAcademy(AcademyRecord academy) =>
        Console.WriteLine(
            string.Create(
                CultureInfo.InvariantCulture,
                $"Academy: {academy.Boys} boys, of whom {academy.Regulars} became regulars and {academy.Sold} were sold for {academy.Fees / Million:0.00} million"
            )
        );

    /// <summary>Prints how often the user applied, and where he went.</summary>
    public static void PrintJobs(LedCareer career)
    {
        Console.WriteLine($"Applied to {career.Applications.Count} stronger clubs that would have him");
        Console.WriteLine(
            $"Was taken by {string.Join(", ", career.Moves.Select(club => Club.GetName(club, false, true)).DefaultIfEmpty("nobody"))}; dismissed {career.Dismissals} times"
        );
    }

    public static void PrintInbox(IReadOnlyList<(MessageID Kind, int Count)> messages, int seasons)
    {
        Console.WriteLine(
            $"Written a season: {string.Join(", ", messages.Select(entry => string.Create(CultureInfo.InvariantCulture, $"{entry.Kind} {entry.Count / (double)Math.Max(seasons, 1):0.#}")))}"
        );
    }

    public static void PrintRepeats(double percent) =>
        Console.WriteLine(string.Create(CultureInfo.InvariantCulture, $"Letters in words of the last 30 days: {percent:0} %"));

    /// <returns>Whether all of them have enough money.</returns>
    public static bool PrintPoorest(List<ClubOutlook> clubs)
    {
        foreach (var outlook in clubs.OrderBy(club => club.Margin))
            Console.WriteLine(
                string.Create(
                    CultureInfo.InvariantCulture,
                    $"  {Club.GetName(outlook.Club.ID, false, true), -28}{LeagueData.GetName(outlook.Club.LeagueID), -32}{outlook.Income / Million, 9:0.00}{outlook.Costs / Million, 9:0.00}{outlook.Margin, 8:p0}"
                )
            );
        return clubs.TrueForAll(club => club.Margin > -ClubOutlook.LargestLoss);
    }

    /// <returns>The values that are outside their range.</returns>
    public static IEnumerable<RunFinding> PrintTargets(LedCareer career)
    {
        Console.WriteLine($"Trust of the board by month: {string.Join(' ', career.Trust)}");
        Console.WriteLine($"Rating of the best fifteen by month: {string.Join(' ', career.Ratings)}");
        var targets = CareerTarget.Of(career).ToList();
        foreach (var target in targets)
            Console.WriteLine(
                string.Create(
                    CultureInfo.InvariantCulture,
                    $"  {(target.IsMet ? "ok" : "NO"), -4}{target.Name, -40}{target.Value, 9:0.00}   {target.Least:0.##} to {target.Most:0.##}"
                )
            );
        return targets.Where(target => !target.IsMet).Select(target => new RunFinding(career.Run.Game.CurrentDate, $"{target}"));
    }
}
