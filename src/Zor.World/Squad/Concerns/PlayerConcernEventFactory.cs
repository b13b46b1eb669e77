namespace Zor.World;

/// <summary>Knows with what a player comes to the user when a worry of his has grown.</summary>
public static class PlayerConcernEventFactory
{
    /// <summary>Null for worries that he keeps to himself.</summary>
    public static EventTypes? EventOf(PlayerConcern concern) =>
        concern switch
        {
            PlayerConcernManagerRelationship
            or PlayerConcernGameTime { IsMaxLevelConcern: true }
            or PlayerConcernClubStatus { IsMaxLevelConcern: true } => EventTypes.ConcernTransferRequest,
            PlayerConcernGameTime => EventTypes.ConcernGameTime,
            PlayerConcernClubStatus => EventTypes.ConcernClubStatus,
            PlayerConcernContractWage => EventTypes.ConcernContractWage,
            PlayerConcernSquadStatusExtra { ConcernReason: ConcernReasonType.GameTimeHighForSquadStatus } =>
                EventTypes.ConcernGameTimeTooHigh,
            PlayerConcernSquadStatusExtra { ConcernReason: ConcernReasonType.SquadStatusLowForAge } => EventTypes.ConcernSquadStatusTooLow,
            PlayerConcernSquadStatusExtra { ConcernReason: ConcernReasonType.SquadStatusNotNeeded } => EventTypes.ConcernNotNeeded,
            _ => null,
        };
}
