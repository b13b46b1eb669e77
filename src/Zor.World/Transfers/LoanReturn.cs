namespace Zor.World;

/// <summary>A running loan: from the parent club to the borrower, until the return date.</summary>
public partial class LoanReturn : TransferBase
{
    public LoanReturn() => Type = eType.LoanReturn;

    /// <summary>The minimum date while no date is set.</summary>
    public DateTime ReturnDate { get; set; }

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
}
