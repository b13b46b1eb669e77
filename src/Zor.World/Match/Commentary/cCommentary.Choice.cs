using ME;
using static Zor.Core.Translation;

namespace Zor.World;

/// <content>Which line a state asks for.</content>
[TextFamily(
    "comm-sub-",
    "off-1-1",
    "off-1-2",
    "off-1-3",
    "off-2-1",
    "off-2-2",
    "off-2-3",
    "on-1-1",
    "on-1-2",
    "on-1-3",
    "on-2-1",
    "on-2-2",
    "on-2-3"
)]
public sealed partial class cCommentary
{
    private const int MostNamed = 3;

    private static readonly TextKey[] offside = ["mrbar-offside", "offsidec-1", "offsidec-4", "offsidec-6"];
    private static readonly TextKey[] penalty = ["comm-20-0", "comm-20-2", "comm-20-3", "comm-20-4", "comm-20-5", "comm-20-6"];
    private static readonly TextKey[] yellow = ["foulc-4-0", "foulc-4-1", "foulc-4-2", "foulc-4-3"];
    private static readonly TextKey[] secondYellow = ["foulc-5-0", "foulc-5-1", "foulc-5-2", "foulc-5-3"];
    private static readonly TextKey[] warning = ["comm-cardwarning-a-1", "comm-cardwarning-a-2", "comm-cardwarning-a-3"];
    private static readonly TextKey[] corner = ["comm-corner-a-1", "comm-corner-a-2"];
    private static readonly TextKey[] needlessSave = ["comm-saveoff-a-1", "comm-saveoff-a-2"];
    private static readonly TextKey[] red = ["foulc-6-0", "foulc-6-1", "foulc-6-2", "foulc-6-3", "foulc-6-4", "foulc-6-5"];
    private static readonly TextKey[] kickOffs = ["comm-kop-a-1", "comm-kop-half", "comm-kop-et", "comm-kop-ethalf", "comm-kop-restart"];

    private static bool IsInPlay(int engineState) => engineState <= engineStates.SLIDING_TACKLE;

    /// <summary>Whether a state follows a foul or an offside.</summary>
    private static bool IsStoppage(int engineState) =>
        engineState
            is engineStates.PENALTY_PREPARE
                or engineStates.FREE_KICK_PREPARE
                or engineStates.CARD_DECISION
                or engineStates.INJURY_ASSESS;

    private static CommentaryLine Plain(cState state, TextKey key) =>
        new(key, state.teamInPlay, state.teamInPlay, new cPlayerID(state.playerOnBall, state.teamInPlay));

    private static cPlayerID Previous(cState state) => new(state.prevPlayerOnBall, state.prevTeamInPlay);

    private CommentaryLine Choose(cState state)
    {
        switch (state.engineState)
        {
            case engineStates.GOAL:
                return ForGoal(state.infoThen!.goal!.Value);
            case engineStates.KICK_OFF:
                return Stoppage(state, "comm-ko-a-1");
            case engineStates.MATCH_END or engineStates.MATCH_END_DEPART:
                return Plain(state, "comm-ft-a-1");
        }
        if (IsInPlay(state.prevEngineState) && IsStoppage(state.engineState))
            return state.infoThen?.type == "offside" ? ForOffside(state) : Plain(state, "");
        return IsInPlay(state.engineState) ? ForPlay(state) : ForBreak(state);
    }

    /// <summary>The line for a goal. An own goal names its scorer, but has the colours of the side that gets the goal.</summary>
    private static CommentaryLine ForGoal(GoalCredit goal) =>
        new(goal.type == goalTypes.OWN_GOAL ? "comm-g-own-1" : "comm-g-a-1", goal.side, goal.side, goal.scorer) { Flashing = true };

    private CommentaryLine ForOffside(cState state) =>
        Stoppage(state, Draw(offside)) with
        {
            Side = state.prevTeamInPlay,
            Player1 = Previous(state),
        };

    private CommentaryLine ForPlay(cState state)
    {
        if (IsStoppage(state.nextEngineState))
            return state.infoThen?.checkFoul is { } foul && state.nextInfoThen is { foulPos: { } place }
                ? ForFoul(state, foul, place)
                : Plain(state, "");
        return state.engineState switch
        {
            engineStates.HITTING_POST => Plain(state, WoodworkKey(state)),
            engineStates.THROW_IN => Play(state, "comm-throw-a-1"),
            engineStates.GOAL_KICK => Play(state, "comm-goalkick-a-1"),
            engineStates.CORNER => Stoppage(state, Draw(corner)),
            _ => ForAction(state),
        };
    }

    private static TextKey WoodworkKey(cState state)
    {
        bool saved = state.prevEngineState == engineStates.KEEPER_MAKING_SAVE;
        return state.infoThen?.post is { } post && post != KEY.postsBar
            ? saved
                ? "comm-savepost-a-1"
                : "comm-post-a-1"
            : saved
                ? "comm-savebar-a-1"
                : "comm-bar-a-1";
    }

    private CommentaryLine ForFoul(cState state, cFoul foul, v3d place)
    {
        var fouled = foul.tackledPlayer.team;
        var line = new CommentaryLine("comm-20-1", fouled.homeAway, fouled.homeAway, IdOf(foul.tackler))
        {
            Player2 = IdOf(foul.tackledPlayer),
        };
        return match.soccerEngine.inPenaltyArea(place, state.teams[fouled.index].goalDirection)
            ? line with
            {
                Flashing = true,
            }
            : line with
            {
                Key = getComment(getFoulFlags(state, fouled, place), cActionCommentary.Foul),
                Rank = CommentaryRank.Stoppage,
            };

        static cPlayerID IdOf(cPlayer player) => new(player.playerNum, player.team.homeAway);
    }

    private CommentaryLine ForBreak(cState state)
    {
        switch (state.engineState)
        {
            case engineStates.FIRST_HALF_END:
                return Plain(state, "comm-ht-a-1");
            case engineStates.SECOND_HALF_END:
                // Extra time or a shoot-out may follow.
                return Plain(state, state.nextEngineState == engineStates.MATCH_END_DEPART ? "comm-ft-a-1" : "comm-ft-on-1");
            case engineStates.ET_FIRST_HALF_END:
                return Plain(state, "comm-et-ht-a-1");
            case engineStates.ET_SECOND_HALF_END:
                return Plain(state, "comm-et-ft-a-1");
            // The keeper touched the ball, but it still went in or hit the post, which has its own line.
            case engineStates.KEEPER_MAKING_SAVE when state.nextEngineState is engineStates.GOAL or engineStates.HITTING_POST:
                return Plain(state, "");
            case engineStates.KEEPER_MAKING_SAVE:
                // Keepers also stop shots that would have missed. Those are not on target, so no line speaks of a goal prevented.
                var save =
                    state.infoThen?.shotOnTarget == false ? Draw(needlessSave) : getComment(getSaveFlags(state), cActionCommentary.Save);
                return Plain(state, save) with { Player1 = Previous(state), Keeper = new cPlayerID(state.playerOnBall, state.teamInPlay) };
            case engineStates.OUT_OF_PLAY:
                return ForBallOut(state);
            case engineStates.KICK_OFF_PREPARE:
                return Stoppage(state, state.infoThen?.phase is { } phase && phase < kickOffs.Length ? kickOffs[phase] : "");
            // Most restarts are taken in the last of the states that prepare them, which already has an action.
            case engineStates.THROW_IN_PREPARE:
                return Play(state, state.action == actions.NONE ? "comm-throwp-a-1" : "comm-throw-a-1");
            case engineStates.GOAL_KICK_PREPARE:
                return Play(state, state.action == actions.NONE ? "comm-goalkickp-a-1" : "comm-goalkick-a-1");
            case engineStates.PENALTY_PREPARE or engineStates.FREE_KICK_PREPARE when state.action != actions.NONE:
                return ForAction(state);
            case engineStates.CORNER_PREPARE:
                return Stoppage(state, "comm-cornerp-a-1");
            case engineStates.PENALTY_PREPARE:
                // Several states pass before the penalty is taken. Only the first one gets the line about the whistle.
                return Plain(state, state.prevEngineState == engineStates.PENALTY_PREPARE ? "" : Draw(penalty));
            case engineStates.FREE_KICK_PREPARE:
                return Stoppage(state, "comm-fkp-a-1");
            case >= engineStates.YELLOW_CARD
            and <= engineStates.SECOND_YELLOW_CARD
            and not (engineStates.SENDING_OFF or engineStates.TACKLE):
                return ForCard(state);
            case >= engineStates.INJURY_ASSESS and <= engineStates.INJURY_TEMP_WITHDRAWAL and not engineStates.INJURY:
                return AboutMan(state, InjuryKey(state.engineState));
            case engineStates.TACTICS_PREPARE:
                // When only the instructions change, no player comes on, so the line about a substitution is left out.
                return Stoppage(state, state.infoThen is { playersOn.Count: 0, swapsOn.Count: 0 } ? "" : "comm-sub-intro-1") with
                {
                    Colours = state.infoThen?.team ?? state.teamInPlay,
                };
            case engineStates.SUB_START or engineStates.SUB_END:
                return ForSubstitution(state);
            case engineStates.INST_START:
                var changing = state.infoThen?.team ?? state.teamInPlay;
                return Stoppage(state, state.infoThen?.instChanges == -1 ? "comm-inst" : "comm-f") with
                {
                    Side = changing,
                    Colours = changing,
                };
            default:
                return ForAction(state);
        }
    }

    /// <summary>A line about the player whom the state concerns.</summary>
    private static CommentaryLine AboutMan(cState state, TextKey key) =>
        state.infoThen is { team: { } team, playerNum: { } number } ? new(key, team, team, new cPlayerID(number, team)) : Plain(state, "");

    private CommentaryLine ForCard(cState state) =>
        state.engineState switch
        {
            engineStates.YELLOW_CARD => AboutMan(state, Draw(yellow)) with { Card = IncidentType.YellowCard },
            engineStates.SECOND_YELLOW_CARD => AboutMan(state, Draw(secondYellow)) with { Card = IncidentType.SecondYellowCard },
            engineStates.RED_CARD => AboutMan(state, Draw(red)) with { Card = IncidentType.RedCard },
            engineStates.NO_CARD => AboutMan(state, Draw(warning)) with { Rank = CommentaryRank.Stoppage },
            _ => AboutMan(state, "comm-carddecision-a-1") with { Rank = CommentaryRank.Stoppage },
        };

    private static TextKey InjuryKey(int engineState) =>
        engineState switch
        {
            engineStates.INJURY_ASSESS => "comm-inj-assess",
            engineStates.INJURY_PHYSIO_RUN_ON or engineStates.INJURY_PHYSIO_ASSESS => "comm-inj-assess-physio",
            engineStates.INJURY_WITHDRAWAL => "comm-inj-withdrawal",
            engineStates.INJURY_MEDICS_ASSESS => "",
            _ => "comm-inj-no-withdrawal",
        };

    private static CommentaryLine ForSubstitution(cState state)
    {
        var info = state.infoThen;
        if (info is not { team: { } team, playersOn: { } on, playersOff: { } off })
            return Plain(state, "");
        var line = Plain(state, "") with { Side = team, Colours = team };
        bool start = state.engineState == engineStates.SUB_START;
        if (on.Count == 0)
            return start && info.swapsOn is { Count: > 0 } ? line with { Key = "comm-swap" } : line;
        var named = start ? off : on;
        return line with
        {
            Key = $"comm-sub-{(start ? "off" : "on")}-{(info.doneTeam == TeamID.HOME ? 2 : 1)}-{Math.Min(on.Count, MostNamed)}",
            Player1 = new cPlayerID(named[0], team),
            Player2 = named.Count > 1 ? new cPlayerID(named[1], team) : null,
            Player3 = named.Count > 2 ? new cPlayerID(named[2], team) : null,
        };
    }
}
