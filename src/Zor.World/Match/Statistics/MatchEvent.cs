using ME;

namespace Zor.World;

/// <summary>An event of a match that its statistics record. Players are identified by their numbers in the match.</summary>
public abstract class MatchEvent
{
    private readonly int goalDirection;
    private readonly (TeamID Side, int Number, uint Place)[] men;
    private uint ballPosition;

    /// <param name="asPlayed">
    /// For passes and shots, which are recorded when the ball arrives. The stored positions are those at the moment of the kick.
    /// </param>
    protected MatchEvent(MatchEventType type, ShownState moment, bool asPlayed = false)
    {
        EventType = type;
        Time = moment.State.time;
        Team = moment.State.teamInPlay;
        PlayerOnBall = moment.State.playerOnBall;
        goalDirection = moment.GoalDirection(TeamID.HOME);
        var pictured = asPlayed ? moment.Previous : moment.State;
        men = new (TeamID, int, uint)[pictured.teams[0].playerCount + pictured.teams[1].playerCount];
        int count = 0;
        foreach (var side in KEY.teams)
        foreach (var man in pictured.teams[(int)side].Men)
            men[count++] = (
                side,
                man.playerNum,
                StatsPositionConverter.ConvertPosition(GetCorrectPosition(man.personState.run.position(0f)))
            );
    }

    public MatchEventType EventType { get; }

    /// <summary>The match time in seconds.</summary>
    public float Time { get; protected init; }

    /// <summary>The side to which the event belongs.</summary>
    public TeamID Team { get; protected init; }

    /// <summary>The number of the player to whom the event belongs.</summary>
    public int PlayerOnBall { get; protected init; }

    /// <summary>The place of the event.</summary>
    public v3d BallPosition
    {
        get => StatsPositionConverter.UnconvertPosition(ballPosition);
        protected init => ballPosition = StatsPositionConverter.ConvertPosition(value);
    }

    /// <summary>The places of all players at that moment, turned so that the home side defends the negative end.</summary>
    public IEnumerable<(TeamID Side, int Number, v3d Place)> Men =>
        men.Select(man => (man.Side, man.Number, StatsPositionConverter.UnconvertPosition(man.Place)));

    /// <summary>The side for which the event counts in the statistics by thirds of the pitch; null for none.</summary>
    public virtual TeamID? ThirdsSide => Team;

    /// <summary>Turns a place so that the home side defends the negative end in both halves.</summary>
    public v3d GetCorrectPosition(v3d toCheck) => v3d.pitchPos(goalDirection, toCheck);
}
