namespace Zor.World;

public partial class PlayerData
{
    private const int DaysBetweenMoves = 274;
    private const double DaysBeforeALoan = 182.5;

    private static TransfersController Market => TransfersController.GetInstance();

    public bool IsOnTransferList => Market.TransferListManager.IsOnTransferList(this);

    /// <summary>
    /// Whether his club would really sell him. Other clubs keep their best players and talents, even if the list names them.
    /// </summary>
    public bool IsTransferListed =>
        HasClub
        && (
            IsAtUserClub
                ? IsOnTransferList
                : ClubData!.transferlist.Contains(Id)
                    && RatingQuick < TransferListMaximumRating
                    && (RatingQuick < TransferListMaximumRatingForYoungPlayers || Age > BandingsPlayerYoungAge)
        );

    public bool IsOnLoanList => Market.LoanManager.IsPlayerOnLoanList(this);
    public bool IsTransferBanned => !IsOnLoan && HasBeenTransferedRecently;
    public DateTime CanMoveAgainOn => FirstDayOfSale(LastTransferDate);

    /// <summary>From when on clubs look for him because the user offers him for loan.</summary>
    public DateTime WantedOnLoanFrom => LastTransferDate.Date.AddDays(DaysInYear + 1);
    public bool HasBeenTransferedRecently => Game.GetInstance().CurrentDate.Date < CanMoveAgainOn.Date;

    /// <summary>From when on a player can be sold who joins a club on some day.</summary>
    public static DateTime FirstDayOfSale(DateTime arrival) => arrival.AddDays(DaysBetweenMoves);

    public bool CanTransfer => !IsRetiring && !IsOnLoan && HasPlayedHisPart;

    /// <summary>Whether he has been at his club for long enough to be sold again: two to four seasons after a transfer.</summary>
    public bool HasPlayedHisPart => SinceLastTransfer > TimeSpan.FromDays(DaysInYear * (PreviousClubs.Count == 0 ? 1 : 2 + Id % 3));
    public bool IsTooImportant => SquadStatus == ePlayerSquadStatus.KeyPlayer;

    /// <summary>Whether clubs can bid for him at all.</summary>
    public bool IsBidable
    {
        get
        {
            if (IsRetiring || IsInjured || TransferPlanned || PendingTransferExists || IsOnLoan || IsOnLoanList || IsTransferBanned)
                return false;
            return IsFreeAgent || !ClubData!.EnsureSquadAdequatePosition(FavouredPosition(), false);
        }
    }

    public bool ClubWantsToSell => Contract.RemainingMonths < 19 && !WillUnmanagedPlayerRenewContract;
    public bool ShouldTransferList => (SquadStatus == ePlayerSquadStatus.NotNeeded || ClubWantsToSell) && IsBidable;

    public bool IsEligibleForTransferBids =>
        HasClub && !IsOnLoan && !IsTransferBanned && !PendingTransferExists && Market.IsEligibleForTransferBids(Id);

    public CanTransferBid CanMakeTransferBidFor
    {
        get
        {
            if (IsFreeAgent)
                return CanTransferBid.FreeAgent;
            if (Age >= RetirementAge)
                return CanTransferBid.RetiringSoon;
            if (IsTransferBanned || Game.GetInstance().CaCGameOverManager.InWarningState)
                return CanTransferBid.TransferBanned;
            if (!ClubData!.squad.CheckCanSparePlayerFromPosition((PlayerPosition)PositionMask, ClubData.Reputation))
                return CanTransferBid.CantSpare;
            return IsTooImportant ? CanTransferBid.TooImportant : CanTransferBid.Allowed;
        }
    }

    /// <summary>Whether his contract ends before the buyer may register him. Then the buyer pays no transfer fee.</summary>
    public bool IsOutOfContractFor(Club buyer) =>
        HasClub && !buyer.IsTransferWindowOpen && Contract.ExpiryDate.Date <= buyer.Association.NextTransferWindowStartDate.Date;

    /// <summary>
    /// Whether clubs may borrow him. A player on the user's shortlist is left out, so that he is not gone before the user asks for him.
    /// </summary>
    public bool IsLoanCandidate => IsOnLoanList || CanBeLent && !IsOnShortList;

    /// <summary>Whether his club could lend him out.</summary>
    public bool CanBeLent =>
        !IsOnLoan
        && Contract.AllowsLoan
        && !IsRetiring
        && Game.GetInstance().CurrentDate - LastBidDate >= TimeSpan.FromDays(7)
        && !PendingTransferExists;

    public bool IsLoanOptionToBuyCandidate =>
        IsTransferListed
        || !IsOnLoan
            && Contract.AllowsLoan
            && !PendingTransferExists
            && SquadStatus is ePlayerSquadStatus.None or ePlayerSquadStatus.Youngster or ePlayerSquadStatus.NotNeeded;

    public bool IsSuitableForLoan =>
        !IsOnLoan
        && SupposedPotential - CacheRating >= 5
        && !InDecline
        && SinceLastTransfer >= TimeSpan.FromDays(DaysBeforeALoan)
        && RetirementAge - Age > 1
        && !IsInjured;

    public bool HasOptionToBuy => Market.LoanManager.HasOptionToBuy(Id);
    public int OptionToBuyFee => Market.LoanManager.OptionToBuyFee(Id);
    public DateTime LastBidDate => FindStatusInfo()?.lastBidDate ?? DateTime.MinValue;

    /// <summary>The day on which his loan ends, also on the morning of that day; the minimum date when he has none.</summary>
    public DateTime LoanReturnDate =>
        Market.LoanManager.ReturnManager.ReturnDates.Find(loan => loan.PlayerId == Id)?.ReturnDate ?? DateTime.MinValue;

    /// <summary>0 for a player who is not on loan.</summary>
    public int LoanWeeksRemaining => IsOnLoan ? Math.Max((LoanReturnDate - Game.GetInstance().CurrentDate).Days / 7, 0) : 0;

    private TimeSpan SinceLastTransfer => Game.GetInstance().CurrentDate - LastTransferDate;

    public bool AddToTransferList() => !IsRetiring && Market.TransferListManager.AddToTransferList(Id);

    public bool AddToLoanList()
    {
        bool added = Market.LoanManager.AddToLoanList(Id);
        if (added && Age > BandingsPlayerYoungAge)
            ChangeMorale(-2);
        return added;
    }

    public void setLastBidDate(DateTime theDate)
    {
        if (FindStatusInfo() is { } status)
            status.lastBidDate = theDate;
    }

    public bool IsPlayerAvailable(short clubId) =>
        Game.IsUserClub(clubId) ? IsOnTransferList : Game.clubData(clubId)!.transferlist.Contains(Id);

    public bool IsEligibleForLoanBidFromClub(Club clubBidFrom) =>
        !IsRetired
        && Contract.AllowsLoan
        && !(clubBidFrom.IsUserManaged && clubBidFrom.IsLastDayOfTransferWindow)
        && Market.CanMakeBidOrLoanBidForPlayer(Id, clubBidFrom.ID);

    public bool IsPlayerSuitableForSpotlight(byte minRating) =>
        CacheRating >= minRating && !IsTransferBanned && !IsOnLoan && HasClub && !IsAtUserClub && !IsRetiring && !IsRetired;
}
