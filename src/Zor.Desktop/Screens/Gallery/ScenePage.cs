using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;
using Avalonia.VisualTree;

namespace Zor.Desktop;

/// <summary>The 3D picture behind panels, as matches show it.</summary>
public sealed class ScenePage : IGalleryPage
{
    private StadiumScene? scene;

    public string Name => "3D";

    public Control Wide() => new Overlay(scene ??= new StadiumScene(SampleClubs.League[0], SampleClubs.League[1]));

    private sealed class Overlay : Panel
    {
        private readonly StadiumScene scene;
        private readonly TextBlock state = Pose.Text("", "sub");
        private readonly Border cameras;
        private SceneHost? host;

        public Overlay(StadiumScene scene)
        {
            this.scene = scene;
            Margin = new Thickness(24);
            var views = new ListBox
            {
                ItemsSource = new[] { "Main stand", "Before the crowd", "Behind the ball", "Under the roof" },
                SelectedIndex = (int)scene.View,
            };
            views.SelectionChanged += (_, _) =>
            {
                scene.View = (StadiumView)views.SelectedIndex;
                host?.Redraw();
            };
            cameras = Over(
                Pose.Column(8, Pose.Text("Camera", "panelTitle"), views),
                240,
                HorizontalAlignment.Left,
                VerticalAlignment.Center
            );
            Children.Add(cameras);

            var pause = Pose.Button("Pause");
            pause.OnPress(() =>
            {
                host!.IsPlaying = !host.IsPlaying;
                pause.Content = host.IsPlaying ? "Pause" : "Go on";
                Tell();
            });
            var question = Pose.Button(
                "Ask",
                () => ModalController.Instance.ShowConfirmModal("Behind a dialog", "The match goes on behind this question.", () => { })
            );
            Children.Add(
                Over(
                    Pose.Row(12, pause, question, Pose.Button("Shoot", scene.Shoot, "primary")),
                    double.NaN,
                    HorizontalAlignment.Right,
                    VerticalAlignment.Bottom
                )
            );
            Children.Add(Over(state, double.NaN, HorizontalAlignment.Left, VerticalAlignment.Bottom));
        }

        protected override void OnAttachedToVisualTree(VisualTreeAttachmentEventArgs e)
        {
            base.OnAttachedToVisualTree(e);
            host = this.FindAncestorOfType<Stage>()!.Scene;
            host.Changed += Tell;
            host.Show(scene);
            Tell();
        }

        protected override void OnDetachedFromVisualTree(VisualTreeAttachmentEventArgs e)
        {
            base.OnDetachedFromVisualTree(e);
            host!.Changed -= Tell;
            host.Hide();
        }

        private void Tell()
        {
            state.Text =
                host!.WhyFlat is { } reason ? $"From above: {reason}"
                : host.IsPlaying ? "Live"
                : "Paused";
            cameras.IsVisible = host.WhyFlat == null;
        }

        private static Border Over(Control content, double width, HorizontalAlignment across, VerticalAlignment down) =>
            new()
            {
                Classes = { "overScene" },
                Padding = new Thickness(16),
                Width = width,
                HorizontalAlignment = across,
                VerticalAlignment = down,
                Child = content,
            };
    }
}
