namespace Zor.World;

/// <summary>A completed move, as the history keeps it.</summary>
public partial class Transfer : TransferBase
{
    public Transfer()
    {
    }

    public Transfer(TransferBase move) => Copy(move);

    public string SeasonId { get; set; } = "";

    /// <summary>Stamps a new entry, and the player and both clubs with it.</summary>
    public void Create()
    {
        if (Type != eType.LoanReturn)
        {
            if (ClubBidFromData is { } taker)
                taker.LastTransferInDate = Date;
            if (Type != eType.Respawn && ClubBidToData is { } giver)
                giver.LastTransferOutDate = Date;
        }
        Date = playerData.LastTransferDate = Game.GetInstance().CurrentDate;
    }
}
