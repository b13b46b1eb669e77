using System.Globalization;

namespace ME;

/// <summary>Checks every state of a match against rules that always hold.</summary>
public sealed class MatchChecks
{
    private const float LongestState = 30f;
    private const float LongestJump = 1f;

    /// <summary>In metres a second; nobody is that fast.</summary>
    private const float FastestMan = 12.5f;

    /// <summary>So many findings are enough to see what is wrong.</summary>
    private const int MostFindings = 50;

    private readonly List<(int state, string text)> findings = [];
    private float expectedStart;
    private int count;

    public IReadOnlyList<string> Findings => [.. findings.Select(finding => finding.text)];

    public void Check(cMatch match)
    {
        count++;
        CheckTime(match);
        foreach (var team in match.teams)
            CheckTeam(match, team);
        if (!IsFinite(match.ball.getPosition(match.nextStateTime - match.time)))
            Add(match, "the ball is nowhere");
        if (match.engineState == engineStates.KICK_OFF)
            CheckKickOff(match);
    }

    /// <summary>Follows the match back when its next state is made again.</summary>
    public void RollBack(cMatch match)
    {
        count = match.stateCount;
        expectedStart = match.nextStateTime;
        findings.RemoveAll(finding => finding.state > count);
    }

    public void Add(cMatch match, string what)
    {
        if (findings.Count >= MostFindings)
            return;
        int clock = (int)match.simTimeToMatchTime(match.time);
        findings.Add(
            (
                count,
                string.Create(
                    CultureInfo.InvariantCulture,
                    $"seed {match.soccerEngine.input.seed}, state {count} ({engineStates.GetConstantName(match.engineState)}), {clock / 60}:{clock % 60:00}: {what}"
                )
            )
        );
    }

    private void CheckTime(cMatch match)
    {
        if (match.time != expectedStart)
            Add(match, string.Create(CultureInfo.InvariantCulture, $"starts at {match.time}, not at {expectedStart}"));
        expectedStart = match.nextStateTime;
        // Late in a match floats are so coarse that a hundredth of a second is only a few of their steps.
        float length = match.nextStateTime - match.time,
            rounding = MathF.BitIncrement(match.time) - match.time;
        if (!(length >= 0.01f - rounding))
            Add(match, string.Create(CultureInfo.InvariantCulture, $"lasts only {length} s"));
        bool ceremony =
            match.engineState
            is engineStates.KICKOFF_LINEUP_SHAKE
                or engineStates.HALF_END_DEPART
                or engineStates.MATCH_END_DEPART
                or engineStates.SENDING_OFF
                or engineStates.INJURY_WITHDRAWAL;
        if (length > LongestState && !ceremony)
            Add(match, string.Create(CultureInfo.InvariantCulture, $"lasts {length} s"));
    }

    private void CheckTeam(cMatch match, cTeam team)
    {
        int available = team.squad.CountOnPitch() + CountComingAndGoing(match, team);
        if (team.players.Count != available)
            Add(match, $"{team.homeAway} has {team.players.Count} men on the pitch and {available} available");
        bool placed =
            match.engineState is engineStates.MATCH_FIRST_STATE or engineStates.KICK_OFF or engineStates.KICK_OFF_DECISION
            || (match.engineState == engineStates.KICK_OFF_PREPARE && match.halfStart);
        foreach (var player in team.players.Values)
        {
            if (!IsFinite(player.getPosition(match.nextStateTime - match.time)))
                Add(match, $"{team.homeAway} {player.playerNum} is nowhere");
            if (!placed && LongestStep(match, player) is > LongestJump and var jump)
                Add(match, string.Create(CultureInfo.InvariantCulture, $"{team.homeAway} {player.playerNum} jumps {jump:0.0} m"));
            if (!placed && v3d.getLengthXY(player.getVelocity(0f)) is > FastestMan and var speed)
                Add(match, string.Create(CultureInfo.InvariantCulture, $"{team.homeAway} {player.playerNum} runs {speed:0.0} m/s"));
        }
    }

    /// <summary>
    /// How many men more than usual a side may have: a man who has to go is still there in the state that shows it, and a substitute
    /// already is beside the man he comes on for.
    /// </summary>
    private static int CountComingAndGoing(cMatch match, cTeam team)
    {
        if (match.engineStateInfo is not { } info || info.team != team.homeAway)
            return 0;
        return match.engineState switch
        {
            engineStates.RED_CARD or engineStates.SECOND_YELLOW_CARD or engineStates.SENDING_OFF or engineStates.INJURY_WITHDRAWAL => 1,
            engineStates.SUB_START => info.playersOn!.Count,
            _ => 0,
        };
    }

    /// <summary>The widest gap between two stretches of a man's movement in this state.</summary>
    private static float LongestStep(cMatch match, cPlayer player)
    {
        var sections = player.newRun.sections;
        float longest = 0f;
        for (int i = sections.Count - 1; i > 0 && sections[i].t >= match.time; i--)
        {
            if (sections[i].t >= match.nextStateTime)
                continue;
            v3d before = sections[i - 1].PositionAfter(sections[i].t - sections[i - 1].t);
            longest = MathF.Max(longest, v3d.distXY(before, sections[i].pos));
        }
        return longest;
    }

    private void CheckKickOff(cMatch match)
    {
        float radius = match.seSetup.dimensions.penwall - 0.1f;
        foreach (var team in match.teams)
        {
            foreach (var player in team.players.Values)
            {
                v3d pos = player.getPosition(0f);
                if (pos.vx * team.goalDirection > 0.01f)
                    Add(match, $"{team.homeAway} {player.playerNum} stands in the opponents' half");
                if (v3d.getLengthXY(pos) < radius && !player.isPOB())
                    Add(match, $"{team.homeAway} {player.playerNum} stands inside the circle");
            }
        }
    }

    private static bool IsFinite(v3d pos) => float.IsFinite(pos.vx) && float.IsFinite(pos.vy) && float.IsFinite(pos.vz);
}
