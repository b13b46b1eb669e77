namespace ME;

/// <summary>A player's part of <see cref="cStateLines"/>: his lines over the match from the state's start on.</summary>
public sealed class cPlayerLines
{
    public SectionList<cRunSection> newRun = new();
    public float newRunStop;
    public SectionList<cIndySection> indyList = new();
    public SectionList<cFormSection> form = new();
    public SectionList<cConfidenceSection> confidence = new();
    public readonly List<cPlayerAnimation> animations = [];
}
