/*
 * Notes the turning points of a season, such as promotion, relegation, a title, the prize and the
 * fixture list. The sentences go to Note, apart from that of DeleteOldLoanReports, which goes to
 * the debug log.
 */
namespace Zor.World;

public static partial class MessageManager
{
    public static void CompsRelegated() => Note("The club goes down");

    public static void CompsPromoted() => Note("The club goes up");

    public static void CompsWonLeague(short clubId, int leagueId) => Note($"{Club.GetName(clubId, false, false)} have won {LeagueData.GetName(leagueId)}");

    public static void SeasonFinished(string seasonId, int prize, int position, DateTime date) => Note($"{seasonId} ends in place {position} with {prize:n0}");

    /// <summary>
    /// Only the first entry is read, by index, so the list must not be empty.
    /// </summary>
    public static void FixtureListPublished(string seasonId, List<FirstFixtureDetails> fixtures) =>
        Note($"{seasonId}: {Season.GetFirstFixtureMessageDetails(fixtures[0])}");

    public static void NewSeasonWorldNewsMessage(DateTime firstMatch) => Note($"The season begins on {firstMatch:d}");

    public static void BoardStatement(int statement) => Note($"The board has its say ({statement})");

    public static void DeleteOldLoanReports() => DebugZor.Log("No reports on players out on loan are left.");
}
