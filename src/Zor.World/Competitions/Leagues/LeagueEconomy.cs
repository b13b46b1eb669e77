namespace Zor.World;

/// <summary>What football costs and earns in a league, worked out from the wages that its clubs pay.</summary>
public sealed class LeagueEconomy
{
    private const int UsualMatches = 40;
    private const int WagesInPot = 14;

    public LeagueEconomy() { }

    public LeagueEconomy(short clubid)
    {
        var league = LeagueData.GetLeagueData(Club.GetLeagueDataId(clubid));
        var clubs = Helpers.GetLeagueFromSeason(league.Id)?.ClubID.Take(league.NumTeams) ?? league.ClubIDs;
        int wages = clubs.Sum(id => Game.clubData(id)?.Wages ?? 0);
        int half = (int)(wages * 0.5f);
        AveAttendance = league.CalcAverageAttendance;
        int crowds = league.NumTeams / 2 * AveAttendance;
        AveTicketPrice = crowds == 0 ? 0 : half / crowds;
        WeeklyTVMoney = league.NumTeams == 0 ? 0 : half / league.NumTeams;
        PrizeMoneyPot = (int)(league.NumTeams * league.NumRounds / (double)UsualMatches * (wages * WagesInPot));
    }

    public int AveTicketPrice { get; set; }

    public int AveAttendance { get; set; }

    public int WeeklyTVMoney { get; set; }

    public int PrizeMoneyPot { get; set; }
}
