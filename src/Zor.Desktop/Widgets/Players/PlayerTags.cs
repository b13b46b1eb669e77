namespace Zor.Desktop;

/// <summary>Chooses the notes beside a player's name.</summary>
public static class PlayerTags
{
    /// <summary>
    /// The notes on a player: whether he is captain, his most important status, and always the reason if he can't play in the next match.
    /// </summary>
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
        // An unhappy player gets no note, since his morale has an icon of its own.
        // A club that would not sell him yet calls him "not listed" everywhere else, too.
        foreach (
            var status in Player
                .StatusesOf(player, player.ClubId)
                .Where(status => status != PlayerStatus.Unhappy && (status != PlayerStatus.TransferListed || player.IsTransferListed))
                .Take(1)
        )
            if (status != absence?.Reason)
                tags.Add(TagOf(status));
        return tags;
    }

    /// <summary>The reason why a player can't play in the next match of his club or country; empty if he can.</summary>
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
