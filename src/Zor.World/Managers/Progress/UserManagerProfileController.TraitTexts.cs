namespace Zor.World;

/// <remarks>Describes which players a trait affects, and the effect of each level.</remarks>
public static partial class UserManagerProfileController
{
    private const int None = -1;

    /// <summary>The lowest rating of the players whom a level affects; -1 where ratings don't matter.</summary>
    public static int GetTraitMinPlayerRating(ManagerTraitArea area, int level) => BandsOf(area).Min?[level] ?? None;

    public static int GetTraitMaxPlayerRating(ManagerTraitArea area, int level) => BandsOf(area).Max?[level] ?? None;

    /// <summary>
    /// The lowest rating of the players whom the trait affects. It never rises: higher levels add better players and keep the others.
    /// </summary>
    public static int GetTraitMinPlayerRating(ManagerTraitArea area) => GetTraitMinPlayerRating(area, 0);

    public static int GetTraitMaxPlayerRating(ManagerTraitArea area) =>
        UserHasTrait(area) ? GetTraitMaxPlayerRating(area, GetCurrentTraitLevel(area)) : None;

    public static bool IsPlayerAffectedByTrait(ManagerTraitArea area, int playerID) =>
        Game.playerData(playerID).DisplayRating is var rating
        && rating >= GetTraitMinPlayerRating(area)
        && rating <= GetTraitMaxPlayerRating(area);

    /// <summary>Whether a player is rated too high for the trait.</summary>
    public static bool IsPlayerUnaffectedByTrait(ManagerTraitArea area, int playerID) =>
        Game.playerData(playerID).DisplayRating > GetTraitMaxPlayerRating(area);

    /// <summary>The effect of a level as a short text.</summary>
    public static string GetTraitBenefitText(int traitID, int level)
    {
        float amount = StaticTraits[traitID].Levels[level].AffectAmount;
        var area = (ManagerTraitArea)traitID;
        return area switch
        {
            ManagerTraitArea.TrainingSlot or ManagerTraitArea.TopTalent or ManagerTraitArea.PlayerLoyalty => Cultures.More($"{amount}"),
            ManagerTraitArea.BigGamePlayers or ManagerTraitArea.TrainingRate =>
                $"{GetTraitMinPlayerRating(area, level)}-{GetTraitMaxPlayerRating(area, level)} ",
            ManagerTraitArea.FutureStar or ManagerTraitArea.YouthMatchRating => Cultures.More(
                $"{amount} {Translation.GetText("Squad-Rating")}"
            ),
            // Of the attributes: the rating rises by less.
            ManagerTraitArea.PreMatchBoost => Share(amount),
            ManagerTraitArea.StartingBalance
            or ManagerTraitArea.FacilityBuildTime
            or ManagerTraitArea.BoardPatience
            or ManagerTraitArea.PlayerPatience
            or ManagerTraitArea.TeamChemistry => Share(Math.Round(amount * 100, 2)),
            _ => "",
        };

        static string Share(double percent) => percent > 0 ? Cultures.More(Written.Percent(percent)) : Written.Percent(percent);
    }

    private static (int[]? Min, int[]? Max) BandsOf(ManagerTraitArea area) =>
        area switch
        {
            ManagerTraitArea.BigGamePlayers => (ManagerTraitData.BigGamePlayerMinRatings, ManagerTraitData.BigGamePlayerMaxRatings),
            ManagerTraitArea.TrainingRate => (ManagerTraitData.WorldClassTrainingMinRatings, ManagerTraitData.WorldClassTrainingMaxRatings),
            _ => (null, null),
        };
}
