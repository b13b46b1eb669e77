using ME;

namespace Zor.Desktop;

/// <summary>The sound of a match: a crowd that never falls silent and grows louder towards the goals, the whistle, the ball, and what people make of it all.</summary>
public sealed class MatchAudio : IDisposable
{
    private const float VOLUME_BALL = 1f;
    private const float VOLUME_WHISTLE = .5f;
    private const float VOLUME_ROAR = .7f;
    private const float VOLUME_JEER = .7f;
    private const float FirstRoar = .18f;
    private const float InReplay = .7f;

    /// <summary>Faster than this everything would sound at once; only the crowd goes on.</summary>
    private const float FastestHeard = 4f;

    private const float Reach = 70f,
        Wide = 12f,
        FarWide = 20f,
        OverTheBar = 4.5f,
        GoalLine = 52f;

    private readonly cMatch match;
    private readonly (string Host, string Guest)? nations;
    private readonly List<(float Time, MatchAudioClip Clip, float Volume)> matchSounds = [];
    private readonly SoundDesk crowdDesk,
        ballDesk;
    private SoundLine[] audioSources = [];
    private float soundTime = -1f,
        soundStart;
    private eCutScene scene;
    private float cupLifted = float.PositiveInfinity,
        joy = FirstRoar;
    private bool crowdOn,
        roarOn,
        soundPaused,
        playedMatchOutroSound,
        isLoading,
        isOver;

    /// <param name="nations">The codes of two countries that play; nothing for clubs.</param>
    public MatchAudio(cMatch match, AudioController audio, (string Host, string Guest)? nations = null)
    {
        (this.match, this.nations) = (match, nations);
        // A kick that is heard late looks wrong.
        (crowdDesk, ballDesk) = (audio.Desk, audio.Presses);
    }

    private static bool SoundEnabled => SettingsToggles.SfxIsOn;

    /// <summary>Plays what the moment shown asks for; called every frame.</summary>
    /// <param name="time">The moment of the match that is shown.</param>
    /// <param name="scene">What is done instead of playing.</param>
    /// <param name="isReplay">The moment is shown again, and people know how it ends.</param>
    public void UpdateSound(float time, bool isPaused, float timeScale, eCutScene scene = eCutScene.None, bool isReplay = false)
    {
        if (audioSources.Length == 0)
        {
            if (!isLoading && crowdDesk.IsHeard)
                _ = Core.Background.Watch(Load());
            return;
        }
        if (isPaused || !SoundEnabled)
        {
            SoundPause();
            return;
        }
        if (scene != this.scene)
        {
            this.scene = scene;
            Accompany(scene);
        }
        SoundUnPause();
        crowdOn = crowdOn || PlaySound(MatchAudioClip.CROWD, 1f, loop: true);
        roarOn = roarOn || PlaySound(MatchAudioClip.ROAR, FirstRoar, loop: true);
        if (match.finished)
        {
            EndMatch();
            if (time > cupLifted)
            {
                cupLifted = float.PositiveInfinity;
                Cry(MatchAudioClip.GOAL, 1f);
                PlaySound(MatchAudioClip.CLAPPING, 1f);
                joy = VOLUME_ROAR;
            }
            audioSources[(int)MatchAudioClip.ROAR].Volume = joy;
            return;
        }
        for (int i = matchSounds.Count - 1; i >= 0; i--)
        {
            if (matchSounds[i].Time > time)
                continue;
            PlaySound(matchSounds[i].Clip, matchSounds[i].Volume);
            matchSounds.RemoveAt(i);
        }
        var state = match.findStateAt(time) ?? match.Shown;
        if (state.time != soundTime)
        {
            (soundTime, soundStart) = (state.time, time);
            if (timeScale <= FastestHeard)
                React(state, time, isReplay);
            else
                matchSounds.Clear();
        }
        SetRoar(state, time);
    }

    /// <returns>Whether there is such a sound.</returns>
    public bool PlaySound(MatchAudioClip clipID, float volume, bool loop = false)
    {
        if ((int)clipID >= audioSources.Length)
            return false;
        var source = audioSources[(int)clipID];
        (source.Volume, source.Loops) = (volume, loop);
        if (!SoundEnabled)
            return true;
        if (loop)
            source.Play();
        else
            source.Restart();
        return true;
    }

    public void SoundPause()
    {
        if (!soundPaused)
            foreach (var source in audioSources)
                source.Pause();
        soundPaused = true;
        crowdOn = roarOn = false;
    }

    public void SoundUnPause() => soundPaused = false;

    /// <summary>Silences what people make of single moments; the crowd itself goes on.</summary>
    public void StopCrowd()
    {
        foreach (
            var clip in (ReadOnlySpan<MatchAudioClip>)
                [MatchAudioClip.CLAPPING, MatchAudioClip.GOAL, MatchAudioClip.MISS, MatchAudioClip.FAR_MISS]
        )
            audioSources[(int)clip].Stop();
    }

    /// <summary>The final whistle, and the applause for both sides, also for whoever does not wait for the end.</summary>
    public void EndMatch()
    {
        if (playedMatchOutroSound || audioSources.Length == 0)
            return;
        playedMatchOutroSound = true;
        PlaySound(MatchAudioClip.WHISTLE, VOLUME_WHISTLE);
        PlaySound(MatchAudioClip.CLAPPING, 1f);
    }

    public void Dispose()
    {
        isOver = true;
        foreach (var source in audioSources)
        {
            crowdDesk.Remove(source);
            ballDesk.Remove(source);
        }
    }

    // Thousands of throats take a moment to tune.
    private async Task Load()
    {
        isLoading = true;
        var lines = await Task.Run(() => Enum.GetValues<MatchAudioClip>().Select(clip => new SoundLine(StadiumSounds.Get(clip))).ToArray());
        // Their hymns come after all that is heard in every stadium.
        if (nations is var (host, guest))
            lines = [.. lines, await Task.Run(() => new SoundLine(Anthem.Of(host, guest)))];
        if (isOver)
            return;
        foreach (var (clip, line) in lines.Index())
            (clip == (int)MatchAudioClip.BALL ? ballDesk : crowdDesk).Add(line);
        audioSources = lines;
    }

    // People clap those who come out or go, and cheer those who win.
    private void Accompany(eCutScene scene)
    {
        if (nations != null)
            audioSources[^1].Stop();
        switch (scene)
        {
            case eCutScene.GameEntrance or eCutScene.HalfTime:
                PlaySound(MatchAudioClip.CLAPPING, 1f);
                break;
            case eCutScene.PrematchLineup when nations != null:
                audioSources[^1].Restart();
                break;
            case eCutScene.PostMatchWin or eCutScene.PenaltyShootout:
                Cry(MatchAudioClip.GOAL, .8f);
                joy = VOLUME_ROAR;
                break;
            case eCutScene.TrophyCelebration:
                cupLifted = match.liveMatchTime + FinalWhistle.Lifted;
                break;
        }
    }

    private void React(cState state, float time, bool isReplay)
    {
        float volume = (state.teamInPlay == TeamID.AWAY ? .7f : 1f) * (isReplay ? InReplay : 1f);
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

    // The nearer the ball to a goal, the louder.
    private void SetRoar(cState state, float time)
    {
        v3d start = match.ball.getPositionAbs(state.time),
            end = match.ball.getPositionAbs(state.nextStateTime);
        v3d ball = start + (end - start) * Math.Clamp((time - soundStart) / MathF.Max(state.nextStateTime - state.time, .01f), 0f, 1f);
        float away = v3d.length(new v3d(GoalLine - MathF.Abs(ball.vx), ball.vy, ball.vz));
        audioSources[(int)MatchAudioClip.ROAR].Volume = Math.Clamp(VOLUME_ROAR * (1f - away / Reach), 0f, 1f);
    }
}
