namespace Zor.Desktop;

/// <summary>
/// What the user should know about a player before a contract or a transfer, in sentences. Details of the contract are shown elsewhere.
/// </summary>
public static class KeyPoints
{
    private const int DaysOfALongContract = 1460,
        DaysOfAShortContract = 364,
        BestOfTheSquad = 5;

    private static readonly (TextKey One, TextKey Other)[] Exclusive =
    [
        ("tranreport-notinterested", "tranreport-wage"),
        ("tranreport-keen", "player-retire-end-season"),
        ("tranreport-wage", "player-retire-end-season"),
        ("tranreport-low-contract", "player-retire-end-season"),
        ("low-loyalty", "player-retire-end-season"),
        ("medium-loyalty", "player-retire-end-season"),
        ("low-loyalty", "moral-transfer-listed"),
    ];

    public static List<string> Of(PlayerData player)
    {
        var move = TransfersController.GetInstance().GetPendingTransfer(player.Id);
        short user = Game.GetCurrentUserClubID();
        // Whom he has lent out is still the user's own: nobody asks whether he would come.
        bool isOwn = PlayerViews.IsOurs(player);
        List<TextKey> keys = [];
        // A player who is about to retire has no more offers to listen to.
        if (isOwn && !player.SignsNowhere)
            keys.Add(Word(player.Loyalty, "loyalty"));
        if (isOwn)
            keys.AddRange([Word(player.HandlingPressure, "pressure"), Word(player.Ambition, "ambition")]);
        else if (move == null && !player.SignsNowhere && user != 0 && (player.HasClub || !IsInterested(player, user)))
            keys.Add(OutlookKey(player, user));
        // A player on loan is loyal to the club that lends him out.
        string? home = player.ClubIDLoanParent >= 1 ? Club.GetName(player.ClubIDLoanParent, false, false) : null;
        List<string> lines = [.. keys.Select(key => Fill(key, player, user, isOwn ? home : null))];
        if (player.HasClub)
        {
            if (home != null)
                lines.Add(Translation.GetText("tranreport-onloan-player", ("Player Name", player.GetSurname(false)), ("Club Name", home)));
            if (move != null)
                lines.Add(Fill("tranreport-contract", player, user));
            else if (Market(player, isOwn) is { } market)
            {
                lines.Add(Fill(market, player, user));
                if (isOwn && PlayerProfileHelpers.WhyFewBid() is { } reason)
                    lines.Add(reason);
            }
            else if (isOwn && player.IsTransferBanned && !IsUnsaleable(player))
                lines.Add(Written.Sentences(Fill("player-transfer-banned", player, user), PlayerProfileHelpers.WhenHeCanMove(player)));
        }
        if (move != null)
            lines.AddRange(Agreed(player, move));
        else if (Demand(player, user) is { } demand)
            lines.Add(Fill(demand, player, user));
        return lines;
    }

    /// <summary>
    /// The wage that the player would want, or why he does not talk. Null when the user has no club.
    /// </summary>
    private static TextKey? Demand(PlayerData player, short user) =>
        user == 0 ? null
        : player.SignsNowhere ? "player-retire-end-season"
        : player.IsOwnedByManagedClub
            ? player.CanExtendContract && player.WillPlayerRenewContract() ? "tranreport-wage"
                : PlayerProfileHelpers.WhyNoTalks(player)
        : IsInterested(player, user) ? "tranreport-wage"
        : "tranreport-wage-here";

    private static bool IsInterested(PlayerData player, short user) =>
        player.RatingForClub(user) >= PlayerData.PlayerTalkToClubRequiredScore;

    /// <summary>Checks the sentences about a player, and returns two that contradict each other; null when there are none.</summary>
    public static string? FindContradiction(PlayerData player)
    {
        short user = Game.GetCurrentUserClubID();
        if (user == 0)
            return null;
        var lines = Of(player);
        return Exclusive
            .Select(pair => (string[])[Fill(pair.One, player, user), Fill(pair.Other, player, user)])
            .Where(pair => Array.TrueForAll(pair, lines.Contains))
            .Select(pair => Written.Sentences(pair))
            .FirstOrDefault();
    }

    /// <summary>The sentences about an agreed transfer.</summary>
    private static List<string> Agreed(PlayerData player, PendingTransfer move)
    {
        List<string> lines =
        [
            Translation.GetText(
                "tranreport-agreed",
                ("Player Name", player.GetSurname(false)),
                ("Club Name", Club.GetName(move.ClubBidFromId, false, false)),
                ("Date", TimeDateHelpers.FullDate(move.Date))
            ),
        ];
        if (move is { IsManagedClubBidFrom: true, contractInfo.Wage: > 0 and var wage })
            lines.Add(Translation.GetText("tranreport-agreed-wage", ("Wage", MonetaryHelpers.GetLongValueText(wage, true))));
        return lines;
    }

    /// <summary>The sentences of a scout's report: the player's character, the length of his contract, and what he would want.</summary>
    public static List<(string Icon, string Text)> OfReport(PlayerData player)
    {
        short user = Game.GetCurrentUserClubID();
        List<(string Icon, TextKey Key)> points =
        [
            ("StadiumVariant", Word(player.HandlingPressure, "pressure")),
            ("TrophyOutline", Word(player.Ambition, "ambition")),
        ];
        if (player.HasClub)
        {
            if (!player.SignsNowhere)
                points.Insert(0, ("HeartOutline", Word(player.Loyalty, "loyalty")));
            points.Add(
                (
                    "FileSign",
                    IsUnsaleable(player) ? "tranreport-contract"
                    : player.IsTransferBanned ? "tranreport-recently-moved"
                    : (int)player.Contract.RemainingDays switch
                    {
                        >= DaysOfALongContract => "tranreport-long-contract",
                        > DaysOfAShortContract + 1 => "tranreport-contract",
                        _ => "tranreport-low-contract",
                    }
                )
            );
        }
        if (Demand(player, user) is { } demand)
            points.Add(("CashMultiple", demand));
        // A player on loan is loyal to the club that lends him out.
        return points.ConvertAll(point => (point.Icon, Fill(point.Key, player, user, Club.GetName(player.ParentClubId, false, false))));
    }

    /// <summary>Whether the player would talk to the user's club.</summary>
    public static string Outlook(PlayerData player, short user) => Fill(OutlookKey(player, user), player, user);

    /// <summary>The time that is left of his contract, in words.</summary>
    public static string TimeLeft(PlayerData player) =>
        Helpers.GetTimeRemainingInWords(Game.GetInstance().CurrentDate, player.Contract.ExpiryDate);

    private static TextKey OutlookKey(PlayerData player, short user) =>
        player.ClubData?.AreBitterRivals(user) == true ? "tranreport-rivals"
        : IsInterested(player, user) ? "tranreport-keen"
        : player.IsFreeAgent ? "free-agent-wants-better-club"
        : "tranreport-notinterested";

    /// <summary>Whether the player is about to retire, so that no price for him says anything.</summary>
    private static bool IsUnsaleable(PlayerData player) => player.SignsNowhere || player.WillRetireSoon;

    /// <summary>Whether his club would sell him.</summary>
    private static TextKey? Market(PlayerData player, bool isOwn)
    {
        if (IsUnsaleable(player))
            return null;
        if (player.IsTransferListed)
        {
            int place = player.ClubData!.squad.playerData.OrderByDescending(other => other.Rating).ToList().IndexOf(player);
            // Whoever would leave without looking back is not hurt.
            return place >= BestOfTheSquad || isOwn && player.Loyalty == AttributeDiscreteValue.Low
                ? isOwn
                    ? "own-transfer-listed"
                    : "tranreport-listed"
                : isOwn
                    ? "moral-transfer-listed"
                    : "tranreport-star-listed";
        }
        if (isOwn)
            return null;
        if (player.IsTransferBanned)
            return "tranreport-recently-moved";
        return (int)player.Contract.RemainingDays switch
        {
            >= DaysOfALongContract => "tranreport-long-contract",
            <= DaysOfAShortContract => "tranreport-low-contract",
            _ => null,
        };
    }

    [TextFamily("low-", "loyalty", "pressure", "ambition")]
    [TextFamily("medium-", "loyalty", "pressure", "ambition")]
    [TextFamily("high-", "loyalty", "pressure", "ambition")]
    private static TextKey Word(AttributeDiscreteValue value, string trait) =>
        value switch
        {
            AttributeDiscreteValue.Low => "low-" + trait,
            AttributeDiscreteValue.Medium => "medium-" + trait,
            _ => "high-" + trait,
        };

    /// <param name="first">The club that the sentence is about; the user's unless another is given.</param>
    private static string Fill(TextKey key, PlayerData player, short user, string? first = null)
    {
        string own = first ?? Club.GetName(user, false, false);
        int length = player.FirstOfferedLength;
        return Translation.GetText(
            key,
            ("Player Name", player.GetSurname(false)),
            ("Club Name 1", own),
            ("Club Name 2", own),
            ("Club Name", Club.GetName(player.ClubId, false, false)),
            ("Contract Remaining", player.HasClub ? TimeLeft(player) : ""),
            ("Wage", MonetaryHelpers.GetLongValueText(player.GetLeastWageOfUser(length), true)),
            ("Length", Counted.Seasons(PlayerContract.SeasonsToPlay(length))),
            ("Fee", MonetaryHelpers.GetLongValueText((int)player.CalculateTotalSigningFee(user), true))
        );
    }
}
