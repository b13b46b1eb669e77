namespace ME;

/// <summary>A man of a recorded state. The number 0 stands for a place that nobody holds any more.</summary>
public sealed record RecordedMan(TeamID Side, int Number, float Freshness, RecordedLine Line)
{
    internal static RecordedMan Of(cTeam team, int place, cState state, float from, float to)
    {
        var kept = state.teams[team.index];
        for (int i = 0; i < kept.playerCount; i++)
            if (kept.players[i] is var man && man.teamPos == place)
                return new(
                    team.homeAway,
                    man.playerNum,
                    man.freshness,
                    RecordedLine.Of(team.playerCache[man.playerNum], Rest(man.personState.rot, from - state.time), from, to)
                );
        return new(team.homeAway, 0, 0f, RecordedLine.None);
    }

    /// <summary>What is left of a turn some seconds after it began.</summary>
    private static cRot Rest(cRot turn, float since)
    {
        if (since == 0f)
            return turn;
        var rest = new cRot();
        rest.copyFrom(turn);
        if (!rest.chopStart(since))
            rest.constRot(turn.angle(since), turn.stop > 0f ? 0f : turn.angvel(since), 0f);
        return rest;
    }

    internal void Write(StateWriter stream)
    {
        stream.Byte(Number);
        stream.Half(Freshness);
        Line.Write(stream);
    }

    internal static RecordedMan Read(StateReader stream, TeamID side) =>
        new(side, stream.unsquishByte(), stream.unsquishHalf(), RecordedLine.Read(stream));
}
