using ME;

namespace Zor.Desktop.Tests;

public class MatchPlaybackTests
{
    [Theory]
    [InlineData(-20f)]
    [InlineData(15f)]
    public void EveryMomentStandsAsItStoodWhenItWasLive(float offset)
    {
        MatchPlayback live = Start(),
            other = Start();
        live.RunTo(sample => sample.Time >= 90f);
        other.RunTo(sample => sample.Time >= 90f - offset);
        other.Offset = offset;
        // The time is a sum of steps, so the two moments differ by rounding.
        MatchSample one = live.Shown,
            two = other.Shown;
        Assert.Equal(one.Time, two.Time, .01);
        Assert.Equal(one.State.engineState, two.State.engineState);
        Assert.True(v3d.length(one.Ball - two.Ball) < .5f);
        Assert.All(
            one.Men.Zip(two.Men),
            pair =>
            {
                Assert.Equal(pair.First.Player.playerNum, pair.Second.Player.playerNum);
                Assert.True(v3d.length(pair.First.Place - pair.Second.Place) < .1f);
            }
        );
    }

    [Fact]
    public void AHeldMatchStandsAndAFastOneSkipsNothing()
    {
        var play = Start();
        play.Speed = 0f;
        play.Advance(1);
        Assert.Equal(0f, play.Live);
        play.Speed = 30f;
        play.Advance(.2);
        Assert.Equal(6f, play.Live, .01);
    }

    [Fact]
    public void BetweenTwoStepsMenAreOnTheirWayAndTurnTheShorterWay()
    {
        var play = Start();
        play.RunTo(sample => sample.Time >= 70f);
        var now = play.Shown;
        v3d place = now.Men[3].Place;
        var before = now with { Time = 1f, Men = [now.Men[3] with { Heading = 3f }] };
        var after = now with { Time = 1.1f, Men = [now.Men[3] with { Place = place + new v3d(1f, 0f), Heading = -3f }] };
        var half = before.Towards(after, .5f).Men[0];
        Assert.Equal(place.vx + .5f, half.Place.vx, .001);
        Assert.Equal(MathF.PI, MathF.Abs(half.Heading), .001);
        var placed = after with { Men = [after.Men[0] with { Place = place + new v3d(20f, 0f) }] };
        Assert.Equal(placed.Men[0].Place, before.Towards(placed, .5f).Men[0].Place);
    }

    private static MatchPlayback Start() => new(TestMatch.Create(7, ClipTable.BuiltIn));
}
