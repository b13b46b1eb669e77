namespace Zor.World;

/// <summary>The dialogs that the running calendar opens.</summary>
public enum GameModal
{
    Experience,
    Sacked,
    JobOffers,
    PreSeasonCompetition,
    InternationalSquadSelection,
    InvestorObjectives,
    GameOver,
    SquadNumbers,
    CompetitionWinners,
    PlayerContract,
    ContractTalks,
    InsufficientCurrency,
    ContextualOffer,
}
