namespace ME;

/// <summary>A period as it was played: match times of kick-off and whistle, the clock at the whistle, who kicked off and which way home played.</summary>
public sealed record PeriodReport(float start, TeamID kickOff, int homeDirection)
{
    public float end { get; set; }

    public float clockEnd { get; set; }
}
