namespace Zor.World;

/// <remarks>What the club writes to the user. Texts without a line here claim nothing, or are chosen by whoever sends them.</remarks>
public static partial class Claims
{
    private static readonly Dictionary<TextKey, Func<Moment, bool>> Letters = new()
    {
        ["msg-loan-bid-recieved-b"] = now => now.IsWindowOpen,
        ["msg-loan-bid-recieved-b-2"] = now => !now.IsWindowOpen,
        ["msg-physio-key-player"] = now => now.IsRegular,
        ["msg-physio-key-player-2"] = now => now.IsRegular,
        ["msg-season-finished-b"] = now => !now.HasMatchAhead,
        ["msg-season-finished-b-2"] = now => now.HasMatchAhead,
        ["msg-transfer-bid-recieved-b"] = now => now.IsWindowOpen,
        ["msg-transfer-bid-recieved-b-2"] = now => !now.IsWindowOpen,
        ["msg-transfer-renewed-contract-accepted-b"] = now => !now.HasWantedToLeave,
    };
}
