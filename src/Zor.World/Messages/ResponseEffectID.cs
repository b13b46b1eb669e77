namespace Zor.World;

/// <summary>The effects of the user's answers: what he promises or refuses.</summary>
public enum ResponseEffectID
{
    None = 0,
    Concern_RefuseRequest = 1,
    Concern_RefuseRequestAndTransferList = 2,
    Concern_ClubStatus_BigImprovement = 3,
    Concern_ClubStatus_ModerateImprovement = 4,
    Concern_Wage_NewContractImmediately = 5,
    Concern_Wage_NewContractWithinYear = 6,
    Concern_GameTime_MoreNextMonths = 7,
    Concern_GameTime_MoreThisSeason = 8,
    Concern_GameTime_MoreNextSeason = 9,
    Concern_SquadStatus_GiveExpected = 10,
    Concern_SquadStatus_Compromise = 11,
    Concern_SquadStatus_AtLeastBackup = 12,
    Concern_TransferRequest_Allow = 13,
    Concern_TransferRequest_AllowEndOfSeason = 14,
    Concern_RefuseRequestAndLowerSquadStatus = 15,
}
