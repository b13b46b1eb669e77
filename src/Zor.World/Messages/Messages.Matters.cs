namespace Zor.World;

/// <remarks>Whether the matter of a message still stands. The inbox keeps messages for weeks, and the world goes on meanwhile.</remarks>
public static partial class Messages
{
    /// <summary>Whether the user can still do what a button below a message offers. Buttons that only lead to a page always work.</summary>
    public static bool StillOffers(Message message, MessageButtonType button)
    {
        var player = Game.GetInstance().g_PlayerData.GetValueOrDefault(message.Player.PlayerId);
        return button switch
        {
            MessageButtonType.Respond_To_Offer => player != null && PlayerActionRules.Of(player).Contains(PlayerActions.RespondToBid),
            MessageButtonType.Respond_To_Loan_Bid => LoanBidIn(message) != null,
            MessageButtonType.Negotiate_Contract or MessageButtonType.Loan_To_Buy_Accept or MessageButtonType.Loan_To_Buy_Reject => player
                != null
                && PlayerActionRules.CanTalk(player),
            MessageButtonType.Move_To_First_Team or MessageButtonType.Move_To_Reserves or MessageButtonType.Set_Squad_Number => player
                is { IsAtUserClub: true },
            MessageButtonType.Accept_Job_Offer or MessageButtonType.Reject_Job_Offer => Game.GetInstance()
                .g_ManagerController.HiringScheduler.GetClubHiring(message.Club.ClubId)
                is { IsOpenToUser: true },
            _ => true,
        };
    }

    /// <summary>The request for a loan that a message is about; null once it has been answered or withdrawn.</summary>
    public static LoanBid? LoanBidIn(Message message) =>
        TransfersController.GetInstance().LoanManager.LoanBidFromClubForPlayer(message.Player.ClubFromID, message.Player.PlayerId);
}
