namespace Zor.World;

/// <summary>By how much each player has improved in one session.</summary>
public sealed class TrainingPlayerChanges
{
    public DateTime TrainingDate { get; set; }

    public OrderedDictionary<int, float> PlayerChanges { get; set; } = [];
}
