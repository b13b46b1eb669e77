namespace Zor.Core;

public static partial class Helpers
{
    // csharpier-ignore
    private static readonly int[] StartBalanceSteps =
    [
        50_000, 150_000, 250_000, 500_000, 1_500_000, 2_000_000, 3_000_000, 4_000_000, 5_000_000,
        6_000_000, 8_000_000, 10_000_000, 20_000_000, 30_000_000, 40_000_000, 50_000_000, 55_000_000, 60_000_000,
    ];

    // csharpier-ignore
    private static readonly int[] ClubRatingSteps =
    [
        32, 35, 38, 41, 44, 47, 50, 54, 58, 62, 66, 70, 74, 78, 82, 86, 90, 94,
    ];

    /// <summary>The stars of a club's rating, from 1 to 10 in halves.</summary>
    public static double calculateClubStarRatingNumber(int clubRating) => Stars(clubRating, ClubRatingSteps);

    /// <summary>The stars of the money that a club starts with, from 1 to 10 in halves.</summary>
    public static double calculateFinanceStarRatingNumber(int startBalance) => Stars(startBalance, StartBalanceSteps);

    public static Colour HexToColour(string hex) => Colour.FromHex(hex);

    /// <summary>The colour of a player's line; white for a player without a position.</summary>
    public static Colour GetPositionColour(int position)
    {
        if (((PlayerPosition)position & (PlayerPosition.GK | PlayerPosition.AnyOutField)) == 0)
            return Colour.White;
        return GetPlayerBasicPosition(position) switch
        {
            BasicPosition.Keeper => HexToColour("2BB450FF"),
            BasicPosition.Defender => HexToColour("DE922DFF"),
            BasicPosition.Midfielder => HexToColour("1F959FFF"),
            _ => HexToColour("B74ECBFF"),
        };
    }

    /// <summary>Red, amber and green for a ring that is filled from 0 to 1.</summary>
    public static Colour GetDonutFillColour(float fillValue) =>
        HexToColour(
            (double)fillValue switch
            {
                < 0.4 => "9C0003",
                > 0.4 and < 0.7 => "9C6100",
                _ => "009C01",
            }
        );

    public static Colour GetColourForPlayerRating(float Value) =>
        Value switch
        {
            < 0f => Constants.RatingColours.DefaultGrey,
            <= 40f => new Colour(1f, 0f, 0f),
            < 55f => Constants.RatingColours.DarkOrange,
            < 65f => Constants.RatingColours.Orange,
            < 75f => Constants.RatingColours.LightGreen,
            < 85f => Constants.RatingColours.Green,
            <= 90f => Constants.RatingColours.DarkGreen,
            <= 100f => Colour.White,
            _ => Constants.RatingColours.DefaultGrey,
        };

    public static Colour GetColourForOutterPlayerRating(float Value) => Value > 90f ? Constants.RatingColours.Gold : Colour.Black;

    /// <summary>Black or white, whichever reads better on the colour.</summary>
    public static Colour GetTeamTextColour(Colour colour)
    {
        float brightness = 0.299f * colour.r + 0.587f * colour.g + 0.114f * colour.b;
        return brightness >= 0.7 ? Colour.Black : Colour.White;
    }

    public static int GetManagerLevelCashReward(int newManagerLevel, int clubReputation) =>
        (int)Math.Round(clubReputation / 20.0 * (clubReputation * 5) * (newManagerLevel * 10000));

    /// <summary>One star, and half a star for each step reached.</summary>
    private static double Stars(int value, int[] steps)
    {
        int reached = 0;
        while (reached < steps.Length && value >= steps[reached])
            reached++;
        return 1.0 + reached / 2.0;
    }
}
