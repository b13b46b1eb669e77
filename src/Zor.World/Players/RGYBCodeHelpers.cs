namespace Zor.World;

/// <summary>Rules about personality colours, which lie on a circle: green, yellow, red, blue and green again.</summary>
public static partial class RGYBCodeHelpers
{
    private const int Colours = 4;

    public static RGYBCompatibility GetCodeCompatibility(RGYBCode compareOne, RGYBCode compareTwo) =>
        Math.Abs(compareOne - compareTwo) switch
        {
            0 => RGYBCompatibility.High,
            2 => RGYBCompatibility.Low,
            _ => RGYBCompatibility.Medium,
        };

    /// <summary>How well a player's colour suits his club; medium for a player without a club.</summary>
    public static RGYBCompatibility GetPlayerCompatibilityWithCurrentClub(PlayerData playerData) =>
        playerData.ClubData is { } club ? GetCodeCompatibility(playerData.RGYBCode, club.RGYBCode) : RGYBCompatibility.Medium;

    public static RGYBCode GetNextCodeClockwise(RGYBCode code) => Step(code, 1);

    public static RGYBCode GetNextCodeAntiClockwise(RGYBCode code) => Step(code, Colours - 1);

    public static RGYBCode GetOppositeCode(RGYBCode code) => Step(code, 2);

    public static RGYBCode GetRandomRGYBCode() => (RGYBCode)((Game.instance?.Random ?? Game.Rand).GetRand() % Colours);

    /// <summary>Draws a colour: half the time the given one, and rarely its opposite.</summary>
    public static RGYBCode GetRandomWeightedRGYBCode(RGYBCode baseRGYBCode) =>
        Game.GetInstance().Random.GetRand(0.0, 1.0) switch
        {
            <= 0.5 => baseRGYBCode,
            <= 0.75 => GetNextCodeClockwise(baseRGYBCode),
            <= 0.9 => GetNextCodeAntiClockwise(baseRGYBCode),
            _ => GetOppositeCode(baseRGYBCode),
        };

    /// <summary>Whether a player accepts a club in spite of its colour. A random number is only drawn when the colours differ.</summary>
    public static bool IsPlayerCompatibleWithClubChance(RGYBCode playerRGYBCode, RGYBCode clubRGYBCode) =>
        GetCodeCompatibility(playerRGYBCode, clubRGYBCode) switch
        {
            RGYBCompatibility.High => true,
            RGYBCompatibility.Low => Game.GetInstance().Random.GetRand(0, 100) <= 70,
            _ => Game.GetInstance().Random.GetRand(0, 100) < 91,
        };

    private static RGYBCode Step(RGYBCode code, int steps) => (RGYBCode)(((int)code + steps) % Colours);
}
