using Avalonia;
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Controls.Shapes;
using Avalonia.Input;
using Avalonia.Interactivity;
using Avalonia.Layout;
using Avalonia.Media;

namespace Zor.Desktop;

/// <summary>
/// Pages side by side, of which one is shown. The user drags them or presses their dots, and they move on by themselves while he does
/// neither.
/// </summary>
public sealed class ScrollSnapRect : Panel
{
    private const double FastSwipeThresholdDistance = 100,
        DecelerationRate = 10,
        Near = .5,
        Gap = 16;

    /// <summary>A movement up to this many units is not a drag, since a hand that presses a button is never quite still.</summary>
    private const double Slip = 6;

    /// <summary>How far a page follows the hand, as a part of its movement, when there is no page behind it.</summary>
    private const double Resistance = .3;

    private static readonly TimeSpan automaticThresholdWithoutUserInteraction = TimeSpan.FromSeconds(5);

    private readonly Panel view = new() { ClipToBounds = true, Background = Paint.None };
    private readonly GameTimer timer;
    private TimeSpan lastTouched = TimeSpan.FromHours(-1);
    private Routine? glide;
    private double position,
        startPosition;
    private double? grabbed;
    private bool dragging;

    /// <param name="skipDurationSeconds">How long each page is shown.</param>
    public ScrollSnapRect(IEnumerable<Control> pages, int skipDurationSeconds = 10)
    {
        foreach (var page in pages)
        {
            page.RenderTransform = new TranslateTransform();
            view.Children.Add(page);
        }
        Children.Add(view);
        Children.Add(Dots);
        for (int i = 0; i < PageCount && PageCount > 1; i++)
            Dots.Children.Add(Dot(i));
        timer = new GameTimer(TimeSpan.FromSeconds(skipDurationSeconds), NextScreenAutomatic);
        view.AddHandler(PointerPressedEvent, OnBeginDrag, RoutingStrategies.Tunnel);
        view.AddHandler(PointerMovedEvent, OnDrag, RoutingStrategies.Tunnel);
        view.AddHandler(PointerReleasedEvent, (_, _) => OnEndDrag(), RoutingStrategies.Tunnel);
        view.PointerCaptureLost += (_, _) => OnEndDrag();
        view.SizeChanged += (_, _) => Stand();
        LerpToPage(0);
    }

    public int PageCount => view.Children.Count;

    /// <summary>The page that is shown, or that is sliding in.</summary>
    public int CurrentPage { get; private set; }

    /// <summary>A dot for each page. They lie over the lower edge, unless the caller aligns them elsewhere.</summary>
    public StackPanel Dots { get; } =
        new()
        {
            Orientation = Orientation.Horizontal,
            HorizontalAlignment = HorizontalAlignment.Center,
            VerticalAlignment = VerticalAlignment.Bottom,
        };

    private double Step => view.Bounds.Width + Gap;

    /// <summary>Whether the keyboard focus is visible on a page, which must not slide away then.</summary>
    private bool IsKeyboardHere =>
        IsKeyboardFocusWithin && TopLevel.GetTopLevel(this)?.FocusManager?.GetFocusedElement().IsRinged() == true;

    public void NextScreen() => LerpToPage(CurrentPage + 1);

    public void PreviousScreen() => LerpToPage(CurrentPage - 1);

    /// <summary>Slides to a page, or to the last one on that side.</summary>
    public void LerpToPage(int pageIndex)
    {
        CurrentPage = Math.Clamp(pageIndex, 0, Math.Max(0, PageCount - 1));
        for (int i = 0; i < Dots.Children.Count; i++)
            ((Button)Dots.Children[i]).Content = Mark(i == CurrentPage);
        glide?.Stop();
        if (Motion.Less || !IsLoaded)
            Stand();
        else
            glide = Routines.Current.Start(Glide(), this);
    }

    /// <summary>Called when a page has been shown for its time. Goes on to the next one, unless the user is busy with this one.</summary>
    public void NextScreenAutomatic()
    {
        // Whoever declines what he was asked about a page finds it in its place.
        bool isSomebodyHere =
            IsPointerOver || IsKeyboardHere || dragging || glide is { IsRunning: true } || ModalController.Instance.Covers(this);
        if (!Motion.Less && !isSomebodyHere && Now - lastTouched >= automaticThresholdWithoutUserInteraction)
            LerpToPage(CurrentPage + 1 == PageCount ? 0 : CurrentPage + 1);
    }

    protected override void OnLoaded(RoutedEventArgs e)
    {
        base.OnLoaded(e);
        Stand();
        if (PageCount > 1)
            timer.Start();
    }

    protected override void OnUnloaded(RoutedEventArgs e)
    {
        base.OnUnloaded(e);
        timer.Stop();
    }

    protected override void OnKeyDown(KeyEventArgs e)
    {
        base.OnKeyDown(e);
        if (e.Handled || e.Key is not (Key.Left or Key.Right) || !Dots.IsKeyboardFocusWithin)
            return;
        e.Handled = true;
        if ((e.Key == Key.Right) == (FlowDirection == FlowDirection.LeftToRight))
            NextScreen();
        else
            PreviousScreen();
        Dots.Children[CurrentPage].Focus(NavigationMethod.Directional);
    }

    private static TimeSpan Now => TimeSpan.FromMilliseconds(Environment.TickCount64);

    private static Ellipse Mark(bool isCurrent) =>
        new()
        {
            Width = 8,
            Height = 8,
            Fill = isCurrent ? Paint.Chalk : Paint.T3,
            Opacity = isCurrent ? 1 : .5,
        };

    private Button Dot(int page)
    {
        var dot = new Button
        {
            Classes = { "bare" },
            Width = 32,
            Height = 32,
            HorizontalContentAlignment = HorizontalAlignment.Center,
            VerticalContentAlignment = VerticalAlignment.Center,
        }.Id($"Page{page + 1}");
        AutomationProperties.SetName(dot, Translation.GetText("page-of-pages", ("Page", $"{page + 1}"), ("Pages", $"{PageCount}")));
        dot.OnPress(() => LerpToPage(page));
        return dot;
    }

    private IEnumerable<Wait> Glide()
    {
        for (double left; Math.Abs(left = CurrentPage * Step - position) > Near; )
        {
            Place(position + left * Math.Min(1, DecelerationRate * Routines.Current.RealFrameTime));
            yield return Wait.NextFrame;
        }
        Stand();
    }

    /// <summary>Shows the current page without sliding.</summary>
    private void Stand()
    {
        glide?.Stop();
        Place(CurrentPage * Step);
    }

    private void Place(double to)
    {
        position = to;
        for (int i = 0; i < PageCount; i++)
        {
            double x = i * Step - position;
            ((TranslateTransform)view.Children[i].RenderTransform!).X = x;
            // Pages that are out of sight are hidden, so that the keyboard does not reach them.
            view.Children[i].IsVisible = Math.Abs(x) < Step;
        }
    }

    private void OnBeginDrag(object? sender, PointerPressedEventArgs e)
    {
        lastTouched = Now;
        if (PageCount < 2 || !e.GetCurrentPoint(view).Properties.IsLeftButtonPressed)
            return;
        glide?.Stop();
        (grabbed, startPosition) = (e.GetPosition(view).X, position);
    }

    private void OnDrag(object? sender, PointerEventArgs e)
    {
        if (grabbed is not { } from)
            return;
        lastTouched = Now;
        double pulled = from - e.GetPosition(view).X;
        if (!dragging && Math.Abs(pulled) < Slip)
            return;
        if (!dragging)
        {
            // This has become a drag, so it no longer counts as a press on the button under the hand.
            dragging = true;
            e.Pointer.Capture(view);
        }
        double wanted = startPosition + pulled,
            allowed = Math.Clamp(wanted, 0, (PageCount - 1) * Step);
        Place(allowed + (wanted - allowed) * Resistance);
    }

    private void OnEndDrag()
    {
        if (grabbed == null)
            return;
        (grabbed, lastTouched) = (null, Now);
        double pulled = position - startPosition;
        int nearest = (int)Math.Round(position / Step);
        bool isSwipe = dragging && Math.Abs(pulled) > FastSwipeThresholdDistance;
        dragging = false;
        LerpToPage(isSwipe ? CurrentPage + Math.Sign(pulled) : nearest);
    }
}
