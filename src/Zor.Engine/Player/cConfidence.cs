namespace ME;

/// <summary>How sure of himself a player is: it jumps with what he does and fades back.</summary>
public sealed class cConfidence
{
    private readonly cPlayer player;

    public cConfidence(cPlayer player)
    {
        this.player = player;
        matchList = new(player.match.sim);
        matchList.Add(new(player.match.simTime, 0f, 1));
    }

    public cMatchList<cConfidenceSection> matchList { get; }

    /// <summary>The level at a time from now. A leader comes down more slowly from a high and recovers sooner from a low.</summary>
    public float get(float time)
    {
        var now = matchList.getSection(time);
        float leadership = player.attributes.leadership.value;
        float fade = cConfidenceConstants.halfLife + (now.level > cConfidenceConstants.baseLevel ? 5f : -5f) * leadership;
        return cConfidenceConstants.baseLevel + now.level * now.sign * Trig.PowE(-(player.match.simTime + time - now.t) / fade);
    }

    public void set(float deltaLevel)
    {
        float deviation = Math.Clamp(get(0f) - cConfidenceConstants.baseLevel + deltaLevel, -0.5f, 1.5f);
        matchList.chopEnd(0f);
        matchList.Add(new(player.match.simTime, MathF.Abs(deviation), deviation < 0f ? -1 : 1));
    }
}
