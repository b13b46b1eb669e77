using ME;

namespace Zor.World;

/// <summary>
/// Remembers what happened in a match that the engine plays, and counts it for every player. It learns of each state when it is shown:
/// what is made ahead of that can still be made anew, and nobody is to read in the figures what he has not seen.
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

    /// <summary>The one of which it is not known yet who gets the ball.</summary>
    private TackleEvent? tackle;

    /// <summary>Since when the man who has the ball has had it.</summary>
    private float onBallSince;

    public MatchEventManager(cMatch match)
    {
        this.match = match;
        previous = match.Shown;
        data = [new TeamEventData(match.fixtureInfo.home), new TeamEventData(match.fixtureInfo.away)];
    }

    /// <summary>In the order in which they were seen.</summary>
    public IReadOnlyList<MatchEvent> AllEvents => eventsInMatch;

    public PlayerPositionRecorder PlayerPositions { get; } = new();

    public BallPositionRecorder BallPositions { get; } = new();

    public TeamEventData GetEventData(TeamID team) => data[Index(team)];

    /// <summary>Takes in a state that is being shown. Whoever shows the match calls it once for each, in their order.</summary>
    public void ProcessStatChanges(cState state)
    {
        var moment = new ShownState(match, state, previous);
        previous = state;
        if (MemoryOptions.GetMemoryOptionEnabled(MemoryOption.Type.DISABLE_STATS))
            return;
        foreach (var side in data)
            side.AddPlayers(moment);
        PlayerPositions.AddPositionsFromCurrentState(moment, this);
        BallPositions.AddBallPosition(moment);
        try
        {
            RecordEvents(moment);
        }
        catch (Exception fault)
        {
            // A gap in the figures is no reason to break off a match.
            Debug.LogException(fault);
        }
    }

    /// <summary>Hands the figures on to the season's, at the end of the match.</summary>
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
