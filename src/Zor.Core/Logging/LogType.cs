namespace Zor.Core;

/// <summary>The kinds of log entry; their names stand in the extract that goes with a report.</summary>
public enum LogType
{
    Error = 0,
    Assert = 1,
    Warning = 2,
    Log = 3,
    Exception = 4,
}
