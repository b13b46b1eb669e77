namespace ME.Tests;

public class RecordingTests
{
    /// <summary>Places are kept in sixteenths of a metre, speeds likewise, and a section lasts some seconds.</summary>
    private const float MostAway = 0.7f;

    [Fact]
    public void ARecordingShowsTheMatchAsItWas()
    {
        var match = new cSoccerEngine(TestMatch.Create(4, ClipTable.BuiltIn), new HeadlessHost()).match;
        var recording = new MatchRecording();
        var seen = new List<(float Time, v3d Man, float Angle, v3d Ball)>();
        for (float time = 0f; time < 90f; time += 0.5f)
        {
            match.update(time);
            recording.Follow(match);
            var man = match.teams[1].playerCache[9];
            seen.Add((time, man.newRun.positionAbs(time), match.getRotationAbs(man, time), match.ball.getPositionAbs(time)));
        }
        using var file = new MemoryStream();
        recording.Save(file);
        file.Position = 0;
        var again = MatchRecording.Load(file);

        Assert.True(again.End > 60f, $"Only {again.Start} to {again.End} were kept");
        Assert.True(file.Length < 1_000_000, $"{file.Length} bytes for {again.States.Count} states");
        foreach (var (time, place, angle, ball) in seen.Where(look => look.Time >= again.Start && look.Time < again.End))
        {
            var state = again.At(time);
            var man = state.Men.Single(man => man.Side == TeamID.AWAY && man.Number == 9);
            Assert.InRange(v3d.length(man.Line.PositionAt(time) - place), 0f, MostAway);
            Assert.Equal(angle, man.Line.AngleAt(time - state.Header.Time), 2);
            Assert.InRange(v3d.distXY(state.BallAt(time), ball), 0f, 1.5f);
        }
    }

    [Fact]
    public void WhatIsCutOrNoRecordingIsRefused()
    {
        using var file = new MemoryStream([0x5A, 0x4D, 0, 1, 0, 9, 1, 2, 3]);
        Assert.Throws<InvalidDataException>(() => MatchRecording.Load(file));
        using var other = new MemoryStream("PNG"u8.ToArray());
        Assert.Throws<InvalidDataException>(() => MatchRecording.Load(other));
    }

    [Fact]
    public void NumbersAndPlacesAreReadAsTheStreamHasThem()
    {
        var stream = new StateReader([0x01, 0x2C, 0x01, 0x2C, 0x8F, 0x80, 0x7F, 128, 0, 0, 0]);

        Assert.Equal(300, stream.unsquish());
        Assert.Equal(3f, stream.unsquishHalf());
        Assert.Equal(new v3d(0.5f, -0.0625f), stream.unsquishV2d());
        Assert.Equal((0f, -64f), (stream.unsquishCoord(), stream.unsquishCoord()));
        Assert.Null(stream.unsquishDictionary());
    }
}
