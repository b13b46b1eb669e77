namespace Zor.World;

/// <summary>How well a player of the user's club has settled in, from 0 to 100.</summary>
public partial class PlayerTeamCohesion
{
    public const float DailyBoostReduction = -0.14f;
    public const float MatchWeeklyIncreaseFullMatch = 4f;
    public const float MatchWeeklyDecreaseNoMatch = -1f;

    /// <summary>The highest part of the cohesion that colours, matches and training can each give.</summary>
    public static readonly (int Colours, int Matches, int Training) PercentageDistribution = (60, 20, 20);

    private const int Most = 100;
    private const int FullMatchMinutes = 45;

    /// <summary>What his personality colour gives at this club.</summary>
    public float RGYBAmount { get; set; }

    public float MatchAmount { get; set; }
    public float TrainingAmount { get; set; }

    /// <summary>Counts for national teams only.</summary>
    public float BoostAmount { get; set; }

    /// <summary>What the user's trait adds to the cohesion of all players, as it is shown.</summary>
    public static float ManagerAmount =>
        UserManagerProfileController.GetUserTrait(ManagerTraitArea.TeamChemistry) is { } trait
            ? trait.GetAffectAmount(trait.CurrentTraitLevel)
            : 0;

    public int Total => TotalWith(0);

    protected virtual float Amounts => RGYBAmount + MatchAmount + TrainingAmount;

    /// <summary>The total if he gained so many points more, with what the user's trait adds.</summary>
    public int TotalWith(double points) =>
        Math.Min((int)UserManagerProfileController.ApplyTrait(ManagerTraitArea.TeamChemistry, Amounts + points), Most);

    /// <summary>Sets the cohesion of a player who is at the club when the user arrives.</summary>
    public void SetStartingCohesion(PlayerData playerData)
    {
        var compatibility = RGYBCodeHelpers.GetPlayerCompatibilityWithCurrentClub(playerData);
        RGYBAmount = OfColours(compatibility);
        float rest = OfStatus(playerData.SquadStatus) - 10 * (RGYBCompatibility.High - compatibility) - RGYBAmount;
        if (rest <= 0)
            return;
        MatchAmount = Math.Min((int)(rest * 0.5f), PercentageDistribution.Matches);
        if (rest - MatchAmount > 0)
            TrainingAmount = Math.Min(rest - MatchAmount, PercentageDistribution.Training);
    }

    /// <summary>Sets the cohesion of a player who joins the club.</summary>
    public void SetTransferCohesion(PlayerData playerData)
    {
        RGYBAmount = OfColours(RGYBCodeHelpers.GetPlayerCompatibilityWithCurrentClub(playerData));
        MatchAmount = 0;
        TrainingAmount = 0;
    }

    public void AlterTacticsCohesion(float amount) => MatchAmount = Math.Clamp(MatchAmount + amount, 0, PercentageDistribution.Matches);

    public void AlterTrainingCohesion(float amount) =>
        TrainingAmount = Math.Clamp(TrainingAmount + amount, 0, PercentageDistribution.Training);

    public void AlterBoostAmount(float amount) => BoostAmount = Math.Clamp(BoostAmount + amount, 0, Most);

    /// <summary>Changes the cohesion by his minutes in the matches of the last week.</summary>
    public void AlterMatchCohesionWeekly(PlayerData playerData) =>
        AlterMatchCohesionWeekly(playerData.MinutesSince(Game.GetInstance().CurrentDate.AddDays(-7)));

    public void AlterMatchCohesionWeekly(int minutesPlayed) =>
        AlterTacticsCohesion(
            minutesPlayed switch
            {
                >= FullMatchMinutes => MatchWeeklyIncreaseFullMatch,
                0 => MatchWeeklyDecreaseNoMatch,
                _ => 0,
            }
        );

    private static float OfColours(RGYBCompatibility compatibility) =>
        compatibility switch
        {
            RGYBCompatibility.High => 60,
            RGYBCompatibility.Medium => 50,
            _ => 40,
        };

    private static int OfStatus(ePlayerSquadStatus status) =>
        status switch
        {
            ePlayerSquadStatus.KeyPlayer => 100,
            ePlayerSquadStatus.FirstTeam => 80,
            ePlayerSquadStatus.Rotation => 70,
            ePlayerSquadStatus.NotNeeded or ePlayerSquadStatus.None => 50,
            _ => 60,
        };
}
