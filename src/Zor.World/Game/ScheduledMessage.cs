namespace Zor.World;

/// <summary>A message for a later day.</summary>
public sealed class ScheduledMessage
{
    public ScheduledMessage() { }

    public ScheduledMessage(object[] typeAndParams, DateTime date)
    {
        this.typeAndParams = [.. typeAndParams];
        this.date = date;
    }

    /// <summary>The kind of message first, then the values that it mentions.</summary>
    public List<object> typeAndParams { get; set; } = [];

    public DateTime date { get; set; }
}
