/*
 * Turns a challenge into a stoppage. createFoulCheck only notes it in the state's info; checkFoul
 * later judges it from where both men then stand. A foul yields a cPlayResult that names the next
 * engine state and carries the StateInfo for it. A card and an injury each put a state of their
 * own before the restart and keep what they displaced in their info. On the way checkFoul also
 * acts on the match: it slows the ball, sends a man after it, lays the fouled man down and halts
 * the tackler.
 */
namespace ME;

/// <content>Fouls and what they do to the man who is fouled.</content>
public sealed partial class cPlayer
{
    /// <summary>How far two men may have drifted apart for a challenge to be judged.</summary>
    private const float FoulRange = 2f;

    /// <summary>
    /// In seconds; the stoppage lasts longer if the fetcher or a referee with a card to show needs
    /// more time.
    /// </summary>
    private const float ShortestStoppage = 3f;
    private const float ShortestProtest = 3.8f;

    /// <summary>
    /// Only a count above this rules out another injury: a squad with none or one can still get
    /// one, a squad with two cannot.
    /// </summary>
    private const int MostInjuries = 1;

    /// <summary>
    /// Must stay in falling order, because checkForInjury climbs one severity per entry and stops
    /// at the first that harm does not reach. The closing 0 asks for a harm of exactly 1.
    /// </summary>
    private static ReadOnlySpan<float> InjuryThresholds => [0.016f, 0.00125f, 0.00015f, 0.00003f, 0f];

    /// <summary>Leaves a challenge for the referee to judge when the next state starts.</summary>
    public static void createFoulCheck(cPlayer tackledPlayer, cPlayer tackler, tackleTypes type, StateInfo info) =>
        info.checkFoul = new cFoul(tackledPlayer, tackler, type);

    /// <summary>Judges a challenge; null when play goes on.</summary>
    public cPlayResult? checkFoul(cFoul foul)
    {
        var (fouled, tackler, type) = foul;
        cTeam fouledTeam = fouled.team;
        // Time 0 means now, so men who have parted by more than the range since the challenge go
        // unjudged.
        if (!IsOnPitch(fouled) || !IsOnPitch(tackler) || v3d.dist(fouled.getPosition(0f), tackler.getPosition(0f)) > FoulRange)
            return null;
        // playerNum counts from 1, the squad's index from 0. A single earlier yellow card is
        // enough to switch to the strictness for booked men.
        int yellows = tackler.team.squad.getYCs(tackler.playerNum - 1).Count;
        float strictness = (yellows > 0 ? setup.REFEREE_STRICTNESS_BOOKED : setup.REFEREE_STRICTNESS).Value;
        var verdict = cReferee.checkForFoul(
            soccerEngine,
            type,
            fouled,
            tackler,
            0f,
            yellows,
            strictness,
            setup.REFEREE_AREA_PATIENCE.Value
        );
        if (verdict.isFoul <= 0)
            return null;

        v3d foulPos = tackler.getPosition(0f);
        // The area tested is the one in front of the goal that the fouled team attacks, and it is
        // the tackler's position that counts.
        int restart =
            soccerEngine.host.debug.debugForcePenalty || soccerEngine.inPenaltyArea(foulPos, fouledTeam.goalDirection)
                ? engineStates.PENALTY_PREPARE
                : engineStates.FREE_KICK_PREPARE;
        // The ball rolls on with three quarters of its velocity. This comes before the next line,
        // which asks where it will be in three seconds so that the fetcher runs there; the fouled
        // man is left out as he goes to ground.
        match.ball.kickP3d(match.ball.getPosition(0f), match.ball.getVelocity(0f) * 0.75f, true, true);
        v3d ballPos = match.ball.getPosition(3f);
        int fetcher = fouledTeam.getClosePlayer(ballPos, 0f, [fouled.playerNum]);
        float t = MathF.Max(ShortestStoppage, fouledTeam.players[fetcher].move(ballPos, 1, 6f, 0f, 0f, 1f));

        var info = new StateInfo
        {
            type = "foul",
            t = match.time,
            foulPos = foulPos,
        };
        int next = restart;
        // The card state comes first, so the restart moves into kickState, and the stoppage is
        // stretched until the referee has reached the spot.
        if (verdict.refState != refStates.NONE)
        {
            info.type = "card";
            info.kickState = restart;
            info.cardState = verdict.cardState;
            info.team = tackler.team.homeAway;
            info.playerNum = tackler.playerNum;
            info.fouledNum = fouled.playerNum;
            info.refState = verdict.refState;
            t = MathF.Max(t, match.referee.RunToFoul(foulPos));
            next = engineStates.CARD_DECISION;
        }
        (next, info) = HurtFouledPlayer(fouled, verdict.dangerLevel, foulPos, next, info);
        Protest(tackler, fouledTeam, foulPos);
        return new cPlayResult
        {
            t = t,
            engineState = next,
            engineStateInfo = info,
            teamInPlay = fouledTeam.homeAway,
            action = actions.FOUL,
            playerOnBall = fetcher,
        };

        static bool IsOnPitch(cPlayer player) => player.team.players.ContainsKey(player.playerNum);
    }

    /// <summary>Whether a foul injures, with which injury and for how many days.</summary>
    public (bool isInjured, int injID, int injLen) checkForInjury(cInjuryProps props, cPlayer tackledPlayer)
    {
        // More danger pushes harm towards 1. The first threshold needs about 0.989: at danger 0
        // the draw must be below about 0.011, at danger 100 its square must, so a draw below about
        // 0.10 will do.
        float harm = 1f - Trig.Pow(rand.Float(), 1f + props.danger / 100f);
        // Harm 0 reaches no threshold, so severity stays 0 unless the debug setting below replaces
        // it.
        if (soccerEngine.input.fixture.isFriendly || tackledPlayer.currentTacticalPos == TacticalPos.GK)
            harm = 0f;
        int severity = 0;
        while (severity < InjuryThresholds.Length && harm >= 1f - Trig.Pow(InjuryThresholds[severity], 1.1f))
            severity++;
        if (soccerEngine.host.debug.debugForceInjuries is not DebugInjuries.Auto and var forced)
            severity = forced == DebugInjuries.None ? 0 : 1 + rand.Int(4);
        // These tests come after the forced severity, so they hold for forced injuries too.
        if (
            severity == 0
            || props.teamPos == 1
            || props.height >= props.playerHeight
            || CountInjuries(tackledPlayer.team.squad) > MostInjuries
        )
            return default;

        bool low = props.height < props.playerHeight / 2f;
        var candidates = new List<int>();
        foreach (var (id, injury) in cInjuries.data)
        {
            // The comparison with HIGHLEG is worked out first and then matched against low: a hit
            // below half his height allows only injuries up to HIGHLEG, a higher one only those
            // beyond it.
            if (
                injury.severity == severity
                && injury.direction is InjuryDirection.BACK or InjuryDirection.ANY
                && injury.cause is InjuryCause.CHALLENGE or InjuryCause.ANY
                && injury.height <= InjuryHeight.HIGHLEG == low
            )
                candidates.Add(id);
        }
        int chosen = rand.list(candidates);
        return chosen < 1 ? default : (true, chosen, soccerEngine.injuries.getDuration(cInjuries.data[chosen]));
    }

    public PlayerAnimation GetTacklerAnim() => rand.Float() < 0.5f ? PlayerAnimation.FOUL_DENY : PlayerAnimation.FOUL_DENY_ANGRY;

    /// <summary>The fouled man goes down. If he is hurt, what would have come next waits until he has been looked after.</summary>
    private (int Next, StateInfo Info) HurtFouledPlayer(cPlayer fouled, float danger, v3d foulPos, int next, StateInfo info)
    {
        // The hit is set at height 0.1, so it counts as low for a man of normal height.
        var injury = checkForInjury(new cInjuryProps(fouled.teamPos, fouled.attributes.height, 0.1f, danger), fouled);
        var animation = PlayerAnimation.FOULED;
        if (injury.isInjured)
        {
            fouled.injuryFreshness(0.05f + 0.05f * rand.Float());
            // Wraps the earlier outcome whole. After a booked penalty foul, foulEs is
            // CARD_DECISION and foulEsi the card's info, whose kickState is still PENALTY_PREPARE.
            info = new StateInfo
            {
                type = "inj",
                injID = injury.injID,
                injLen = injury.injLen,
                foulPos = foulPos,
                team = fouled.team.homeAway,
                playerNum = fouled.playerNum,
                foulEs = next,
                foulEsi = info,
            };
            next = engineStates.INJURY_ASSESS;
        }
        else
        {
            animation = GetFoulAnim();
        }
        HandleFoulAnim(fouled, animation);
        // The time on the ground runs from when he has braked to a stop, not from the foul.
        fouled.StayDown(soccerEngine.clips.GetAnimationLength(animation), injury.isInjured ? indyTypes.INJURED : indyTypes.FALLING);
        return (next, info);
    }

    private void Protest(cPlayer tackler, cTeam fouledTeam, v3d foulPos)
    {
        formationsToPos(foulPos, fouledTeam.homeAway, new cFormationOptions { speed = 3f });
        var animation = GetTacklerAnim();
        tackler.AddPlayerAnimation(animation, match.time + 0.5f);
        // Comes after formationsToPos, so that halting is the last order the tackler gets here.
        // The minimum keeps him there even when the animation is shorter.
        tackler.StayDown(MathF.Max(ShortestProtest, soccerEngine.clips.GetAnimationLength(animation)), indyTypes.FALLING);
    }

    /// <summary>Counts the injuries that happened in this match, not those with which men came to it.</summary>
    private static int CountInjuries(cSquad squad)
    {
        int count = 0;
        foreach (var player in squad.starting)
        {
            // Places in the starting list can be empty.
            if (player is null)
                continue;
            foreach (var injury in player.injuries)
                count += injury.t > 0f && injury.t <= squad.time ? 1 : 0;
        }
        return count;
    }
}
