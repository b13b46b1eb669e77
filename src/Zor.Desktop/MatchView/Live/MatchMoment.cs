using System.Numerics;
using ME;

namespace Zor.Desktop;

/// <summary>Everything about the moment shown that decides how the people on the pitch act.</summary>
/// <param name="Seconds">Real time since the last picture.</param>
/// <param name="Step">How far the match has moved on since the last picture: 0 while it is paused, less in slow motion.</param>
/// <param name="Focus">What players look at who have nothing else to do: the ball, or another player.</param>
readonly record struct MatchMoment(cMatch Match, cState State, float Time, float Seconds, float Step, Vector3 Ball, Vector3 Focus)
{
    private const float GoalSinksIn = 1f;

    /// <summary>Whether the match runs by so fast that nobody sees where players look.</summary>
    public bool IsHurried { get; init; }

    /// <summary>The scene that is shown instead of play.</summary>
    public eCutScene Scene { get; init; }

    /// <summary>Seconds since the scene began.</summary>
    public float SceneAge { get; init; }

    /// <summary>The side that celebrates in the scene.</summary>
    public TeamID Winner { get; init; } = TeamID.UNDEFINED;

    /// <summary>Whether the final whistle has gone.</summary>
    public bool IsOver => Scene is eCutScene.PostMatchWin or eCutScene.PostMatchDraw or eCutScene.TrophyCelebration;

    /// <summary>Whether the players take a short rest on the pitch, as before extra time.</summary>
    public bool IsBreather => Scene == eCutScene.HalfTime && CutScenes.IsBreather(State);

    /// <summary>Seconds since the state began.</summary>
    public float Age => Time - State.time;

    /// <summary>Details of the state, as they were when it began.</summary>
    public StateInfo? Info => State.infoThen;

    public bool InPlay => State.engineState < engineStates.MATCH_END;

    /// <summary>Whether somebody is about to take a penalty, and the goalkeeper waits for it.</summary>
    public bool IsPenaltyDue =>
        State.engineState
            is engineStates.PENALTY_PREPARE
                or engineStates.SHOOTOUT_RUN_DOWN
                or engineStates.SHOOTOUT_RUN_UP
                or engineStates.SHOOTOUT_PENALTY;

    /// <summary>
    /// The scorer of the last goal. Null for the first moment after it, until the players have understood what has happened.
    /// </summary>
    public cPlayerID? Scorer => Age > GoalSinksIn ? Credited : null;

    /// <summary>The scorer of the last goal.</summary>
    public cPlayerID? Credited => Goal?.scorer;

    /// <summary>Whether the referee is showing a card.</summary>
    public bool IsBooking => State.engineState is engineStates.YELLOW_CARD or engineStates.RED_CARD or engineStates.SECOND_YELLOW_CARD;

    public bool IsCard =>
        State.engineState
            is engineStates.YELLOW_CARD
                or engineStates.RED_CARD
                or engineStates.CARD_DECISION
                or engineStates.NO_CARD
                or engineStates.SECOND_YELLOW_CARD;

    /// <summary>Whether a player is injured and play waits for him.</summary>
    public bool IsInjury => State.engineState is >= engineStates.INJURY_ASSESS and <= engineStates.INJURY_TEMP_WITHDRAWAL;

    /// <summary>The side whose goal has just counted.</summary>
    public TeamID GoalFor => Goal?.side ?? TeamID.UNDEFINED;

    private GoalCredit? Goal => State.engineState == engineStates.GOAL ? Info?.goal : null;
}
