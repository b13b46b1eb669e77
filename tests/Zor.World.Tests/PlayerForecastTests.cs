namespace Zor.World.Tests;

[Collection(ProcessWide.Name)]
public sealed class PlayerForecastTests : IDisposable
{
    private readonly PlainWorld world = new();

    public void Dispose() => world.Dispose();

    [Theory]
    [InlineData(PlayerPosition.GK, 18)]
    [InlineData(PlayerPosition.DC, 24)]
    [InlineData(PlayerPosition.FC, 31)]
    public void WhatIsForetoldComesTrueAndLookingChangesNothing(PlayerPosition position, int age)
    {
        var player = world.Player(position, age, rating: 70, potential: 88);
        int seed = world.Game.Random.GetSeed();
        for (int months = 0; months <= 240; months += 7)
        {
            var date = PlainWorld.Start.AddMonths(months);
            world.Game.CurrentDate = PlainWorld.Start;
            var forecast = new PlayerForecast(player, date);
            double[] attributes = PlayerForecast.Attributes(player, date).attrs;
            Assert.Equal((PlainWorld.Start, seed, 70), (world.Game.CurrentDate, world.Game.Random.GetSeed(), player.CacheRating));
            world.Game.CurrentDate = date;
            player.RefreshCachedRating();
            Assert.Equal(
                (player.Age, player.GetRatingPrecise(date, false), player.Value, player.RatingState),
                (forecast.Age, forecast.Rating, forecast.Value, forecast.State)
            );
            Assert.Equal(Attribs.GetAttributesForDisplay(player).attrs, attributes);
            player.CacheRating = 70;
        }
    }
}
