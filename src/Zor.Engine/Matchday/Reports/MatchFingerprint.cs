namespace ME;

/// <summary>
/// One number for a whole match, made from every state's time, code, team, player and random seed, and from where ball and men are at its
/// end.
/// </summary>
public sealed class MatchFingerprint
{
    private const ulong Start = 14695981039346656037;
    private const ulong Prime = 1099511628211;

    private readonly List<ulong> states = [];

    public void Add(cMatch match)
    {
        ulong hash = Add(Start, match.time);
        hash = Add(hash, match.engineState);
        hash = Add(hash, (int)match.teamInPlay);
        hash = Add(hash, match.playerOnBall);
        hash = Add(hash, match.soccerEngine.rand.getSeed());
        float end = match.nextStateTime - match.time;
        hash = Add(hash, match.ball.getPosition(end));
        foreach (var team in match.teams)
        {
            foreach (var player in team.players.Values)
                hash = Add(hash, player.getPosition(end));
        }
        // Officials decide later where they go next, so only their positions at the start of the state count.
        foreach (var official in match.officials)
            hash = Add(hash, official.getPosition(0f));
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

    private static ulong Add(ulong hash, v3d pos) => Add(Add(Add(hash, pos.vx), pos.vy), pos.vz);

    private static ulong Add(ulong hash, float value) => Add(hash, BitConverter.SingleToInt32Bits(value));

    private static ulong Add(ulong hash, int value)
    {
        for (int shift = 0; shift < 32; shift += 8)
            hash = (hash ^ (byte)(value >> shift)) * Prime;
        return hash;
    }
}
