using ME;

namespace Zor.World;

/// <summary>What the assistant can see of the match at the moment shown: where the players are, how good they are, and how tired.</summary>
/// <param name="own">The side of the user.</param>
/// <param name="ratingOf">Returns a player's rating as the career shows it.</param>
public sealed class MatchSight(cMatch match, MatchEventManager events, TeamID own, Func<SePlayerInfo, int> ratingOf)
{
    /// <summary>The column in the middle of a formation's grid; higher ones are on the left.</summary>
    private const int MiddleColumn = 3;

    private readonly Dictionary<SePlayerInfo, int> ratings = [];

    public cMatch Match => match;

    public MatchEventManager Events => events;

    public TeamID Own => own;

    public TeamID Other => cSoccerEngine.otherTeam(own);

    public cSquad Squad => match.squads[(int)own];

    /// <summary>How the user wants his side to play, also if his changes still wait for a break in play.</summary>
    public cTactics Orders => match.getTeamTactics(own, false);

    public bool SubsLeft => !Squad.usedAllSubs();

    /// <summary>The match clock in seconds.</summary>
    public float Clock => match.simTimeToMatchTime(match.Shown.time);

    /// <summary>The user's goals, with those of the first leg if there was one.</summary>
    public int Score => GoalsOf(own);

    public int OpponentScore => GoalsOf(Other);

    public cTeamStats StatsOf(TeamID side) => match.matchStats.teams[(int)side];

    private int GoalsOf(TeamID side)
    {
        var tie = match.fixtureInfo;
        int before = side == TeamID.HOME ? tie.leg1AwayScore : tie.leg1HomeScore;
        return StatsOf(side).score + (tie.isLeg2 ? before : 0);
    }

    /// <summary>Whether both sides have equally many players on the pitch.</summary>
    public bool IsEvenInNumbers => MenOf(Own).Count == MenOf(Other).Count;

    /// <summary>The players on the pitch, in the order of their numbers.</summary>
    public List<SeenMan> MenOf(TeamID side)
    {
        var squad = match.squads[(int)side];
        var cells = match.teams[(int)side].GetFormation(squad.currentInst.formationid);
        var players = match.fixtureInfo.Side(side).players;
        var men = new List<SeenMan>(cInstructions.SLOTS);
        foreach (int index in squad.getPlayersOnPitch())
        {
            var info = players[index + 1]!;
            int[] cell = cells[squad.currentLineUp[index]].pos;
            var section =
                cell[0] > MiddleColumn ? GridSection.Left
                : cell[0] < MiddleColumn ? GridSection.Right
                : GridSection.Middle;
            men.Add(
                new SeenMan(
                    index + 1,
                    info,
                    Tactics.GetTacticalPosFromPosition(cell),
                    section,
                    RatingOf(info),
                    StatsOf(side).playerStats[index + 1].fitness
                )
            );
        }
        return men;
    }

    /// <summary>The third of the pitch with the goal that a side attacks.</summary>
    public static int AttackingThird(TeamID side) => side == TeamID.HOME ? 2 : 0;

    public static int DefendingThird(TeamID side) => 2 - AttackingThird(side);

    public int RatingOf(SePlayerInfo info) => ratings.TryGetValue(info, out int known) ? known : ratings[info] = ratingOf(info);

    public string SurnameOf(SeenMan man) => events.GetSurname(own, man.Number);
}
