namespace ME;

/// <summary>What a state hands on beside its code. Later states write into the one that they were given.</summary>
public sealed class StateInfo
{
    public string? type { get; set; }

    public int? phase { get; set; }

    public TeamID? team { get; set; }

    public int? playerNum { get; set; }
}
