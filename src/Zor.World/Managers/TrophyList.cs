namespace Zor.World;

/// <summary>The trophies of a team.</summary>
public sealed class TrophyList
{
    public List<Trophy> Trophies { get; set; } = [];
}
