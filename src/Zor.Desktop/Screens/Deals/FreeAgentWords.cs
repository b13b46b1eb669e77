namespace Zor.Desktop;

/// <summary>Says why a player without a club does not join the user's.</summary>
public static class FreeAgentWords
{
    /// <summary>The reason in a few words, for a table.</summary>
    public static TextKey Brief(PlayerData player) =>
        WishOf(player) switch
        {
            FreeAgentWish.BetterOffer => "waits-for-offers",
            FreeAgentWish.LivingWage => "lives-too-far-away",
            _ => "wants-better-club",
        };

    /// <summary>The reason in a sentence with the player's name.</summary>
    public static TextKey Answer(PlayerData player) =>
        WishOf(player) switch
        {
            FreeAgentWish.BetterOffer => "free-agent-waits-for-offers",
            FreeAgentWish.LivingWage => "free-agent-lives-too-far-away",
            _ => "free-agent-wants-better-club",
        };

    private static FreeAgentWish WishOf(PlayerData player) =>
        Game.CurrentUserClubData is { } club ? ClubFit.WishOf(player, club) : FreeAgentWish.BetterClub;
}
