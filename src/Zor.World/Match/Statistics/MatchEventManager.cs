using ME;

namespace Zor.World;

/// <summary>
/// Records the events of a match played by the match engine and counts them for every player. It reads each state when it is shown, because
/// states calculated ahead can still change, and because the statistics must not reveal what the user has not seen.
/// </summary>
public sealed partial class MatchEventManager
{
    private readonly cMatch match;
    private readonly List<MatchEvent> eventsInMatch = [];
    private readonly TeamEventData[] data;
    private readonly Dictionary<MatchEventType, ThirdData>[] thirdData =
    [
        [],
        [],
    ];
    private readonly ThirdData[] posThirdData = [new(), new()];
    private cState previous;
    private DribbleEvent? dribble;

    /// <summary>The last tackle, while it is not known yet who gets the ball.</summary>
    private TackleEvent? tackle;

    /// <summary>The time since which the present player has had the ball.</summary>
    private float onBallSince;

    public MatchEventManager(cMatch match)
    {
        this.match = match;
        previous = match.Shown;
        data = [new TeamEventData(match.fixtureInfo.home), new TeamEventData(match.fixtureInfo.away)];
    }

    /// <summary>The events in the order in which they were shown.</summary>
    public IReadOnlyList<MatchEvent> AllEvents => eventsInMatch;

    /// <summary>Whether places, distances and sprints are kept, too.</summary>
    public bool KeepsPlaces { get; init; } = true;

    public PlayerPositionRecorder PlayerPositions { get; } = new();

    public BallPositionRecorder BallPositions { get; } = new();

    public TeamEventData GetEventData(TeamID team) => data[Index(team)];

    /// <summary>Records the events of a state. The match view calls this once for every state that it shows, in their order.</summary>
    public void ProcessStatChanges(cState state)
    {
        var moment = new ShownState(match, state, previous);
        previous = state;
        if (MemoryOptions.GetMemoryOptionEnabled(MemoryOption.Type.DISABLE_STATS))
            return;
        foreach (var side in data)
            side.AddPlayers(moment);
        if (KeepsPlaces)
        {
            PlayerPositions.AddPositionsFromCurrentState(moment, this);
            BallPositions.AddBallPosition(moment);
        }
        try
        {
            RecordEvents(moment);
        }
        catch (Exception fault)
        {
            // An error in the statistics must not stop the match.
            Debug.LogException(fault);
        }
    }

    /// <summary>Keeps the statistics at the end of the match, so that they can be added to those of the season.</summary>
    public void OnMatchFinish() => GlobalStats.Instance.OnMatchEnd(this);

    private static int Index(TeamID team) => team == TeamID.HOME ? 0 : 1;

    private void AddNewEvent(MatchEvent toAdd)
    {
        eventsInMatch.Add(toAdd);
        AddEventStats(toAdd);
    }

    private void AddEventStats(MatchEvent toAdd)
    {
        posThirdData[Index(toAdd.Team)].AddPosition(toAdd.GetCorrectPosition(toAdd.BallPosition));
        if (toAdd.ThirdsSide is { } side)
            AddThirdData(side, toAdd);
        GetEventData(toAdd.Team).ParseEventData(toAdd, GetEventData(cSoccerEngine.otherTeam(toAdd.Team)));
    }

    private void AddThirdData(TeamID team, MatchEvent toAdd)
    {
        var kinds = thirdData[Index(team)];
        if (!kinds.TryGetValue(toAdd.EventType, out var thirds))
            kinds[toAdd.EventType] = thirds = new ThirdData();
        thirds.AddPosition(toAdd.GetCorrectPosition(toAdd.BallPosition));
    }
}
