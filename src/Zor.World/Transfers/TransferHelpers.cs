namespace Zor.World;

/// <summary>The price of a transfer as it is published.</summary>
public static class TransferHelpers
{
    extension(MonetaryHelpers)
    {
        /// <summary>The fee as text; the clubs may keep it secret, unless the user's is involved.</summary>
        public static string GetTransferText(Transfer transfer)
        {
            short? own = Game.CurrentUserClub?.ClubID;
            return transfer.IsUndisclosed && transfer.ClubBidFromId != own && transfer.ClubBidToId != own
                ? Translation.GetText("abbr-undisclosed")
                : MonetaryHelpers.GetValueTextPrecise(transfer.Amount, false);
        }
    }
}
