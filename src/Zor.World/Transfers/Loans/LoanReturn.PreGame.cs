namespace Zor.World;

/// <remarks>Loans that are in the shipped data.</remarks>
public partial class LoanReturn
{
    /// <summary>Moves the player to the borrower.</summary>
    public void ActionLoan()
    {
        var game = Game.GetInstance();
        var player = game.g_PlayerData[PlayerId];
        player.ClubId = ClubBidFromId;
        game.g_ClubData[ClubBidToId].squad.RemovePlayer(PlayerId, eSquadAction.LoanedOut);
        game.g_ClubData[ClubBidFromId].squad.AddPlayer(PlayerId, eSquadAction.LoanedIn);
        Club.SetSquadNoAvailablity(ClubBidFromId, player.SquadNo, false);
    }

    /// <summary>Completes a loan when a career begins.</summary>
    public void SetupPreGameLoan()
    {
        if (ReturnDate != DateTime.MinValue)
            return;
        CalculateLoanReturnDate();
        playerData.LoanParentClubId = ClubBidToId;
        Debug.Assert(playerData.ClubId != ClubBidToId, "A player on loan is not at the club that owns him.");
    }
}
