namespace Zor.Desktop;

/// <summary>The ways to get credits and boosts for free, as panels with a button.</summary>
public static class Earnings
{
    /// <summary>How many rewards the user can take now.</summary>
    public static int Waiting =>
        (CustomerDataController.ServerTime >= CustomerDataController.GetFreePackEndTime() ? 1 : 0)
        + DailyLoginModal.Claimable.Count()
        + (Game.CurrentUserClub != null && PredictorController.HasPrize ? 1 : 0);

    /// <param name="changed">Called when the user has been given something, so that the panels are drawn again.</param>
    public static List<ProductPanel> All(Action changed) =>
        Game.CurrentUserClub == null
            ? [FreePack(changed), DailyRewards(), NextLevel()]
            : [FreePack(changed), DailyRewards(), Predictions(), NextLevel()];

    public static ProductPanel FreePack(Action changed, bool isPrimary = true)
    {
        var tile = new ProductPanel(
            new ProductRecipe(ProductKind.Gift),
            Translation.GetText("free-bonus"),
            Translation.GetText("free-bonus-text", ("Hours", $"{CustomerDataController.CustomerDataHolder.Metadata.HoursBetweenFreePacks}"))
        );
        var next = CustomerDataController.GetFreePackEndTime();
        if (OnlineServices.Adverts != null && CustomerDataController.CanClaimRewardVideoPack)
        {
            string watch = Translation.GetText("watch-for-pack");
            return tile.With(
                "FreePackVideo",
                watch,
                watch,
                () => AdsController.ShowRewardVideo(() => BonusModal.OpenFreePack(changed, isForAdvert: true))
            );
        }
        if (CustomerDataController.ServerTime < next)
            return tile.Without(new Countdown("next-pack-in", next, changed));
        string open = Translation.GetText("open-now");
        return tile.With("FreePackOpen", open, open, () => BonusModal.OpenFreePack(changed), isPrimary);
    }

    /// <summary>The calendar of daily rewards, with the next one.</summary>
    public static ProductPanel DailyRewards()
    {
        int days = CustomerDataController.LoginDays;
        bool isReady = CustomerDataController.IsDailyLoginDue || DailyLoginModal.Claimable.Any();
        // A reward that is ready is shown before those of the coming days.
        int first = DailyLoginModal.Claimable.DefaultIfEmpty(days + 1).Min();
        var next = CustomerDataController.CustomerDataHolder.Metadata.DailyLoginRewardsDict.FirstOrDefault(reward =>
            int.Parse(reward.Key, AppState.Culture) >= first
        );
        var tile = new ProductPanel(
            new ProductRecipe(ProductKind.Calendar, days),
            Translation.GetText("daily-rewards"),
            next.Value == null
                ? Translation.GetText("all-days-done")
                : Translation.GetText("next-daily-reward", ("Day", next.Key), ("Reward", Rewards.Describe(next.Value)))
        );
        string look = Translation.GetText(isReady ? "claim-reward" : "open-calendar");
        return tile.With("DailyLogin", look, look, DailyLoginModal.Open);
    }

    /// <summary>Predictions of league matches.</summary>
    public static ProductPanel Predictions()
    {
        var day = PredictorController.ChooseMatchday(PredictorController.GetMatchdays());
        var tile = new ProductPanel(
            new ProductRecipe(ProductKind.Slip),
            Translation.GetText("match-predictions"),
            Translation.GetText("predictions-text", ("Credits", $"{CustomerDataController.CustomerDataHolder.Metadata.PredictionPrize}"))
        );
        if (day == null)
            return tile.Without(Translation.GetText("nothing-to-predict"));
        string look = day.State switch
        {
            MatchdayState.CanClaim => Translation.GetText("claim-reward"),
            MatchdayState.CanPredict => Translation.GetText("predict-now"),
            _ => Translation.GetText("look-at-predictions"),
        };
        return tile.With("Predictions", look, look, PredictorModal.Open);
    }

    public static ProductPanel NextLevel()
    {
        var profile = UserManagerProfileController.GetUserManagerProfileCurrent();
        if (profile.ManagerLevel >= UserManagerProfileController.MaxManagerLevels)
            return new ProductPanel(
                RankRecipe.Of(profile.CurManagerBadge),
                Translation.GetText("level-number", ("Level", $"{profile.ManagerLevel}"))
            ).Without(Translation.GetText("highest-level"));
        var reward = UserManagerProfileController.GetRewards(profile.ManagerLevel, profile.ManagerLevel + 1);
        return new ProductPanel(
            RankRecipe.Of(profile.CurManagerBadge),
            Translation.GetText("level-number", ("Level", $"{profile.ManagerLevel + 1}")),
            Translation.GetText(
                "next-level-reward",
                ("Reward", Rewards.Describe(new DailyLoginRewardsContents { Credits = reward.Credits, Boosts = reward.Boosts }))
            )
        ).Without(ManagerXPSlider.Describe(profile.ManagerLevel, profile.ManagerXP));
    }
}
