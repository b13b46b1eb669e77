namespace Zor.World;

/// <summary>An offer to strengthen three of the user's starters for one match.</summary>
public sealed class MatchdayBoost
{
    public const int NUM_PLAYER_OPTIONS = 3;

    /// <summary>The price for one player, in boosts.</summary>
    public const int Cost = 2;

    private const int Starters = 11;
    private const int UsualPercentage = 5;

    // The arrays have one entry for each of the three players. Saves store them.
    internal readonly int[] playerOptions = new int[NUM_PLAYER_OPTIONS];
    internal readonly float[] playerBoostAmount = new float[NUM_PLAYER_OPTIONS];
    internal readonly byte[] playerNewRating = new byte[NUM_PLAYER_OPTIONS];
    internal readonly bool[] selectedPlayer = new bool[NUM_PLAYER_OPTIONS];

    /// <summary>Whether the offer is made. A user who cannot pay does not see it.</summary>
    public static bool CanBeOffered => IsFree || CustomerDataController.Boosts >= Cost;

    /// <summary>Whether the next player is strengthened for free.</summary>
    public static bool IsFree => FreeHelp.IsAvailable(FreeHelp.Kind.Match);

    /// <summary>
    /// Chooses three players, unless there are too few. A player who has lost his place in the team is replaced by another, unless the user
    /// has paid for him.
    /// </summary>
    public bool FillPlayerOptions()
    {
        var choices = GetPlayerChoices();
        if (choices.Count(id => id > 0) < NUM_PLAYER_OPTIONS)
            return false;
        for (int option = 0; option < NUM_PLAYER_OPTIONS; option++)
            if (!selectedPlayer[option] && !choices.Contains(playerOptions[option]))
                playerOptions[option] = 0;
        int percentage = UserManagerProfileController.UserHasTrait(ManagerTraitArea.PreMatchBoost)
            ? (int)UserManagerProfileController.ApplyTrait(ManagerTraitArea.PreMatchBoost, UsualPercentage)
            : UsualPercentage;
        for (int option = 0; option < NUM_PLAYER_OPTIONS; option++)
        {
            if (playerOptions[option] == 0)
                playerOptions[option] = SelectRandomPlayer(choices);
            int rating = Game.playerData(playerOptions[option]).DisplayRating;
            playerBoostAmount[option] = percentage;
            // A player's rating rises by half the percentage that his attributes do.
            playerNewRating[option] = (byte)
                Math.Min(rating + (int)MathF.Round(percentage / 2f / 100f * rating), Constants.CONST_PLAYER_MAX_RATING);
        }
        return true;
    }

    /// <summary>The starters, in no order.</summary>
    public static List<int> GetPlayerChoices()
    {
        var game = Game.GetInstance();
        int[] lineUp =
            Shell.Mode == GameMode.International
                ? game.InternationalController.ManagedAssociation.CurrentTactics.lineUp
                : game.CurrentManagedClub.currentTactics.lineUp;
        var starters = lineUp.Take(Starters).ToList();
        starters.Shuffle();
        return starters;
    }

    public int SelectRandomPlayer(List<int> topPlayers)
    {
        int chosen;
        do chosen = topPlayers.RandomElement();
        while (chosen == 0 || playerOptions.Contains(chosen));
        return chosen;
    }

    /// <summary>Strengthens one of the three players and takes the boosts for it.</summary>
    /// <param name="boosted">Called after the payment.</param>
    public void BoostButtonClicked(int index, int boostAmount, Action boosted) =>
        CustomerDataController.ConsumeItem(
            boostAmount,
            0,
            "matchdayBoost",
            () =>
            {
                AwardPreMatchBoost(index);
                boosted();
            }
        );

    /// <summary>Strengthens one of the three players for free, which is possible once a day.</summary>
    public void TakeFreeBoost(int index, Action boosted) =>
        FreeHelp.Take(
            FreeHelp.Kind.Match,
            () =>
            {
                AnalyticsController.LogEvent("adReward_preMatchBoost");
                AwardPreMatchBoost(index);
                boosted();
            }
        );

    public void AwardPreMatchBoost(int index) => selectedPlayer[index] = true;

    /// <summary>By how many percent a player is strengthened; 0 for a player whom the user has not chosen.</summary>
    public float GetSelectedPreMatchBoostAmount(int playerId) => OptionOf(playerId) is >= 0 and var option ? playerBoostAmount[option] : 0;

    public byte GetSelectedPreMatchNewRating(int playerId) => OptionOf(playerId) is >= 0 and var option ? playerNewRating[option] : (byte)0;

    public IReadOnlyList<int> GetBoostPlayerOptions() => playerOptions;

    public IReadOnlyList<float> GetBoostPlayerAmounts() => playerBoostAmount;

    public IReadOnlyList<byte> GetBoostPlayerNewRatings() => playerNewRating;

    private int OptionOf(int playerId) =>
        Array.FindIndex(playerOptions, id => id == playerId) is >= 0 and var option && selectedPlayer[option] ? option : -1;
}
