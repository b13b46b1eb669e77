/*
 * Puts the sample ground, its furniture and a training session into one scene and aims a camera at
 * it. The constructor collects the models once; after that each Advance moves the training, lets a
 * smoothed point trail the ball, and has Look set the camera from that point and the chosen view.
 * Setting the view calls Look too, so the change doesn't wait for the next Advance.
 */
using System.Numerics;

namespace Zor.Desktop;

/// <summary>The home ground on the evening before a match.</summary>
public sealed class StadiumScene : Scene
{
    /// <summary>The share of its way that the main camera still has before it after a second.</summary>
    private const float Lag = .25f;

    private readonly Training play;
    private StadiumView view;
    private Vector2 watched = new(28, 0);

    public StadiumScene(ClubLook home, ClubLook away)
    {
        play = new Training(home);
        var stands = new StadiumGenerator(home, away);
        stands.GenerateStadium(GroundLook.Sample, showCrowd: true);
        Models = [.. Furniture.Create(home, GroundLook.Sample.Mowing, out _), .. stands.Models, .. play.Models];
        Look();
    }

    public override IReadOnlyList<SceneModel> Models { get; }

    public StadiumView View
    {
        get => view;
        set
        {
            view = value;
            Look();
        }
    }

    public void Shoot() => play.Shoot();

    public override void Advance(double seconds)
    {
        base.Advance(seconds);
        play.Advance(seconds);
        var ball = play.Ball.ToScene();
        // The share left is Lag to the power of the seconds, so the frame rate doesn't matter: two
        // steps of half a second leave .5 * .5 = .25, as one whole second does.
        watched += (new Vector2(Math.Clamp(ball.X, -36, 36), Math.Clamp(ball.Z, -30, 30)) - watched) * (1 - MathF.Pow(Lag, (float)seconds));
        Look();
    }

    public override void DrawFlat(PitchCanvas canvas) => play.DrawFlat(canvas);

    private void Look()
    {
        var ball = new Vector3(watched.X, 0, watched.Y);
        Camera = view switch
        {
            StadiumView.Stand => new(new(16, 5.5f, 2), new(19, 8.2f, 60), 34),
            StadiumView.Goal => new(ball with { X = watched.X - 13, Y = 3 }, new(56, 1.5f, 0), 44),
            StadiumView.Roof => new(new(-74, 23, 2.3f), new(10, -6, 2.3f), 50),
            _ => new(new(watched.X * .9f, 18, -62), new(watched.X, .6f, 7 + watched.Y * .45f), 27),
        };
    }
}
