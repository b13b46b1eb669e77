namespace Zor.World;

/// <summary>How often something has happened to a squad, and when it last did.</summary>
public sealed class SquadActivityItem
{
    /// <summary>A short date in the language of that day; empty when it has never happened.</summary>
    public string LastDate { get; private set; } = "";

    public int Count { get; private set; }

    public void Initialise() => Update("", 0);

    public void Update(string lastDate, int count) => (LastDate, Count) = (lastDate, count);
}
