namespace Zor.World;

/// <summary>What a trait changes in the game.</summary>
public enum ManagerTraitArea
{
    CustomFormation = 0,
    StartingBalance = 1,
    TrainingSlot = 2,
    FacilityBuildTime = 3,
    BigGamePlayers = 4,
    FutureStar = 5,
    YouthMatchRating = 6,
    PreMatchBoost = 7,
    TopTalent = 8,
    PlayerLoyalty = 9,
    TrainingRate = 10,
    BoardPatience = 11,
    PlayerPatience = 12,
    TeamChemistry = 13,
}
