namespace Zor.World;

/// <remarks>What the club writes to the user. Texts without a line here claim nothing, or are chosen by whoever sends them.</remarks>
public static partial class Claims
{
    private static readonly Dictionary<TextKey, Func<Moment, bool>> Letters = new()
    {
        ["msg-board-unhappy-with-result-b"] = now => now.HasMatchAhead,
        ["msg-comps-promoted-a"] = _ => Moment.HasJustPlayed,
        ["msg-comps-promoted-a-2"] = _ => !Moment.HasJustPlayed,
        ["msg-comps-won-league-a"] = _ => !Moment.HasJustPlayed,
        ["msg-comps-won-league-a-2"] = _ => Moment.HasJustPlayed,
        ["msg-loan-bid-recieved-b"] = now => now.IsWindowOpen,
        ["msg-loan-bid-recieved-b-2"] = now => !now.IsWindowOpen,
        ["msg-loaned-out-players-b"] = _ => Moment.AreLoansOverInAYear,
        ["msg-manager-hirelowrating-2a"] = now => !now.HasKnownManager,
        ["msg-manager-improved-2a"] = now => now.IsUnderdog,
        ["msg-manager-improved-3a"] = now => now.IsUnderdog,
        ["msg-manager-introuble-2a"] = now => now.HasSeasonLeft,
        ["msg-manager-introuble-a"] = now => now.HasSeasonLeft,
        ["msg-manager-sacked-3a"] = _ => Moment.IsMorning,
        ["msg-physio-key-player"] = now => now.IsRegular,
        ["msg-physio-key-player-2"] = now => now.IsRegular,
        ["msg-physio-muscle-2"] = now => now.WasHurtBefore,
        ["msg-player-banned-from-last-match-single-b"] = now => !now.Player.IsInjured,
        ["msg-player-released-b"] = now => !now.Player.IsOnInternationalDuty,
        ["msg-player-released-b-3"] = now => now.Player.Age >= 18,
        ["msg-player-retired-b"] = now => now.IsImportant,
        ["msg-scout-won"] = now => now.PlaysNextAtHome,
        ["msg-season-finished-b"] = now => !now.HasMatchAhead && !Moment.HasGoneDown,
        ["msg-season-finished-b-2"] = now => now.HasMatchAhead,
        ["msg-transfer-bid-recieved-b"] = now => now.IsWindowOpen,
        ["msg-transfer-bid-recieved-b-2"] = now => !now.IsWindowOpen,
        ["msg-transfer-contract-accepted-b-2"] = now => !now.Player.IsInjured,
        ["msg-transfer-renewed-contract-accepted-b"] = now => !now.HasWantedToLeave,
        ["msg-transfer-window-open-soon-2-b"] = _ => Moment.HasListed,
        ["randev-manager-quote-17"] = _ => !Moment.IsThursday,
    };
}
