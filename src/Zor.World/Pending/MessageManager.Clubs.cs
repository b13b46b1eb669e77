/*
 * Turns events around the user's club, such as loans, cup draws, budgets and the mood of the
 * board, into short English notes. The public methods look up the names they need, format one
 * sentence and pass it to Note, which stores it with the game's current date. Amounts and dates
 * follow the current culture.
 */
namespace Zor.World;

public static partial class MessageManager
{
    /// <summary>
    /// The n0 format groups thousands and drops decimals: in an English culture 1500000 reads
    /// 1,500,000.
    /// </summary>
    public static void NewAppointment(short clubID, int balance) => Note($"{Club.GetName(clubID, false, false)} welcome their new manager and his {balance:n0}");

    public static void LoanedOutPlayers(List<LoanReturn> loans) => Note($"{loans.Count} players are out on loan");

    public static void ContractExpiry(List<int> playerIds) => Note($"The contracts of {Names(playerIds)} end soon");

    public static void PlayerRetiringSoon(List<int> playerIds) => Note($"{Names(playerIds)} will retire");

    public static void ChairmanInvests(short clubid, int amount) => Note($"The chairman invests {amount:n0}");

    public static void CupByeRecieved(Cup cup) => Note($"No opponent yet in {CupData.GetName(cup.CupDataID)}");

    public static void CupDrawn(Fixture fixture, Cup cup) =>
        Note($"{Club.GetName(fixture.HomeTeamID, false, false)} meet {Club.GetName(fixture.AwayTeamID, false, false)} in {CupData.GetName(cup.CupDataID)}");

    /// <summary>
    /// The text gives date as the end of the budget, while the note itself is stored under the
    /// game's current date, whatever messageDate holds.
    /// </summary>
    public static void BudgetAllocatedForSeason(DateTime date, int tvRevenue, int seasonTicketRevenue, DateTime messageDate, int stringToUse) =>
        Note($"The budget until {date:d}: {tvRevenue:n0} a week from television, {seasonTicketRevenue:n0} from season tickets");

    public static void TraitBudgetAllocated(int tvRevenue, int seasonTicketRevenue) =>
        Note($"A good name brings a good budget: {tvRevenue:n0} a week from television, {seasonTicketRevenue:n0} from season tickets");

    public static void SponsorDealSecondSeason(int sponsorID, int amount) => Note($"{SponsorUIData.GetName(sponsorID)} pay {amount:n0} for another season");

    public static void InternationalManagementFirstAdvisory() => Note("Countries look for managers too");

    public static void WorldCupPointToProveNews(DateTime currentDate) => Note("Players want to prove themselves before the world's tournament");

    public static void LoanReport() => Note("There is news of players on loan");

    public static void InternationalManagementJobOffers() => Note("Countries look for a manager");

    /// <summary>
    /// The formation is printed as its bare number: the byte 4 reads "lines up as 4".
    /// </summary>
    public static void ScoutNextOpposition(Fixture fixture, byte formation) => Note($"The next opponent lines up as {formation}");

    public static void BoardHappyWithResult(Fixture fixture) => Note("The board is happy with the result");

    public static void BoardUnhappyWithResult(Fixture fixture) => Note("The board is unhappy with the result");

    /// <summary>
    /// Joins the names in the order of the ids, with no "and" before the last: three ids give "A,
    /// B, C". An empty list gives an empty string, and the sentence is still noted without a name.
    /// </summary>
    private static string Names(List<int> playerIds) => string.Join(", ", playerIds.Select(Name));
}
