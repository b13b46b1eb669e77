namespace Zor.World;

/// <summary>The legs of one round.</summary>
public sealed class TurnListWrapper
{
    public List<Turn> turnList { get; set; } = [];
}
