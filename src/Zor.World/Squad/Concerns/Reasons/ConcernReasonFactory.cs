namespace Zor.World;

/// <summary>Knows what players say about each thing that concerns them.</summary>
[TextFamily(
    "concern-",
    "notneeded",
    "transferlisted",
    "squadstatus-age",
    "squadstatus-toolow",
    "squadstatus-gametime",
    "gametime-happy",
    "gametime-1",
    "gametime-2",
    "gametime-3",
    "clubhappy-2",
    "clubhappy-1",
    "clubunhappy-1",
    "clubunhappy-2",
    "wagehappy",
    "wageunhappy-1",
    "wageunhappy-2",
    "wageunhappy-3",
    "resultshappy-2",
    "resultshappy-1",
    "resultsunhappy-1",
    "resultsunhappy-2",
    "resultsunhappy-3",
    "formhappy-3",
    "formhappy-2",
    "formhappy-1",
    "formunhappy-1",
    "formunhappy-2",
    "formunhappy-3",
    "managerunhappy-1",
    "promisebroken-multiple",
    "squadstatus-promisebroken",
    "gametime-promisebroken",
    "clubstatus-promisebroken",
    "transferrequest-promisebroken",
    "contractwage-promisebroken"
)]
public static class ConcernReasonFactory
{
    private static readonly Dictionary<ConcernReasonType, ConcernReason> Reasons = new()
    {
        [ConcernReasonType.SquadStatusNotNeeded] = new("concern-notneeded"),
        [ConcernReasonType.SquadStatusTransferListed] = new("concern-transferlisted"),
        [ConcernReasonType.SquadStatusLowForAge] = new("concern-squadstatus-age"),
        [ConcernReasonType.SquadStatusBelowExpected] = new("concern-squadstatus-toolow"),
        [ConcernReasonType.GameTimeHighForSquadStatus] = new("concern-squadstatus-gametime"),
        [ConcernReasonType.GameTimeLowForSquadStatus] = new(
            -1,
            "concern-gametime-happy",
            "",
            "concern-gametime-1",
            "concern-gametime-2",
            "concern-gametime-3"
        ),
        [ConcernReasonType.ClubStatusTooLow] = new(
            -2,
            "concern-clubhappy-2",
            "concern-clubhappy-1",
            "",
            "concern-clubunhappy-1",
            "concern-clubunhappy-2"
        ),
        [ConcernReasonType.ContractWage] = new(
            -1,
            "concern-wagehappy",
            "",
            "concern-wageunhappy-1",
            "concern-wageunhappy-2",
            "concern-wageunhappy-3"
        ),
        [ConcernReasonType.ClubResults] = new(
            -2,
            "concern-resultshappy-2",
            "concern-resultshappy-1",
            "",
            "concern-resultsunhappy-1",
            "concern-resultsunhappy-2",
            "concern-resultsunhappy-3"
        ),
        [ConcernReasonType.PlayerForm] = new(
            -3,
            "concern-formhappy-3",
            "concern-formhappy-2",
            "concern-formhappy-1",
            "",
            "concern-formunhappy-1",
            "concern-formunhappy-2",
            "concern-formunhappy-3"
        ),
        [ConcernReasonType.ColourCode] = new ConcernReasonColourCode(),
        [ConcernReasonType.ManagerFallOut] = new(0, "", "concern-managerunhappy-1"),
        [ConcernReasonType.MultipleBrokenPromises] = new("concern-promisebroken-multiple"),
        [ConcernReasonType.SquadStatusPromiseBroken] = new("concern-squadstatus-promisebroken"),
        [ConcernReasonType.GameTimePromiseBroken] = new("concern-gametime-promisebroken"),
        [ConcernReasonType.ClubStatusPromiseBroken] = new("concern-clubstatus-promisebroken"),
        [ConcernReasonType.TransferRequestPromiseBroken] = new("concern-transferrequest-promisebroken"),
        [ConcernReasonType.ContractWagePromiseBroken] = new("concern-contractwage-promisebroken"),
    };

    public static ConcernReason Create(ConcernReasonType type) => Reasons.GetValueOrDefault(type, ConcernReason.Nothing);
}
