namespace Zor.World;

/// <summary>The inbox, as far as the world's rules write to it. Every area has its own file of messages.</summary>
[Pending("The inbox: messages are only noted, and nobody reads them.")]
public static partial class MessageManager
{
    private static void Note(string message) => Game.GetInstance().NotedMessages.Add((Game.GetInstance().CurrentDate, message));
}
