using ME;

namespace Zor.World;

/// <remarks>Recognises events by comparing a state of the match with the one before it.</remarks>
public sealed partial class MatchEventManager
{
    private void RecordEvents(ShownState moment)
    {
        RecordFoul(moment);
        if (
            moment.State.incidents.scoop
            && moment.State.engineState == engineStates.PLAYER_IN_CONTROL
            && SmotherEvent.IsStateASmother(moment)
        )
            AddNewEvent(new SmotherEvent(moment, eventsInMatch.LastOrDefault()?.EventType ?? MatchEventType.None));
        if (
            IncidentEvent.IsPenalty(moment.Previous.engineState)
            && !IncidentEvent.IsPenalty(moment.State.engineState)
            && PenaltyEvent.HasPenaltyData(moment)
        )
            AddNewEvent(new PenaltyEvent(moment));
        if (moment.State.engineState == engineStates.GOAL)
            RecordGoal(moment);
        else
            RecordKick(moment);
        RecordDribble(moment);
        RecordDuel(moment);
        if (moment.State.incidents.clearance)
            AddNewEvent(new ClearanceEvent(moment));
    }

    /// <summary>Records a foul when the referee gives it. If he has to decide about a card, it is recorded with his decision.</summary>
    private void RecordFoul(ShownState moment)
    {
        if (moment.Info is not { } info)
            return;
        var challenge = moment.Previous.action == actions.FOUL ? moment.PreviousInfo?.checkFoul : null;
        if (moment.State.engineState == engineStates.INJURY_ASSESS)
            AddNewEvent(new InjuryEvent(moment, challenge));
        var foul = info.foulEsi ?? info;
        if (
            moment.State.engineState == engineStates.CARD_DECISION && info.type is "card" or "foul"
            || challenge is not null && foul.type == "foul"
        )
            AddNewEvent(new IncidentEvent(moment, foul, challenge));
    }

    private void RecordGoal(ShownState moment)
    {
        var goal = moment.Info!.goal!.Value;
        if (goal.type != goalTypes.OWN_GOAL)
        {
            // A shot that was deflected was recorded already. One after a rebound was not.
            if (match.EarlierOutcome(moment.State) != null && eventsInMatch.OfType<ShotEvent>().LastOrDefault() is { } shot)
                GetEventData(shot.Team).CountOnTarget(shot);
            else
                AddNewEvent(new ShotEvent(moment, goal.scorer, onTarget: true, blocked: false));
        }
        AddNewEvent(new ScoreEvent(moment, goal));
    }

    /// <summary>Records a pass, cross or shot. If the ball goes out of play, it has reached no player, whoever takes the restart.</summary>
    private void RecordKick(ShownState moment)
    {
        bool sameSide = moment.State.teamInPlay == moment.Previous.teamInPlay;
        if (moment.Previous.action == actions.SHOOT)
        {
            bool blocked = moment.Info?.shotBlocked == true;
            AddNewEvent(
                new ShotEvent(
                    moment,
                    new(moment.Previous.playerOnBall, moment.Previous.teamInPlay),
                    !blocked && moment.Info?.shotOnTarget == true,
                    blocked
                )
            );
        }
        else if (moment.Previous.action == actions.PASS && sameSide && moment.State.engineState == engineStates.PLAYER_IN_CONTROL)
        {
            AddNewEvent(CrossEvent.IsCrossEvent(moment) ? new CrossEvent(moment) : new PassEvent(moment));
        }
    }

    /// <summary>Follows a run with the ball through several states. Only at its end is it known whether it was a dribble.</summary>
    private void RecordDribble(ShownState moment)
    {
        var state = moment.State;
        if (dribble is null)
        {
            if (state.action == actions.DRIBBLE)
                eventsInMatch.Add(dribble = new DribbleEvent(moment));
            return;
        }
        dribble.Follow(moment);
        bool hasBall = state.playerOnBall == dribble.PlayerOnBall && state.teamInPlay == dribble.Team;
        if (state.action == actions.DRIBBLE && hasBall)
            return;
        if (hasBall && state.action == actions.INTERCEPT && state.nextEngineState == engineStates.INTERCEPT)
            dribble.SetDribbleIntercepted(state.nextPlayerOnBall);
        if (dribble.OnDribbleFinish(moment.BallAt(state.time), state.time))
            AddEventStats(dribble);
        else
            eventsInMatch.RemoveAt(eventsInMatch.LastIndexOf(dribble));
        dribble = null;
        RecordDribble(moment);
    }

    private void RecordDuel(ShownState moment)
    {
        if (tackle is not null)
        {
            tackle.Settle(moment);
            GetEventData(tackle.Team).CountTackle(tackle);
            tackle = null;
        }
        float timeOnBall = moment.State.time - onBallSince;
        if (IsBallInNewHands(moment))
            onBallSince = moment.State.time;
        // A state can hand its data on to the next one. The duel must be recorded only once.
        var duel = moment.State.prevEngineStateInfo == moment.State.engineStateInfo ? null : moment.Info;
        bool intercepted = moment.Previous.action == actions.INTERCEPT;
        // A player who had the ball at his feet lost it to a tackle. If he had already passed, the pass was intercepted.
        bool fromDribbler = intercepted && moment.State.engineState == engineStates.INTERCEPT;
        if (duel is { InTheAir: true })
            AddNewEvent(new ArialChallengeEvent(moment));
        if (duel is { TackleFail: true })
        {
            AddNewEvent(new FailedTackle(moment));
        }
        else if (duel is { TackleFail: false } || fromDribbler)
        {
            var won = new TackleEvent(moment, moment.Info?.TackleLoserNum ?? moment.Previous.playerOnBall);
            AddNewEvent(won);
            if (fromDribbler && timeOnBall >= TackleEvent.ControlTime)
                tackle = won;
        }
        if (intercepted && !fromDribbler)
            AddNewEvent(new InterceptedPassEvent(moment));
    }

    private static bool IsBallInNewHands(ShownState moment) =>
        (moment.State.teamInPlay, moment.State.playerOnBall) != (moment.Previous.teamInPlay, moment.Previous.playerOnBall)
        || moment.State.engineState >= engineStates.OUT_OF_PLAY;
}
