/*
 * Places a few players by hand in a running match and checks whom the defenders mark, block or
 * press. The constructor takes the side without the ball as defenders and moves both teams out of
 * the way; a test then puts its players in position, calls one planning method and reads the
 * formation data or positions it leaves behind. Put takes coordinates in the frame of the
 * defending side, whose own goal lies at negative x. xUnit makes a new instance for each case, so
 * changes to the match do not carry over.
 */
using Xunit;
using static ME.InstructionValues;

namespace ME.Tests;

/// <summary>Which defender marks or presses which opponent, and where he stands for it.</summary>
public class DefendingTests
{
    private readonly cMatch match = new WatchedMatch().PlayUntil(engineStates.PLAYER_IN_CONTROL);

    private readonly cTeam defenders;

    public DefendingTests()
    {
        // The side in play has the ball, so its opponent is the one that defends.
        defenders = match.teams[(int)match.teamInPlay].otherTeam;
        match.currentSetPiece = eFormationSetPiece.NONE;
        defenders.formationReport.formationEdges.backline = 20f;
        // Everybody starts far from the play, each side in a corner of its own.
        foreach (var player in defenders.teamPos.Values)
            Put(player, -5f, -38f);
        foreach (var player in defenders.otherTeam.teamPos.Values)
            Put(player, 45f, 38f);
    }

    [Theory]
    [InlineData(0.7f, MarkingType.TIGHT, 1.5f)]
    [InlineData(0.3f, MarkingType.LOOSE, 3f)]
    public void A_marker_stands_between_his_man_and_the_goal(float threat, MarkingType type, float distance)
    {
        var marker = Find(defenders, TacticalPos.MC);
        var attacker = Attacker(TacticalPos.FC);
        marker.attributes.marking.value = 1f;
        Put(marker, -24f, 2f);
        Put(attacker, -22f, 2f);
        // Put sets the threat to 0, so it has to be given after the player is placed, and the
        // marking type is worked out from it after that.
        attacker.threat = threat;
        attacker.DetermineMarkingPriority();
        Assert.Equal(type, attacker.markingRequirement);
        defenders.StayGoalside();

        Assert.Equal(
            (formationActions.MARKING, attacker),
            (marker.currentFormationData.formationAction, marker.currentFormationData.formationActionTargetPlayer)
        );
        // The goal line point belongs to the defended goal, so a place on the way to it is
        // goalside of the attacker.
        v3d goal = match.soccerEngine.places.GetClosestGoalLinePoint(defenders.dirIndex, attacker.stateEndPosition);
        v3d between = v3d.distanceFrom(attacker.stateEndPosition, distance, goal);
        // A tight marker goes the whole way to the spot 1.5 m from his man. A loose one covers a
        // part of the way that grows with the threat: at 0.3 it is 0.2 + 0.55 * 0.3 = 0.365 of the
        // way to the spot at 3 m.
        v3d expected = type == MarkingType.TIGHT ? between : v3d.Lerp(marker.startPosition, between, 0.2f + 0.55f * threat);
        // Team positions count from 1 and this list from 0. Its places are in the frame of the
        // defending side, so the expected place is turned into that frame before the two are
        // compared.
        v2d place = defenders.formationReport.formationPositions[marker.teamPos - 1];
        Assert.InRange(v3d.dist(v3d.pitchPos(defenders.goalDirection, expected), new(place.x, place.y)), 0f, 0.001f);
    }

    [Fact]
    public void Two_men_who_fit_the_same_marker_are_shared_out()
    {
        cPlayer[] markers = [.. defenders.teamPos.Values.Where(player => player.currentTacticalPos == TacticalPos.MC).Take(2)];
        cPlayer[] attackers =
        [
            .. defenders.otherTeam.teamPos.Values.Where(player => player.currentTacticalPos == TacticalPos.FC && !player.isPOB()).Take(2),
        ];
        // Take gives fewer players without complaint if the formation lacks them, so the numbers
        // are checked before the indexing below.
        Assert.Equal((2, 2), (markers.Length, attackers.Length));
        Put(markers[0], -26f, 0f);
        Put(markers[1], -26f, 6f);
        Put(attackers[0], -24f, 1f);
        // Both attackers are nearest to markers[0], at 2.24 m and 2 m. He must keep the nearer
        // one, attackers[1], and leave the other to markers[1], who is 5.39 m away from him.
        Put(attackers[1], -24f, 0f);
        foreach (var attacker in attackers)
            attacker.threat = 0.5f;
        defenders.StayGoalside();
        Assert.Same(attackers[1], markers[0].currentFormationData.formationActionTargetPlayer);
        Assert.Same(attackers[0], markers[1].currentFormationData.formationActionTargetPlayer);
    }

    [Theory]
    [InlineData(0.95f, 2.9f, true)]
    [InlineData(0.95f, 3.1f, false)]
    [InlineData(0.85f, 2.9f, false)]
    public void A_central_defender_leaves_his_place_only_for_great_danger_nearby(float threat, float distance, bool marks)
    {
        var back = Find(defenders, TacticalPos.DC);
        var attacker = Attacker(TacticalPos.AM, TacticalPos.MC);
        Put(back, -30f, 0f);
        // Both stand at the same x, so the distance between them is exactly the given one. The
        // cases put the limits between 2.9 and 3.1 m and between a threat of 0.85 and 0.95.
        Put(attacker, -30f, distance);
        attacker.threat = threat;
        defenders.StayGoalside();
        Assert.Equal(marks, back.currentFormationData.HasTargetPlayer);
    }

    [Theory]
    [InlineData(MentalityVeryDef, -30f, 2)]
    [InlineData(MentalityVeryDef, 0f, 0)]
    [InlineData(MentalityDef, -30f, 0)]
    public void A_side_that_defends_with_everybody_leaves_nobody_free_before_its_goal(byte mentality, float ball, int marked)
    {
        // The base mentality is changed in the tactics of the current state, which StayGoalside
        // then works from.
        defenders.currentStateTactics!.inst!.mentality.value = mentality;
        match.ball.startPosition = v3d.pitchPos(defenders.goalDirection, new(ball, 20f));
        cPlayer[] backs = [.. defenders.teamPos.Values.Where(player => player.currentTacticalPos == TacticalPos.DC).Take(2)];
        cPlayer[] attackers =
        [
            .. defenders.otherTeam.teamPos.Values.Where(player => player.teamPos > 1 && player.playerNum != match.playerOnBall).Take(2),
        ];
        for (int i = 0; i < 2; i++)
        {
            Put(backs[i], -35f, 4f * i);
            // The closest pair here is 4.47 m apart and the threat is 0.8, so the rule for great
            // danger nearby does not apply. Marking can therefore come only from the very
            // defensive mentality, and only with the ball deep at -30.
            Put(attackers[i], -33f, 4f * i + 8f);
            attackers[i].threat = 0.8f;
        }
        defenders.StayGoalside();
        // Intersect works on sets: two backs with the same target would count once, so 2 means
        // that both attackers have a man of their own.
        Assert.Equal(marked, backs.Select(back => back.currentFormationData.formationActionTargetPlayer).Intersect(attackers).Count());
    }

    [Theory]
    [InlineData(1, -0.1f, false)]
    [InlineData(1, 0f, true)]
    [InlineData(2, -10.1f, false)]
    [InlineData(2, -10f, true)]
    [InlineData(3, -50f, true)]
    public void How_far_up_an_attacker_is_blocked_is_a_matter_of_pressing(byte pressing, float advanced, bool blocked)
    {
        defenders.currentStateTactics!.inst!.pressingid.value = pressing;
        var attacker = defenders.otherTeam.teamPos[10];
        attacker.syncToState();
        // The place is measured in the direction in which the attacker's side plays. The cases
        // show where blocking begins: pressing 1 from 0, pressing 2 from -10, both limits
        // included, while pressing 3 blocks even at -50.
        attacker.newRun.Reset(new v3d(advanced * attacker.team.goalDirection, 0f), match.time);
        // A null result and the man in position 1 both count as not blocked.
        Assert.Equal(blocked, defenders.block(attacker, 0f) is { teamPos: not 1 });
        // The method also leaves its answer on the attacker, whose blockerNum must stay 0 when he
        // is free.
        Assert.Equal(blocked, attacker.blockerNum != 0);
    }

    [Fact]
    public void The_nearest_man_goes_at_the_ball_and_a_second_one_covers_when_it_is_past_him()
    {
        var carrier = match.playerWithBall!;
        Assert.True(match.currentlyPlayerWithBall);
        // With the same man on the ball in the next state, the plan is made against a carrier who
        // keeps it and not against a pass.
        match.nextTeamInPlay = match.teamInPlay;
        match.nextPlayerOnBall = match.playerOnBall;
        cPlayer first = defenders.teamPos[6],
            second = defenders.teamPos[3];
        Put(carrier, -20f, 0f);
        // The first man is 3 m from the carrier but on the far side from his own goal, so the ball
        // is past him. The second is farther off, yet goalside.
        Put(first, -17f, 0f);
        Put(second, -26f, 3f);
        match.ball.startPosition = carrier.startPosition;
        match.ball.player = null;
        defenders.BuildDefensivePlan(new cFormationParams { time = 0.5f, ballPos = carrier.startPosition });
        Assert.Same(first, defenders.pressuringPlayer);
        Assert.Equal(formationActions.PRESSURE_POB, second.currentFormationData.formationAction);
        Assert.Equal(
            2,
            defenders.teamPos.Values.Count(player => player.currentFormationData.formationAction == formationActions.PRESSURE_POB)
        );
        v2d place = defenders.formationReport.formationPositions[second.teamPos - 1];
        // The second man may drop at most 4 m from his -26, or come up to 1 m beyond the carrier
        // at -20.
        Assert.InRange(place.x, -30f, -19f);
    }

    [Fact]
    public void Whoever_defends_with_all_his_side_closes_the_ball_down_sooner()
    {
        var carrier = match.playerWithBall!;
        match.nextTeamInPlay = match.teamInPlay;
        match.nextPlayerOnBall = match.playerOnBall;
        var presser = defenders.teamPos[6];
        Put(carrier, -2f, 0f);
        Put(presser, -8f, 0f);
        // Both paces come from the same match and the same places, so only the mentality differs
        // between the two calls.
        Assert.True(PaceWith(MentalityVeryDef) > PaceWith(MentalityDef));

        float PaceWith(byte mentality)
        {
            defenders.currentStateTactics!.inst!.mentality.value = mentality;
            defenders.BuildDefensivePlan(new cFormationParams { time = 0.5f, ballPos = carrier.startPosition });
            // The paces can be compared only if the same man presses both times.
            Assert.Same(presser, defenders.pressuringPlayer);
            presser.willMakeFormationRun = true;
            // The target is given in the frame of the defending side, so the carrier's place on
            // the pitch is converted first.
            match.formation.MakeFormationRun(
                presser,
                v3d.pitchPos(defenders.goalDirection, carrier.startPosition),
                new cFormationOptions()
            );
            return presser.formationPace;
        }
    }

    [Theory]
    [InlineData(0f, 6)]
    [InlineData(6f, 3)]
    public void Who_stands_in_the_way_meets_a_man_who_runs_with_the_ball_and_not_who_is_beside_him(float speed, int place)
    {
        var carrier = match.playerWithBall!;
        match.nextTeamInPlay = match.teamInPlay;
        match.nextPlayerOnBall = match.playerOnBall;
        Put(carrier, -5f, 20f);
        // The minus sign sends the carrier towards the goal of the defenders.
        carrier.startVelocity = new v3d(-speed * defenders.goalDirection, 0f);
        Put(defenders.teamPos[6], -4f, 12f);
        // Standing still, the carrier is 8.1 m from number 6 and 10.2 m from number 3. At 6 m/s he
        // would be at -11 after a second, 10.6 m from number 6 but only 4.5 m from number 3.
        Put(defenders.teamPos[3], -15f, 18f);
        defenders.BuildDefensivePlan(new cFormationParams { time = 0.5f, ballPos = carrier.startPosition });
        Assert.Same(defenders.teamPos[place], defenders.pressuringPlayer);
    }

    [Theory]
    [InlineData(10f, 1)]
    [InlineData(20f, 2)]
    public void Whoever_has_come_far_with_the_ball_is_met_by_the_next_man_even_at_the_touchline(float metres, int pressers)
    {
        var carrier = match.playerWithBall!;
        match.nextTeamInPlay = match.teamInPlay;
        match.nextPlayerOnBall = match.playerOnBall;
        Put(carrier, -5f, 30f);
        Put(defenders.teamPos[6], -7f, 28f);
        Put(defenders.teamPos[3], -20f, 26f);
        match.ball.startPosition = carrier.startPosition;
        match.carrier = carrier;
        // The start of the carry lies upfield by the given metres, so the carrier has brought the
        // ball that far towards the defended goal. After 10 m one man presses him, after 20 m the
        // second joins.
        match.carriedFrom = carrier.startPosition + new v3d(metres * defenders.goalDirection, 0f);
        defenders.BuildDefensivePlan(new cFormationParams { time = 0.5f, ballPos = carrier.startPosition });
        Assert.Equal(
            pressers,
            defenders.teamPos.Values.Count(player => player.currentFormationData.formationAction == formationActions.PRESSURE_POB)
        );
    }

    [Fact]
    public void At_a_set_piece_the_greatest_threat_gets_a_man()
    {
        var attacker = Attacker(TacticalPos.FC);
        var near = Find(defenders, TacticalPos.DC);
        foreach (var player in match.teams.SelectMany(team => team.teamPos.Values))
            Stand(player, player.team == defenders ? new v3d(-20f, -30f) : new v3d(30f, 30f));
        Stand(attacker, new(-42f, 3f));
        // He is 3.6 m from the attacker, while his team-mates wait far away at (-20, -30).
        Stand(near, new(-40f, 0f));
        match.ball.move(v3d.pitchPos(defenders.goalDirection, new(-40f, 20f)));
        defenders.markPlayers(3f, true);
        // Positions are asked for at 3 seconds, the time given to markPlayers, by when the
        // defender must have reached his man.
        Assert.InRange(v3d.dist(near.getPosition(3f), attacker.getPosition(3f)), 0f, 0.5f);
        Assert.Equal(1, defenders.teamPos.Values.Count(player => player.moved));
        Assert.True(defenders.getMarkers(attacker, attacker.getPosition(0f), false).Count >= 2);

        // Unlike Put, this also resets the run, because the test reads positions at later times.
        // It clears the mark of having moved too, so that the count above includes just those whom
        // markPlayers sent off.
        void Stand(cPlayer player, v3d place)
        {
            player.setIndependent(indyTypes.NONE, 0f, 0f);
            player.startPosition = player.lastFormationFromBallPos = v3d.pitchPos(defenders.goalDirection, place);
            player.startVelocity = default;
            player.newRun.Reset(player.startPosition, match.time);
            player.playerMoved(false, false);
            player.run.used = false;
        }
    }

    /// <summary>
    /// Leaves out the man on the ball, who is pressed and not marked. First throws if no other
    /// player has one of the positions.
    /// </summary>
    private cPlayer Attacker(params TacticalPos[] positions) =>
        defenders.otherTeam.teamPos.Values.First(player =>
            positions.Contains(player.currentTacticalPos) && player.playerNum != match.playerOnBall
        );

    private static cPlayer Find(cTeam team, TacticalPos position) =>
        team.teamPos.Values.First(player => player.currentTacticalPos == position);

    /// <summary>Keeps a player at one place for the whole state, in the frame of the defending side.</summary>
    private void Put(cPlayer player, float x, float y)
    {
        // Start and end of the state are the same, so planning for either moment finds him here.
        player.startPosition = player.stateEndPosition = v3d.pitchPos(defenders.goalDirection, new(x, y));
        player.formationPosBaseShape = player.formationPitchPos = player.startPosition;
        // Threat and earlier orders are wiped, so a test must set the threat after this call, and
        // any target it finds comes from the planning it started.
        player.threat = 0f;
        player.currentFormationData.Clear();
    }
}
