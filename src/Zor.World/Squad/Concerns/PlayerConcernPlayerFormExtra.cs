namespace Zor.World;

/// <summary>Whether a player of the user's club is content with how he has played in the last month.</summary>
public sealed class PlayerConcernPlayerFormExtra : PlayerConcernPlayerForm
{
    private const int MinDaysBetweenLevelChange = 28;
    private const int MinMinutesForAppearance = 180;
    private const int NumDaysPreviousFixtures = -31;

    /// <summary>The day on which his happiness or concern last grew.</summary>
    public GameDaysElapsedShort LastLevelChange { get; set; } = new();

    protected override bool WasRecentHappinessLevelIncrease => IsHappy && ChangedRecently;

    protected override bool WasRecentConcernLevelIncrease => IsConcerned && ChangedRecently;

    private bool ChangedRecently => LastLevelChange.DaysBetween(Game.GetInstance().CurrentDate) < MinDaysBetweenLevelChange;

    public static List<FixtureScheduleInfo> GetFixturesForChecks(short clubID) =>
        Game.clubData(clubID)!.GetPlayedFixturesSince(Game.GetInstance().CurrentDate.AddDays(NumDaysPreviousFixtures));

    /// <summary>Works out the concern from the last 31 days, if his club has played in them.</summary>
    public override void Process(PlayerData player)
    {
        if (GetFixturesForChecks(player.ClubId) is not { Count: > 0 } fixtures)
            return;
        var feeling = GetHappinessFromAveragePerformance(player, GetAveragePerformanceFromFixtures(player, fixtures));
        SetConcern(player, RandomChanceToAdjustUnhappiness(player, feeling));
    }

    /// <summary>His average performance; 0 for a player who has hardly played.</summary>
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
