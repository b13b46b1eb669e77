using ME;
using static Zor.World.StatsPositionConverter;

namespace Zor.World;

/// <summary>A run with the ball. It counts as a dribble when the player gets past an opponent or loses the ball to his tackle.</summary>
public sealed class DribbleEvent : MatchEvent
{
    /// <summary>Shorter runs, in metres, don't count as dribbles.</summary>
    public const float minDribbleDistance = 10f;

    /// <summary>How close an opponent must be when the player passes him. Others were not dribbled past.</summary>
    private const float Reach = 4f;

    /// <summary>Which opponents, by their numbers, are between the player and the goal that he attacks.</summary>
    private readonly bool[] ahead = new bool[cTactics.SQUAD_SIZE + 1];

    private uint dribbleFinishPosition;

    public DribbleEvent(ShownState moment)
        : base(MatchEventType.Dribble, moment)
    {
        BallPosition = moment.BallAt(Time);
        Follow(moment);
    }

    public v3d DribbleStartPosition => BallPosition;

    public v3d DribbleEndPosition => UnconvertPosition(dribbleFinishPosition);

    public float dribbleFinishTime { get; private set; }

    /// <summary>The number of the opponent who took the ball, or -1.</summary>
    public int intercepter { get; private set; } = -1;

    public bool Intercepted => intercepter != -1;

    public bool HasPassedOpponent { get; private set; }

    public float Distance => v3d.dist(DribbleStartPosition, DribbleEndPosition);

    public override TeamID? ThirdsSide => null;

    /// <summary>Checks in every state of the run which opponents the player has passed.</summary>
    public void Follow(ShownState moment)
    {
        v3d ball = moment.BallAt(moment.State.time);
        int direction = moment.GoalDirection(Team);
        foreach (var man in moment.MenOf(cSoccerEngine.otherTeam(Team)))
        {
            v3d place = man.personState.run.position(0f);
            bool wasAhead = ahead[man.playerNum];
            ahead[man.playerNum] = (place.vx - ball.vx) * direction > 0f;
            if (wasAhead && !ahead[man.playerNum] && v3d.distXY(place, ball) <= Reach)
                HasPassedOpponent = true;
        }
    }

    /// <returns>Whether the run counts as a dribble.</returns>
    public bool OnDribbleFinish(v3d finishingPosition, float finishingTime)
    {
        dribbleFinishPosition = ConvertPosition(finishingPosition);
        dribbleFinishTime = finishingTime;
        return Distance >= minDribbleDistance && (HasPassedOpponent || Intercepted);
    }

    public void SetDribbleIntercepted(int intercepter) => this.intercepter = intercepter;
}
