namespace Zor.World;

/// <remarks>Writes the events of a match down while it is played.</remarks>
public partial class Fixture
{
    public void InitPreMatch()
    {
        // An earlier attempt at this match may have been stored. That row no longer holds.
        fixtureId = -1;
        CreateClubs();
        CreateEventLists();
    }

    public void CreateClubs() => fixtureClubs = [new FixtureClub { clubId = HomeTeamID }, new FixtureClub { clubId = AwayTeamID }];

    public void CreateEventLists()
    {
        goal = null;
        assist = null;
        yellow = null;
        red = null;
        injury = null;
        sub = null;
    }

    public void HomeScore(byte goals) => score[0] = goals;

    public void AwayScore(byte goals) => score[1] = goals;

    public void Score(int index, byte goals) => score[index] = goals;

    /// <summary>Sets the first leg's goals: first those of the club that was at home in it, then those of the other.</summary>
    public void setleg1Score(sbyte home, sbyte away) => leg1Score = [home, away];

    public void setPenalties(sbyte home, sbyte away) => penalty = [home, away];

    public void FormationId(int index, byte id) => Side(index).formationId = PlayedFormations.Keep(id);

    public void SetPosession(byte home, byte away) => (Side(0).possession, Side(1).possession) = (home, away);

    public void UpdateClubStats(int index, byte possession, byte shotsOnGoal, byte shotsOnTarget, byte corners) =>
        Side(index).UpdateStats(possession, shotsOnGoal, shotsOnTarget, corners);

    /// <returns>The place of the goal among those of the match.</returns>
    public int addGoal(int playerId, int minute, int type)
    {
        goal.Add(
            new Goal
            {
                playerid = playerId,
                time = minute,
                type = type,
            }
        );
        return goal.Count - 1;
    }

    public void addAssist(int playerId, int minute, int type) =>
        assist.Add(
            new Assist
            {
                playerid = playerId,
                time = minute,
                type = type,
            }
        );

    public void addYellow(int playerId, int minute) => yellow.Add(new GameEvent { playerid = playerId, time = minute });

    /// <summary>Adds a red card. It is never written before the second yellow card that led to it.</summary>
    public void addRed(int playerId, int minute)
    {
        var cards = yellow.FindAll(card => card.playerid == playerId);
        red.Add(new GameEvent { playerid = playerId, time = cards.Count == 2 ? Math.Max(minute, cards.Max(card => card.time)) : minute });
    }

    public void addInjury(int playerId, int minute, int length, int type) =>
        injury.Add(
            new Injury
            {
                playerid = playerId,
                time = minute,
                length = length,
                type = type,
            }
        );

    public void addSub(int offId, int onId, int minute, bool isByUser = false) =>
        sub.Add(
            new Sub
            {
                playeroffid = offId,
                playeronid = onId,
                time = minute,
                IsByUser = isByUser,
            }
        );

    private FixtureClub Side(int index) =>
        fixtureClubs?[index] ?? throw new InvalidOperationException("The sides of this match are not in memory.");
}
