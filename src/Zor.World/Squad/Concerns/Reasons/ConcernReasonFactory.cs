namespace Zor.World;

/// <summary>The texts for concerns that can have several reasons.</summary>
public static class ConcernReasonFactory
{
    /// <summary>The text key for a reason; empty for none.</summary>
    public static TextKey GetTextID(ConcernReasonType type) =>
        type switch
        {
            ConcernReasonType.SquadStatusNotNeeded => "concern-notneeded",
            ConcernReasonType.SquadStatusTransferListed => "concern-transferlisted",
            ConcernReasonType.SquadStatusLowForAge => "concern-squadstatus-age",
            ConcernReasonType.SquadStatusBelowExpected => "concern-squadstatus-toolow",
            ConcernReasonType.GameTimeHighForSquadStatus => "concern-squadstatus-gametime",
            ConcernReasonType.MultipleBrokenPromises => "concern-promisebroken-multiple",
            ConcernReasonType.SquadStatusPromiseBroken => "concern-squadstatus-promisebroken",
            ConcernReasonType.GameTimePromiseBroken => "concern-gametime-promisebroken",
            ConcernReasonType.ClubStatusPromiseBroken => "concern-clubstatus-promisebroken",
            ConcernReasonType.TransferRequestPromiseBroken => "concern-transferrequest-promisebroken",
            ConcernReasonType.ContractWagePromiseBroken => "concern-contractwage-promisebroken",
            _ => "",
        };
}
