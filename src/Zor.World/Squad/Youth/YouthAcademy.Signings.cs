namespace Zor.World;

/// <remarks>Signing players from the academy, and what happens to them later.</remarks>
public static partial class YouthAcademy
{
    private const int GrownUp = 23;

    /// <summary>Whether another player of this intake can be signed without credits.</summary>
    public static bool CanSignPlayer() => Youth.YouthThisIntake < GetPerIntakeAmount(Level);

    /// <summary>Signs a player on trial. It costs credits when the academy's level allows no more signings.</summary>
    public static void TrySignPlayer(PlayerData player, Action? signed = null)
    {
        bool isFree = CanSignPlayer();
        if (isFree)
            Sign();
        else
            CustomerDataController.ConsumeItem(0, FacilitiesConfig.YOUTH_SIGN_CREDITS_AMOUNT, "youthSigning", Sign);

        void Sign()
        {
            SignPlayer(player);
            var position = ("position", Helpers.GetBasicPositionAnalyticString(player.Position));
            if (isFree)
                AnalyticsController.LogEvent("youthSign_free", position);
            else
                AnalyticsController.LogEvent("youthSign_credits", ("creditsSpent", FacilitiesConfig.YOUTH_SIGN_CREDITS_AMOUNT), position);
            // The game is saved at once, since the user has paid for the player.
            if (!isFree)
                Save.SaveData();
            signed?.Invoke();
        }
    }

    private static void SignPlayer(PlayerData player)
    {
        Game.ManagedClubProfile.CheckSignPlayersObjectives();
        int trialId = player.Id;
        PromoteYouthPlayer(player);
        Youth.AddYouthPlayer(player, trialId);
    }

    /// <summary>
    /// The signed players whom the academy looks after today. Players who have left or grown up are removed, those on loan are only left
    /// out, and predictions that are below a player's present rating are raised.
    /// </summary>
    public static List<PlayerData> ReviewYouthPlayers()
    {
        Youth.YouthPlayers.RemoveAll(id => World.Game.playerData(id) is not { IsOwnedByManagedClub: true, Age: < GrownUp });
        var players = Youth.YouthPlayers.ConvertAll(World.Game.playerData).FindAll(player => player.IsAtUserClub);
        foreach (var player in players)
        {
            if (Youth.GetYouthPredictions(player.Id) is not { } prediction)
                continue;
            prediction.LowerPotential = Math.Max(prediction.LowerPotential, player.DisplayRating);
            prediction.UpperPotential = Math.Clamp(prediction.UpperPotential, prediction.LowerPotential, Constants.CONST_PLAYER_MAX_RATING);
        }
        return players;
    }
}
