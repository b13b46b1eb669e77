namespace Zor.World;

/// <summary>A step of the calendar that has failed. The other steps of the hour were done.</summary>
public sealed class CalendarFault(DateTime date, string step, Exception cause)
    : Exception(string.Create(CultureInfo.InvariantCulture, $"{date:yyyy-MM-dd HH:mm}, {step}: {cause.Message}"), cause)
{
    public DateTime Date { get; } = date;

    public string Step { get; } = step;
}
