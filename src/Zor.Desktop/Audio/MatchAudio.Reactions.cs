using ME;

namespace Zor.Desktop;

/// <content>How the spectators react to the match.</content>
public sealed partial class MatchAudio
{
    private const float InReplay = .7f,
        Away = .7f;

    /// <summary>Seconds from the goal line to the net.</summary>
    private const float ToTheNet = .07f;

    private const float Reach = 70f,
        Wide = 12f,
        FarWide = 20f,
        OverTheBar = 4.5f,
        GoalLine = 52f;

    // The spectators clap for players who come out or leave.
    private void Accompany(eCutScene scene)
    {
        anthem?.Stop();
        switch (scene)
        {
            case eCutScene.GameEntrance or eCutScene.HalfTime or eCutScene.PostMatchWin or eCutScene.PenaltyShootout:
                PlaySound(MatchAudioClip.CLAPPING, 1f);
                break;
            case eCutScene.PrematchLineup:
                anthem?.Restart();
                break;
            case eCutScene.TrophyCelebration:
                cupLifted = match.liveMatchTime + FinalWhistle.Lifted;
                break;
        }
    }

    private void React(cState state, float time, bool isReplay)
    {
        float volume = (state.teamInPlay == TeamID.AWAY ? Away : 1f) * (isReplay ? InReplay : 1f);
        bool isFoul = state.action == actions.FOUL;
        if (isFoul || state.engineState == engineStates.FREE_KICK_PREPARE && state.prevEngineState <= engineStates.OUT_OF_PLAY)
            matchSounds.Add((time + .3f, MatchAudioClip.WHISTLE, VOLUME_WHISTLE));
        if (isFoul)
            PlaySound(Random.Shared.Next(2) == 1 ? MatchAudioClip.JEER : MatchAudioClip.BOO, volume * VOLUME_JEER);
        switch (state.engineState)
        {
            case 0 or engineStates.KICK_OFF_PREPARE:
                matchSounds.Add((time + 2.5f, MatchAudioClip.WHISTLE, VOLUME_WHISTLE));
                break;
            case >= engineStates.FIRST_HALF_END and <= engineStates.ET_SECOND_HALF_END or engineStates.SHOOTOUT_CELEBRATE:
                PlaySound(MatchAudioClip.WHISTLE, VOLUME_WHISTLE);
                break;
            case engineStates.KEEPER_MAKING_SAVE:
            case var _ when state.action == actions.PUNCH_BALL || state.engineStateInfo?.shotBlocked == true:
                Cry(MatchAudioClip.FAR_MISS, volume);
                break;
            case engineStates.GOAL:
                matchSounds.Add((time + ToTheNet, MatchAudioClip.NET, 1f));
                Cry(MatchAudioClip.GOAL, volume);
                break;
            case engineStates.HITTING_POST:
                Cry(MatchAudioClip.MISS, volume);
                break;
            case engineStates.OUT_OF_PLAY
                when match.ball.getPositionAbs(state.time) is var left && MathF.Abs(left.vz) < OverTheBar && MathF.Abs(left.vy) < FarWide:
                Cry(MathF.Abs(left.vy) < Wide ? MatchAudioClip.MISS : MatchAudioClip.FAR_MISS, 1f);
                break;
            case engineStates.SHOOTOUT_PENALTY:
                StopCrowd();
                matchSounds.Add((time + .18f, MatchAudioClip.GOAL, 1f));
                break;
        }
        // The ball is heard when it is kicked, not while it flies on.
        if (match.ball.findSection(state.time + .001f).t >= state.time - .001f)
        {
            float kick = MathF.Min(v3d.lengthSquared(match.ball.getVelocityAbs(state.time)) / 1000f * VOLUME_BALL, 1f);
            if (kick > .01f)
                PlaySound(MatchAudioClip.BALL, kick);
        }
    }

    private void Cry(MatchAudioClip clip, float volume)
    {
        StopCrowd();
        PlaySound(clip, volume);
    }

    // The crowd roars louder the nearer the ball is to a goal.
    private void SetRoar(cState state, float time)
    {
        v3d start = match.ball.getPositionAbs(state.time),
            end = match.ball.getPositionAbs(state.nextStateTime);
        v3d ball = start + (end - start) * Math.Clamp((time - soundStart) / MathF.Max(state.nextStateTime - state.time, .01f), 0f, 1f);
        float away = v3d.length(new v3d(GoalLine - MathF.Abs(ball.vx), ball.vy, ball.vz));
        audioSources[(int)MatchAudioClip.ROAR].Volume = Math.Clamp(VOLUME_ROAR * (1f - away / Reach), 0f, 1f);
    }
}
