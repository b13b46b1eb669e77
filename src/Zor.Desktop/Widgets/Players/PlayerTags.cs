namespace Zor.Desktop;

/// <summary>Finds what stands beside a player's name at present: what keeps him away from the next match comes first.</summary>
public static class PlayerTags
{
    private const int Week = 7;
    private const int UnhappyMorale = 3;

    public static IReadOnlyList<PlayerTag> Of(PlayerData player)
    {
        var tags = new List<PlayerTag>();
        if (player.IsAtUserClub && Game.CurrentUserClub?.currentTactics.inst?.captainid == player.Id)
            tags.Add(new PlayerTag(Translation.GetText("captain-mark")));
        if (Absence(player) is { } absence)
            tags.Add(absence);
        if (player.IsOnLoan)
            tags.Add(new PlayerTag(Translation.GetText("on-loan"), "SwapHorizontal", Paint.Info));
        else if (player.IsTransferListed || player.IsOnLoanList)
            tags.Add(new PlayerTag(Translation.GetText("listed"), "ArrowTopRight", Paint.Info));
        else if (player.HasConcern && player.Morale <= UnhappyMorale)
            tags.Add(new PlayerTag(Translation.GetText("unhappy"), "EmoticonSadOutline", Paint.Warn));
        return tags;
    }

    /// <summary>Why he cannot play in his club's next match; null when he can.</summary>
    public static PlayerTag? Absence(PlayerData player)
    {
        if (player.IsInjured)
            return new PlayerTag(TimeLeft(player.InjuryDaysLeft), "MedicalBag", Paint.Neg);
        if (player.IsAbsentFromSquad)
            return new PlayerTag(Translation.GetText("away"), "AccountOff", Paint.Warn);
        if (player.IsOnInternationalDuty)
            return new PlayerTag(Translation.GetText("national-team"), "Flag", Paint.Warn);
        return
            FixtureListHelpers.GetNextFixtureForTeam(player.ClubId, GameMode.Club)?.fixture is { } next
            && player.IsSuspended(player.AssociationID, next.competitiontype, next.CompetitionID)
            ? new PlayerTag(Translation.GetText("suspended"), "Card", Paint.Neg)
            : null;
    }

    private static string TimeLeft(double days)
    {
        int weeks = (int)Math.Round(days / Week);
        return weeks > 1 ? Translation.GetText("num-weeks", ("Number", weeks.ToString(AppState.Culture))) : Translation.GetText("one-week");
    }
}
