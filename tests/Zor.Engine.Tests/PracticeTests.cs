namespace ME.Tests;

public class PracticeTests
{
    [Theory]
    [InlineData(0f, 30f, 0f, 0f, BallTouchKind.Goal, BallTouchKind.Net)]
    [InlineData(3.66f, 30f, 0f, 0f, BallTouchKind.Post, BallTouchKind.Ground)]
    [InlineData(0f, 30f, 0f, 7f, BallTouchKind.Bar, BallTouchKind.Ground)]
    [InlineData(0f, 26f, 0f, 12f, BallTouchKind.Line, BallTouchKind.Wall)]
    [InlineData(30f, 3f, 25f, 0f, BallTouchKind.Line, BallTouchKind.Wall)]
    public void AKickMeetsTheSameThingsAtBothEnds(float y, float vx, float vy, float vz, BallTouchKind first, BallTouchKind then)
    {
        foreach (float end in new[] { 1f, -1f })
        {
            var practice = new Practice();
            practice.Kick(new(35f * end, y), new(vx * end, vy, vz), 3f);
            var kinds = practice.Touches.Select(touch => touch.kind).ToList();
            Assert.True(
                kinds.IndexOf(first) >= 0 && kinds.IndexOf(then, kinds.IndexOf(first)) > 0,
                $"end {end}: {string.Join(", ", practice.Touches)}"
            );
        }
    }
}
