namespace Zor.World;

/// <summary>How much a line of the commentary matters, the weightiest first.</summary>
public enum CommentaryRank
{
    /// <summary>What a match is remembered for: goals, cards, shots, saves, and who goes off.</summary>
    Event,

    /// <summary>The ball is dead, or about to be played again.</summary>
    Stoppage,

    /// <summary>The ball goes from one man to the next, or is put back into play; nobody misses such a line.</summary>
    Play,
}
