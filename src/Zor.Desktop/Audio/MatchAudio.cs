using ME;

namespace Zor.Desktop;

/// <summary>The sound of a match: a crowd that never falls silent and grows louder towards the goals, the whistle, the ball, and what people make of it all.</summary>
public sealed partial class MatchAudio : IDisposable
{
    private const float VOLUME_BALL = 1f;
    private const float VOLUME_WHISTLE = .5f;
    private const float VOLUME_ROAR = .7f;
    private const float VOLUME_JEER = .7f;
    private const float FirstRoar = .18f;

    /// <summary>What is left of the crowd while the match stands still.</summary>
    private const float Hum = .35f;

    /// <summary>So many people are as loud as a crowd gets, and even a handful is heard.</summary>
    private const float FullGround = 40_000f,
        Quietest = .4f;

    /// <summary>Seconds from one song to the next.</summary>
    private const int SongsAfter = 40,
        SongsWithin = 150;

    /// <summary>Faster than this everything would sound at once; only the crowd goes on.</summary>
    private const float FastestHeard = 4f;

    private readonly cMatch match;
    private readonly (string Host, string Guest)? nations;
    private readonly bool isNeutral;

    /// <summary>How loud the spectators are beside those of a large ground.</summary>
    private readonly float people;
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
        isHumming,
        playedMatchOutroSound,
        isLoading,
        isOver;

    /// <param name="nations">The codes of two countries that play; nothing for clubs.</param>
    /// <param name="isNeutral">Both sides have as many supporters.</param>
    public MatchAudio(cMatch match, AudioController audio, (string Host, string Guest)? nations = null, bool isNeutral = false)
    {
        (this.match, this.nations, this.isNeutral) = (match, nations, isNeutral);
        people = Math.Clamp(MathF.Pow(match.fixtureInfo.attendance / FullGround, .25f), Quietest, 1f);
        // A kick that is heard late looks wrong.
        (crowdDesk, ballDesk) = (audio.Desk, audio.Presses);
    }

    /// <summary>The side that lifts a trophy today, once it is known.</summary>
    public TeamID Trophy { get; set; } = TeamID.UNDEFINED;

    private static bool SoundEnabled => SettingsToggles.SfxIsOn;

    private IEnumerable<SoundLine> Lines => audioSources.Concat(((SoundLine?[])[song, anthem]).OfType<SoundLine>());

    /// <summary>Has everything made that so many people will be heard with, before the match needs it.</summary>
    public static void Prepare(int attendance)
    {
        if (SoundEnabled && AudioController.Instance.Desk.IsHeard)
            _ = Core.Background.Watch(Task.Run(StadiumSounds.Of(attendance).Prepare));
    }

    /// <summary>Plays what the moment shown asks for; called every frame.</summary>
    /// <param name="time">The moment of the match that is shown.</param>
    /// <param name="scene">What is done instead of playing.</param>
    /// <param name="isReplay">The moment is shown again, and people know how it ends.</param>
    /// <param name="isBreak">The match waits for the user, not for the players: the ground is as full as before.</param>
    public void UpdateSound(
        float time,
        bool isPaused,
        float timeScale,
        eCutScene scene = eCutScene.None,
        bool isReplay = false,
        bool isBreak = false
    )
    {
        if (audioSources.Length == 0)
        {
            if (!isLoading && crowdDesk.IsHeard)
                _ = Core.Background.Watch(Load());
            return;
        }
        if (isPaused || !SoundEnabled)
        {
            SoundPause(isBreak && SoundEnabled);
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
                Celebrate(1f);
                PlaySound(MatchAudioClip.CLAPPING, 1f);
            }
            audioSources[(int)MatchAudioClip.ROAR].Volume = joy * people;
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
            // What was still to be heard belongs to a later moment than the replay's.
            if (time < soundStart)
                matchSounds.Clear();
            (soundTime, soundStart) = (state.time, time);
            // The match behind a replay keeps its pace.
            if (isReplay || timeScale <= FastestHeard)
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
        (source.Volume, source.Loops) = (IsOfBall(clipID) || clipID == MatchAudioClip.WHISTLE ? volume : volume * people, loop);
        if (!SoundEnabled)
            return true;
        if (loop)
            source.Play();
        else
            source.Restart();
        return true;
    }

    /// <param name="hums">People talk until it goes on.</param>
    public void SoundPause(bool hums = false)
    {
        if (!soundPaused || hums != isHumming)
        {
            foreach (var line in Lines)
                line.Pause();
            if (hums)
                PlaySound(MatchAudioClip.CROWD, Hum, loop: true);
        }
        (soundPaused, isHumming) = (true, hums);
        crowdOn = roarOn = false;
    }

    public void SoundUnPause() => soundPaused = false;

    /// <summary>Silences what people make of single moments; the crowd itself goes on.</summary>
    public void StopCrowd()
    {
        foreach (
            var clip in (ReadOnlySpan<MatchAudioClip>)
                [MatchAudioClip.CLAPPING, MatchAudioClip.GOAL, MatchAudioClip.MISS, MatchAudioClip.FAR_MISS, MatchAudioClip.VISITORS]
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
        foreach (var line in Lines)
        {
            crowdDesk.Remove(line);
            ballDesk.Remove(line);
        }
    }

    private static bool IsOfBall(MatchAudioClip clip) => clip is MatchAudioClip.BALL or MatchAudioClip.NET;

    // Thousands of throats take a moment to tune.
    private async Task Load()
    {
        isLoading = true;
        var (host, sounds) = (match.fixtureInfo.home.clubDataID, StadiumSounds.Of(match.fixtureInfo.attendance));
        var lines = await Task.Run(() => Enum.GetValues<MatchAudioClip>().Select(clip => new SoundLine(sounds.Get(clip))).ToArray());
        // Nobody is to know the next shout from the last match.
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

    // People sing when they feel like it, not by the clock.
    private void Sing()
    {
        if (song == null || Environment.TickCount64 < nextSong)
            return;
        song.Volume = people;
        song.Restart();
        WaitForSong();
    }
}
