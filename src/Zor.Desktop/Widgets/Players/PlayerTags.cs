namespace Zor.Desktop;

/// <summary>Shows beside a player's name what is to be told about him at present.</summary>
public static class PlayerTags
{
    private const int Week = 7;

    /// <summary>The captain's mark, the most pressing news, and with it always what keeps him away from the next match.</summary>
    public static IReadOnlyList<PlayerTag> Of(PlayerData player)
    {
        var tags = new List<PlayerTag>();
        if (
            player.IsAtUserClub
            && Game.CurrentUserClub?.currentTactics is { inst: { } instructions } side
            && side.lineUp[instructions.captain.value] == player.Id
        )
            tags.Add(new PlayerTag(Translation.GetText("captain-mark")) { Meaning = Translation.GetText("inst-captain") });
        var statuses = Player.StatusesOf(player, player.ClubId).ToList();
        foreach (var status in statuses.Where(KeepsAway).Take(1).Union(statuses.Take(1)))
            tags.Add(TagOf(status, player));
        return tags;
    }

    /// <summary>Why he cannot play in his club's next match; null when he can.</summary>
    public static PlayerTag? Absence(PlayerData player) =>
        Player.StatusesOf(player, player.ClubId).Where(KeepsAway).Select(status => TagOf(status, player)).FirstOrDefault();

    /// <summary>What keeps him out of the next match of the team that the user looks after.</summary>
    public static PlayerTag? AbsenceFromNextMatch(PlayerData player) =>
        UI.IsClubMode ? Absence(player) : ForCountry(player).FirstOrDefault();

    /// <summary>What keeps him out of his country's next match.</summary>
    public static IReadOnlyList<PlayerTag> ForCountry(PlayerData player)
    {
        var next = Game.GetInstance().g_season.Schedule.GetNextFixtureForInternationalTeam(player.CountryDataID);
        return player.IsInjured ? [TagOf(PlayerStatus.Injured, player)]
            : player.IsSuspendedInternational(next?.competitiontype ?? -1, next?.CompetitionID ?? -1)
                ? [TagOf(PlayerStatus.Suspended, player)]
            : [];
    }

    private static bool KeepsAway(PlayerStatus status) =>
        status is PlayerStatus.Injured or PlayerStatus.Unavailable or PlayerStatus.International or PlayerStatus.Suspended;

    private static PlayerTag TagOf(PlayerStatus status, PlayerData player) =>
        status switch
        {
            PlayerStatus.TransferBid => new(Translation.GetText("bid"), "Gavel", Paint.Pos),
            PlayerStatus.OnLoan => new(Translation.GetText("on-loan"), "SwapHorizontal", Paint.Info),
            PlayerStatus.LoanBid => new(Translation.GetText("loan-bid"), "Gavel", Paint.Pos),
            PlayerStatus.Injured => new(TimeLeft(player.InjuryDaysLeft), "MedicalBag", Paint.Neg),
            PlayerStatus.Unavailable => new(Translation.GetText("away"), "AccountOff", Paint.Warn),
            PlayerStatus.International => new(Translation.GetText("national-team"), "Flag", Paint.Warn),
            PlayerStatus.Suspended => new(Translation.GetText("suspended"), "Card", Paint.Neg),
            PlayerStatus.TransferListed or PlayerStatus.LoanListed => new(Translation.GetText("listed"), "ArrowTopRight", Paint.Info),
            _ => new(Translation.GetText("unhappy"), "EmoticonSadOutline", Paint.Warn),
        };

    private static string TimeLeft(double left)
    {
        int days = Math.Max((int)Math.Ceiling(left), 1);
        return days < Week ? Counted.Days(days) : Counted.Weeks(Math.Max((int)Math.Round(left / Week), 1));
    }
}
