namespace Zor.Core.Tests;

[Collection(ProcessWide.Name)]
public class PlayerTextTests
{
    [Theory]
    [InlineData(0, "", BasicPosition.Forward, 57344)]
    [InlineData(1 + 4, "GK", BasicPosition.Keeper, 1)]
    [InlineData(4 + 32, "D,DMC", BasicPosition.Defender, 14)]
    [InlineData(2 + 128, "D,ML", BasicPosition.Defender, 14)]
    [InlineData(2 + 4 + 8, "DRLC", BasicPosition.Defender, 14)]
    [InlineData(128 + 16384, "ML,FC", BasicPosition.Midfielder, 8176)]
    [InlineData(1024 + 4096, "AMRL", BasicPosition.Midfielder, 8176)]
    [InlineData(32, "DMC", BasicPosition.Defender, 14)]
    [InlineData(4 + 8 + 32 + 64 + 256, "D,DMRC,MC", BasicPosition.Defender, 14)]
    [InlineData(8192, "FL", BasicPosition.Forward, 57344)]
    public void PositionsReadFromBackToFront(int position, string text, BasicPosition basic, int mask) =>
        Assert.Equal(
            (text, basic, mask),
            (
                Helpers.GetPlayerPositionString(position, false),
                Helpers.GetPlayerBasicPosition(position),
                Helpers.GetPlayerBasicPositionMask(position)
            )
        );

    [Fact]
    public void EveryStyleOfPlayHasAName()
    {
        var names = Constants.GetAllPlayerDescriptions().Select(desc => Helpers.GetPlayerDescriptionString(desc)).ToList();
        Assert.Equal(21, names.Distinct().Count());
        Assert.DoesNotContain(names, name => name.Length == 0 || name.Contains('#'));
        Assert.Equal("", Helpers.GetPlayerDescriptionString(26));
    }

    [Theory]
    [InlineData(PlayerMainRole.GoalKeeper, new[] { 1 })]
    [InlineData(PlayerMainRole.Both, new[] { 22 })]
    [InlineData(PlayerMainRole.Attack, new[] { 25, 27, 28, 40, 44, 99 })]
    [InlineData(PlayerMainRole.Defensive, new[] { -1, 0, 2, 21, 23, 24, 26, 29, 39 })]
    public void StylesServeAttackOrDefence(PlayerMainRole role, int[] descriptions) =>
        Assert.All(descriptions, desc => Assert.Equal(role, Helpers.IsPlayerAttackingDefendingOrBoth(desc)));

    [Theory]
    [InlineData(31, 1.0, 49_999, 1.0)]
    [InlineData(32, 1.5, 50_000, 1.5)]
    [InlineData(50, 4.5, 2_999_999, 4.0)]
    [InlineData(93, 9.5, 59_999_999, 9.5)]
    [InlineData(94, 10.0, 60_000_000, 10.0)]
    public void StarsComeInHalves(int rating, double stars, int balance, double balanceStars) =>
        Assert.Equal(
            (stars, balanceStars),
            (Helpers.calculateClubStarRatingNumber(rating), Helpers.calculateFinanceStarRatingNumber(balance))
        );

    [Fact]
    public void ColoursChangeAtTheirBounds()
    {
        var colours = new[] { -1f, 40f, 40.5f, 55f, 65f, 75f, 90f, 90.5f, 101f, float.NaN }.Select(Helpers.GetColourForPlayerRating);
        Assert.Equal(
            [
                Constants.RatingColours.DefaultGrey,
                new Colour(1, 0, 0),
                Constants.RatingColours.DarkOrange,
                Constants.RatingColours.Orange,
                Constants.RatingColours.LightGreen,
                Constants.RatingColours.Green,
                Constants.RatingColours.DarkGreen,
                Colour.White,
                Constants.RatingColours.DefaultGrey,
                Constants.RatingColours.DefaultGrey,
            ],
            colours
        );
        Assert.Equal(
            (Colour.Black, Constants.RatingColours.Gold),
            (Helpers.GetColourForOutterPlayerRating(90f), Helpers.GetColourForOutterPlayerRating(90.5f))
        );
        Assert.Equal(Colour.FromHex("9C6100"), Helpers.GetDonutFillColour(0.7f));
        Assert.Equal(Colour.FromHex("009C01"), Helpers.GetDonutFillColour(float.NaN));
        Assert.Equal((Colour.White, Colour.FromHex("DE922DFF")), (Helpers.GetPositionColour(0), Helpers.GetPositionColour(32)));
        Assert.Equal(
            (Colour.Black, Colour.White),
            (Helpers.GetTeamTextColour(new Colour(1, 1, 0)), Helpers.GetTeamTextColour(new Colour(1, 0, 0)))
        );
        Assert.Equal(12_500_000, Helpers.GetManagerLevelCashReward(2, 50));
    }

    [Theory]
    [InlineData("FF0000", 255, 0, 0, 255)]
    [InlineData("00000080", 0, 0, 0, 128)]
    [InlineData("12", 18, 170, 170, 255)]
    public void HexTextsBecomeColours(string hex, byte r, byte g, byte b, byte a) =>
        Assert.Equal(Colour.FromBytes(r, g, b, a), Colour.FromHex(hex));
}
