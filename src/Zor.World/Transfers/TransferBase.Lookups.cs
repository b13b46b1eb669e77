namespace Zor.World;

public partial class TransferBase
{
    public PlayerData playerData => Game.playerData(PlayerId);
    public Club? ClubBidFromData => Game.clubData(ClubBidFromId);
    public Club? ClubBidToData => Game.clubData(ClubBidToId);

    public bool IsLoanToBuyBid => Amount > 0;
    public bool IsFreeAgent => playerData.ClubId == 0 || ClubBidFromId == 0;
    public bool WasFreeAgent => ClubBidToId == 0;
    public bool NotFreeAgent => !IsFreeAgent && ClubBidToId != 0;
    public bool MovingLeagues => NotFreeAgent && ClubBidFromData!.LeagueID != ClubBidToData!.LeagueID;
    public bool MovingAssociations => NotFreeAgent && ClubBidFromData!.AssociationID != ClubBidToData!.AssociationID;

    public bool IsManagedClubBidFrom => Game.CurrentUserClub is { ClubID: not 0 } user && user.ClubID == ClubBidFromId;
    public bool IsManagedClubBidTo => Game.CurrentUserClub is { ClubID: not 0 } user && user.ClubID == ClubBidToId;

    public bool IsManagedClubInvolved() => IsManagedClubBidTo || IsManagedClubBidFrom;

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
