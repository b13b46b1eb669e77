namespace Zor.Tools;

/// <summary>What a line of the journal is about.</summary>
public enum KillLine
{
    Found,
    Begun,
    Stored,
    Fault,
}
