using ME;

namespace Zor.World;

/// <summary>Something of a match that its statistics remember. Men go by their numbers in the match.</summary>
public abstract class MatchEvent
{
    private readonly int goalDirection;
    private readonly (TeamID Side, int Number, uint Place)[] men;
    private uint ballPosition;

    /// <param name="asPlayed">For a ball on its way, which is told when it has arrived: its picture is of the moment in which it was played.</param>
    protected MatchEvent(MatchEventType type, ShownState moment, bool asPlayed = false)
    {
        EventType = type;
        Time = moment.State.time;
        Team = moment.State.teamInPlay;
        PlayerOnBall = moment.State.playerOnBall;
        goalDirection = moment.GoalDirection(TeamID.HOME);
        var pictured = asPlayed ? moment.Previous : moment.State;
        men = new (TeamID, int, uint)[pictured.teams.Sum(team => team.playerCount)];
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

    /// <summary>The side that it is credited to.</summary>
    public TeamID Team { get; protected init; }

    /// <summary>The man that it is about.</summary>
    public int PlayerOnBall { get; protected init; }

    /// <summary>Where it happened.</summary>
    public v3d BallPosition
    {
        get => StatsPositionConverter.UnconvertPosition(ballPosition);
        protected init => ballPosition = StatsPositionConverter.ConvertPosition(value);
    }

    /// <summary>Where everybody was just then, the home side defending the negative end.</summary>
    public IEnumerable<(TeamID Side, int Number, v3d Place)> Men =>
        men.Select(man => (man.Side, man.Number, StatsPositionConverter.UnconvertPosition(man.Place)));

    /// <summary>The side in whose share of the pitch's thirds it counts, if in any.</summary>
    public virtual TeamID? ThirdsSide => Team;

    /// <summary>A place of the event as it is when the home side always defends the negative end, whichever half it is.</summary>
    public v3d GetCorrectPosition(v3d toCheck) => v3d.pitchPos(goalDirection, toCheck);
}
