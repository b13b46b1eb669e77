namespace ME;

/// <summary>What has happened to one man of a squad during the match; a time of -1 means never.</summary>
public sealed class cSquadPlayer
{
    public float sentOffTime = -1f;
    public float offInjuredTime = -1f;
    public float subbedOnTime = -1f;
    public float subbedOffTime = -1f;
    public readonly List<float> ycTimes = [];
    public readonly List<cInjuryData> injuries = [];
}
