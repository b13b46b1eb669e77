using ME;

namespace Zor.World;

/// <summary>The statistics of the players of one side, by their numbers.</summary>
public sealed class TeamEventData(SeFixtureInfoTeamData side)
{
    private readonly OrderedDictionary<int, StatsFromMatch> players = [];

    /// <summary>The numbers of all players who have been on the pitch, in the order in which they came on.</summary>
    public IEnumerable<int> GetTeamPlayers => players.Keys;

    /// <summary>The statistics of these players.</summary>
    public IEnumerable<StatsFromMatch> GetStatsFromMatch => players.Values;

    /// <summary>The statistics of a player; empty for one who has not played.</summary>
    public StatsFromMatch this[int playerNum] => players.GetValueOrDefault(playerNum) ?? new StatsFromMatch(IdOf(playerNum));

    public int GetTotalOfType(MatchEventType toGet) => players.Values.Sum(player => player.CountOf(toGet));

    public void AddPlayers(ShownState moment)
    {
        var team = moment.State.teams[side == moment.Match.fixtureInfo.home ? 0 : 1];
        for (int i = 0; i < team.playerCount; i++)
            Of(team.players[i].playerNum);
    }

    public void AddSprint(int playerNum) => Of(playerNum).sprints++;

    /// <summary>Counts an event of this side, and its effect on the players of the other side.</summary>
    public void ParseEventData(MatchEvent matchEvent, TeamEventData opponents)
    {
        var player = Of(matchEvent.PlayerOnBall);
        switch (matchEvent)
        {
            case ScoreEvent goal:
                CountGoal(goal, player, opponents);
                break;
            case PassEvent pass:
                Of(pass.PassedBall).passesMade++;
                player.passesRecived++;
                break;
            case CrossEvent cross:
                Of(cross.Passed).crosses++;
                break;
            case ShotEvent shot:
                CountShot(shot, player);
                break;
            case TackleEvent tackle:
                player.challengesWon++;
                opponents.Of(tackle.GetPlayerTackled).challengesLost++;
                break;
            case FailedTackle tackle:
                player.challengesWon++;
                opponents.Of(tackle.GetPlayerWhoFailed).challengesLost++;
                break;
            case InterceptedPassEvent pass:
                if (pass.IsInterception)
                    player.intercepts++;
                opponents.Of(pass.PlayerIntercepted).failedPasses++;
                break;
            case DribbleEvent dribble:
                player.dribbleCount++;
                player.distanceDribbled += dribble.Distance;
                break;
            case ClearanceEvent:
                player.clearances++;
                break;
            case SmotherEvent:
                player.smothers++;
                break;
            case PenaltyEvent penalty:
                player.penaltiesTaken++;
                if (penalty.GetKeeperForPen != -1)
                    opponents.Of(penalty.GetKeeperForPen).penaltiesFaced++;
                break;
            case IncidentEvent incident:
                player.foulsWon++;
                opponents.CountFoul(incident);
                break;
            case InjuryEvent injury:
                player.injuries++;
                if (injury.InjuredBy != 0)
                    opponents.Of(injury.InjuredBy).injured++;
                break;
        }
    }

    /// <summary>Counts a tackle, once it is known who got the ball.</summary>
    public void CountTackle(TackleEvent tackle)
    {
        if (tackle.IsWon == true)
            Of(tackle.PlayerOnBall).tacklesMade++;
    }

    /// <summary>Counts a shot as on target that was counted already and has gone in after all.</summary>
    public void CountOnTarget(ShotEvent shot)
    {
        var player = Of(shot.PlayerOnBall);
        CountShot(shot, player, -1);
        shot.GoIn();
        CountShot(shot, player);
    }

    private static void CountShot(ShotEvent shot, StatsFromMatch player, int times = 1)
    {
        player.shotsOnGoal += times;
        if (shot.ShotOnTarget)
            player.shotsOnTarget += times;
        else if (shot.ShotBlocked)
            player.shotsBlocked += times;
        else
            player.shotsOffTarget += times;
    }

    private void CountGoal(ScoreEvent goal, StatsFromMatch scorer, TeamEventData opponents)
    {
        if (goal.OwnGoal)
            scorer.ownGoals++;
        else
            scorer.goalsScored++;
        if (goal.Assist != -1)
            Of(goal.Assist).assists++;
        if (goal.ConcedingKeeper != -1)
            (goal.ConcedingSide == goal.Team ? this : opponents).Of(goal.ConcedingKeeper).goalsConceded++;
    }

    /// <summary>Counts a foul. One that leads to a warning or a card counts double.</summary>
    private void CountFoul(IncidentEvent incident)
    {
        if (incident.GetPlayerInWrong == 0)
            return;
        var player = Of(incident.GetPlayerInWrong);
        player.foulsConceded += incident.MyIncidentType == IncidentType.None ? 1 : 2;
        switch (incident.MyIncidentType)
        {
            case IncidentType.Warning:
                player.warnings++;
                break;
            case IncidentType.YellowCard or IncidentType.SecondYellowCard:
                player.yellowCards++;
                break;
            case IncidentType.RedCard:
                player.redCards++;
                break;
        }
    }

    private StatsFromMatch Of(int playerNum)
    {
        if (!players.TryGetValue(playerNum, out var player))
            players[playerNum] = player = new StatsFromMatch(IdOf(playerNum));
        return player;
    }

    private int IdOf(int playerNum) => playerNum > 0 && playerNum < side.players.Length ? side.players[playerNum]?.id ?? 0 : 0;
}
