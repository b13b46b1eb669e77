namespace Zor.World;

public partial class TransferBase
{
    public PlayerData playerData => Game.playerData(PlayerId);
    public Club? ClubBidFromData => Game.clubData(ClubBidFromId);
    public Club? ClubBidToData => Game.clubData(ClubBidToId);

    public void Copy(TransferBase other)
    {
        Type = other.Type;
        Date = other.Date;
        PlayerId = other.PlayerId;
        ClubBidFromId = other.ClubBidFromId;
        ClubBidToId = other.ClubBidToId;
        Amount = other.Amount;
        Id = other.Id;
        Trace = other.Trace;
        IsUndisclosed = other.IsUndisclosed;
    }
}
