namespace Zor.Tools;

/// <summary>The kinds of line in a <see cref="KillJournal"/>.</summary>
public enum KillLine
{
    Found,
    Begun,
    Stored,
    Fault,
}
