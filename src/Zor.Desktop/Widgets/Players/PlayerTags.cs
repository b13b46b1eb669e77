namespace Zor.Desktop;

/// <summary>Shows beside a player's name what is to be told about him at present.</summary>
public static class PlayerTags
{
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
        var absence = player.AbsenceFromNextMatch(GameMode.Club);
        if (absence != null)
            tags.Add(TagOf(absence.Value));
        // His mood has a face of its own.
        foreach (var status in Player.StatusesOf(player, player.ClubId).Where(status => status != PlayerStatus.Unhappy).Take(1))
            if (status != absence?.Reason)
                tags.Add(TagOf(status));
        return tags;
    }

    /// <summary>Why he cannot play in the next match of his club, or of his country; empty when he can.</summary>
    public static IReadOnlyList<PlayerTag> Absence(PlayerData player, GameMode mode = GameMode.Club) =>
        player.AbsenceFromNextMatch(mode) is { } absence ? [TagOf(absence)] : [];

    public static PlayerTag TagOf(Absence absence)
    {
        var (icon, colour) = absence.Reason switch
        {
            PlayerStatus.Injured => ("MedicalBag", Paint.Neg),
            PlayerStatus.Suspended => ("Card", Paint.Neg),
            PlayerStatus.International => ("Flag", Paint.Warn),
            _ => ("AccountOff", Paint.Warn),
        };
        return new(absence.Mark, icon, colour) { Meaning = absence.Text, Status = absence.Reason };
    }

    private static PlayerTag TagOf(PlayerStatus status) =>
        status switch
        {
            PlayerStatus.TransferBid => new PlayerTag(Translation.GetText("bid"), "Gavel", Paint.Pos),
            PlayerStatus.OnLoan => new(Translation.GetText("on-loan"), "SwapHorizontal", Paint.Info),
            PlayerStatus.LoanBid => new(Translation.GetText("loan-bid"), "Gavel", Paint.Pos),
            PlayerStatus.TransferListed or PlayerStatus.LoanListed => new(Translation.GetText("listed"), "ArrowTopRight", Paint.Info),
            _ => new PlayerTag(Translation.GetText("unhappy"), "EmoticonSadOutline", Paint.Warn),
        } with
        {
            Status = status,
        };
}
