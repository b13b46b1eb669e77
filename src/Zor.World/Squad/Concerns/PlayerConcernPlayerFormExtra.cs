namespace Zor.World;

/// <summary>Whether a player of the user's club is content with how he has played in the last month.</summary>
public sealed class PlayerConcernPlayerFormExtra : PlayerConcernPlayerForm
{
    private const int MinDaysBetweenLevelChange = 28;
    private const int MinMinutesForAppearance = 180;
    private const int NumDaysPreviousFixtures = -31;

    /// <summary>The day on which his feeling last grew stronger, either way.</summary>
    public GameDaysElapsedShort LastLevelChange { get; set; } = new();

    protected override bool WasRecentHappinessLevelIncrease => IsHappy && ChangedRecently;

    protected override bool WasRecentConcernLevelIncrease => IsConcerned && ChangedRecently;

    private bool ChangedRecently => LastLevelChange.DaysBetween(Game.GetInstance().CurrentDate) < MinDaysBetweenLevelChange;

    public static List<FixtureScheduleInfo> GetFixturesForChecks(short clubID) =>
        Game.clubData(clubID)!.GetPlayedFixturesSince(Game.GetInstance().CurrentDate.AddDays(NumDaysPreviousFixtures));

    /// <param name="player">The one who is asked.</param>
    /// <param name="fixtures">The matches of the last month, of which there is at least one.</param>
    public void Process(PlayerData player, List<FixtureScheduleInfo> fixtures) =>
        SetConcern(
            player,
            RandomChanceToAdjustUnhappiness(
                player,
                GetHappinessFromAveragePerformance(player, GetAveragePerformanceFromFixtures(player, fixtures))
            )
        );

    /// <summary>0 for a player who has hardly played.</summary>
    public static float GetAveragePerformanceFromFixtures(PlayerData player, List<FixtureScheduleInfo> fixtures)
    {
        var since = fixtures[0].Date;
        var matches = Game.GetInstance().CurrentManagedClub.PerformanceManager;
        return matches.RecentMinutesPlayed(player.Id, since, true) < MinMinutesForAppearance
            ? 0
            : matches.RecentAveragePerformance(player.Id, since, true);
    }

    protected override void UpdateLastLevelChange() => LastLevelChange = new GameDaysElapsedShort(Game.GetInstance().CurrentDate);
}
