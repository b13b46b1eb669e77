namespace Zor.World;

/// <summary>The traits of character that the user only sees as low, medium or high.</summary>
public partial class PlayerHiddenAttributes
{
    private const int Least = 1;
    private const int Most = 10;

    public byte _ambitionValue;
    public byte _handlingPressureValue;
    public byte _loyaltyValue;

    /// <summary>The loyalty in the shipped data. The one that counts is drawn around it.</summary>
    public byte rawLoyalty;

    /// <summary>Up to 3 is low, from 8 on high.</summary>
    public static readonly (int Low, int High) Threshold = (3, 8);

    /// <summary>The years in which a player learns to handle pressure.</summary>
    private static readonly (int First, int Last) YearsOfLearning = (22, 26);

    private static RNG Random => Game.GetInstance().Random;

    public byte GetAmbitionValue() => _ambitionValue;

    public byte GetHandlingPressureValue() => _handlingPressureValue;

    /// <summary>His loyalty. At the user's club a trait of the manager can raise it.</summary>
    public byte GetLoyaltyValue(PlayerData playerData) =>
        playerData.IsAtUserClub && UserManagerProfileController.UserHasTrait(ManagerTraitArea.PlayerLoyalty)
            ? (byte)UserManagerProfileController.ApplyTrait(ManagerTraitArea.PlayerLoyalty, _loyaltyValue)
            : _loyaltyValue;

    public AttributeDiscreteValue GetAmbition() => GetAttributeDiscreteValue(GetAmbitionValue(), Threshold);

    public AttributeDiscreteValue GetLoyalty(PlayerData playerData) => GetAttributeDiscreteValue(GetLoyaltyValue(playerData), Threshold);

    public AttributeDiscreteValue GetHandlingPressure() => GetAttributeDiscreteValue(GetHandlingPressureValue(), Threshold);

    public static AttributeDiscreteValue GetAttributeDiscreteValue(byte attribute, (int Low, int High) lowHighThreshold) =>
        attribute <= lowHighThreshold.Low ? AttributeDiscreteValue.Low
        : attribute >= lowHighThreshold.High ? AttributeDiscreteValue.High
        : AttributeDiscreteValue.Medium;

    /// <summary>Draws the character of a player of the shipped world.</summary>
    public void Init(PlayerData playerData)
    {
        _ambitionValue = GenerateAmbition(playerData.SupposedPotential);
        _loyaltyValue = GenerateLoyalty(playerData.Age);
        _handlingPressureValue = GenerateHandlingPressure((byte)playerData.Age);
    }

    /// <summary>Draws the character of a player who joins the world during a career.</summary>
    public void InitRegen(PlayerData playerData)
    {
        _ambitionValue = (byte)Random.GetRand(Least, Most);
        _loyaltyValue = (byte)Random.GetRand(Least, Most);
        _handlingPressureValue = GenerateHandlingPressure((byte)playerData.Age);
    }

    /// <summary>Draws an ambition: the higher the potential, the higher it is.</summary>
    public static byte GenerateAmbition(int playerPotential)
    {
        int draw = Random.GetRand(0, 4);
        return (byte)Math.Clamp((playerPotential - 50) / 5f + draw - 2, Least, Most);
    }

    public byte GenerateLoyalty(int playerAge) =>
        (byte)
            Math.Clamp(
                playerAge switch
                {
                    < 20 => Random.GetRand(Least, Most),
                    < 30 => rawLoyalty + Random.GetRand(0, Math.Max(30 - playerAge, 10)),
                    _ => rawLoyalty,
                },
                Least,
                Most
            );

    public static byte GenerateHandlingPressure(byte playerAge) =>
        (byte)(
            Random.GetRand(1, 5) + Math.Clamp(playerAge - YearsOfLearning.First + 1, 0, YearsOfLearning.Last - YearsOfLearning.First + 1)
        );

    public static byte GetHandlingPressureIncrement(byte playerAge) =>
        playerAge >= YearsOfLearning.First && playerAge <= YearsOfLearning.Last ? (byte)1 : (byte)0;

    /// <summary>Once a season all active players learn to handle pressure, as far as their age allows.</summary>
    public static void ProcessAnnual()
    {
        foreach (var player in Game.GetInstance().g_PlayerData.Values)
            if (!player.IsRetired)
                player.HiddenAttributes._handlingPressureValue += GetHandlingPressureIncrement((byte)player.Age);
    }
}
