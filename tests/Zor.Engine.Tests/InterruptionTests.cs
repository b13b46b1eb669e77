/*
 * Breaks into open play with a card, an injury or a substitution and checks the states that
 * follow, the men left on the pitch and the time added. Cards and injuries are forced through
 * Interrupt, which replaces the next state and its info, while the substitution is requested from
 * the squad and waits for a ball kicked out of play. Tests remember the length of watched.Road
 * before running on, so that only the states after that point are compared. The last theory needs
 * no match and checks how stoppages turn into minutes.
 */
using Xunit;

namespace ME.Tests;

/// <summary>Cards and injuries: the states that play goes through, and who is still on the pitch afterwards.</summary>
public class InterruptionTests
{
    /// <summary>
    /// A shirt number, counted from 1. Squad lists count from 0, which is why they are read with
    /// Offender - 1.
    /// </summary>
    private const int Offender = 6;

    private readonly WatchedMatch watched = new();

    [Theory]
    [InlineData(engineStates.NO_CARD, 0, 11)]
    [InlineData(engineStates.YELLOW_CARD, 0, 11)]
    [InlineData(engineStates.SECOND_YELLOW_CARD, 1, 10)]
    [InlineData(engineStates.RED_CARD, 0, 10)]
    public void A_card_is_shown_and_a_red_one_sends_him_off(int card, int yellowsBefore, int left)
    {
        var match = watched.PlayUntil(engineStates.PLAYER_IN_CONTROL);
        var offenders = match.teams[(int)match.nextTeamInPlay].otherTeam;
        // The second yellow card needs a first one on record before the decision is reached.
        if (yellowsBefore > 0)
            offenders.squad.giveYC(Offender - 1, match.time);
        // Play before the interruption may have added time already, so only the difference is
        // compared later.
        float before = match.stoppages.getStoppageTime(10000f, 0);
        Interrupt(match, engineStates.CARD_DECISION, CardInfo(offenders, card));
        int first = watched.Road.Count;

        watched.PlayUntil(card);
        float shown = match.time;
        watched.PlayUntil(engineStates.FREE_KICK_PREPARE);
        // Ten men left means that the road has one more state, the sending-off.
        int[] road = left == 10 ? [engineStates.CARD_DECISION, card, engineStates.SENDING_OFF] : [engineStates.CARD_DECISION, card];
        Assert.Equal(road, watched.Road[first..(first + road.Length)]);
        Assert.Equal(left, offenders.players.Count);
        Assert.Equal(left == 11, offenders.players.ContainsKey(Offender));
        // The time from showing the card to preparing the free kick is at least 4 s without a card
        // and 1 s with one.
        Assert.True(match.time - shown >= (card == engineStates.NO_CARD ? 4f : 1f));
        // Only the straight red adds 30 s here. The second yellow adds nothing, although he is
        // sent off too.
        Assert.Equal(card == engineStates.RED_CARD ? 30f : 0f, match.stoppages.getStoppageTime(10000f, 0) - before);
        // The place of the foul has to survive the card states, or the free kick would be taken
        // elsewhere.
        Assert.Equal(new v3d(10f, 5f), match.engineStateInfo!.foulPos);
        Assert.Empty(watched.Checks.Findings);
    }

    [Fact]
    public void Who_is_sent_off_is_in_the_tunnel_before_play_goes_on()
    {
        var match = watched.PlayUntil(engineStates.PLAYER_IN_CONTROL);
        var offenders = match.teams[(int)match.nextTeamInPlay].otherTeam;
        Interrupt(match, engineStates.CARD_DECISION, CardInfo(offenders, engineStates.RED_CARD));
        watched.PlayUntil(engineStates.SENDING_OFF);
        var leaving = offenders.players[Offender];
        // The position is asked for the time still left in this state, so it is where he will be
        // when the next state begins.
        Assert.InRange(v3d.dist(leaving.getPosition(match.nextStateTime - match.time), match.soccerEngine.places.tunnel), 0f, 1f);
    }

    /// <summary>
    /// The three injuries take ever longer roads: no treatment, a physio and a short withdrawal,
    /// and medics with a final withdrawal. Only the last leaves ten men.
    /// </summary>
    [Theory]
    [InlineData(100, 11, new[] { engineStates.INJURY_ASSESS, engineStates.INJURY_NO_WITHDRAWAL })]
    [InlineData(
        200,
        11,
        new[]
        {
            engineStates.INJURY_ASSESS,
            engineStates.INJURY_PHYSIO_RUN_ON,
            engineStates.INJURY_PHYSIO_ASSESS,
            engineStates.INJURY_TEMP_WITHDRAWAL,
        }
    )]
    [InlineData(
        506,
        10,
        new[]
        {
            engineStates.INJURY_ASSESS,
            engineStates.INJURY_PHYSIO_RUN_ON,
            engineStates.INJURY_PHYSIO_ASSESS,
            engineStates.INJURY_MEDICS_ASSESS,
            engineStates.INJURY_WITHDRAWAL,
        }
    )]
    public void An_injury_is_treated_as_it_needs_and_the_foul_is_resumed(int injury, int left, int[] road)
    {
        var match = watched.PlayUntil(engineStates.PLAYER_IN_CONTROL);
        var fouled = match.teams[(int)match.nextTeamInPlay];
        var foul = new StateInfo
        {
            type = "foul",
            t = match.time,
            foulPos = new v3d(10f, 5f),
        };
        // The state to go back to and its info travel inside the injury info as foulEs and
        // foulEsi. The free kick must later hold that very object, not an equal one.
        Interrupt(
            match,
            engineStates.INJURY_ASSESS,
            new StateInfo
            {
                type = "inj",
                team = fouled.homeAway,
                playerNum = Offender,
                injID = injury,
                injLen = 3,
                foulPos = foul.foulPos,
                foulEs = engineStates.FREE_KICK_PREPARE,
                foulEsi = foul,
            }
        );
        int first = watched.Road.Count;
        watched.PlayUntil(engineStates.FREE_KICK_PREPARE);
        Assert.Equal(road, watched.Road[first..(first + road.Length)]);
        Assert.Same(foul, match.engineStateInfo);
        Assert.Equal(left, fouled.players.Count);
        // The injury is recorded exactly once, in the starting list of the squad.
        Assert.Equal(injury, Assert.Single(fouled.squad.starting[Offender - 1]!.injuries).inj);
        Assert.InRange(match.stoppages.getStoppageTime(match.time, 0), 6f, 100f);
        Assert.Empty(watched.Checks.Findings);
    }

    [Fact]
    public void A_substitute_comes_on_for_his_man_at_the_next_dead_ball()
    {
        var match = watched.PlayUntil(engineStates.PLAYER_IN_CONTROL);
        var team = match.teams[0];
        // Entries are squad places counted from 0. Swapping entries 8 and 14 therefore takes off
        // number 9 and brings on number 15.
        int[] lineUp = [.. Enumerable.Range(0, cTactics.SQUAD_SIZE)];
        (lineUp[8], lineUp[14]) = (14, 8);
        Assert.True(team.squad.requestChanges(new cTactics(0f, null, lineUp, false), match.time, false).success);
        // A kick to y = 60 lands far beyond the touchline and forces the dead ball that the change
        // waits for.
        watched.debug.orderedKick = new v3d(0f, 60f);
        watched.PlayUntil(engineStates.SUB_START);
        cPlayer leaving = team.playerCache[9],
            substitute = team.playerCache[15];
        // At the end of this state the man leaving must be off the pitch, and the substitute must
        // stand where the other is now.
        float end = match.nextStateTime - match.time;
        Assert.False(cSoccerEngine.isOnPitch(leaving.getPosition(end), 0f));
        Assert.InRange(v3d.dist(substitute.getPosition(end), leaving.getPosition(0f)), 0f, 0.1f);
        int first = watched.Road.Count;

        watched.PlayUntil(engineStates.THROW_IN_PREPARE);
        // After the change come the pending instructions and tactics, and only then the throw-in.
        Assert.Equal(
            [
                engineStates.SUB_END,
                engineStates.INST_START,
                engineStates.INST_END,
                engineStates.TACTICS_END,
                engineStates.TACTICS_CHANCE,
                engineStates.THROW_IN_PREPARE,
            ],
            watched.Road[first..]
        );
        // The substitute keeps number 15 but takes over position 9, so position and shirt number
        // are not the same key.
        Assert.Same(substitute, team.teamPos[9]);
        Assert.Equal((11, 1, false), (team.players.Count, team.squad.numSubsMade, team.squad.hasPendingInstructions()));
        watched.PlayUntil(engineStates.PLAYER_IN_CONTROL);
        Assert.Equal(15, Assert.Single(match.matchStats.teams[0].sub).playerOn);
        Assert.Empty(watched.Checks.Findings);
    }

    [Fact]
    public void An_injury_lasts_as_long_as_its_kind_allows()
    {
        var injuries = new cInjuries(new cRand(3));
        // Durations are drawn, hence 50 rounds. The first kind must give 3 each time and the
        // second stay within 1 to 4.
        for (int i = 0; i < 50; i++)
        {
            Assert.Equal(3, injuries.getDuration(cInjuries.data[146]));
            Assert.InRange(injuries.getDuration(cInjuries.data[100]), 1, 4);
        }
    }

    /// <summary>
    /// Describes a foul whose card is already settled in cardState. Play resumes with kickState at
    /// foulPos.
    /// </summary>
    private static StateInfo CardInfo(cTeam offenders, int card) =>
        new()
        {
            type = "card",
            t = 0f,
            foulPos = new v3d(10f, 5f),
            kickState = engineStates.FREE_KICK_PREPARE,
            cardState = card,
            team = offenders.homeAway,
            playerNum = Offender,
        };

    /// <summary>
    /// Changes only what comes next, so the present state still runs out first. The plan is dropped
    /// so that it cannot act in the meantime.
    /// </summary>
    private static void Interrupt(cMatch match, int state, StateInfo info)
    {
        match.nextEngineState = state;
        match.nextEngineStateInfo = info;
        match.plan = null;
    }

    /// <summary>
    /// The total is read at 100 s, so the stoppage recorded at 500 s must not count, as the first
    /// case shows with 0. The minutes are no plain division, since 60 s and 120 s both give 2, and
    /// they end at 6 even for 2000 s.
    /// </summary>
    [Theory]
    [InlineData(0f, 0)]
    [InlineData(30f, 1)]
    [InlineData(60f, 2)]
    [InlineData(120f, 2)]
    [InlineData(299f, 5)]
    [InlineData(2000f, 6)]
    public void Stoppages_become_minutes(float seconds, int minutes)
    {
        var stoppages = new Stoppages();
        stoppages.recordStoppage(10f, seconds, 0);
        stoppages.recordStoppage(500f, 60f, 0);
        Assert.Equal(minutes, stoppages.getStoppageMinutes(100f, 0));
    }
}
