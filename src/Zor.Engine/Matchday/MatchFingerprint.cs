namespace ME;

/// <summary>One number for a whole match: every state's time, code, team, player and generator, and where ball and men are at its end.</summary>
public sealed class MatchFingerprint
{
    private const ulong Prime = 1099511628211;

    private ulong hash = 14695981039346656037;

    public void Add(cMatch match)
    {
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
    }

    public override string ToString() => hash.ToString("x16");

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
