namespace Zor.World;

/// <summary>Something that a player did in a minute of a match.</summary>
public class GameEvent
{
    public int playerid { get; set; }

    public int time { get; set; }
}
