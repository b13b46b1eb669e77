namespace ME;

/// <summary>
/// A snapshot of the match by which players decide what to do without the ball. It is taken twice a second, so it can be a little out of
/// date.
/// </summary>
public sealed class cMatchGatheredData
{
    /// <summary>For how many seconds a snapshot is used.</summary>
    public const float DATA_MINIMUM_INTERVAL = 0.5f;

    private const float Empty = -1f;

    /// <summary>The match time of the snapshot.</summary>
    public float time = Empty;
    public v3d ballStartPos;
    public v3d ballIntervalPos;

    /// <summary>Indexed by <see cref="TeamID"/>.</summary>
    private readonly cMatchGatheredTeamData[] teams = [new(), new()];

    public cMatchGatheredTeamData GetTeamData(cTeam team) => teams[team.index];

    public ref readonly cMatchGatheredPlayerData Of(cPlayer player) => ref teams[player.team.index].playerData[player.quickTeamPos];

    /// <summary>How far two men will be from each other at the end of the state.</summary>
    public float Distance(cPlayer a, cPlayer b) => v3d.dist(Of(a).stateEndPos, Of(b).stateEndPos);

    public bool Serves(float matchTime) => time != Empty && matchTime >= time && matchTime - time < DATA_MINIMUM_INTERVAL;

    public void PopulateMatchData(cMatch match, float matchTime)
    {
        time = matchTime;
        float interval = matchTime - match.time;
        ballStartPos = match.ball.startPosition;
        ballIntervalPos = interval == 0f ? ballStartPos : match.ball.getPosition(interval);
        foreach (var team in match.teams)
            teams[team.index].Populate(team, interval);
    }

    public void copyFrom(cMatchGatheredData other)
    {
        time = other.time;
        ballStartPos = other.ballStartPos;
        ballIntervalPos = other.ballIntervalPos;
        for (int i = 0; i < teams.Length; i++)
            teams[i].copyFrom(other.teams[i]);
    }
}
