namespace Zor.World;

/// <summary>Tells the user something at a later time.</summary>
public interface INotifier
{
    /// <summary>Takes the place of an earlier one of its type.</summary>
    void Schedule(int type, TimeSpan delay, string title, string body);

    void Cancel(int type);
}
