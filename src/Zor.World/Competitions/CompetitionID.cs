/*
 * Numbers the competitions from 0 to 14 without gaps and puts None outside that range at -1, so an
 * unset value reads as UefaChampionsLeague, not None.
 */
namespace Zor.World;

/// <summary>The continental competitions and the tournaments of national teams.</summary>
public enum CompetitionID
{
    None = -1,
    UefaChampionsLeague = 0,
    UefaEuropaLeague = 1,
    CopaLibertadores = 2,
    AfcChampionsLeague = 3,
    CopaSudamerica = 4,
    UefaSuperCup = 5,
    NorthCentralAmerican = 6,
    ClubWorldCup = 7,
    ScottishLeagueCup = 8,
    UefaConferenceLeague = 9,
    FifaWorldCup = 10,
    Euros = 11,
    AfcAsianCup = 12,
    CopaAmerica = 13,
    AfricaCupOfNations = 14,
}
