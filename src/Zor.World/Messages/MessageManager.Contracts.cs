namespace Zor.World;

/// <remarks>Contract talks between the user's club and players, his own and those whom he buys.</remarks>
public static partial class MessageManager
{
    public static void TransferContractReceived(TransferBid bid)
    {
        Send(MessageID.Transfer_Contract_Received, OfOneClub(bid));
        Messages.DeleteLoanToBuyNegotiationsMessages(bid.PlayerId);
    }

    public static void TransferContractNegotiations(int playerid, TransferBid bid) =>
        Send(
            MessageID.Transfer_Contract_Negotiations,
            new PlayerMessage
            {
                PlayerId = playerid,
                ClubFromID = bid.ClubBidFromId,
                ClubToID = bid.ClubBidToId,
            }
        );

    /// <summary>
    /// Reports that a player has agreed to a transfer. If the user is the seller, buttons lead to his squad and his finances.
    /// </summary>
    public static void TransferContractAccepted(TransferBid bid)
    {
        var template = Template(MessageID.Transfer_Contract_Accepted);
        if (bid.IsManagedClubBidTo)
            template.ButtonTypes =
            [
                new() { TextKey = "faq-5-t", Type = MessageButtonType.Squad_List_Screen },
                new() { TextKey = "finances", Type = MessageButtonType.Finances_Screen },
            ];
        MessageFactory.Create(template, ByBidder(bid));
    }

    public static void TransferContractRejected(TransferBid bid, int demandedWages, eContractRejectReason reason, short preferredClub)
    {
        Messages.DeleteContractMessagesForPlayer(bid.PlayerId);
        if (reason == eContractRejectReason.TookTooLong)
            Messages.DeleteLoanToBuyNegotiationsMessages(bid.PlayerId);
        int wording = reason switch
        {
            eContractRejectReason.Wages => 0,
            eContractRejectReason.SquadStatus => 1,
            eContractRejectReason.Negotiations => 2,
            eContractRejectReason.Insulted => 3,
            eContractRejectReason.OtherOffer => 4,
            eContractRejectReason.TookTooLong => 5,
            _ => -1,
        };
        var template = Template(MessageID.Transfer_Contract_Rejected, wording);
        // After the other reasons the talks are over, so the buttons are removed.
        if (wording >= 2)
            template.ButtonTypes = [];
        var about = ByBidder(bid);
        about.Contract = new()
        {
            RejectReason = reason,
            PreferredClub = preferredClub,
            DemandedWages = demandedWages,
        };
        MessageFactory.Create(template, about);
    }

    public static void TransferContractWithdrawn(TransferBid bid) => Send(MessageID.Transfer_Contract_Withdrawn, OfOneClub(bid));

    public static void TransferContractCancelled(TransferBid bid) => Send(MessageID.Transfer_Contract_Cancelled, OfOneClub(bid));

    public static void TransferFailedLackOfFunds(TransferBid bid) => Send(MessageID.Transfer_Failed_Lack_Of_Funds, OfOneClub(bid));

    public static void TransferRenewedContractAccepted(TransferBid bid)
    {
        Messages.DeleteContractMessagesForPlayer(bid.PlayerId);
        var about = OfOneClub(bid);
        about.MessageDate = bid.playerData.Contract.ExpiryDate;
        Send(MessageID.Transfer_Renewed_Contract_Accepted, about);
    }

    public static void TransferRenewedContractFailedFunds(TransferBid bid) =>
        Send(MessageID.Transfer_Renewed_Contract_Failed_Funds, OfOneClub(bid));

    public static void TransferRenewedContractWithdrawn(TransferBid bid) =>
        Send(MessageID.Transfer_Renewed_Contract_Withdrawn, OfOneClub(bid));
}
