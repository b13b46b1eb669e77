namespace ME;

/// <summary>A dribbler at a moment, in his attacking frame.</summary>
public readonly record struct DribblerInfo
{
    public DribblerInfo(cPlayer dribbler, eDribbleIntent intent, int goalDirection, float interval)
    {
        this.intent = intent;
        pos = v3d.pitchPos(goalDirection, dribbler.getPosition(interval));
        vel = v3d.pitchPos(goalDirection, dribbler.getVelocity(interval));
    }

    public eDribbleIntent intent { get; }

    public v3d pos { get; }

    public v3d vel { get; }
}
