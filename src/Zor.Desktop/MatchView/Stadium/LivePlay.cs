/*
 * Runs a match through a playback and carries what it shows over to the models of the scene. The
 * constructor plays on to the kick-off and makes a footballer for each man shown then. After that,
 * each Advance moves the playback first and then the ball and the men, while Shoot only leaves an
 * order with the playback.
 */
using ME;

namespace Zor.Desktop;

/// <summary>A match of the engine in a stadium.</summary>
sealed class LivePlay : IPlay
{
    /// <summary>How long a leg swings before and after it meets the ball.</summary>
    private const float Swing = .28f;

    private readonly MatchPlayback play;
    private readonly MatchBall ball = new();
    /// <summary>
    /// Filled once, at kick-off. Advance looks up each man shown, and a player without an entry
    /// would make it throw.
    /// </summary>
    private readonly Dictionary<cPlayer, Footballer> men = [];
    private readonly MatchLayers layers;

    public LivePlay(MatchInput input, ClubLook home, ClubLook away)
    {
        play = new(input);
        layers = new(home, away);
        play.RunTo(sample => sample.State.engineState == engineStates.KICK_OFF);
        foreach (var man in play.Shown.Men)
        {
            bool isHome = man.Player.team.homeAway == TeamID.HOME;
            var kit = man.Kept.teamPos == 1 ? KitKind.Keeper : KitKind.Home;
            men[man.Player] = new(isHome ? home : away, kit, man.Player.playerSetup.number, man.Player.playerSetup.id);
        }
        Models = [ball.Model, .. men.Values.Select(man => man.Model)];
        // No time passes, but the ball and the men get their first places.
        Advance(0);
    }

    public IReadOnlyList<SceneModel> Models { get; }

    public v3d Ball => play.Shown.Ball;

    public void Advance(double seconds)
    {
        play.Advance(seconds);
        var shown = play.Shown;
        ball.Move(shown.Ball.ToScene());
        foreach (var man in shown.Men)
        {
            float speed = v3d.length(man.Player.newRun.velocityAbs(shown.Time));
            men[man.Player].Move(man.Place.ToScene(), man.Heading, speed, (float)seconds, KickOf(man, shown.Time));
        }
    }

    public void Shoot()
    {
        var state = play.Match.Shown;
        play.debug.orderedKick = new v3d(53f * state.teams[state.teamInPlay == TeamID.AWAY ? 1 : 0].goalDirection, 2f);
    }

    public void DrawFlat(PitchCanvas canvas) => layers.Draw(canvas, play);

    // Whoever passes does so as a state begins.
    private float KickOf(MatchSample.Man man, float time)
    {
        // Looks ahead by Swing, so that the leg starts before the pass. The result peaks at 1 as
        // the state begins: .14 seconds earlier it is .5.
        if (play.Match.findStateAt(time + Swing) is not { action: actions.PASS } state || state.playerOnBall != man.Player.playerNum || state.teamInPlay != man.Player.team.homeAway)
            return 0f;
        return MathF.Max(0f, 1f - MathF.Abs(time - state.time) / Swing);
    }
}
