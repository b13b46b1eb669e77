namespace Zor.World;

/// <summary>The inbox of the user's club.</summary>
[Pending("The inbox: nothing arrives, so there is no newest message.")]
public static class Messages
{
    public static Message? GetNewestMessage() => null;

    public static Message? Add(int msgType, object[] arguments) => null;

    public static void CleanupInbox()
    {
    }

    public static void DeleteAllMessages()
    {
    }

    /// <summary>The user's unread message of a template, if there is one.</summary>
    public static Message? FindUnread(int template) => null;
}
