namespace Zor.World;

/// <summary>A player thinks that he is too good for his part in the squad.</summary>
[DecisionEvent(EventTypes.ConcernStatusBelowExpected, "Concern Status Below Expected Event", "squadstatusbelowexpected")]
public sealed class ConcernStatusBelowExpectedEvent : ConcernSquadStatusTooLowEvent
{
    protected override MessageID Template => MessageID.PlayerEvent_ConcernSquadStatusBelowExpected_Entry;

    protected override int RefuseOption => 2;

    protected override int CompromiseOption => 1;
}
