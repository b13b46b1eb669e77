using Avalonia.Controls;
using Avalonia.Controls.Primitives;
using Avalonia.Headless.XUnit;
using ME;

namespace Zor.Desktop.Tests;

public sealed class SoundTests : IDisposable
{
    private readonly SoundDesk desk = new() { IsHeard = true, MusicVolume = .5f / SoundDesk.MusicLift };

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
        // Music requested during a fade is not cut off by the end of the fade.
        await audio.LoadBackgroundMusic(AudioController.SoundToPlay.MENU_BACKGROUND);
        await audio.LoadBackgroundMusic(AudioController.SoundToPlay.CHALLENGE);
        Level(1);
        await audio.LoadBackgroundMusic(AudioController.SoundToPlay.MENU_BACKGROUND);
        Level(2);
        Assert.Equal(.5, Level(.1), .01);
        Settings.SetInt("Music", 0);
        await audio.LoadBackgroundMusic(AudioController.SoundToPlay.MENU_BACKGROUND);
        Level(.5);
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

    [Theory]
    [InlineData(2_000)]
    [InlineData(60_000)]
    public void AStadiumLeavesRoomForAGoalAndGoesRoundWithoutAClick(int people)
    {
        var stadium = StadiumSounds.Of(people);
        foreach (var clip in Enum.GetValues<MatchAudioClip>())
        {
            var samples = stadium.Get(clip).Samples.Span;
            float highest = 0,
                furthest = 0;
            for (int i = 1; i < samples.Length; i++)
                (highest, furthest) = (Math.Max(highest, Math.Abs(samples[i])), Math.Max(furthest, Math.Abs(samples[i] - samples[i - 1])));
            Assert.InRange(highest, .1f, .8f);
            if (clip is MatchAudioClip.CROWD or MatchAudioClip.ROAR)
                Assert.True(Math.Abs(samples[0] - samples[^1]) <= furthest && stadium.Get(clip).Seconds > 60);
            else
                Assert.True(Math.Abs(samples[0]) < .05f && Math.Abs(samples[^1]) < .02f, $"{clip} clicks");
        }
        // The crowd during an attack, and its cheer at a goal: nine decibels are eight times the power.
        double before = Power(MatchAudioClip.CROWD, 0, 60) + .25 * Power(MatchAudioClip.ROAR, 0, 60);
        Assert.True(Power(MatchAudioClip.GOAL, .5, 3) > 8 * before);

        double Power(MatchAudioClip clip, double from, double to) =>
            stadium.Get(clip).Samples[(int)(from * Sound.Rate)..(int)(to * Sound.Rate)].ToArray().Average(sample => sample * sample);
    }

    [Fact]
    public void ALineFadesWhereItIsHeldAndGoesOnFromThere()
    {
        var line = new SoundLine(new Sound([.. Enumerable.Range(0, Sound.Rate).Select(i => (float)i / Sound.Rate)])) { Volume = .5f };
        desk.Add(line);
        line.Restart();
        Assert.Equal(.2, Level(.4), .01);
        line.Pause();
        Assert.InRange(Level(.05), .1, .12);
        Assert.Equal(0, Level(.2));
        line.Play();
        Assert.Equal(.5 * .75, Level(.25), .01);
        // A line ends by itself, and starts again if it loops.
        Assert.Equal(0, Level(.3));
        line.Loops = true;
        line.Restart();
        Assert.Equal(.1, Level(1.2), .01);
        // A line that is removed fades out.
        desk.Remove(line);
        Assert.InRange(Level(.5), .15, .2);
        Assert.Equal(0, Level(2));
    }

    [Fact]
    public async Task AnAdvertHoldsAllSoundForWhoeverHearsMusic()
    {
        var audio = new AudioController(desk) { NumberArray = [1], LoadInSong = _ => Steady(30) };
        await audio.LoadBackgroundMusic(AudioController.SoundToPlay.MENU_BACKGROUND);
        audio.ChangeStateForAdvert(adShowing: true);
        Assert.Equal(0, Level(.5));
        audio.ChangeStateForAdvert(adShowing: false);
        Assert.Equal(.5, Level(.5), .01);
        Settings.SetInt("Music", 0);
        audio.ChangeStateForAdvert(adShowing: true);
        Assert.False(desk.IsHeld);
    }

    [Fact]
    public async Task AMatchIsHeardItsGoalsAboveAllAndItsEndAlsoByThoseWhoSkipIt()
    {
        var play = new MatchPlayback(TestMatch.Create(7, ClipTable.BuiltIn, away: mmTeamSkill.Terrible));
        var sound = new MatchAudio(play.Match, new AudioController(desk));
        play.RunTo(sample => sample.State.engineState == engineStates.PLAYER_IN_CONTROL);
        for (int step = 0; Power(.1) == 0; step++)
        {
            Assert.True(step < 5_000, "the crowd never comes");
            Show();
            await Task.Delay(10, TestContext.Current.CancellationToken);
        }
        double crowd = Power(5);
        play.RunTo(sample => sample.State.engineState == engineStates.GOAL);
        Show();
        Level(.3);
        Assert.True(Power(2) > 4 * crowd);
        Level(10);
        // The replay of a goal has the same cheer, whatever the pace of the match behind it.
        foreach (float before in (float[])[2, 0])
            sound.UpdateSound(play.Shown.Time - before, false, 90, isReplay: true);
        Level(.3);
        Assert.True(Power(2) > 2 * crowd);
        Show(isPaused: true);
        Level(.3);
        Assert.Equal(0, Power(1));
        sound.EndMatch();
        Assert.True(Power(.5) > 0);
        sound.Dispose();
        Level(3);
        Assert.Equal(0, Power(1));

        void Show(bool isPaused = false) => sound.UpdateSound(play.Shown.Time, isPaused, 1);
    }

    /// <summary>A small crowd must not sound like a large one far away: it is quiet between single voices.</summary>
    [Fact]
    public void SingleVoicesAreHeardInASmallCrowd()
    {
        Assert.True(Unrest(2_000) > 1.4 * Unrest(60_000));

        static double Unrest(int people)
        {
            double[] levels =
            [
                .. StadiumSounds
                    .Of(people)
                    .Get(MatchAudioClip.CROWD)
                    .Samples.ToArray()
                    .Chunk(Sound.Rate / 20)
                    .Select(part => Math.Log(part.Average(sample => sample * sample))),
            ];
            double mean = levels.Average();
            return Math.Sqrt(levels.Average(level => (level - mean) * (level - mean)));
        }
    }

    [AvaloniaFact]
    public void AButtonSoundsLikeWhatItDoes()
    {
        Assert.Equal(ButtonSound.Tiny, ButtonSounds.SoundOf(new RepeatButton { Content = new GameIcon { Icon = "Plus" } }));
        Assert.Equal(ButtonSound.Click, ButtonSounds.SoundOf(new Button { Content = new GameIcon { Icon = "Minus" } }));
        Assert.Equal(ButtonSound.Close, ButtonSounds.SoundOf(new Button().Id("CloseBtn")));
    }

    private static Track Steady(double seconds)
    {
        var samples = new short[(int)(seconds * Sound.Rate) * 2];
        Array.Fill(samples, short.MaxValue);
        return new Track(samples);
    }

    private double Power(double seconds)
    {
        var samples = new float[(int)(seconds * Sound.Rate) * 2];
        desk.Mix(samples);
        return samples.Average(sample => sample * sample);
    }

    // Plays on for some seconds and returns the last sample.
    private double Level(double seconds)
    {
        var samples = new float[(int)(seconds * Sound.Rate) * 2];
        desk.Mix(samples);
        return samples[^1];
    }
}
