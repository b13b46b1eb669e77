namespace Zor.World;

/// <summary>Knows what players say where one concern can have several reasons.</summary>
public static class ConcernReasonFactory
{
    /// <summary>The key of a text; empty without a reason.</summary>
    public static string GetTextID(ConcernReasonType type) =>
        type switch
        {
            ConcernReasonType.SquadStatusNotNeeded => Translation.Key("concern-notneeded"),
            ConcernReasonType.SquadStatusTransferListed => Translation.Key("concern-transferlisted"),
            ConcernReasonType.SquadStatusLowForAge => Translation.Key("concern-squadstatus-age"),
            ConcernReasonType.SquadStatusBelowExpected => Translation.Key("concern-squadstatus-toolow"),
            ConcernReasonType.GameTimeHighForSquadStatus => Translation.Key("concern-squadstatus-gametime"),
            ConcernReasonType.MultipleBrokenPromises => Translation.Key("concern-promisebroken-multiple"),
            ConcernReasonType.SquadStatusPromiseBroken => Translation.Key("concern-squadstatus-promisebroken"),
            ConcernReasonType.GameTimePromiseBroken => Translation.Key("concern-gametime-promisebroken"),
            ConcernReasonType.ClubStatusPromiseBroken => Translation.Key("concern-clubstatus-promisebroken"),
            ConcernReasonType.TransferRequestPromiseBroken => Translation.Key("concern-transferrequest-promisebroken"),
            ConcernReasonType.ContractWagePromiseBroken => Translation.Key("concern-contractwage-promisebroken"),
            _ => "",
        };
}
