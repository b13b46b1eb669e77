using ME;

namespace Zor.Desktop;

/// <summary>
/// The sound of a match: the whistle, the ball, the reactions of the spectators, and a crowd that never falls silent and grows louder
/// towards the goals.
/// </summary>
public sealed partial class MatchAudio : IDisposable
{
    private const float VOLUME_BALL = 1f;
    private const float VOLUME_WHISTLE = .5f;
    private const float VOLUME_ROAR = .7f;
    private const float VOLUME_JEER = .7f;
    private const float FirstRoar = .18f;

    /// <summary>The fewest and the most seconds from one song to the next.</summary>
    private const int SongsAfter = 40,
        SongsWithin = 150;

    /// <summary>At a higher speed all sounds would be heard at once, so only the crowd goes on.</summary>
    private const float FastestHeard = 4f;

    private readonly cMatch match;
    private readonly (string Host, string Guest)? nations;
    private readonly List<(float Time, MatchAudioClip Clip, float Volume)> matchSounds = [];
    private readonly SoundDesk crowdDesk,
        ballDesk;
    private SoundLine[] audioSources = [];
    private SoundLine? song,
        anthem;
    private long nextSong;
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

    /// <param name="nations">The codes of the two countries, or null when clubs play.</param>
    public MatchAudio(cMatch match, AudioController audio, (string Host, string Guest)? nations = null)
    {
        (this.match, this.nations) = (match, nations);
        // A kick that is heard late looks wrong, so the ball is played by the desk that is heard at once.
        (crowdDesk, ballDesk) = (audio.Desk, audio.Presses);
    }

    private static bool SoundEnabled => SettingsToggles.SfxIsOn;

    private IEnumerable<SoundLine> Lines => audioSources.Concat(((SoundLine?[])[song, anthem]).OfType<SoundLine>());

    /// <summary>Calculates all sounds of a crowd of this size before the match needs them.</summary>
    public static void Prepare(int attendance)
    {
        if (SoundEnabled && AudioController.Instance.Desk.IsHeard)
            _ = Core.Background.Watch(Task.Run(StadiumSounds.Of(attendance).Prepare));
    }

    /// <summary>Plays the sounds of the moment that is shown; called every frame.</summary>
    /// <param name="time">The moment of the match that is shown.</param>
    /// <param name="scene">The scene that is shown instead of play, such as the teams' entrance.</param>
    /// <param name="isReplay">Whether the moment is shown again. The spectators are quieter then, since they know how it ends.</param>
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
        Sing();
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
            // The shown time has gone back for a replay, so the sounds that still wait belong to a later moment.
            if (time < soundStart)
                matchSounds.Clear();
            (soundTime, soundStart) = (state.time, time);
            // A replay has its own pace: the speed is that of the match behind it.
            if (isReplay || timeScale <= FastestHeard)
                React(state, time, isReplay);
            else
                matchSounds.Clear();
        }
        SetRoar(state, time);
    }

    /// <returns>False while the sounds are still being calculated.</returns>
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
            foreach (var line in Lines)
                line.Pause();
        soundPaused = true;
        crowdOn = roarOn = false;
    }

    public void SoundUnPause() => soundPaused = false;

    /// <summary>Silences the spectators' reactions to single moments. The noise of the crowd goes on.</summary>
    public void StopCrowd()
    {
        foreach (
            var clip in (ReadOnlySpan<MatchAudioClip>)
                [MatchAudioClip.CLAPPING, MatchAudioClip.GOAL, MatchAudioClip.MISS, MatchAudioClip.FAR_MISS]
        )
            audioSources[(int)clip].Stop();
    }

    /// <summary>Plays the final whistle and the applause for both sides, once. A user who leaves before the end hears them, too.</summary>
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
        foreach (var line in Lines)
        {
            crowdDesk.Remove(line);
            ballDesk.Remove(line);
        }
    }

    private static bool IsOfBall(MatchAudioClip clip) => clip is MatchAudioClip.BALL or MatchAudioClip.NET;

    // Calculating thousands of voices takes a moment, so workers do it.
    private async Task Load()
    {
        isLoading = true;
        var (host, sounds) = (match.fixtureInfo.home.clubDataID, StadiumSounds.Of(match.fixtureInfo.attendance));
        var lines = await Task.Run(() => Enum.GetValues<MatchAudioClip>().Select(clip => new SoundLine(sounds.Get(clip))).ToArray());
        // The crowd begins at a different point in each match, so that nobody recognises the next shout.
        foreach (var clip in (ReadOnlySpan<MatchAudioClip>)[MatchAudioClip.CROWD, MatchAudioClip.ROAR])
            lines[(int)clip].BeginAt(Random.Shared.NextDouble());
        if (nations is var (home, guest))
            anthem = await Task.Run(() => new SoundLine(Anthem.Of(home, guest)));
        else
            song = await Task.Run(() => new SoundLine(sounds.SongOf(host)));
        if (isOver)
            return;
        foreach (var (clip, line) in lines.Index())
            (IsOfBall((MatchAudioClip)clip) ? ballDesk : crowdDesk).Add(line);
        foreach (var line in ((SoundLine?[])[song, anthem]).OfType<SoundLine>())
            crowdDesk.Add(line);
        audioSources = lines;
        WaitForSong();
    }

    private void WaitForSong() => nextSong = Environment.TickCount64 + 1000 * Random.Shared.Next(SongsAfter, SongsWithin);

    // Songs come at random moments of real time, whatever the speed of the match.
    private void Sing()
    {
        if (song == null || Environment.TickCount64 < nextSong)
            return;
        song.Restart();
        WaitForSong();
    }
}
