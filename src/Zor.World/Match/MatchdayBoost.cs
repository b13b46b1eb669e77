namespace Zor.World;

/// <summary>An offer to strengthen three of the user's starters for one match.</summary>
public sealed class MatchdayBoost
{
    public const int NUM_PLAYER_OPTIONS = 3;

    /// <summary>In boosts, for one player.</summary>
    public const int Cost = 2;

    private const int Starters = 11;
    private const int UsualPercentage = 5;

    // One place for each of the three, which a save keeps.
    internal readonly int[] playerOptions = new int[NUM_PLAYER_OPTIONS];
    internal readonly float[] playerBoostAmount = new float[NUM_PLAYER_OPTIONS];
    internal readonly byte[] playerNewRating = new byte[NUM_PLAYER_OPTIONS];
    internal readonly bool[] selectedPlayer = new bool[NUM_PLAYER_OPTIONS];

    /// <summary>Nobody is asked to pay with what he does not have.</summary>
    public static bool CanBeOffered => IsFree || CustomerDataController.Boosts >= Cost;

    /// <summary>Whether the next man costs nothing.</summary>
    public static bool IsFree => FreeHelp.IsAvailable(FreeHelp.Kind.Match);

    /// <summary>Chooses players, unless there are too few of them. Whoever has lost his place since then makes room for another, unless he is strengthened already.</summary>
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
            // Attributes that are so much better are those of a man whose rating is half as much better.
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

    /// <summary>Strengthens one of the three for boosts.</summary>
    /// <param name="boosted">Runs once it is paid.</param>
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

    /// <summary>Strengthens one of the three for nothing, once a day.</summary>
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

    /// <summary>In percent; 0 for a player whom nobody has strengthened.</summary>
    public float GetSelectedPreMatchBoostAmount(int playerId) => OptionOf(playerId) is >= 0 and var option ? playerBoostAmount[option] : 0;

    public byte GetSelectedPreMatchNewRating(int playerId) => OptionOf(playerId) is >= 0 and var option ? playerNewRating[option] : (byte)0;

    public IReadOnlyList<int> GetBoostPlayerOptions() => playerOptions;

    public IReadOnlyList<float> GetBoostPlayerAmounts() => playerBoostAmount;

    public IReadOnlyList<byte> GetBoostPlayerNewRatings() => playerNewRating;

    private int OptionOf(int playerId) =>
        Array.FindIndex(playerOptions, id => id == playerId) is >= 0 and var option && selectedPlayer[option] ? option : -1;
}
