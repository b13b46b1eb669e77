namespace Zor.Core;

/// <summary>The kinds of log entry. Their names appear in error reports.</summary>
public enum LogType
{
    Error = 0,
    Assert = 1,
    Warning = 2,
    Log = 3,
    Exception = 4,
}
