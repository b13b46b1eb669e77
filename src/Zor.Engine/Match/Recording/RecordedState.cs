/*
 * Holds the men, officials and ball flights of one stretch of play, built from a live match by Of
 * or from bytes by Read. ToBytes and Read must go through the same fields in the same order, since
 * the stream has no field marks and a mismatch shifts all that follows. BallAt answers from these
 * lists alone, without the match.
 */
namespace ME;

/// <summary>One state of a match as a recording keeps it: who was where, and what the ball did.</summary>
public sealed class RecordedState
{
    private const int Officials = 3;

    /// <summary>
    /// Vacant places stay in the list with number 0, so that its length is fixed and an index tells
    /// the side when read back.
    /// </summary>
    private readonly List<RecordedMan> men = [];
    private readonly List<RecordedLine> officials = [];
    private readonly List<RecordedFlight> flights = [];
    private cPlayerID? owner;

    private RecordedState() { }

    public RecordedHeader Header { get; private init; }

    /// <summary>The players on the pitch, in the order of their places, home and away by turns.</summary>
    public IEnumerable<RecordedMan> Men => men.Where(man => man.Number > 0);

    /// <summary>The referee and both linesmen.</summary>
    public IReadOnlyList<RecordedLine> Referees => officials;

    /// <summary>Records a state, or the part of it between two match times.</summary>
    public static RecordedState Of(cMatch match, cState state, float from, float to)
    {
        var record = new RecordedState
        {
            Header = RecordedHeader.Of(state, from, to),
            owner = match.ball.getPlayerAbs(from) is cPlayer player ? new cPlayerID(player.playerNum, player.team.homeAway) : null,
        };
        // Place 1 of both sides comes first, then place 2, and so on. The side is not written:
        // Read gives even indexes to the home side, so match.teams must have it first.
        for (int place = 1; place <= cTeam.numStarting; place++)
            foreach (var team in match.teams)
                record.men.Add(RecordedMan.Of(team, place, state, from, to));
        foreach (var official in (cOfficial[])[match.referee, .. match.linesmen])
            record.officials.Add(RecordedLine.Of(official, official.rot, from, to));
        record.flights.AddRange(RecordedFlight.Of(match.ball, from, to));
        return record;
    }

    /// <summary>
    /// If the owner is among the men, the ball is where he is and the flights are ignored.
    /// Otherwise the last flight begun by then counts: with starts at 10 and 12, time 11 uses the
    /// first, and so does time 9.
    /// </summary>
    public v3d BallAt(float time) =>
        Men.FirstOrDefault(man => owner is { } has && man.Side == has.team && man.Number == has.playerNum) is { } carrier
            ? carrier.Line.PositionAt(time)
        : flights.Count == 0 ? default
        : (flights.FindLast(flight => flight.Start <= time) ?? flights[0]).PositionAt(time);

    public byte[] ToBytes()
    {
        var stream = new StateWriter();
        Header.Write(stream);
        men.ForEach(man => man.Write(stream));
        officials.ForEach(line => line.Write(stream));
        // Number 0 stands for no owner, and then no team byte follows; Read decides by the same
        // number.
        stream.Byte(owner?.playerNum ?? 0);
        if (owner is { } has)
            stream.Team(has.team);
        stream.Word(flights.Count);
        flights.ForEach(flight => flight.Write(stream));
        return stream.ToArray();
    }

    public static RecordedState Read(byte[] packet)
    {
        var stream = new StateReader(packet);
        var record = new RecordedState { Header = RecordedHeader.Read(stream) };
        for (int i = 0; i < 2 * cTeam.numStarting; i++)
            record.men.Add(RecordedMan.Read(stream, i % 2 == 0 ? TeamID.HOME : TeamID.AWAY));
        for (int i = 0; i < Officials; i++)
            record.officials.Add(RecordedLine.Read(stream));
        if (stream.unsquishByte() is > 0 and var number)
            record.owner = new cPlayerID(number, stream.unsquishHomeAway());
        int count = stream.unsquish();
        for (int i = 0; i < count; i++)
            record.flights.Add(RecordedFlight.Read(stream));
        return record;
    }
}
