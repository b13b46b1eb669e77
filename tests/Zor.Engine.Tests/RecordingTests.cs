namespace ME.Tests;

public class RecordingTests
{
    /// <summary>
    /// Places, speeds and accelerations are kept in sixteenths, so each can be off by half of one both along and across the pitch, and a
    /// full position is stored every two seconds: 0.22 m at most.
    /// </summary>
    private const float MostAway = 0.25f;

    [Theory]
    [InlineData(engineStates.MATCH_FIRST_STATE)]
    [InlineData(engineStates.HALF_END_DEPART)]
    public void ARecordingShowsTheMatchAsItWas(int firstState)
    {
        var match = new cSoccerEngine(TestMatch.Create(5, ClipTable.BuiltIn), new HeadlessHost()).match;
        match.update(0f);
        while (match.Shown.engineState != firstState)
            match.update(match.liveMatchTime + 0.5f);
        float start = match.liveMatchTime;
        var recording = new MatchRecording();
        var seen = new List<(float Time, int Men, Dictionary<cPerson, (v3d Place, float Angle)> People, v3d Ball)>();
        for (float time = start; time < start + 90f; time += 0.5f)
        {
            match.update(time);
            recording.Follow(match);
            var people = match.persons.ToDictionary(
                person => person,
                person => (person.newRun.positionAbs(time), person is cPlayer man ? match.getRotationAbs(man, time) : 0f)
            );
            seen.Add((time, match.Shown.teams.Sum(team => team.playerCount), people, match.ball.getPositionAbs(time)));
        }
        using var file = new MemoryStream();
        recording.Save(file);
        file.Position = 0;
        var again = MatchRecording.Load(file);

        Assert.True(again.End > start + 60f, $"Only {again.Start} to {again.End} were kept");
        Assert.True(file.Length < 1_000_000, $"{file.Length} bytes for {again.States.Count} states");
        foreach (var (time, men, people, ball) in seen.Where(look => look.Time >= again.Start && look.Time < again.End))
        {
            var state = again.At(time);
            Assert.Equal(men, state.Men.Count());
            foreach (var man in state.Men)
            {
                var (place, angle) = people[match.teams[(int)man.Side].playerCache[man.Number]];
                AssertNear(place, man.Line.PositionAt(time), $"{man.Side} {man.Number} at {time}");
                Assert.Equal(angle, man.Line.AngleAt(time - state.Header.Time), 2);
            }
            foreach (var (official, line) in new cOfficial[] { match.referee, match.linesmen[0], match.linesmen[1] }.Zip(state.Referees))
                AssertNear(people[official].Place, line.PositionAt(time), $"{official.personType} at {time}");
            AssertNear(v3d.flattenZ(ball), v3d.flattenZ(state.BallAt(time)), $"Ball at {time}");
        }
    }

    private static void AssertNear(v3d was, v3d shown, string what) =>
        Assert.True(v3d.length(shown - was) < MostAway, $"{what}: was at {was}, is shown at {shown}");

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
