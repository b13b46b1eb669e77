namespace Zor.World;

public partial class PlayerData
{
    /// <summary>What he thinks that he deserves at his age.</summary>
    public ePlayerSquadStatus GetWantedSquadStatusForAge()
    {
        if (Age < 23)
            return ePlayerSquadStatus.Youngster;
        if (Age < PotentialAge)
            return IsGoalKeeper ? ePlayerSquadStatus.Backup : ePlayerSquadStatus.Rotation;
        return Age <= PotentialAge + NumPeakYears ? ePlayerSquadStatus.FirstTeam : ePlayerSquadStatus.Backup;
    }

    /// <summary>What he can expect at a club as good as he is.</summary>
    public ePlayerSquadStatus GetExpectedSquadStatusBySkill(short clubID)
    {
        if (clubID != ClubId)
            return PlayerSquad.SquadStatusManager.GetProjectedSquadStatusWithinClubForNewPlayer(clubID, this);
        return IsAtUserClub && StatusInfo is { } status ? status.ExpectedSquadStatus : SquadStatus;
    }

    public ePlayerSquadStatus GetExpectedSquadStatusForClub(short clubID)
    {
        var wanted = GetWantedSquadStatusForAge();
        var deserved = GetExpectedSquadStatusBySkill(clubID);
        return PlayerSquadStatus.Compare(wanted, deserved) > 0 ? wanted : deserved;
    }

    /// <summary>Whether he is the man to be content with less, at a club that suits him.</summary>
    public bool IsPlayerHappyWithReducedSquadStatus(short clubID)
    {
        if (RGYBCodeHelpers.GetCodeCompatibility(RGYBCode, Game.clubData(clubID)!.RGYBCode) != RGYBCompatibility.High)
            return false;
        return Ambition == AttributeDiscreteValue.Low
            || Loyalty != AttributeDiscreteValue.Low
                && HandlingPressure != AttributeDiscreteValue.Low
                && (Ambition != AttributeDiscreteValue.High || Loyalty == AttributeDiscreteValue.High);
    }

    public eContractRejectReason WillAcceptSquadStatus(ePlayerSquadStatus squadStatus, short clubID) =>
        PlayerSquadStatus.Compare(squadStatus, GetExpectedSquadStatusForClub(clubID)) switch
        {
            >= 0 => eContractRejectReason.Accepted,
            -1 when IsPlayerHappyWithReducedSquadStatus(clubID) => eContractRejectReason.Accepted,
            _ => eContractRejectReason.SquadStatus,
        };

    public bool WillAcceptSquadStatusOfferedBy(short newClubID) =>
        WillAcceptSquadStatus(GetExpectedSquadStatusBySkill(newClubID), newClubID) == eContractRejectReason.Accepted;

    public eContractRejectReason WillAcceptContractLength(int proposedContractLength) =>
        proposedContractLength < MinimumContractOfferLength ? eContractRejectReason.ContractTooShort
        : proposedContractLength > MaximumContractOfferLength ? eContractRejectReason.ContractTooLong
        : eContractRejectReason.Accepted;
}
