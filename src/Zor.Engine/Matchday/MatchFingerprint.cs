namespace ME;

/// <summary>One number for a whole match: every state's time, code, team, player and generator, and where ball and men are at its end.</summary>
public sealed class MatchFingerprint
{
    private const ulong Start = 14695981039346656037;
    private const ulong Prime = 1099511628211;

    private readonly List<ulong> states = [];
    private ulong hash;

    public void Add(cMatch match)
    {
        hash = Start;
        Add(match.time);
        Add(match.engineState);
        Add((int)match.teamInPlay);
        Add(match.playerOnBall);
        Add(match.soccerEngine.rand.getSeed());
        float end = match.nextStateTime - match.time;
        Add(match.ball.getPosition(end));
        foreach (var team in match.teams)
        {
            foreach (var player in team.players.Values)
                Add(player.getPosition(end));
        }
        // They have not decided yet where they go from here.
        foreach (var official in match.officials)
            Add(official.getPosition(0f));
        states.Add(hash);
    }

    /// <summary>Forgets all but the first states.</summary>
    public void RollBack(int count) => states.RemoveRange(count, states.Count - count);

    public override string ToString()
    {
        ulong all = Start;
        foreach (ulong state in states)
            all = (all ^ state) * Prime;
        return all.ToString("x16");
    }

    private void Add(v3d pos)
    {
        Add(pos.vx);
        Add(pos.vy);
        Add(pos.vz);
    }

    private void Add(float value) => Add(BitConverter.SingleToInt32Bits(value));

    private void Add(int value)
    {
        for (int shift = 0; shift < 32; shift += 8)
            hash = (hash ^ (byte)(value >> shift)) * Prime;
    }
}
