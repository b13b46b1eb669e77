using ME;
using static Zor.Core.Translation;

namespace Zor.World;

/// <content>Chooses lines for what the player with the ball does, and for balls that leave the pitch.</content>
public sealed partial class cCommentary
{
    private static readonly TextKey[] dribble = ["comm-d-a-1", "comm-d-a-2", "comm-d-a-3", "comm-d-a-4", "comm-d-a-5"];
    private static readonly TextKey[] won = ["comm-int-a-1", "comm-int-a-2", "comm-int-a-3"];
    private static readonly TextKey[] forward = ["comm-p-f-1", "comm-p-f-2", "comm-p-f-3"];
    private static readonly TextKey[] across = ["comm-p-s-1", "comm-p-s-2"];

    /// <summary>Lines for a ball that goes into touch. The first one only suits a ball on the ground.</summary>
    private static readonly TextKey[] intoTouch = ["comm-wide-t-3", "comm-wide-t-1", "comm-wide-t-2", "comm-wide-t-4", "comm-wide-t-5"];
    private static readonly TextKey[] behind = ["comm-runout-c-1", "comm-runout-c-2"];

    private static CommentaryLine Play(cState state, TextKey key) => Plain(state, key) with { Rank = CommentaryRank.Play };

    private static CommentaryLine Stoppage(cState state, TextKey key) => Plain(state, key) with { Rank = CommentaryRank.Stoppage };

    private static CommentaryLine Attempt(cState state, TextKey key) => Plain(state, key) with { IsAttempt = true };

    private CommentaryLine ForAction(cState state)
    {
        switch (state.action)
        {
            case actions.PASS
            or actions.LONG_BALL when state.nextTeamInPlay == state.teamInPlay && state.nextPlayerOnBall != state.playerOnBall:
                return Plain(state, getComment(getPassFlags(state), cActionCommentary.Pass)) with
                {
                    Player1 = new cPlayerID(state.nextPlayerOnBall, state.nextTeamInPlay),
                    Player2 = new cPlayerID(state.playerOnBall, state.teamInPlay),
                    Rank = CommentaryRank.Play,
                };
            case actions.PASS or actions.INTERCEPT:
            // A kick that goes straight out of play has no receiver.
            case actions.NONE when state is { engineState: engineStates.PLAYER_IN_CONTROL, nextEngineState: engineStates.OUT_OF_PLAY }:
                return Play(state, WayOfBall(state));
            case actions.DRIBBLE:
                return Play(state, DribbleKey(state));
            case actions.SHOOT:
                return Attempt(state, getComment(getShotFlags(state), cActionCommentary.Shot));
            default:
                return Plain(state, "");
        }
    }

    /// <summary>The line for a pass that reaches no team-mate. It only mentions the direction.</summary>
    private TextKey WayOfBall(cState state)
    {
        v3d velocity = match.ball.getVelocity(0f);
        if (velocity.vx == 0f || MathF.Abs(velocity.vy / velocity.vx) > 2f)
            return Draw(across);
        return velocity.vx * state.teams[(int)state.teamInPlay].goalDirection > 0f ? Draw(forward) : "comm-p-b-1";
    }

    private TextKey DribbleKey(cState state)
    {
        if (state.prevEngineState == engineStates.HITTING_POST)
            return "comm-col-a-1";
        if (state.teamInPlay == state.prevTeamInPlay)
            return Draw(dribble);
        return state.playerOnBall == state.teams[(int)state.teamInPlay].Keeper ? "comm-on-a-1" : Draw(won);
    }

    private TextKey IntoTouch() => Draw(BallNow.vz < Rolling ? intoTouch : intoTouch[1..]);

    private CommentaryLine ForBallOut(cState state)
    {
        bool saved = state.prevEngineState == engineStates.KEEPER_MAKING_SAVE;
        if (state.prevEngineState == engineStates.HITTING_POST)
            return Plain(
                state,
                state.prevEngineStateInfo?.post is { } post && post != KEY.postsBar ? "comm-postmiss-a-1" : "comm-barmiss-a-1"
            );
        var line = Stoppage(state, "") with { Side = state.prevTeamInPlay, Player1 = Previous(state) };
        // The restart shows best where the ball went out.
        int? restart = state.nextInfoThen?.setPieceState;
        switch (state.prevAction)
        {
            // The player never had the ball under control, so a line about running with it would be wrong.
            case actions.CONTROL when restart != engineStates.CORNER_PREPARE:
                return line with { Key = restart == engineStates.GOAL_KICK_PREPARE ? "comm-wide-g-1" : IntoTouch() };
            case actions.DRIBBLE or actions.CONTROL:
                return line with
                {
                    Key = restart switch
                    {
                        engineStates.THROW_IN_PREPARE => "comm-runout-t-1",
                        engineStates.GOAL_KICK_PREPARE => "comm-runout-g-1",
                        engineStates.CORNER_PREPARE => Draw(behind),
                        _ => "comm-runout-a-1",
                    },
                };
            case actions.SHOOT:
                var beaten = cSoccerEngine.otherTeam(state.prevTeamInPlay);
                return line with
                {
                    Key = getComment(getMissFlags(state), cActionCommentary.Miss),
                    Rank = CommentaryRank.Event,
                    IsAttempt = true,
                    Keeper = new cPlayerID(state.teams[(int)beaten].Keeper, beaten),
                };
        }
        v3d ball = match.ball.getPosition(0f);
        if (ball.vz >= cSoccerEngine.goalZ)
        {
            // After a save, the line must name the same side of the post as the line about the save.
            bool beside = MathF.Abs(ball.vy) > HalfGoal + (saved ? 0f : 1f);
            return line with
            {
                Key = saved
                    ? beside
                        ? "comm-savetopside-a-1"
                        : "comm-savetop-a-1"
                    : beside
                        ? "comm-misstopside-a-1"
                        : "comm-misstop-a-1",
            };
        }
        return line with
        {
            Key = saved
                ? "comm-saveside-a-1"
                : restart switch
                {
                    engineStates.THROW_IN_PREPARE => IntoTouch(),
                    engineStates.GOAL_KICK_PREPARE => "comm-wide-g-1",
                    engineStates.CORNER_PREPARE => "comm-wide-c-1",
                    _ => "missc-LSP-8",
                },
        };
    }
}
