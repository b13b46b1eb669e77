using ME;
using ShownEvent = ME.MatchEvent;

namespace Zor.World;

/// <summary>
/// Shows each goal twice more in slow motion, with pictures that the engine still has in memory. The match is paused meanwhile.
/// </summary>
public sealed class GoalReplay(cMatch match, int seed)
{
    private const float REPLAY_START_DELAY = 3f;
    private const float REPLAY_PART_1_DURATION = 9f;
    private const float REPLAY_PART_2_DURATION = 7f;
    private const float REPLAY_PART_1_TIMESCALE = .875f;
    private const float REPLAY_PART_2_TIMESCALE = .75f;

    /// <summary>The time for which an animation covers the screen before a replay begins.</summary>
    private const float WipeTime = 1f;

    /// <summary>After the replay, the match continues this many seconds after the moment at which the replay began.</summary>
    private const float Passed = 8f;

    private const int Cameras = (int)eReplayCameraID.REPLAY_CORNER_FAR + 1;

    /// <summary>The random numbers for the choice of cameras. They are separate, so that the match does not depend on them.</summary>
    private readonly RNG chance = new(seed);

    private ShownEvent lastEvent;
    private float replayBeginTime,
        replayEndTime,
        replayResetTime,
        lastReplayTime;
    private bool replayRequested;

    public eMatchReplayPhase currentReplayPhase { get; private set; }

    /// <summary>A replay runs, or is about to.</summary>
    public bool IsBusy => replayRequested || currentReplayPhase != eMatchReplayPhase.NONE;

    /// <summary>The moment of the match that the replay shows.</summary>
    public float Time { get; private set; }

    /// <summary>The goal was scored at the positive end.</summary>
    public bool replayGoalLocation { get; private set; } = true;

    public eReplayCameraID Camera => currentReplayPhase == eMatchReplayPhase.PART_2 ? replayPart2Camera : replayPart1Camera;

    public eReplayCameraID replayPart1Camera { get; private set; } = eReplayCameraID.REPLAY_FOLLOW_BALL;

    public eReplayCameraID replayPart2Camera { get; private set; } = eReplayCameraID.REPLAY_GOAL_LINE;

    /// <summary>Whether the animation at the end of this part has begun.</summary>
    public bool shownTransitionAnimation { get; private set; }

    /// <summary>Raised when an animation should cover the screen while the picture changes.</summary>
    public event Action? OnTransition;

    /// <summary>Continues a replay, or begins one after a celebration.</summary>
    /// <param name="time">The current moment of the match.</param>
    /// <param name="seconds">Real time.</param>
    /// <returns>The moment at which the match continues, at the end of a replay; otherwise null.</returns>
    public float? Update(float time, float seconds, bool isEnabled)
    {
        if (currentReplayPhase != eMatchReplayPhase.NONE)
            return GoOn(seconds);
        if (lastEvent != match.currentEvent)
        {
            lastEvent = match.currentEvent;
            if (
                isEnabled
                && lastEvent is ShownEvent.NO_CELEBRATION or ShownEvent.GOAL_CELEBRATION_END
                && LastGoal(time) is { } goal
                && lastReplayTime != match.goalTimes[goal] + REPLAY_START_DELAY
            )
                RequestReplay(time, goal);
        }
        if (replayRequested && time > replayBeginTime)
            StartReplay(time);
        return null;
    }

    /// <summary>Ends the current part of the replay at once.</summary>
    public void Skip()
    {
        shownTransitionAnimation = true;
        Time = replayEndTime + .001f;
    }

    /// <summary>Ends the replay, because it can no longer be shown.</summary>
    /// <returns>The moment at which the match continues, if a replay was running.</returns>
    public float? Stop()
    {
        bool wasRunning = currentReplayPhase != eMatchReplayPhase.NONE;
        (replayRequested, currentReplayPhase, lastEvent) = (false, eMatchReplayPhase.NONE, match.currentEvent);
        return wasRunning ? replayResetTime : null;
    }

    private int? LastGoal(float time) => match.goalTimes.FindLastIndex(goal => goal <= time) is >= 0 and var index ? index : null;

    private void RequestReplay(float time, int goal)
    {
        OnTransition?.Invoke();
        replayBeginTime = time + WipeTime;
        replayGoalLocation = match.goalPositions[goal].vx > 0f;
        lastReplayTime = replayEndTime = match.goalTimes[goal] + REPLAY_START_DELAY;
        replayRequested = true;
    }

    private void StartReplay(float time)
    {
        replayRequested = false;
        replayResetTime = time + Passed;
        ChooeseReplayCameraAngles();
        Begin(eMatchReplayPhase.PART_1, REPLAY_PART_1_DURATION);
    }

    private void Begin(eMatchReplayPhase phase, float duration)
    {
        currentReplayPhase = phase;
        Time = MathF.Max(0f, replayEndTime - duration);
        shownTransitionAnimation = false;
    }

    private float? GoOn(float seconds)
    {
        float scale = currentReplayPhase == eMatchReplayPhase.PART_1 ? REPLAY_PART_1_TIMESCALE : REPLAY_PART_2_TIMESCALE;
        Time += seconds * scale;
        if (!shownTransitionAnimation && replayEndTime - Time < scale)
        {
            shownTransitionAnimation = true;
            OnTransition?.Invoke();
        }
        if (Time <= replayEndTime)
            return null;
        if (currentReplayPhase == eMatchReplayPhase.PART_1)
        {
            Begin(eMatchReplayPhase.PART_2, REPLAY_PART_2_DURATION);
            return null;
        }
        currentReplayPhase = eMatchReplayPhase.NONE;
        return replayResetTime;
    }

    private void ChooeseReplayCameraAngles()
    {
        var buildup = match.GetGoalBuildupType(replayEndTime - REPLAY_PART_1_DURATION, replayEndTime);
        (replayPart1Camera, replayPart2Camera) = buildup.buildupType switch
        {
            eGoalBuildup.PENALTY => (eReplayCameraID.REPLAY_PENALTY_FAR_BEHIND, eReplayCameraID.REPLAY_ABOVE_GOAL),
            eGoalBuildup.CORNER => (
                buildup.positiveY ? eReplayCameraID.REPLAY_CORNER_FAR : eReplayCameraID.REPLAY_CORNER_CLOSE,
                eReplayCameraID.REPLAY_ABOVE_GOAL
            ),
            _ => RandomiseReplayCameraAngles(),
        };
    }

    private (eReplayCameraID, eReplayCameraID) RandomiseReplayCameraAngles()
    {
        eReplayCameraID first,
            second;
        do first = (eReplayCameraID)chance.GetRand(Cameras);
        while (first is eReplayCameraID.REPLAY_BEHIND_GOAL or >= eReplayCameraID.REPLAY_PENALTY_FAR_BEHIND);
        do second = (eReplayCameraID)chance.GetRand(Cameras);
        while (second == first || second is eReplayCameraID.REPLAY_FOLLOW_BALL or >= eReplayCameraID.REPLAY_PENALTY_FAR_BEHIND);
        return (first, second);
    }
}
