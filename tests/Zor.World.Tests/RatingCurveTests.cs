namespace Zor.World.Tests;

[Collection(ProcessWide.Name)]
public sealed class RatingCurveTests : IDisposable
{
    private readonly PlainWorld world = new();

    public void Dispose() => world.Dispose();

    [Theory]
    [InlineData(PlayerPosition.GK, 17, 62, 95)]
    [InlineData(PlayerPosition.DC, 20, 65, 80)]
    [InlineData(PlayerPosition.MC, 24, 78, 84)]
    [InlineData(PlayerPosition.FL, 29, 80, 88)]
    [InlineData(PlayerPosition.AMC, 33, 80, 88)]
    public void EveryoneGrowsToHisPotentialStaysAndFadesForFifteenYears(PlayerPosition position, int age, byte rating, byte potential)
    {
        var player = world.Player(position, age, rating, potential);
        Assert.Equal(rating, player.GetRatingPrecise(PlainWorld.Start, false));
        Assert.Equal(potential, player.GetRatingPrecise(player.PotentialDate, false), 6);
        var decline = player.RatingData.DeclineDate;
        Assert.Equal(potential, player.GetRatingPrecise(decline.AddDays(-1), false));

        double before = rating;
        for (var date = PlainWorld.Start.AddMonths(1); date < player.PotentialDate; date = date.AddMonths(1))
            Assert.True((before, before = player.GetRatingPrecise(date, false)) is var (a, b) && a < b);
        double lowest = player.GetRatingPrecise(decline.AddYears(16), false);
        Assert.InRange(potential - lowest, 6, 18);
        Assert.Equal(lowest, player.GetRatingPrecise(decline.AddYears(20), false));
        Assert.InRange(player.GetDeclineAge(), player.PotentialAge + PlayerData.NumPeakYears, 45);
    }

    [Fact]
    public void WhoHasAlreadyFadedFadesOnFromHisRating()
    {
        var player = world.Player(PlayerPosition.MC, 31, 78, 88);
        player.StartInDecline = true;
        Assert.Equal(78, player.GetRatingPrecise(PlainWorld.Start, false));
        Assert.InRange(player.GetRatingPrecise(PlainWorld.Start.AddYears(3), false), 70, 77.9);
        Assert.Equal(PlayerRatingState.DECLINING, player.RatingState);
    }

    [Fact]
    public void LookingNeverTouchesTheCareersChance()
    {
        int seed = world.Game.Random.GetSeed();
        var player = world.Player(PlayerPosition.ML, 19, 66, 90);
        _ = (player.Rating, player.RetirementAge, player.Value, player.AttributeAge(player.Age), player.Fitness, player.Morale);
        _ = Attribs.GetAttributesForDisplay(player);
        Assert.Equal(seed, world.Game.Random.GetSeed());
    }

    [Fact]
    public void TheCurveFollowsWhatItIsMadeOf()
    {
        var player = world.Player(PlayerPosition.ML, 19, 66, 90);
        var later = PlainWorld.Start.AddYears(9);
        double before = player.GetRatingPrecise(later, false);
        player.GeneratedPotential = 80;
        Assert.Equal(before - 10, player.GetRatingPrecise(later, false), 6);
    }

    [Theory]
    [InlineData(60, Constants.DescGeneralMid, 36)]
    [InlineData(60, Constants.DescStopper, 35)]
    [InlineData(99, Constants.DescGeneralMid, 99)]
    [InlineData(79.5, Constants.DescKeeper, 66.5)]
    public void PeopleSeeAnotherScale(double rating, byte type, double shown) =>
        Assert.Equal(shown, PlayerData.MapRatingToDisplayRating(rating, type), 6);

    [Theory]
    [InlineData(PlayerPosition.DR, 11, 13)]
    [InlineData(PlayerPosition.DL, 13, 13)]
    [InlineData(PlayerPosition.DL | PlayerPosition.DML, 14, 14)]
    [InlineData(PlayerPosition.DR | PlayerPosition.DMR, 11, 14)]
    [InlineData(PlayerPosition.DC | PlayerPosition.DL, 11, 11)]
    [InlineData(PlayerPosition.AMC | PlayerPosition.MC, 28, 28)]
    [InlineData(PlayerPosition.AMC | PlayerPosition.FC, 43, 43)]
    [InlineData(PlayerPosition.FL | PlayerPosition.FC, 44, 44)]
    [InlineData(PlayerPosition.FR, 42, 42)]
    [InlineData(PlayerPosition.FC, 40, 40)]
    [InlineData(PlayerPosition.NONE, 0, 0)]
    public void APositionMakesAPlayerType(PlayerPosition position, int forRating, int forAttributes)
    {
        Assert.Equal(forRating, PlayerData.GetPlayerDescriptionFromPosition((int)position));
        Assert.Equal(forAttributes, Attribs.GetPlayerDescriptionFromPosition((int)position));
    }

    [Fact]
    public void ValueFollowsAgeRatingAndPromise()
    {
        var star = world.Player(PlayerPosition.FC, 25, 90, 90);
        Assert.InRange(star.Value, 22_000_000, 27_000_000);
        Assert.Equal(1000, world.Player(PlayerPosition.FC, 25, 60, 60, id: 2).Value);
        var old = world.Player(PlayerPosition.FC, 37, 80, 80, id: 3);
        var older = world.Player(PlayerPosition.FC, 40, 80, 80, id: 7);
        Assert.Equal(old.Value, older.Value, 0.15 * old.Value);
        Assert.True(world.Player(PlayerPosition.FC, 20, 75, 90, id: 4).Value > world.Player(PlayerPosition.FC, 20, 75, 78, id: 5).Value);
    }
}
