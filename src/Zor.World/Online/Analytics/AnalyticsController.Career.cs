namespace Zor.World;

/// <remarks>Events about what happens in a career.</remarks>
public static partial class AnalyticsController
{
    private static readonly int[] MatchesCounted = [5, 10, 25, 50, 100, 150, 250, 500];

    private static readonly Dictionary<string, string> Languages = new()
    {
        ["ko_KR"] = "Korean",
        ["zh_TW"] = "ChineseTraditional",
        ["it_IT"] = "Italian",
        ["zh_CN"] = "ChineseSimplified",
        ["es_ES"] = "Spanish",
        ["pt_PT"] = "Portugese",
        ["ru_RU"] = "Russian",
        ["fr_FR"] = "French",
        ["de_DE"] = "German",
        ["en_EN"] = "English",
        ["nl_NL"] = "Dutch",
        ["tr_TR"] = "Turkish",
        ["id_ID"] = "Indonesian",
        ["ar_EG"] = "Arabic",
        ["th_TH"] = "Thai",
        ["ja_JP"] = "Japanese",
    };

    public static void TrackNewGameEvent()
    {
        Begin("newGame");
        if (Game.GetInstance().IsCreateClubSave)
            LogEvent("newGameCaC", EventParam.SaveID);
        if (Languages.TryGetValue(AppState.CustomerLang, out string? language))
            Begin($"newGame_{language}");

        static void Begin(string name) =>
            LogEvent(name, EventParam.ClubName, EventParam.LeagueName, EventParam.GameMode, EventParam.SaveID);
    }

    /// <summary>The user's match is over, and counted.</summary>
    public static void TrackMatchCompleteEvent(Fixture fixture, short own)
    {
        LogEvent(
            "matchComplete",
            EventParam.ClubName,
            EventParam.MatchesPlayed,
            EventParam.CurrentLeague,
            EventParam.StartingLeague,
            EventParam.GameMode,
            EventParam.RatingDifference(fixture, own),
            ("scoreLine", $"{fixture.homeActualScore}-{fixture.awayActualScore}")
        );
        int played = Settings.GetInt(Constants.PREFS_GAMES_PLAYED);
        if (MatchesCounted.Contains(played))
            LogEvent($"matchComplete_x{played:000}", EventParam.ClubName, EventParam.GameMode, EventParam.SaveID);
    }

    /// <summary>A player has come to the user's club, or left it.</summary>
    public static void TrackPlayerTransfer(TransferPlayer deal)
    {
        if (OnlineServices.Analytics == null || deal.Type is eType.LoanReturn or eType.Respawn)
            return;
        short own = Game.GetCurrentUserClubID();
        bool comes = deal.ClubBidFromId == own,
            leaves = deal.ClubBidToId == own;
        if (deal.Type == eType.Loan)
        {
            if (comes)
                LogEvent("playerSigned_Loan");
            if (leaves)
                LogEvent("playerSold_Loan");
        }
        else if (comes)
            TrackSigning(deal);
        else if (leaves)
            TrackSale(deal);
    }

    private static void TrackSigning(TransferPlayer deal)
    {
        var player = deal.playerData;
        LogEvent(
            "playerSigned",
            EventParam.ClubName,
            EventParam.CurrentLeague,
            EventParam.StartingLeague,
            EventParam.GameMode,
            EventParam.SaveID,
            ("age", player.Age),
            ("playerName", player.FullName),
            ("position", Helpers.GetBasicPositionAnalyticString(player.Position)),
            ("agentFee", player.CalculateAgentFee()),
            ("transferFee", deal.Amount)
        );
        LogEvent(deal.ClubBidToId == 0 ? "playerSigned_freeTransfer" : "playerSigned_cashTransfer");
        TrackPosition("playerSigned", player);
        LogEvent(
            player.Age switch
            {
                < 21 => "playerSigned_ageUnder 21",
                < 25 => "playerSigned_age21_24",
                < 29 => "playerSigned_age25-28",
                < 33 => "playerSigned_age29-32",
                _ => "playerSigned_over32",
            }
        );
    }

    private static void TrackSale(TransferPlayer deal)
    {
        var player = deal.playerData;
        LogEvent("playerSold_cashTransfer");
        TrackPosition("playerSold", player);
        LogEvent(
            "playerSold",
            ("cashGained", deal.Amount),
            ("clubName", Game.CurrentUserClubData!.Name),
            EventParam.StartingLeague,
            EventParam.GameMode,
            ("age", player.Age),
            ("position", player.BasicPosition),
            ("transferFeePaid", deal.Amount)
        );
    }

    private static void TrackPosition(string start, PlayerData player) =>
        LogEvent(
            Helpers.GetBasicPositionAnalyticString(player.Position) switch
            {
                "GK" => $"{start}_GK",
                "D" => $"{start}_Def",
                "M" => $"{start}_Mid",
                _ => $"{start}_Att",
            }
        );
}
