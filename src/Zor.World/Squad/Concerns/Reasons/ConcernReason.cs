namespace Zor.World;

/// <summary>Says why a player feels as he does, for each level of his concern.</summary>
public class ConcernReason
{
    public static readonly ConcernReason Nothing = new("");

    private readonly int lowest;
    private readonly string[] texts;

    /// <summary>One text, however strongly he feels.</summary>
    public ConcernReason(string text) => texts = [text];

    /// <summary>A text for each level from the lowest on; an empty one where there is nothing to say.</summary>
    public ConcernReason(int lowest, params string[] texts)
    {
        this.lowest = lowest;
        this.texts = texts;
    }

    /// <summary>The key of a text.</summary>
    public virtual string GetTextID(int level, PlayerData player) =>
        texts.Length == 1 ? texts[0] : texts.ElementAtOrDefault(level - lowest) ?? "";

    /// <summary>Always the same for a player as long as he stays at his club.</summary>
    protected static string GetSeededRandomString(PlayerData player, string[] strings) =>
        strings[new RNG(player.ClubId + player.Id).GetRand() % strings.Length];
}
