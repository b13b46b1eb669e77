namespace Zor.World;

public partial class PlayerData
{
    private const int OldestWithoutNeedToPlay = 23;
    private const int AppearancesToRenew = 2;

    public ePlayerWantsTransferReason TransferWantedReason =>
        IsAtUserClub ? DoesManagedPlayerWantTransfer() : DoesUnmanagedPlayerWantTransfer();
    public bool IsTransferWanted => TransferWantedReason != ePlayerWantsTransferReason.Null;

    /// <summary>
    /// Whether he stays with a club that the user does not manage. A player who hardly plays leaves, unless he is still young.
    /// </summary>
    public bool WillUnmanagedPlayerRenewContract
    {
        get
        {
            if (ClubData!.squad.IsSquadTooSmall)
                return true;
            if (Age > OldestWithoutNeedToPlay && AppearancesForClub < AppearancesToRenew)
                return false;
            return concerns == null || !concerns.ContractSquadStatus.IsConcerned && !concerns.ClubStatus.IsMaxLevelConcern;
        }
    }

    private int AppearancesForClub
    {
        get
        {
            int appearances = 0;
            if (HasCareerStats)
                foreach (var entry in CareerStats.SeasonStats.AllStats)
                    if (entry.ClubId == ClubId)
                        appearances += entry.TotalAppearances;
            return appearances;
        }
    }

    public int RatingForClub(short biddingClubID) => ClubFit.Score(this, biddingClubID);

    public bool IsRatingForClubSuitableForLoan(short biddingClubID) => RatingForClub(biddingClubID) >= PlayerAcceptLoanScore;

    public float CompareActualToDesiredClubRatingDiff(short clubID) => ClubFit.AboveDesired(this, clubID);

    /// <summary>How content he is with the club's standing. A player attracted by the user's reputation accepts a worse club.</summary>
    public PlayerConcernSummary IsHappyWithClubStatus(short clubID)
    {
        float above = CompareActualToDesiredClubRatingDiff(clubID);
        return above switch
        {
            >= 1 => PlayerConcernSummary.VeryHappy,
            >= 0 => PlayerConcernSummary.Happy,
            _ => (above + ClubFit.PointsOfName(Game.clubData(clubID)!)) switch
            {
                <= -3 => PlayerConcernSummary.VeryUnhappy,
                <= -2 => PlayerConcernSummary.Unhappy,
                _ => PlayerConcernSummary.Indifferent,
            },
        };
    }

    public bool IsWillingToTransferToClub(short clubID) => ClubFit.IsWilling(this, clubID);

    /// <summary>Whether he could join a club soon. Who has lost his club need not wait, as others do after a move.</summary>
    public bool CanGoToClub(short clubFromId) =>
        !IsOnLoan && !SignsNowhere && (IsFreeAgent || !IsTransferBanned) && IsWillingToTransferToClub(clubFromId);

    /// <summary>Whether he would be unhappy at the new club.</summary>
    public bool RunConcernChecks(short newClubID) => !IsWillingToTransferToClub(newClubID) || !WillAcceptSquadStatusOfferedBy(newClubID);

    public bool WillPlayerRenewContract() =>
        IsOnLoan || (IsAtUserClub ? WillManagedPlayerRenewContract() : WillUnmanagedPlayerRenewContract);

    public bool WillManagedPlayerRenewContract()
    {
        if (FindStatusInfo()?.Concerns is not { } atClub)
            return true;
        bool dislikesStatus =
            atClub.ContractSquadStatusExtra is { IsConcerned: true, ConcernReason: not ConcernReasonType.GameTimeHighForSquadStatus };
        return !dislikesStatus
            && !atClub.PlayerGameTime.IsConcerned
            && !Concerns.ClubStatus.IsConcerned
            && !atClub.ManagerRelationship.IsConcerned;
    }

    private ePlayerWantsTransferReason DoesManagedPlayerWantTransfer()
    {
        if (FindStatusInfo()?.Concerns is not { } atClub)
            return ePlayerWantsTransferReason.Null;
        if (atClub.ManagerRelationship.IsMaxLevelConcern)
            return ePlayerWantsTransferReason.ManagerFallOut;
        if (Concerns.ClubStatus.IsMaxLevelConcern)
            return ePlayerWantsTransferReason.BiggerClub;
        if (
            atClub.ContractSquadStatusExtra is
            { IsMaxLevelConcern: true, ConcernReason: ConcernReasonType.SquadStatusLowForAge or ConcernReasonType.SquadStatusBelowExpected }
        )
            return ePlayerWantsTransferReason.MoreOpportunities;
        if (atClub.PlayerGameTime.IsMaxLevelConcern)
            return ePlayerWantsTransferReason.MoreGameTime;
        return Concerns.ContractWage.IsMaxLevelConcern ? ePlayerWantsTransferReason.BetterContract : ePlayerWantsTransferReason.Null;
    }

    private ePlayerWantsTransferReason DoesUnmanagedPlayerWantTransfer() =>
        concerns is { ClubStatus.IsMaxLevelConcern: true } ? ePlayerWantsTransferReason.BiggerClub
        : concerns is { ContractSquadStatus.IsMaxLevelConcern: true } ? ePlayerWantsTransferReason.MoreOpportunities
        : ePlayerWantsTransferReason.Null;
}
