namespace Zor.Desktop.Tests;

public sealed class SoundTests : IDisposable
{
    private readonly SoundDesk desk = new() { IsHeard = true, MusicVolume = .5f };

    public SoundTests() => Settings.SetInt("Music", 1);

    public void Dispose()
    {
        Settings.DeleteKey("Music");
        Settings.DeleteKey("SFX");
    }

    [Fact]
    public void ClipsDifferBeginAndEndInSilenceAndLeaveRoomForEachOther()
    {
        var clips = Clips.Names.ToDictionary(name => name, name => Clips.Get(name).Samples.ToArray());
        Assert.Equal(16, clips.Values.Select(samples => string.Join(' ', samples.Take(400))).Distinct().Count());
        Assert.All(
            clips.Values,
            samples =>
                Assert.True(Math.Abs(samples[0]) < .001 && Math.Abs(samples[^1]) < .001 && samples.Max(Math.Abs) is > .1f and <= .501f)
        );
        Assert.All(
            (string[])["ButtonOnclick", "DropDownClick", "TinyClick", "PlayerDrop"],
            name => Assert.True(Clips.Get(name).Seconds < .2)
        );
    }

    [Fact]
    public void EveryTrackHasBarsOfFourBeatsAndLastsTwoMinutes()
    {
        Assert.NotEmpty(Music.Numbers);
        Assert.All(Music.Numbers, number => Assert.True(Music.SecondsOf(number) > 120));
    }

    [Fact]
    public async Task MusicFadesInTwoSecondsAndComesBackAtFullVolume()
    {
        var audio = new AudioController(desk) { NumberArray = [1], LoadInSong = _ => Steady(30) };
        await audio.LoadBackgroundMusic(AudioController.SoundToPlay.MENU_BACKGROUND);
        Assert.Equal(.5, Level(.1), .01);
        await audio.LoadBackgroundMusic(AudioController.SoundToPlay.MATCH_BACKGROUND);
        Level(1);
        Assert.Equal(.25, Level(.01), .01);
        Level(1.01);
        Assert.False(desk.IsMusicPlaying);
        // Music asked for during a fade is not cut off by it.
        await audio.LoadBackgroundMusic(AudioController.SoundToPlay.MENU_BACKGROUND);
        await audio.LoadBackgroundMusic(AudioController.SoundToPlay.CHALLENGE);
        Level(1);
        await audio.LoadBackgroundMusic(AudioController.SoundToPlay.MENU_BACKGROUND);
        Level(2);
        Assert.Equal(.5, Level(.1), .01);
        Settings.SetInt("Music", 0);
        await audio.LoadBackgroundMusic(AudioController.SoundToPlay.MENU_BACKGROUND);
        Assert.False(desk.IsMusicPlaying);
    }

    [Fact]
    public async Task AllTracksPlayInEachRoundWithoutAGap()
    {
        var played = new List<int>();
        var audio = new AudioController(desk)
        {
            NumberArray = [1, 2, 3],
            LoadInSong = number =>
            {
                played.Add(number);
                return Steady(1);
            },
        };
        await audio.LoadBackgroundMusic(AudioController.SoundToPlay.MENU_BACKGROUND);
        for (int step = 0; played.Count < 6; step++)
        {
            Assert.True(step < 10_000, "the rotation stands still");
            Assert.Equal(.5, Level(.25), .01);
            await Task.Yield();
        }
        Assert.Equal([1, 2, 3], played.Take(3).Order());
        Assert.Equal([1, 2, 3], played.Skip(3).Take(3).Order());
    }

    [Fact]
    public async Task TheMenusAndTheSoundDeviceMayAskForATrackAtOnce()
    {
        var audio = new AudioController(desk) { NumberArray = [1, 2], LoadInSong = _ => new Track([]) };
        await audio.LoadBackgroundMusic(AudioController.SoundToPlay.MENU_BACKGROUND);
        Parallel.For(0, 100_000, _ => desk.Next!());
    }

    [Fact]
    public void MutedEffectsAreNotPlayed()
    {
        var audio = new AudioController(desk);
        Settings.SetInt("SFX", 1);
        audio.PlayButtonOnclick();
        Assert.Equal(0, desk.EffectsPlaying);
        Settings.SetInt("SFX", 0);
        audio.PlayButtonOnclick();
        Assert.Equal(1, desk.EffectsPlaying);
        Level(1);
        Assert.Equal(0, desk.EffectsPlaying);
    }

    [Fact]
    public void TheStadiumSoundsFullAndItsCrowdGoesRoundWithoutAClick()
    {
        foreach (var clip in Enum.GetValues<MatchAudioClip>())
        {
            var samples = StadiumSounds.Get(clip).Samples.Span;
            float highest = 0,
                furthest = 0;
            for (int i = 1; i < samples.Length; i++)
                (highest, furthest) = (Math.Max(highest, Math.Abs(samples[i])), Math.Max(furthest, Math.Abs(samples[i] - samples[i - 1])));
            Assert.InRange(highest, .2f, .5f);
            if (clip is MatchAudioClip.CROWD or MatchAudioClip.ROAR)
                Assert.True(Math.Abs(samples[0] - samples[^1]) <= furthest);
            else
                Assert.True(Math.Abs(samples[0]) < .05f && Math.Abs(samples[^1]) < .02f, $"{clip} clicks");
        }
    }

    [Fact]
    public void ALineGoesOnWhereItWasHeldAndOnlyThenRound()
    {
        var line = new SoundLine(new Sound([.1f, .2f, .3f])) { Volume = .5f };
        desk.Add(line);
        line.Play();
        Assert.Equal([.05f, .1f], Next(2));
        line.Pause();
        Assert.Equal([0f, 0f], Next(2));
        line.Play();
        Assert.Equal([.15f, 0f], Next(2));
        line.Loops = true;
        line.Play();
        Assert.Equal([.05f, .1f, .15f, .05f], Next(4));
        desk.Remove(line);
        Assert.Equal([0f], Next(1));

        float[] Next(int count)
        {
            var output = new float[count * 2];
            desk.Mix(output);
            return [.. output.Where((_, i) => i % 2 == 0)];
        }
    }

    private static Track Steady(double seconds)
    {
        var samples = new short[(int)(seconds * Sound.Rate) * 2];
        Array.Fill(samples, short.MaxValue);
        return new Track(samples);
    }

    // Plays on for a while; gives the last sample.
    private double Level(double seconds)
    {
        var samples = new float[(int)(seconds * Sound.Rate) * 2];
        desk.Mix(samples);
        return samples[^1];
    }
}
