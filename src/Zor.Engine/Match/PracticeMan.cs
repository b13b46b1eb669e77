namespace ME;

/// <summary>The man on the practice pitch, who only goes where he is sent.</summary>
public sealed class PracticeMan(cMatch match) : cPerson(match)
{
    /// <summary>When he was last sent somewhere; his turning counts from then.</summary>
    private float sentAt;

    /// <summary>When he gets there.</summary>
    public float Arrival { get; private set; }

    /// <summary>Sends him to a point at a top speed.</summary>
    public void SendTo(v3d target, float topSpeed, float time)
    {
        Begin(time);
        Arrival = time + moveToAndRotate(target, topSpeed, 0f);
        newRun.standStill(1f);
    }

    /// <summary>Sends him to a point where he is to be after some seconds.</summary>
    public void SendToBeThere(v3d target, float seconds, float time)
    {
        Begin(time);
        Arrival = time + moveToTimeAndRotate(target, seconds);
        newRun.standStill(1f);
    }

    public float HeadingAt(float time) => rot.angle(MathF.Max(0f, time - sentAt));

    private void Begin(float time)
    {
        float heading = HeadingAt(time);
        match.simTime = time;
        syncToState();
        rot.constRot(heading, 0f, 0f);
        sentAt = time;
    }
}
