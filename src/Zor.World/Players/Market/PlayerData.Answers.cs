namespace Zor.World;

public partial class PlayerData
{
    private const int DaysOfALongContract = 1095;

    /// <summary>A random number that stays the same for a year, so that he does not change his mind from day to day.</summary>
    public int GetSeededRandomForCurrentYear() => new RNG(Id + Game.GetInstance().CurrentDate.Year * 100).GetRand();

    /// <summary>His answer to a contract offer of a club that the user does not manage.</summary>
    public eBidStatus ConsiderContractFromUnmanagedClub(short clubToId)
    {
        if (IsAtUserClub && ConsiderContractFromUnmanagedClubExtraReasons(clubToId) is var answer and not eBidStatus.Accepted)
            return answer;
        if (!IsWillingToTransferToClub(clubToId))
            return eBidStatus.RejectedClubRating;
        return WillAcceptSquadStatusOfferedBy(clubToId) ? eBidStatus.Accepted : eBidStatus.PlayerRejectedSquadStatus;
    }

    public eBidStatus ConsiderLoanBid(short clubToId)
    {
        if (!WillConsiderLoanToDifferentCountry(clubToId))
            return eBidStatus.RejectedMoveCountry;
        if (!ClubIsNotFormerRival(clubToId))
            return eBidStatus.LoanBidRejectedHappyAtClub;
        if (!IsRatingForClubSuitableForLoan(clubToId))
            return eBidStatus.LoanBidRejectedRatingForClub;
        bool isFirstTeam = GetFirstTeam();
        if (Age <= 32 && RetirementAge - Age >= 2 && (!isFirstTeam || Market.TransferListManager.IsOnTransferOrLoanList(this)))
            return eBidStatus.LoanBidAccepted;
        return isFirstTeam ? eBidStatus.LoanBidRejectedPlayerSquadStatus : eBidStatus.LoanBidRejectedHappyAtClub;
    }

    /// <summary>Whether he would go to the club on loan: abroad he only joins a top division.</summary>
    public bool WillConsiderLoanToDifferentCountry(short clubToId) =>
        Game.clubData(clubToId)!.League.IsTopDivision || Club.GetAssociationID(clubToId) == AssociationID;

    /// <summary>
    /// Whether rivalry lets him join a club. He never goes to the bitter rival of his club, and sometimes refuses one of a former club.
    /// </summary>
    public bool ClubIsNotFormerRival(short clubFromId)
    {
        var club = Game.clubData(clubFromId)!;
        if (club.AreBitterRivals(ClubId))
            return false;
        // A random number is drawn for each such club, even after a refusal.
        int refusals = PreviousClubs.Count(former => club.AreBitterRivals(former) && Game.GetInstance().Random.GetRand(0, 10) >= 9);
        return refusals == 0;
    }

    /// <summary>The bid of the best club to which he wants to go; of equal ones the first.</summary>
    public T? GetPreferredBid<T>(List<T> bids)
        where T : TransferBase
    {
        T? preferred = null;
        foreach (var bid in bids)
        {
            short club = bid.ClubBidFromId;
            if (
                Loyalty == AttributeDiscreteValue.High && bid.ClubBidFromData!.AreBitterRivals(ClubId)
                || !IsWillingToTransferToClub(club)
                || !WillAcceptSquadStatusOfferedBy(club)
            )
                continue;
            if (preferred == null || bid.ClubBidFromData!.AverageRating > preferred.ClubBidFromData!.AverageRating)
                preferred = bid;
        }
        return preferred;
    }

    /// <summary>Lowers his morale when a move that he wanted fails.</summary>
    public void RejectTransferOffer(eBidStatus rejectReason)
    {
        bool lacksGames = HasGameTimeConcerns;
        bool clubDoesWell = ClubData is not { } club || club.NumberOfLeagueGamesPlayed < 10 || club.ClubPerformanceInLeague >= 0;
        bool hurts = rejectReason switch
        {
            eBidStatus.ClubRejectedImportantPlayer or eBidStatus.RejectedClubRating => !(
                lacksGames && SquadStatus is ePlayerSquadStatus.KeyPlayer or ePlayerSquadStatus.FirstTeam
            ),
            eBidStatus.ClubRejectedBidTooLow or eBidStatus.RejectedMoveCountry => !clubDoesWell && !lacksGames,
            eBidStatus.RejectedHappyAtClub => !lacksGames || Age >= 23,
            eBidStatus.ClubRejectedNoReasonGiven => !(clubDoesWell && lacksGames),
            _ => false,
        };
        if (hurts)
            ChangeMorale(-1);
    }

    /// <summary>Reasons why one of the user's players stays, however good the offer is.</summary>
    private eBidStatus ConsiderContractFromUnmanagedClubExtraReasons(short clubToId)
    {
        if (RatingForClub(clubToId) >= PlayerTalkToClubRequiredScore)
            return eBidStatus.Accepted;
        int mood = GetSeededRandomForCurrentYear() % 100;
        int bidder = Game.clubData(clubToId)!.AverageRating;
        int own = ClubData!.AverageRating;
        bool wantsAway = IsTransferWanted;
        var answer = wantsAway || mood > 50 ? OrRetires(eBidStatus.Accepted) : Attachment(mood, bidder, own);
        if (mood > 50)
            return answer;
        if (mood <= 20)
            answer = ContractLeft(answer);
        return Age <= 25 && Ambition == AttributeDiscreteValue.High && bidder < own ? eBidStatus.PlayerRejectedAmbitious : answer;
    }

    private eBidStatus Attachment(int mood, int bidder, int own)
    {
        var answer =
            !IsTransferListed && SquadStatus == ePlayerSquadStatus.HotProspect && bidder < own
                ? eBidStatus.PlayerRejectedHotProspect
                : eBidStatus.Accepted;
        if (mood <= 20 && Age >= PlayerConsiderationAge)
            answer = eBidStatus.PlayerRejectedSeeingOutCareer;
        if (mood <= 10 && Loyalty == AttributeDiscreteValue.High)
            answer = eBidStatus.PlayerRejectedLoyalToClub;
        if (mood <= 10 && Age <= BandingsPlayerYoungAge && HandlingPressure == AttributeDiscreteValue.Low && bidder > own)
            answer = eBidStatus.PlayerRejectedFeelsPressure;
        return OrRetires(answer);
    }

    private eBidStatus ContractLeft(eBidStatus answer)
    {
        if (Contract.RemainingDays < DaysInYear)
            answer = eBidStatus.PlayerRejectedLeavingAsFreeAgent;
        return !HasConcern && Contract.RemainingDays >= DaysOfALongContract ? eBidStatus.RejectedHappyAtClub : answer;
    }

    private eBidStatus OrRetires(eBidStatus answer) => IsRetiring ? eBidStatus.PlayerRejectedRetiringSoon : answer;
}
