namespace Zor.World;

public partial class Game
{
    /// <summary>What would stand in the inbox, with the day on which it was written.</summary>
    public List<(DateTime Date, string Text)> NotedMessages { get; } = [];
}
