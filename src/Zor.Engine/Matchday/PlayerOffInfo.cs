namespace ME;

/// <summary>A player who is injured or sent off: his index in the line-up and the match minute.</summary>
public sealed class PlayerOffInfo
{
    public int plyoff;
    public int time;
}
