namespace Zor.World;

public partial class TransferBase
{
    public PlayerData playerData => Game.playerData(PlayerId);
    public Club? ClubBidFromData => Game.clubData(ClubBidFromId);
    public Club? ClubBidToData => Game.clubData(ClubBidToId);

    public string ClubBidFromName => ClubBidFromData?.Name ?? "";
    public string PlayerName => playerData.Name;

    /// <summary>Whether the loan ends with a purchase. Only such loans have a fee.</summary>
    public bool IsLoanToBuyBid => Amount > 0;

    public bool IsFreeAgent => playerData.ClubId == 0 || ClubBidFromId == 0;
    public bool WasFreeAgent => ClubBidToId == 0;
    public bool NotFreeAgent => !IsFreeAgent && !WasFreeAgent;
    public bool MovingLeagues => NotFreeAgent && ClubBidFromData!.LeagueID != ClubBidToData!.LeagueID;
    public bool MovingAssociations => NotFreeAgent && ClubBidFromData!.AssociationID != ClubBidToData!.AssociationID;
    public bool IsManagedClubBidFrom => Game.IsUserClub(ClubBidFromId);
    public bool IsManagedClubBidTo => Game.IsUserClub(ClubBidToId);

    protected static TransfersController Market => TransfersController.GetInstance();

    /// <summary>
    /// Whether the time for the user's answer is over when the transfers of this morning are dealt with. Only true in the hour before, when
    /// the calendar stops for it: whoever looked at the bid earlier that day would be led to it twice.
    /// </summary>
    protected static bool EndsThisMorning(DateTime end)
    {
        var now = Game.GetInstance().CurrentDate;
        return now.Hour == Training.HourOfDay
            && (now.Date.AddHours(Game.TransfersProcessedHourOfDay) >= end || Game.CurrentUserClubAssociation.IsLastDayOfTransferWindow);
    }

    public bool IsManagedClubInvolved() => IsManagedClubBidTo || IsManagedClubBidFrom;

    public void Copy(TransferBase other)
    {
        Type = other.Type;
        Date = other.Date;
        PlayerId = other.PlayerId;
        ClubBidFromId = other.ClubBidFromId;
        ClubBidToId = other.ClubBidToId;
        Amount = other.Amount;
        IsUndisclosed = other.IsUndisclosed;
    }
}
