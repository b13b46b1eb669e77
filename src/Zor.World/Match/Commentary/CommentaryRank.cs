namespace Zor.World;

/// <summary>How much a line of the commentary matters, the weightiest first.</summary>
public enum CommentaryRank
{
    /// <summary>Goals, cards, shots, saves and substitutions.</summary>
    Event,

    /// <summary>The ball is dead, or about to be played again.</summary>
    Stoppage,

    /// <summary>Passes, runs and restarts. These lines can be skipped.</summary>
    Play,
}
