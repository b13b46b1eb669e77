namespace Zor.World;

/// <summary>
/// Adds a match to the statistics of its players. Matches of clubs and of national teams are counted in different places.
/// </summary>
public abstract class PlayerCareerStatsManager
{
    protected CompetitionStatsInfo competitionStatsInfo { get; } = new();

    protected Fixture fixture { get; set; } = new();

    public abstract void RecordAllPlayerStats(Fixture fix);

    protected abstract IPlayerCareerStats GetPlayerCareerStats(int playerId);

    /// <summary>The id of the club or country for which he played.</summary>
    protected abstract short GetPlayerTeamId(int playerId);

    protected void RecordAllPlayerStats()
    {
        var type = (CompetitionType)fixture.competitiontype;
        if (!fixture.isPlayed || type is CompetitionType.InternationalFriendly or CompetitionType.Friendly or CompetitionType.PreSeasonComp)
            return;
        competitionStatsInfo.Type = type is CompetitionType.PromotionPlayoff or CompetitionType.RelegationPlayoff
            ? CompetitionType.League
            : type;
        competitionStatsInfo.Id = fixture.CompetitionID;
        if (fixture.fixtureClubs is { } sides)
        {
            RecordGeneralStats(sides[0], fixture.score[1]);
            RecordGeneralStats(sides[1], fixture.score[0]);
        }
        if (fixture.manofmatch != 0)
            Count(fixture.manofmatch, StatType.ManOfTheMatch);
        foreach (var goal in fixture.goal)
            Count(goal.playerid, goal.type == Constants.CONST_GOALTYPE_OWNGOAL ? StatType.OwnGoals : StatType.Goal);
        fixture.assist.ForEach(assist => Count(assist.playerid, StatType.Assist));
        fixture.yellow.ForEach(card => Count(card.playerid, StatType.Yellows));
        fixture.red.ForEach(card => Count(card.playerid, StatType.Reds));
        if (!fixture.IsUserTeamInvolved || !GlobalStats.Instance.hasFromCurrentMatch)
            return;
        foreach (var stats in GlobalStats.Instance.statsFromMatch.Values)
            ProcessAdditionalStats(stats);
    }

    private void ProcessAdditionalStats(StatsFromMatch stats)
    {
        Add(StatType.TacklesMade, stats.tacklesMade);
        Add(StatType.PassesMade, stats.passesMade);
        Add(StatType.PassesReceived, stats.passesRecived);
        Add(StatType.Crosses, stats.crosses);
        Add(StatType.Intercepts, stats.intercepts);
        Add(StatType.ShotsOnGoal, stats.shotsOnGoal);
        Add(StatType.Clearances, stats.clearances);
        Add(StatType.ChallengesWon, stats.challengesWon);
        Add(StatType.ChallengesLost, stats.challengesLost);
        Add(StatType.Smothers, stats.smothers);
        Add(StatType.FailedPasses, stats.failedPasses);
        Add(StatType.PenaltiesTaken, stats.penaltiesTaken);
        Add(StatType.PenaltiesFaced, stats.penaltiesFaced);
        Add(StatType.Warnings, stats.warnings);
        Add(StatType.Injuries, stats.injuries);
        Add(StatType.Injured, stats.injured);
        Add(StatType.FoulsWon, stats.foulsWon);
        Add(StatType.FoulsConceded, stats.foulsConceded);
        Add(StatType.Sprints, stats.sprints);
        Add(StatType.Dribbles, stats.dribbleCount);
        Add(StatType.DistanceDribbled, (int)MathF.Ceiling(stats.distanceDribbled));
        Add(StatType.GoalsConceded, stats.goalsConceded);

        void Add(StatType type, int times)
        {
            for (int i = 0; i < times; i++)
                Count(stats.playerID, type);
        }
    }

    private void RecordGeneralStats(FixtureClub club, int oppScore)
    {
        foreach (var part in club.playerFixtureData)
        {
            if (part.performance == 0)
                continue;
            var stats = GetPlayerCareerStats(part.Id);
            stats.AddToStats(part.performance, part.TimePlayed, club.clubId, competitionStatsInfo, part.timeStarted > 0);
            if (oppScore == 0 && Game.playerData(part.Id).IsGoalKeeper)
                stats.IncrementCleanSheets(club.clubId, competitionStatsInfo);
        }
    }

    private void Count(int playerId, StatType type) =>
        GetPlayerCareerStats(playerId).IncStat(GetPlayerTeamId(playerId), competitionStatsInfo, type);
}
