namespace Zor.World;

/// <summary>What a move cost, as people are told.</summary>
public static class TransferHelpers
{
    extension(MonetaryHelpers)
    {
        /// <summary>The fee, unless other clubs keep it to themselves.</summary>
        public static string GetTransferText(Transfer transfer)
        {
            short? own = Game.CurrentUserClub?.ClubID;
            return transfer.IsUndisclosed && transfer.ClubBidFromId != own && transfer.ClubBidToId != own
                ? Translation.GetText("abbr-undisclosed")
                : MonetaryHelpers.GetValueText(transfer.Amount, false);
        }
    }
}
