namespace Zor.World;

/// <summary>Counts what players did for their clubs.</summary>
public sealed class PlayerClubCareerStatsManager : PlayerCareerStatsManager
{
    private static readonly PlayerClubCareerStatsManager instance = new();

    public static PlayerClubCareerStatsManager GetInstance() => instance;

    public override void RecordAllPlayerStats(Fixture fix)
    {
        fixture = fix;
        RecordAllPlayerStats();
        if (fixture.isPlayed)
            RecordUserClubPlayerPerformance(fixture);
    }

    /// <summary>Stores the latest performances of the user's players.</summary>
    public static void RecordUserClubPlayerPerformance(Fixture fixture)
    {
        if (Game.CurrentUserClub is not { } userClub || fixture.fixtureClubs is not { } sides)
            return;
        foreach (var part in sides.Where(side => side.clubId == userClub.ClubID).SelectMany(side => side.playerFixtureData))
            if (part.performance != 0 && part.TimePlayed > 0)
                userClub.AddPlayerPerformance(part, fixture);
    }

    protected override IPlayerCareerStats GetPlayerCareerStats(int playerId) => Game.playerData(playerId).CareerStats;

    protected override short GetPlayerTeamId(int playerId) => Game.playerData(playerId).ClubId;
}
