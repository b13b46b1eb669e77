using System.Numerics;
using Avalonia;
using Avalonia.Controls;
using Avalonia.VisualTree;

namespace Zor.Desktop;

/// <summary>All movements of the players on the pitch, side by side.</summary>
public sealed class MovesPage : IGalleryPage
{
    public string Name => "Moves";

    public Control Wide() => new Overlay();

    private sealed class Overlay : Panel
    {
        private readonly Drill scene = new(SampleClubs.League[0], SampleClubs.League[1]);
        private SceneHost? host;

        protected override void OnAttachedToVisualTree(VisualTreeAttachmentEventArgs e)
        {
            base.OnAttachedToVisualTree(e);
            host = this.FindAncestorOfType<Stage>()!.Scene;
            host.Show(scene);
        }

        protected override void OnDetachedFromVisualTree(VisualTreeAttachmentEventArgs e)
        {
            base.OnDetachedFromVisualTree(e);
            host!.Hide();
        }
    }

    private sealed class Drill : Scene
    {
        private const int Columns = 15;
        private const float Across = 2.5f,
            Deep = 3.4f;

        private readonly (Move Move, Footballer Man, Label Label)[] men;

        public Drill(ClubLook home, ClubLook away)
        {
            men =
            [
                .. Moves.Names.Select(
                    (name, i) =>
                        (
                            Moves.Get(name),
                            new Footballer(
                                new ManSheet(
                                    Outfit.Of(i % 2 == 0 ? home : away) with
                                    {
                                        Sponsor = i % (Sponsor.TotalSponsors + 1),
                                    },
                                    new FaceRecipe(i * 7 + 3),
                                    i + 1,
                                    name
                                )
                            ),
                            new Label(name, Paint.Bib) { Opacity = 1 }
                        )
                ),
            ];
            Labels = [.. men.Select(man => man.Label)];
            Models = [.. Furniture.Create(home, 0, out _), .. men.Select(man => man.Man.Model)];
            Lighting = StadiumLight.Night;
            Camera = new(new(0, 18, -25), new(0, 0, -1.2f), 48);
            Advance(0);
        }

        public override IReadOnlyList<SceneModel> Models { get; }

        public override IReadOnlyList<Label> Labels { get; }

        public override void Advance(double seconds)
        {
            base.Advance(seconds);
            for (int i = 0; i < men.Length; i++)
            {
                var (move, man, label) = men[i];
                var place = new Vector3((i % Columns - (Columns - 1) / 2f) * Across, 0, (2 - i / Columns) * Deep);
                var posture = move.At((float)(Time / move.Seconds % 1));
                // He stands half turned, so that movements ahead and to the side can both be seen.
                man.Stand(place, MathF.PI * .8f, posture);
                label.Place = place + new Vector3(0, 0, -.7f);
            }
        }

        public override void DrawFlat(PitchCanvas canvas) { }
    }
}
