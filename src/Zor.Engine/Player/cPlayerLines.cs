namespace ME;

/// <summary>A player's part of <see cref="cStateLines"/>: his lines over the match from the state's start on.</summary>
public sealed class cPlayerLines
{
    public readonly SectionList<cRunSection> newRun = new();
    public float newRunStop;
    public readonly SectionList<cIndySection> indyList = new();
    public readonly SectionList<cFormSection> form = new();
    public readonly SectionList<cConfidenceSection> confidence = new();
    public readonly List<cPlayerAnimation> animations = [];
}
