namespace Zor.Core;

/// <summary>A date as the whole days since the career began, small enough for the save.</summary>
public sealed class GameDaysElapsedShort
{
    public ushort gameDaysElapsed;

    public GameDaysElapsedShort() { }

    public GameDaysElapsedShort(DateTime theDate) => gameDaysElapsed = GetDaysElapsed(theDate);

    /// <summary>Wraps at 65,536 days, and for a date before the career.</summary>
    public static ushort GetDaysElapsed(DateTime theDate)
    {
        var start = Career.Current.StartDate;
        Debug.Assert(theDate >= start, "Cannot be less than game start date");
        return unchecked((ushort)(theDate - start).Days);
    }

    public int DaysBetween(DateTime theDate) => GetDaysElapsed(theDate) - gameDaysElapsed;

    public static TimeSpan operator -(GameDaysElapsedShort a, GameDaysElapsedShort b) =>
        TimeSpan.FromDays(a.gameDaysElapsed - b.gameDaysElapsed);
}
