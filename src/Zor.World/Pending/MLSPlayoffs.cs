namespace Zor.World;

/// <summary>The play-offs of the league with two conferences.</summary>
[Pending("Conference play-offs: the league ends with its table and names no champion.")]
public sealed class MLSPlayoffs
{
    public static MLSPlayoffs Instance { get; } = new();

    public bool isMLSPlayoffsActive => false;

    public int LegsOfCurrentRound => 1;

    public List<short> clubsInPlayoffsList { get; } = [];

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
