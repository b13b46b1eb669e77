namespace Zor.World.Tests;

public class MatchWeatherTests
{
    [Theory]
    [InlineData("RUS", 60f, 12, 0)]
    [InlineData("BRA", -10f, 7, 5)]
    [InlineData("XYZ", 55f, 1, 3)]
    [InlineData("XYZ", 55.1f, 1, 1)]
    [InlineData("XYZ", 0f, 12, 3)]
    [InlineData("XYZ", -30f, 6, 3)]
    [InlineData("XYZ", -55f, 6, 2)]
    public void TheClimateFollowsTheCountryAndElseItsLatitude(string code, float latitude, int month, int band) =>
        Assert.Equal(band, MatchdayWeatherData.PatternOf(code, latitude)[month - 1]);

    [Fact]
    public void SnowFallsWhereItIsColdAndNeverWhereItIsHot()
    {
        var cold = Draw(0);
        Assert.InRange(cold.Count(day => day.weather is MatchWeather.LIGHT_SNOW or MatchWeather.HEAVY_SNOW), 700, 880);
        Assert.All(cold.Where(day => day.weather == MatchWeather.HEAVY_RAIN), day => Assert.True(day.useFloodLights && !day.shadowsOn));
        Assert.All(Draw(5), day => Assert.Equal(MatchWeather.SUNNY, day.weather));
    }

    [Theory]
    [InlineData(19, 59, false)]
    [InlineData(20, 0, true)]
    public void FloodlightsBurnFromTheEveningOn(int hour, int minute, bool night)
    {
        var match = MatchTimeOfDay.RandomiseTimeOfDay(new(2023, 7, 1, hour, minute, 0), [5, 5, 5, 5, 5, 5, 5, 5, 5, 5, 5, 5], new RNG(3));
        Assert.Equal((night, night, !night), (match.nightMatch, match.useFloodLights, match.shadowsOn));
    }

    private static List<MatchTimeOfDay> Draw(int band)
    {
        var chance = new RNG(7);
        return
        [
            .. Enumerable
                .Range(0, 1000)
                .Select(_ => MatchTimeOfDay.RandomiseTimeOfDay(new(2023, 1, 7, 15, 0, 0), [.. Enumerable.Repeat(band, 12)], chance)),
        ];
    }
}
