namespace Zor.World;

/// <remarks>Whom the user signs, and what becomes of them.</remarks>
public static partial class YouthAcademy
{
    private const int GrownUp = 23;

    /// <summary>Whether one more boy of this intake can sign without credits.</summary>
    public static bool CanSignPlayer() => Youth.YouthThisIntake < GetPerIntakeAmount(Level);

    /// <summary>Signs a boy from the trial, for credits when the academy's level allows no more.</summary>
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
            // What was paid for must not be lost.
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

    /// <summary>Those whom the academy still looks after. It forgets who has left the club or has grown up, and believes of the others no less than they show already.</summary>
    public static List<PlayerData> ReviewYouthPlayers()
    {
        Youth.YouthPlayers.RemoveAll(id => World.Game.playerData(id) is not { IsAtUserClub: true, Age: < GrownUp });
        var players = Youth.YouthPlayers.ConvertAll(World.Game.playerData);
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
