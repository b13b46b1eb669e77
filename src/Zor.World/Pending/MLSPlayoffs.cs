/*
 * Keeps the state of the conference play-offs on one object that the running game owns and
 * Instance returns. The flags, dates and round counters change only when a caller sets them, since
 * the methods that start, reset, date and record the play-offs have empty bodies.
 */
namespace Zor.World;

/// <summary>The play-offs of the league with two conferences.</summary>
[Pending("Conference play-offs: the league ends with its table and names no champion.")]
public sealed class MLSPlayoffs
{
    public static MLSPlayoffs Instance => Game.GetInstance().ConferencePlayoffs;

    public bool isMLSPlayoffsActive { get; set; }

    public bool isMLSPlayoffsFinished { get; set; }

    public DateTime MLSPlayoffsStartDate { get; set; }

    public DateTime MLSPlayoffsEndDate { get; set; }

    public byte CurrentRound { get; set; }

    public byte CurrentTurnIx { get; set; }

    /// <summary>The legs of each round.</summary>
    public OrderedDictionary<byte, TurnListWrapper> RoundTurnsDictionary { get; set; } = [];

    public OrderedDictionary<short, short> Honours { get; set; } = [];

    /// <summary>
    /// Fixed at 1, whatever CurrentRound or RoundTurnsDictionary hold.
    /// </summary>
    public int LegsOfCurrentRound => 1;

    public List<short> clubsInPlayoffsList { get; } = [];

    /// <summary>
    /// Each call makes a new empty list, so what a caller adds to it is not kept.
    /// </summary>
    public List<Fixture> GetLegsPlayedFixture(short homeClubId, short awayClubId) => [];

    public void PostFixture(Fixture fixture)
    {
    }

    public void SetMLSPlayoffDatesForStartOfSeason()
    {
    }

    public void StartMLSPlayOffs()
    {
    }

    public void ResetPlayoffsInstance()
    {
    }
}
