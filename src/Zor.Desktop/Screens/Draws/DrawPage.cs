using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;
using Avalonia.Media;

namespace Zor.Desktop;

/// <summary>Shows a draw over the whole window: the balls come by themselves, at a press, or all at once.</summary>
[Screen(Constants.CUP_DRAW_SCREEN, IsFullWindow = true)]
public sealed class DrawPage : GamePage
{
    private const double FirstPause = .2,
        Pause = 1,
        Appearance = .45;

    private Decorator picture = new(),
        list = new();
    private WrapPanel buttons = new();
    private DrawBoard? board;
    private int shown;
    private Routine? running;

    /// <summary>The balls up to the user's own club, and then all others.</summary>
    public override PageStep? NextStep =>
        board == null || shown == board.Balls ? null
        : shown <= board.OwnBall ? StepTo(board.OwnBall + 1, OwnName)
        : StepTo(board.Balls, Translation.GetText("cup-draw-complete"));

    private static string OwnName => Looks.ShortNameOf(Looks.Club(Game.GetCurrentUserClubID()));

    protected override void OnOpened()
    {
        (board, shown) = (DrawBoard.Of(Subject), 0);
        running?.Stop();
    }

    protected override void LetGo() => (picture, list, buttons) = (new Decorator(), new Decorator(), new WrapPanel());

    protected override Control Draw(bool compact)
    {
        if (board == null)
            return new EmptyNote { Title = Translation.GetText("no-draw") }.With(Translation.GetText("back"), Hub.BackButton);
        (picture, list) = (new Decorator(), new Decorator());
        buttons = new WrapPanel
        {
            ItemSpacing = 12,
            LineSpacing = 8,
            Margin = new Thickness(0, compact ? 12 : 20, 0, 0),
            [DockPanel.DockProperty] = Dock.Bottom,
        };
        var sizes = FrameSizes.Of(compact);
        double margin = compact ? 16 : 32;
        var head = new SnugBlock
        {
            Height = sizes.Bar + (compact ? 8 : 16),
            Margin = new Thickness(0, 0, sizes.Continue, 0),
            Child = new StackPanel
            {
                Children =
                {
                    new TextBlock
                    {
                        Classes = { compact ? "heading" : "title", "name" },
                        Text = board.Title,
                        Margin = new Thickness(0, compact ? 12 : 16, 0, 0),
                    },
                    new TextBlock { Classes = { "t2" }, Text = TimeDateHelpers.FormatShortDateForVersion(Game.GetInstance().CurrentDate) },
                },
            },
            [DockPanel.DockProperty] = Dock.Top,
        };
        var side = new DockPanel
        {
            Margin = new Thickness(margin, 0, margin, margin),
            Children = { head, buttons, list },
            [Grid.ColumnProperty] = 1,
        };
        Show(compact, isNew: false);
        return new Grid { ColumnDefinitions = new ColumnDefinitions("9*,11*"), Children = { picture, side } };
    }

    private void Show(bool compact, bool isNew)
    {
        picture.Child = shown == 0 ? Opening(compact) : board!.Picture(shown - 1, compact);
        list.Child = board!.List(shown, compact);
        FillButtons(compact);
        if (!isNew || Motion.Less)
            return;
        var content = picture.Child;
        Routines.Current.Animate(
            Appearance,
            Easing.In,
            part => (content.Opacity, content.RenderTransform) = (part, new ScaleTransform(.94 + .06 * part, .94 + .06 * part)),
            content
        );
    }

    private void FillButtons(bool compact)
    {
        buttons.Children.Clear();
        bool isOver = shown == board!.Balls;
        if (!isOver)
        {
            Add(board.NextKey, () => Reveal(shown + 1, compact));
            Add("cup-draw-auto", () => Run(compact));
            Add("cup-draw-complete", () => Reveal(board.Balls, compact));
        }
        Add("cup-draw-finish", Finish).Classes.Set("quiet", !isOver);

        Button Add(TextKey key, Action action)
        {
            var button = new Button { Content = Translation.GetText(key) }.Id(key.Name);
            button.OnPress(() =>
            {
                running?.Stop();
                action();
            });
            buttons.Children.Add(button);
            return button;
        }
    }

    private PageStep StepTo(int ball, string name) =>
        new(
            name,
            () =>
            {
                running?.Stop();
                Reveal(ball, Stage.GetCompact(this));
            }
        );

    private void Reveal(int balls, bool compact) =>
        Renew(
            buttons,
            () =>
            {
                shown = Math.Min(balls, board!.Balls);
                Show(compact, isNew: true);
                Hub.Frame.ShowNextStep();
            }
        );

    private void Run(bool compact)
    {
        running = Routines.Current.Start(Steps(), this);

        IEnumerable<Wait> Steps()
        {
            yield return Wait.RealSeconds(FirstPause);
            while (shown < board!.Balls)
            {
                Reveal(shown + 1, compact);
                yield return Wait.RealSeconds(Pause);
            }
        }
    }

    private void Finish()
    {
        var (screen, subject) = board!.After;
        Hub.RemoveScreenFromStack(Constants.CUP_DRAW_SCREEN);
        Hub.ChangeScreen(screen, subject, forceRedraw: true);
    }

    private Panel Opening(bool compact)
    {
        double size = compact ? 260 : 480;
        var own = new TextBlock
        {
            Classes = { "heading", "clubOn", "wrap" },
            Text = Translation.GetText("cup-draw-own", ("Club Name", Club.GetName(Game.GetCurrentUserClubID(), false, false))),
            IsVisible = board!.OwnBall >= 0,
            TextAlignment = TextAlignment.Center,
            VerticalAlignment = VerticalAlignment.Bottom,
            Margin = new Thickness(24, 0, 24, compact ? 32 : 64),
        };
        return new Panel
        {
            Children =
            {
                new PitchLines
                {
                    Ground = Paint.Club,
                    Stripes = 8,
                    StripeStrength = .05,
                    LineStrength = .3,
                    Circle = size * .56,
                    Box = 0,
                    Upright = true,
                },
                new Picture(board.Trophy, size)
                {
                    HorizontalAlignment = HorizontalAlignment.Center,
                    VerticalAlignment = VerticalAlignment.Center,
                },
                own,
            },
        };
    }
}
