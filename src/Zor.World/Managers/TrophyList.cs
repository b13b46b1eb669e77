namespace Zor.World;

/// <summary>The trophies of a team.</summary>
public sealed class TrophyList
{
    public TrophyList()
    {
    }

    public TrophyList(Trophy trophy) => Trophies.Add(trophy);

    public List<Trophy> Trophies { get; set; } = [];
}
