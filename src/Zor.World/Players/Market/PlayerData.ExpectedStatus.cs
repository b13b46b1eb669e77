namespace Zor.World;

public partial class PlayerData
{
    /// <summary>The squad status that he thinks he deserves at his age.</summary>
    public ePlayerSquadStatus GetWantedSquadStatusForAge()
    {
        if (Age < 23)
            return ePlayerSquadStatus.Youngster;
        if (Age < PotentialAge)
            return IsGoalKeeper ? ePlayerSquadStatus.Backup : ePlayerSquadStatus.Rotation;
        return Age <= PotentialAge + NumPeakYears ? ePlayerSquadStatus.FirstTeam : ePlayerSquadStatus.Backup;
    }

    /// <summary>The squad status that his ability should give him at a club.</summary>
    public ePlayerSquadStatus GetExpectedSquadStatusBySkill(short clubID)
    {
        if (clubID != ClubId)
            return PlayerSquad.SquadStatusManager.GetProjectedSquadStatusWithinClubForNewPlayer(clubID, this);
        return IsAtUserClub && StatusInfo is { } status ? status.ExpectedSquadStatus : SquadStatus;
    }

    public ePlayerSquadStatus GetExpectedSquadStatusForClub(short clubID) => Expected(GetExpectedSquadStatusBySkill(clubID));

    /// <summary>Whether his character lets him accept a lower squad status, at a club whose colour suits him.</summary>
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
        IsContentWith(squadStatus, GetExpectedSquadStatusForClub(clubID), clubID)
            ? eContractRejectReason.Accepted
            : eContractRejectReason.SquadStatus;

    /// <summary>Whether he accepts the squad status that a club would offer him, which is the one that he deserves there.</summary>
    public bool WillAcceptSquadStatusOfferedBy(short newClubID) =>
        GetExpectedSquadStatusBySkill(newClubID) is var deserved && IsContentWith(deserved, Expected(deserved), newClubID);

    public eContractRejectReason WillAcceptContractLength(int proposedContractLength) =>
        proposedContractLength < MinimumContractOfferLength ? eContractRejectReason.ContractTooShort
        : proposedContractLength > MaximumContractOfferLength ? eContractRejectReason.ContractTooLong
        : eContractRejectReason.Accepted;

    private ePlayerSquadStatus Expected(ePlayerSquadStatus deserved) =>
        GetWantedSquadStatusForAge() is var wanted && PlayerSquadStatus.Compare(wanted, deserved) > 0 ? wanted : deserved;

    private bool IsContentWith(ePlayerSquadStatus offered, ePlayerSquadStatus expected, short clubID) =>
        PlayerSquadStatus.Compare(offered, expected) switch
        {
            >= 0 => true,
            -1 => IsPlayerHappyWithReducedSquadStatus(clubID),
            _ => false,
        };
}
