using ME;

namespace Zor.World;

/// <summary>A foul, with the card that the referee gives for it. The event belongs to the player who was fouled.</summary>
public sealed class IncidentEvent : MatchEvent
{
    private static readonly int[] penaltyStates = [engineStates.PENALTY, engineStates.PENALTY_PREPARE, engineStates.PRE_PENALTIES];

    /// <param name="info">The data on which the referee decides.</param>
    /// <param name="challenge">The challenge itself, which only the previous state still holds.</param>
    public IncidentEvent(ShownState moment, StateInfo info, cFoul? challenge)
        : base(MatchEventType.Incident, moment)
    {
        GetPlayerInWrong = info.playerNum ?? challenge?.tackler.playerNum ?? 0;
        PlayerOnBall = info.fouledNum ?? challenge?.tackledPlayer.playerNum ?? moment.State.playerOnBall;
        BallPosition = info.foulPos ?? moment.BallAt(Time);
        WasPenaltyWon = IsPenalty(moment.State.engineState) || IsPenalty(info.kickState ?? moment.State.nextEngineState);
        MyIncidentType =
            info.type != "card"
                ? IncidentType.None
                : info.cardState switch
                {
                    engineStates.YELLOW_CARD => IncidentType.YellowCard,
                    engineStates.RED_CARD => IncidentType.RedCard,
                    engineStates.SECOND_YELLOW_CARD => IncidentType.SecondYellowCard,
                    engineStates.NO_CARD => IncidentType.Warning,
                    _ => IncidentType.None,
                };
    }

    /// <summary>The number of the player who committed the foul.</summary>
    public int GetPlayerInWrong { get; }

    public TeamID GetTeamOfCausingPlayer => cSoccerEngine.otherTeam(Team);

    public IncidentType MyIncidentType { get; }

    public bool WasPenaltyWon { get; }

    public static bool IsPenalty(int engineState) => penaltyStates.Contains(engineState);
}
