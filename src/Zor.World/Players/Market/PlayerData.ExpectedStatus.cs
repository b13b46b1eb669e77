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

    public ePlayerSquadStatus GetExpectedSquadStatusForClub(short clubID) => Expected(GetExpectedSquadStatusBySkill(clubID));

    /// <summary>Whether there is a place for him in a club's best side: in his part of it they have fewer better men than places.</summary>
    public bool WouldPlayFor(Club club) =>
        club.squad.playerData.Count(mate => mate.Id != Id && mate.BasicPosition == BasicPosition && mate.RatingQuick > RatingQuick)
        < SquadReportData.PlacesIn(BasicPosition);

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
        IsContentWith(squadStatus, GetExpectedSquadStatusForClub(clubID), clubID)
            ? eContractRejectReason.Accepted
            : eContractRejectReason.SquadStatus;

    /// <summary>Clubs offer what he deserves there.</summary>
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
