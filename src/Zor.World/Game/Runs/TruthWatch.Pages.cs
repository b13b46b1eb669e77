namespace Zor.World;

/// <remarks>What the pages of players say.</remarks>
public sealed partial class TruthWatch
{
    private const int ShareRead = 50;

    /// <summary>The month in which pages were last read.</summary>
    private int readIn;

    /// <summary>Names two sentences on a player's page that exclude each other; null when all of them hold together. Without it no page is read.</summary>
    public Func<PlayerData, string?>? Contradiction { get; set; }

    /// <summary>Once a month those of the user's own men and of a share of all others.</summary>
    private void ReadPages()
    {
        if (Contradiction == null || readIn == Today.Month)
            return;
        readIn = Today.Month;
        foreach (var player in game.g_PlayerData.Values.Where(IsRead))
            if (Contradiction(player) is { } sentences)
                find($"the page of {player.Name} says: {sentences}");

        bool IsRead(PlayerData player) => player.HasClub && (player.IsAtUserClub || player.Id % ShareRead == readIn);
    }
}
