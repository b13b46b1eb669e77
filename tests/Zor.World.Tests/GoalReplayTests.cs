using ME;

namespace Zor.World.Tests;

public class GoalReplayTests
{
    private const float Frame = 1 / 30f;

    // The visitors are so weak that the match has goals.
    private readonly cMatch match = new cSoccerEngine(
        TestMatch.Create(7, ClipTable.BuiltIn, away: mmTeamSkill.Terrible),
        new Watching()
    ).match;
    private float time;

    [Fact]
    public void AGoalIsShownTwiceAndTheMatchGoesOnEightSecondsLater()
    {
        var replay = new GoalReplay(match, 7);
        int wipes = 0;
        replay.OnTransition += () => wipes++;
        PlayTo(replay, isEnabled: true);

        float goal = match.goalTimes.Last(scored => scored <= time),
            began = time;
        Assert.Equal(goal - 6f, replay.Time, .1);
        Assert.NotEqual(eReplayCameraID.REPLAY_BEHIND_GOAL, replay.replayPart1Camera);
        var shown = new Dictionary<eMatchReplayPhase, float>();
        float? next = null;
        for (; next == null; next = replay.Update(time, Frame, true))
            shown[replay.currentReplayPhase] = shown.GetValueOrDefault(replay.currentReplayPhase) + Frame;
        Assert.Equal(9 / .875, shown[eMatchReplayPhase.PART_1], .15);
        Assert.Equal(7 / .75, shown[eMatchReplayPhase.PART_2], .15);
        Assert.Equal(began + 8f, next.Value, .1);
        // One wipe into the first part, one into the second, and one back to the match.
        Assert.Equal(3, wipes);
        Assert.NotEqual(replay.replayPart1Camera, replay.replayPart2Camera);
        Assert.Null(replay.Update(time, Frame, true));
        Assert.False(replay.IsBusy);
    }

    [Fact]
    public void WhoeverSkipsBothPartsIsBackAtOnce()
    {
        var replay = new GoalReplay(match, 7);
        PlayTo(replay, isEnabled: true);
        replay.Skip();
        Assert.Null(replay.Update(time, Frame, true));
        Assert.Equal(eMatchReplayPhase.PART_2, replay.currentReplayPhase);
        replay.Skip();
        Assert.NotNull(replay.Update(time, Frame, true));
    }

    [Fact]
    public void GoalsAreNotShownAgainToThoseWhoDoNotWantIt()
    {
        var replay = new GoalReplay(match, 7);
        PlayTo(replay, isEnabled: false);
        Assert.False(replay.IsBusy);
    }

    // Plays until a replay begins, or until the kick-off after a goal.
    private void PlayTo(GoalReplay replay, bool isEnabled)
    {
        while (
            replay.currentReplayPhase == eMatchReplayPhase.NONE
            && !(match.Shown.engineState == engineStates.KICK_OFF && match.goalTimes.Exists(goal => goal < time))
        )
        {
            Assert.False(match.finished, "nobody scored");
            match.update(time += Frame);
            replay.Update(time, Frame, isEnabled);
        }
    }

    private sealed class Watching : HeadlessHost
    {
        public override bool InFastMode => false;
    }
}
