namespace Zor.World;

/// <remarks>Remarks that the staff add to messages, so that two messages of the same kind differ.</remarks>
public static partial class Messages
{
    /// <summary>The remarks that suit an injury, the most important first.</summary>
    internal static IEnumerable<TextKey> RemarksOfPhysio(PlayerData player, Injury injury)
    {
        if (injury.length > 14)
            return
            [
                .. player.SquadStatus is ePlayerSquadStatus.KeyPlayer or ePlayerSquadStatus.FirstTeam
                    ? new TextKey[] { "msg-physio-key-player" }
                    : [],
                .. player.Age switch
                {
                    >= 32 => new TextKey[] { "msg-physio-veteran" },
                    <= 21 => ["msg-physio-youngster"],
                    _ => [],
                },
                "msg-physio-months",
            ];
        if (injury.length <= 5)
            return ["msg-physio-days-1", "msg-physio-days-2", "msg-physio-days-3", "msg-physio-days-4"];
        return InjuriesData.g_newInjuries.GetValueOrDefault(injury.type)?.Height switch
        {
            1 => ["msg-physio-foot"],
            2 => ["msg-physio-leg"],
            3 => ["msg-physio-muscle"],
            > 3 => ["msg-physio-body"],
            _ => ["msg-physio-weeks"],
        };
    }
}
