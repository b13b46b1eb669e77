namespace Zor.World;

/// <summary>When adverts are shown: before some matches, and when the user chooses to watch one for a reward.</summary>
public static class AdsController
{
    /// <summary>After an advert that the user chose to watch, this many matches begin without one.</summary>
    public const int InterstialShowRate = 4;

    /// <summary>Credits for watching an advert.</summary>
    public const int OfferWallCredits = 5;

    private const int MostAdvertsInARow = 5;

    private const string Watched = "rewardadswatched";

    private static readonly int[] AdvertsCounted = [5, 25, 50, 75, 100, 250, 500];

    /// <summary>A user who has spent this much money within these days sees no adverts before matches.</summary>
    private static readonly (int Days, double Money)[] Spenders = [(30, 25), (14, 15), (7, 5)];

    private static bool sawAdLastMatch,
        justWatchedInterstital,
        forcedFirstInterstital = true;

    private static int lastWatchAdCurSessionMatchNumber = -InterstialShowRate,
        interstitialAdsShown;

    private static int MatchPlayedCurSession => Game.GetInstance().App.NumGamesPlayedThisSession;

    /// <summary>Resets the counters when another account is used.</summary>
    public static void SetBaseAdValues()
    {
        sawAdLastMatch = justWatchedInterstital = false;
        forcedFirstInterstital = true;
        lastWatchAdCurSessionMatchNumber = -InterstialShowRate;
    }

    /// <summary>
    /// Whether an advert comes before the match that is about to begin. To be called once for each match, since it counts them.
    /// </summary>
    public static bool ShouldShowInterstitial()
    {
        // Nobody sees an advert the first time that he plays.
        if (
            OnlineServices.Adverts == null
            || CustomerDataController.CustomerDataHolder.Userdata.IsAdFree
            || Settings.GetInt(Constants.PREFS_SESSIONS) <= 1
        )
            return false;
        if (justWatchedInterstital)
            return justWatchedInterstital = false;
        if (Array.Exists(Spenders, spender => CustomerDataController.GetMoneySpentInPastTime(spender.Days) >= spender.Money))
            return false;
        if (forcedFirstInterstital)
            return true;
        if (Math.Abs(lastWatchAdCurSessionMatchNumber - MatchPlayedCurSession) < InterstialShowRate)
            return false;
        if (sawAdLastMatch)
            return sawAdLastMatch = false;
        return true;
    }

    /// <summary>
    /// Lets the match begin, after an advert if one is due. In place of every sixth advert the user is invited to join the community.
    /// </summary>
    public static void ShowBeforeMatch(Action play, Action<Action> invite)
    {
        if (!ShouldShowInterstitial())
        {
            play();
            return;
        }
        justWatchedInterstital = true;
        if (interstitialAdsShown >= MostAdvertsInARow)
        {
            interstitialAdsShown = 0;
            invite(play);
            return;
        }
        interstitialAdsShown++;
        (sawAdLastMatch, forcedFirstInterstital) = (true, false);
        OnlineServices.Adverts!.Show(
            () =>
            {
                AnalyticsController.LogEvent(
                    "adInt_watched",
                    EventParam.ClubName,
                    EventParam.StartingLeague,
                    EventParam.GameMode,
                    EventParam.SaveID
                );
                play();
            },
            stopped: () =>
            {
                AnalyticsController.LogEvent("adInt_failed");
                play();
            }
        );
    }

    /// <summary>Shows an advert and gives the reward when the user has watched it to the end.</summary>
    public static void ShowRewardVideo(Action reward)
    {
        lastWatchAdCurSessionMatchNumber = MatchPlayedCurSession;
        forcedFirstInterstital = sawAdLastMatch = false;
        OnlineServices.Adverts?.Show(
            () =>
            {
                int watched = Settings.GetInt(Watched) + 1;
                Settings.SetInt(Watched, watched);
                AnalyticsController.LogEvent(
                    "adRewardWatched",
                    EventParam.ClubName,
                    EventParam.StartingLeague,
                    EventParam.GameMode,
                    EventParam.SaveID
                );
                if (AdvertsCounted.Contains(watched))
                    AnalyticsController.LogEvent($"adRewardWatched_x{watched:000}", EventParam.GameMode);
                reward();
            },
            stopped: () => AnalyticsController.LogEvent("adReward_failed")
        );
    }

    /// <summary>Gives credits for watching an advert.</summary>
    public static void ShowOfferwall(Action paid)
    {
        AnalyticsController.LogEvent("offerwallOpen", EventParam.GameMode);
        AnalyticsController.LogEvent("offerwallOpen_ShopCredits");
        ShowRewardVideo(() =>
        {
            CustomerDataController.AddCredits(OfferWallCredits, "offerwall");
            CustomerDataController.SaveUserManagerProfile();
            AnalyticsController.LogEvent("offerwallCreditsRewarded", ("credits_awarded", OfferWallCredits));
            paid();
        });
    }
}
