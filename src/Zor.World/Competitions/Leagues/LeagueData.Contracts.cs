namespace Zor.World;

public partial class LeagueData
{
    private const int DaysBeforeExpiryOfRenewals = 270;
    private const int DaysIntoSeason = 55;

    /// <summary>Makes the contracts with which the league's players begin a career.</summary>
    public void GeneratePlayerContracts(PlayerContractHelper helper)
    {
        helper.SetupLeague(Id, PlayerData.GetLeagueRatingMultiplier(CalcOrigAverageClubRating), SeasonOneStart);
        var today = Game.GetInstance().CurrentDate;
        bool hasBegun = (today - new DateTime(today.Year, SeasonOneStart, 1)).Days >= DaysIntoSeason;
        foreach (var club in Clubs)
        {
            helper.SetupClub(club, club.OrigAverageRating);
            club.squad.GeneratePlayerContracts(helper, hasBegun ? today.Year + 1 : today.Year);
        }
    }

    /// <summary>Once a year, nine months before contracts end, the clubs that the user does not manage renew theirs.</summary>
    public void ProcessUnmanagedClubsPlayerContracts(PlayerContractHelper helper)
    {
        if ((Player.GetNextContractExpiryDate(this) - Game.GetInstance().CurrentDate).Days != DaysBeforeExpiryOfRenewals)
            return;
        helper.SetupLeague(Id, PlayerData.GetLeagueRatingMultiplier(GetRatingQuick(Id)), SeasonOneStart);
        foreach (var club in Clubs)
            club.ProcessUnmanagedClubContracts(helper);
    }
}
