namespace Zor.Desktop;

/// <summary>What a man without a club waits for when he does not join the user's.</summary>
public static class FreeAgentWords
{
    /// <summary>For a table.</summary>
    public static TextKey Brief(PlayerData player) =>
        WishOf(player) switch
        {
            FreeAgentWish.BetterOffer => "waits-for-offers",
            FreeAgentWish.LivingWage => "lives-too-far-away",
            _ => "wants-better-club",
        };

    /// <summary>In a sentence with his name.</summary>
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
