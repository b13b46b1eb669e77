namespace Zor.World;

public static partial class PlayerRespawnController
{
    private const float RatingBaseMultiplier = 0.6f;
    private const float PotentialBaseMultiplier = 0.75f;
    private const float FacilityPowerMultiplier = 0.2f;
    private const int FacilityLevelMultiplier = 2;
    private const int MaxFacilityPotential = 97;
    private const int ChanceOfNeighbouringColour = 40;

    /// <summary>How many of a hundred academy players have the club's colour, by the level of the academy's upgrade.</summary>
    private static readonly int[] ChanceOfOwnColour = [35, 40, 45, 50, 55, 60];

    /// <summary>Creates a player of the academy, with a temporary id.</summary>
    public static PlayerData RespawnYouthPlayerForClub(
        int id,
        PlayerData originalPlayerData,
        int age,
        int nationality,
        byte potential,
        RGYBCode colour
    )
    {
        var player = CreateRespawn(id, originalPlayerData, nationality, age);
        player.SupposedPotential = player.GeneratedPotential = potential;
        player.RGYBCode = colour;
        player.SquadStatus = ePlayerSquadStatus.Youngster;
        player.InitRespawnForClubYouth(originalPlayerData);
        return player;
    }

    /// <summary>Gives a player who leaves the academy a permanent id.</summary>
    public static int RegisterYouthAcademySigning(PlayerData player)
    {
        player.Id = AllocateNextPlayerId();
        Register(player);
        return player.Id;
    }

    /// <summary>
    /// Draws a potential for a player of the academy. A better club and a better academy raise it; most results are near the lower end.
    /// </summary>
    public static byte GenerateYouthPotential()
    {
        int bonus = UserManagerProfileController.UserHasTrait(ManagerTraitArea.FutureStar)
            ? (int)UserManagerProfileController.ApplyTrait(ManagerTraitArea.FutureStar, 0)
            : 0;
        return (byte)Math.Min(YouthValue(PotentialBaseMultiplier, bonus, Constants.CONST_PLAYER_MAX_RATING), MaxFacilityPotential);
    }

    public static byte GenerateYouthRating(int potentialRating) =>
        (byte)Math.Min(YouthValue(RatingBaseMultiplier, 0, MaxFacilityPotential), potentialRating);

    public static int GetYouthAcademyRespawnNationality(int potential, int pos)
    {
        if (potential < 91)
            return World.Game.CurrentUserClubData!.CountryDataID;
        int line = (int)Helpers.GetPlayerBasicPosition(pos);
        int band = (int)RatingBand.Calculate((byte)potential);
        if (!Game.g_player_respawnprofile.isInitialised)
            Game.g_player_respawnprofile.ReInit();
        return WeightedRand.GetValue(Game.g_player_respawnprofile.nationalitychance[line, band]);
    }

    public static RGYBCode GetColourForYouth()
    {
        var colour = World.Game.CurrentUserClubData!.RGYBCode;
        int own = ChanceOfOwnColour[Facilities.GetUpgradeLevel(FacilitiesConstants.YOUTH_COMPATIBILITY)];
        int draw = Game.Random.GetRand(0, 100);
        if (draw < own)
            return colour;
        return draw < own + ChanceOfNeighbouringColour
            ? RGYBCodeHelpers.GetNextCodeClockwise(colour)
            : RGYBCodeHelpers.GetOppositeCode(colour);
    }

    private static int YouthValue(float multiplier, int bonus, int cap)
    {
        int level = Facilities.GetFacilityLevel(Facility.YouthAcademy);
        float basis = World.Game.CurrentUserClubData!.AverageRating * multiplier;
        int lowest = Clamped(MathF.Round(basis + level));
        int highest = Clamped(
            MathF.Round(MathF.Pow(basis, 1.05f) + 7 * MathF.Pow(FacilityLevelMultiplier * level, FacilityPowerMultiplier))
        );
        return World.Game.RandomRange(lowest, World.Game.RandomRange(lowest, highest + 1) + 1);

        int Clamped(float value) => Math.Clamp(bonus + (int)value, PlayerData.MinRating, cap);
    }
}
