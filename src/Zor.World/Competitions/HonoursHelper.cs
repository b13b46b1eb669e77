/*
 * Overloads for a cup, a league or another competition only pick the honours table; Add then
 * stores season and winner, which the last overload reads to write the entry.
 */
namespace Zor.World;

/// <summary>Writes a winner into the honours of a competition, under the year in which he has won.</summary>
public sealed class HonoursHelper
{
    public string SeasonId { get; private set; } = "";

    public short WinnerId { get; private set; }

    public void AddWinnerToHonours(Cup cup, short winnerId, string seasonId) => Add(cup.Honours, winnerId, seasonId);

    public void AddWinnerToHonours(LeagueData league, short winnerId, string seasonId) => Add(league.Honours, winnerId, seasonId);

    public void AddWinnerToHonours(Competition comp, short winnerId, string seasonId) => Add(comp.Honours, winnerId, seasonId);

    /// <summary>
    /// The key is the year of the game's calendar and not the season id, and a winner already
    /// entered for that year is replaced.
    /// </summary>
    public void AddWinnerToHonours(OrderedDictionary<short, short> honours) =>
        honours[(short)Game.GetInstance().CurrentDate.Year] = WinnerId;

    private void Add(OrderedDictionary<short, short> honours, short winnerId, string seasonId)
    {
        SeasonId = seasonId;
        WinnerId = winnerId;
        AddWinnerToHonours(honours);
    }
}
