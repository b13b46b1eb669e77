namespace Zor.World;

/// <summary>Sends the user reminders at a later time, also when the game is closed.</summary>
public interface INotifier
{
    /// <summary>Plans a reminder, which replaces an earlier one of its type.</summary>
    void Schedule(int type, TimeSpan delay, string title, string body);

    void Cancel(int type);
}
