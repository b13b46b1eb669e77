using System.Numerics;
using ME;

namespace Zor.Desktop;

/// <summary>What everyone on the pitch goes by at the moment shown.</summary>
/// <param name="Seconds">Real time since the last picture.</param>
/// <param name="Step">How far the match has come since then: nothing while it is held, less in slow motion.</param>
/// <param name="Focus">What men look at who have nothing else to do: the ball, or a man.</param>
readonly record struct MatchMoment(cMatch Match, cState State, float Time, float Seconds, float Step, Vector3 Ball, Vector3 Focus)
{
    private const float GoalSinksIn = 1f;

    /// <summary>The match runs by so fast that nobody sees where men look.</summary>
    public bool IsHurried { get; init; }

    /// <summary>What men do instead of playing.</summary>
    public eCutScene Scene { get; init; }

    /// <summary>Seconds since that began.</summary>
    public float SceneAge { get; init; }

    /// <summary>Who has something to celebrate in it.</summary>
    public TeamID Winner { get; init; } = TeamID.UNDEFINED;

    /// <summary>The last whistle has gone.</summary>
    public bool IsOver => Scene is eCutScene.PostMatchWin or eCutScene.PostMatchDraw or eCutScene.TrophyCelebration;

    /// <summary>A short rest on the pitch.</summary>
    public bool IsBreather => Scene == eCutScene.HalfTime && CutScenes.IsBreather(State);

    /// <summary>Seconds since the state began.</summary>
    public float Age => Time - State.time;

    /// <summary>What the state is about, as it was when it began.</summary>
    public StateInfo? Info => State.infoThen;

    public bool InPlay => State.engineState < engineStates.MATCH_END;

    /// <summary>Somebody is about to take a penalty, and the goalkeeper waits for him.</summary>
    public bool IsPenaltyDue =>
        State.engineState
            is engineStates.PENALTY_PREPARE
                or engineStates.SHOOTOUT_RUN_DOWN
                or engineStates.SHOOTOUT_RUN_UP
                or engineStates.SHOOTOUT_PENALTY;

    /// <summary>Who has just scored, once everybody has understood it.</summary>
    public cPlayerID? Scorer => Age > GoalSinksIn ? Credited : null;

    /// <summary>Whose goal it is.</summary>
    public cPlayerID? Credited => Goal?.scorer;

    /// <summary>A card is in the air.</summary>
    public bool IsBooking => State.engineState is engineStates.YELLOW_CARD or engineStates.RED_CARD or engineStates.SECOND_YELLOW_CARD;

    public bool IsCard =>
        State.engineState
            is engineStates.YELLOW_CARD
                or engineStates.RED_CARD
                or engineStates.CARD_DECISION
                or engineStates.NO_CARD
                or engineStates.SECOND_YELLOW_CARD;

    /// <summary>Somebody is down, and play waits for him.</summary>
    public bool IsInjury => State.engineState is >= engineStates.INJURY_ASSESS and <= engineStates.INJURY_TEMP_WITHDRAWAL;

    /// <summary>The side whose goal has just counted.</summary>
    public TeamID GoalFor => Goal?.side ?? TeamID.UNDEFINED;

    private GoalCredit? Goal => State.engineState == engineStates.GOAL ? Info?.goal : null;
}
