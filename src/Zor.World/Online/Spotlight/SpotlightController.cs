namespace Zor.World;

/// <summary>
/// The players that the shop's spotlight offers, changed every hour. The user can also pay for other players, and sign one for credits.
/// </summary>
public static class SpotlightController
{
    public const int RefreshCost = 100;

    private const int YouthAge = 22;
    private const double HourInMilliseconds = 3_600_000;

    private static readonly string[] Keys = ["spotlightspecial", "spotlight1", "spotlight2", "spotlight3"];

    /// <summary>When the next players replace these.</summary>
    public static DateTime NextChange => CustomerDataController.ToDateTime((long)((CurrentHour + 1) * HourInMilliseconds));

    /// <summary>The hour since 1970, so that the same hour of another day is a different one.</summary>
    private static int CurrentHour => (int)(CustomerDataController.ServerTime.ToTimestamp() / HourInMilliseconds);

    /// <summary>
    /// The rating of the fifteenth best player of the user's club, now or at the start of the season, whichever is lower. So signings do
    /// not make the next ones cheaper.
    /// </summary>
    private static int RatingToBeat =>
        Game.CurrentUserClubData!.FifteenthRating is var now && Game.CurrentUserClub!.StartFifteenth is > 0 and var start
            ? Math.Min(now, start)
            : now;

    /// <summary>The players on offer now, the dearest first. A small world may have fewer than four.</summary>
    public static List<PlayerData> GetPlayers(SpotlightRow row)
    {
        if (!IsOfThisCareer(row) || Settings.GetInt(KeyOf("spotlightseed", row)) != CurrentHour)
            RefreshAll(row);
        else if (Stored(row).Exists(id => !IsOnOffer(id)))
            RefreshMissing(row);
        return [.. Stored(row).Where(IsOnOffer).Select(Game.playerData).OrderByDescending(player => GetPlayerCost(player, discount: true))];
    }

    /// <summary>
    /// The price in credits: by the player's value, but at least by how much he improves the team. In small leagues even the best have
    /// little value. As long as the spotlight offers him, his price there stays, whoever joins or leaves the user's club.
    /// </summary>
    public static int GetPlayerCost(PlayerData player, bool discount) =>
        discount && OfferedPrice(player.Id) is > 0 and var price ? price : PriceOf(player, discount);

    /// <summary>Whether the spotlight offers him now, which makes him cheaper.</summary>
    public static bool IsInSpotlight(PlayerData player) => Enum.GetValues<SpotlightRow>().Any(row => GetPlayers(row).Contains(player));

    /// <summary>Pays for other players in a row of the spotlight.</summary>
    public static void PurchaseRefresh(SpotlightRow row, Action done) =>
        CustomerDataController.ConsumeForAccount(
            RefreshCost,
            "refreshSpotlight",
            () =>
            {
                Store(row, Draw(row, Stored(row)));
                Settings.Save();
                done();
            }
        );

    /// <summary>Signs a player at once. His club gets his value, and the user's club pays nothing.</summary>
    public static void SignPlayer(PlayerData player, Action signed, bool discount = true)
    {
        if (player.IsAtUserClub)
            return;
        if (Game.GetInstance().CurrentManagedClub.MaxSquadSizeReached())
        {
            Helpers.ShowToast(Translation.GetText("squad-cap-reached"));
            return;
        }
        int cost = GetPlayerCost(player, discount);
        bool isYoung = Stored(SpotlightRow.Youth).Contains(player.Id);
        CustomerDataController.ConsumeItem(
            0,
            cost,
            "signPlayer",
            () =>
            {
                if (discount)
                    AnalyticsController.LogEvent(isYoung ? "playerSpotlightYouth" : "playerSpotlight", ("creditsSpent", cost));
                AnalyticsController.LogEvent(
                    !discount ? "playerSigned_gold"
                        : isYoung ? "playerSigned_youthSpotlight"
                        : "playerSigned_spotlight",
                    ("creditsSpent", cost),
                    ("age", player.Age),
                    ("position", Helpers.GetBasicPositionAnalyticString(player.Position)),
                    EventParam.GameMode
                );
                AnalyticsController.LogInGamePurchaseEvent(
                    !discount ? "signplayer"
                        : isYoung ? "playerspotlightyouth"
                        : "playerspotlight",
                    cost
                );
                TransfersController.GetInstance().BoughtPlayerWithCoins(player);
                signed();
            }
        );
    }

    private static int PriceOf(PlayerData player, bool discount) =>
        Math.Max(
            Player.GetCreditsOfGain(player.DisplayRating - RatingToBeat, discount),
            discount ? Player.GetCreditPlayerValueSpotlight(player.ValueForShop) : Player.GetCreditPlayerValue(player.ValueForShop)
        );

    /// <summary>The price that a player had when the spotlight began to offer him; 0 for others.</summary>
    private static int OfferedPrice(int id) =>
        (
            from row in Enum.GetValues<SpotlightRow>()
            where IsOfThisCareer(row)
            from key in Keys
            where Settings.GetInt(KeyOf(key, row)) == id
            select Settings.GetInt(PriceKeyOf(key, row))
        ).FirstOrDefault();

    private static void RefreshAll(SpotlightRow row) => Store(row, Draw(row, []));

    /// <summary>Replaces players who have moved or retired since.</summary>
    private static void RefreshMissing(SpotlightRow row)
    {
        var stored = Stored(row);
        var others = new Queue<int>(Draw(row, stored).Except(stored));
        Store(row, [.. stored.Select(id => IsOnOffer(id) || !others.TryDequeue(out int other) ? id : other)], stored);
    }

    /// <param name="seen">Players whom the user has seen and wants no more.</param>
    private static List<int> Draw(SpotlightRow row, List<int> seen)
    {
        int drawn = Settings.GetInt(KeyOf("spotlightdraws", row)) + 1;
        Settings.SetInt(KeyOf("spotlightdraws", row), drawn);
        var chance = new Rand(CurrentHour * 31 + drawn * 7919 + (int)row + 1);
        chance.Next();
        return row == SpotlightRow.Main
            ? SpotlightPlayers.Generate(
                (int)Shop.AverageTeamRatingForShopPricesOfClub(Game.GetInstance().CurrentManagedClub.ClubID, Club.BestFifteen),
                YouthAge + 1,
                100,
                chance,
                seen
            )
            : SpotlightPlayers.Generate((int)Shop.AverageTeamRatingForShopPricesYouth(Club.BestFifteen), 0, YouthAge, chance, seen);
    }

    private static bool IsOnOffer(int id) =>
        id > 0 && Game.GetInstance().g_PlayerData.TryGetValue(id, out var player) && player.IsPlayerSuitableForSpotlight(0);

    private static List<int> Stored(SpotlightRow row) => [.. Keys.Select(key => Settings.GetInt(KeyOf(key, row))).Where(id => id > 0)];

    /// <param name="offered">Players who keep their price, because the spotlight has offered them already.</param>
    private static void Store(SpotlightRow row, List<int> players, List<int>? offered = null)
    {
        var prices = players.ConvertAll(id =>
            offered?.Contains(id) == true ? OfferedPrice(id) : PriceOf(Game.playerData(id), discount: true)
        );
        for (int i = 0; i < Keys.Length; i++)
        {
            Settings.SetInt(KeyOf(Keys[i], row), players.ElementAtOrDefault(i));
            Settings.SetInt(PriceKeyOf(Keys[i], row), prices.ElementAtOrDefault(i));
        }
        Settings.SetString(KeyOf("spotlightsave", row), Save.saveUID);
        Settings.SetInt(KeyOf("spotlightseed", row), CurrentHour);
    }

    /// <summary>Whether a row was drawn for the career that is open. Other careers have left theirs in the same settings.</summary>
    private static bool IsOfThisCareer(SpotlightRow row) => Settings.GetString(KeyOf("spotlightsave", row)) == Save.saveUID;

    private static string PriceKeyOf(string key, SpotlightRow row) => KeyOf(key + "price", row);

    private static string KeyOf(string key, SpotlightRow row) => row == SpotlightRow.Main ? key : key + "Youth";
}
