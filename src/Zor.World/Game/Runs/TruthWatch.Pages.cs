namespace Zor.World;

/// <remarks>Checks the sentences on the pages of players.</remarks>
public sealed partial class TruthWatch
{
    private const int ShareRead = 50;

    /// <summary>The month in which the pages were last checked.</summary>
    private int readIn;

    /// <summary>
    /// Returns two sentences on a player's page that contradict each other, or null. Without this function no page is checked.
    /// </summary>
    public Func<PlayerData, string?>? Contradiction { get; set; }

    /// <summary>Checks once a month the pages of the user's players and of a share of all others.</summary>
    private void ReadPages()
    {
        if (Contradiction == null || readIn == Today.Month)
            return;
        readIn = Today.Month;
        foreach (var player in Career.g_PlayerData.Values.Where(IsRead))
            if (Contradiction(player) is { } sentences)
                find($"the page of {player.Name} says: {sentences}");

        bool IsRead(PlayerData player) => player.HasClub && (player.IsAtUserClub || player.Id % ShareRead == readIn);
    }
}
