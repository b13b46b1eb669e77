namespace Zor.World.Tests;

/// <summary>How good scouts and coaches believe a player to be.</summary>
[Collection(ProcessWide.Name)]
public sealed class RatingEstimationTests : IDisposable
{
    private readonly PlainWorld world = new();

    public void Dispose() => world.Dispose();

    [Theory]
    [InlineData(0, 20, 3)]
    [InlineData(.5, 12, 2)]
    [InlineData(.25, 16, 2)] // Halves go to the even number.
    [InlineData(1, 4, 1)]
    public void ABetterFacilitySaysMore(double strength, int range, int accuracy)
    {
        var estimation = new Estimation(strength);
        Assert.Equal((range, accuracy), (estimation.Range, estimation.Accuracy));
        var player = world.Player(PlayerPosition.MC);
        int shown = (int)player.MapRatingToDisplayRating(player.Rating);
        Assert.Equal(
            Enumerable.Range(shown - accuracy, 2 * accuracy),
            Enumerable.Range(0, 500).Select(_ => estimation.GenerateRatingPrediction(player, player.Rating)).Distinct().Order()
        );
    }

    [Fact]
    public void APotentialLiesBetweenWhatHeShowsAndWhatHisAgeAllows()
    {
        var estimation = new Estimation(0);
        var old = world.Player(PlayerPosition.MC, age: 31, rating: 80, potential: 80, id: 1);
        var boy = world.Player(PlayerPosition.MC, age: 18, rating: 60, potential: 95, id: 2);
        for (int i = 0; i < 100; i++)
        {
            Assert.All(
                [old, boy],
                player =>
                {
                    var range = estimation.GetPotentialRangePrediction(player);
                    Assert.InRange(range.LowerRange, player.DisplayRating, 99);
                    Assert.InRange(range.UpperRange, range.LowerRange + 1, 99);
                }
            );
            Assert.InRange(estimation.GetPotentialRangePrediction(old).UpperRange, 0, old.DisplayRating + 4);
        }
    }

    private sealed class Estimation(double strength) : PlayerRatingEstimation
    {
        public override Facility FacilityID => Facility.Scouting;

        public override double FacilityStrength => strength;

        public override int MinRange => 4;

        public override int MaxRange => 20;

        public override int MinAccuracy => 1;

        public override int MaxAccuracy => 3;
    }
}
