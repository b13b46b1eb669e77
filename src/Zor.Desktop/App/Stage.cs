using Avalonia;
using Avalonia.Controls;
using Avalonia.Input;
using Avalonia.Interactivity;
using Avalonia.Media;
using Avalonia.Threading;
using Avalonia.VisualTree;

namespace Zor.Desktop;

/// <summary>What fills the window: its layers from back to front, and the scale that they are drawn in.</summary>
public class Stage : Panel
{
    /// <summary>Set below a stage while the window is narrow or low; pages then take their compact form.</summary>
    public static readonly AttachedProperty<bool> CompactProperty = AvaloniaProperty.RegisterAttached<Stage, Control, bool>(
        "Compact",
        inherits: true
    );

    private readonly ScaleTransform scaling = new();
    private readonly LayoutTransformControl scaled;
    private double textSize = 1;
    private TopLevel? window;

    public Stage()
    {
        var layers = new Panel { Children = { Backdrop, Page, Busy, Modals, Toasts } };
        scaled = new LayoutTransformControl { LayoutTransform = scaling, Child = layers };
        Backdrop.Bind(IsVisibleProperty, Scene.GetObservable(IsVisibleProperty, shown => !shown));
        Children.Add(Scene);
        Children.Add(scaled);
        ModalController = new ModalController(this);
        ToastController = new ToastController(Toasts);
        SecondPress = new SecondPress(this);
        // With the arrow keys, players without a mouse go from a button to the one that lies next to it.
        XYFocus.SetNavigationModes(this, XYFocusNavigationModes.Keyboard);
        // Smoothing with coloured edges would make every title look a weight heavier than it is.
        TextOptions.SetTextRenderingMode(this, TextRenderingMode.Antialias);
        TextOptions.SetTextHintingMode(this, TextHintingMode.None);
        Current = this;
    }

    /// <summary>The stage of the open window.</summary>
    public static Stage? Current { get; private set; }

    /// <summary>For the 3D picture, which must not stand in a scaled box.</summary>
    public SceneHost Scene { get; } = new();

    /// <summary>The background. Hidden while the 3D picture takes its place.</summary>
    public Backdrop Backdrop { get; } = new();

    /// <summary>The page that is shown.</summary>
    public PageHost Page { get; } = new();

    /// <summary>Covers the page while the game is busy.</summary>
    public Panel Busy { get; } = new();

    /// <summary>The dimming and the dialogs on it.</summary>
    public Panel Modals { get; } = new();

    /// <summary>Messages above everything else. They block the pointer only where they stand.</summary>
    public Panel Toasts { get; } = new();

    public ModalController ModalController { get; }

    public ToastController ToastController { get; }

    public SecondPress SecondPress { get; }

    /// <summary>What Escape does while no dialog is open.</summary>
    public Action? Back { get; set; }

    public double Scale => scaling.ScaleX;

    /// <summary>The player's text size: 1, 1.1 or 1.25.</summary>
    public double TextSize
    {
        get => textSize;
        set
        {
            textSize = value;
            InvalidateMeasure();
        }
    }

    public static bool GetCompact(Control control) => control.GetValue(CompactProperty);

    public static void SetCompact(Control control, bool value) => control.SetValue(CompactProperty, value);

    /// <summary>
    /// Draws a control anew after the window has changed between its wide and its compact form. This happens a moment later, since the
    /// stage is still measuring. By then the control may have been taken away; it is left alone, as a worker may be using the data that it
    /// shows.
    /// </summary>
    /// <param name="isDrawnCompact">
    /// Whether the control is drawn in its compact form now. If that still fits, it is not drawn again.
    /// </param>
    public static void FollowCompact(Control control, Func<bool> isDrawnCompact, Action draw) =>
        Dispatcher.UIThread.Post(() =>
        {
            if (control.IsAttachedToVisualTree() && GetCompact(control) != isDrawnCompact())
                draw();
        });

    /// <summary>Lays everything out from the side from which the language is read.</summary>
    public void TakeDirection() => scaled.FlowDirection = Direction;

    /// <summary>
    /// The side from which the language is read. Inside a picture that is always drawn from the left, such as a pitch, words must set it
    /// themselves.
    /// </summary>
    public static FlowDirection Direction => Constants.usingRTL ? FlowDirection.RightToLeft : FlowDirection.LeftToRight;

    protected override Size MeasureOverride(Size availableSize)
    {
        if (
            double.IsFinite(availableSize.Width)
            && double.IsFinite(availableSize.Height)
            && availableSize.Width > 0
            && availableSize.Height > 0
        )
        {
            double scale = StageScale.Of(availableSize.Width, availableSize.Height, textSize);
            if (scaling.ScaleX != scale)
                scaling.ScaleX = scaling.ScaleY = scale;
            bool compact = StageScale.IsCompact(availableSize.Width, availableSize.Height, scale);
            SetCompact(this, compact);
            Classes.Set("compact", compact);
        }
        return base.MeasureOverride(availableSize);
    }

    protected override void OnAttachedToVisualTree(VisualTreeAttachmentEventArgs e)
    {
        base.OnAttachedToVisualTree(e);
        Current = this;
        TakeDirection();
        // Keys come to the window itself while nothing has the focus.
        window = TopLevel.GetTopLevel(this);
        window?.KeyDown += OnWindowKeyDown;
        window?.AddHandler(KeyDownEvent, KeepFromPageBehind, RoutingStrategies.Tunnel);
        (window as WindowBase)?.Deactivated += SecondPress.Forget;
    }

    protected override void OnDetachedFromVisualTree(VisualTreeAttachmentEventArgs e)
    {
        base.OnDetachedFromVisualTree(e);
        window?.KeyDown -= OnWindowKeyDown;
        window?.RemoveHandler(KeyDownEvent, KeepFromPageBehind);
        (window as WindowBase)?.Deactivated -= SecondPress.Forget;
        if (Current == this)
            Current = null;
    }

    /// <summary>
    /// The bright button of the dialog or page in front, which Enter presses. Null when there are several, and never a button that must be
    /// pressed on purpose.
    /// </summary>
    internal Button? OnlyNextStep => NextStepIn(ModalController.Top ?? (Control)Page);

    internal static Button? NextStepIn(Control part) =>
        part.GetVisualDescendants()
            .OfType<Button>()
            .Where(button =>
                button is { IsEffectivelyVisible: true, IsEffectivelyEnabled: true }
                && button.Classes.Contains("primary")
                && !button.Classes.Contains("deliberate")
            )
            .Take(2)
            .ToList()
            is [var only]
            ? only
            : null;

    /// <summary>
    /// Keeps keys from the page while the game is busy: the button that began the work still has the focus, and Enter would begin it a
    /// second time. Tab leads into the dialog in front after that has drawn itself anew and lost the focus. What a tutorial points at has
    /// the focus once it was pressed, but Enter, Space and Escape are still meant for the tutorial: a form behind it would send what the
    /// user has only tried.
    /// </summary>
    private void KeepFromPageBehind(object? sender, KeyEventArgs e)
    {
        e.Handled |= Busy.Children.Count > 0 && !ModalController.IsModalDisplayed;
        if (e.Key == Key.Tab && e.Source == sender)
            ModalController.Top?.Focus();
        if (e.Handled || e.IsTyping() || e.Key is not (Key.Enter or Key.Space or Key.Escape) || !IsBehindDialog(e.Source as Visual))
            return;
        e.Handled = true;
        if (e.Key == Key.Escape)
            ModalController.OnEscape();
        else
            OnlyNextStep?.Press();
    }

    /// <summary>Whether a part belongs to the page or to a dialog, and another dialog lies over it.</summary>
    private bool IsBehindDialog(Visual? part) =>
        part != null
        && part != ModalController.Top
        && ModalController.Covers(part)
        && (Page.IsVisualAncestorOf(part) || Modals.IsVisualAncestorOf(part));

    private void OnWindowKeyDown(object? sender, KeyEventArgs e)
    {
        if (e.Key == Key.Enter && !e.Handled && e.Source == sender && OnlyNextStep is { } next)
        {
            e.Handled = true;
            next.Press();
        }
        // While a dialog itself has the focus, the arrow keys find nothing beside it, so they first go to its bright button.
        if (
            !e.Handled
            && e.Key is Key.Left or Key.Up or Key.Right or Key.Down
            && ModalController.Top is { IsFocused: true }
            && (OnlyNextStep ?? TopLevel.GetTopLevel(this)?.FocusManager?.FindNextElement(NavigationDirection.Next)) is { } first
        )
            e.Handled = first.Focus(NavigationMethod.Directional);
        if (e.Handled || e.Key is not (Key.Escape or Key.F1))
            return;
        e.Handled = true;
        if (e.Key == Key.F1)
        {
            ManagerHandbookModal.Open();
            return;
        }
        if (!ModalController.OnEscape())
            Back?.Invoke();
    }
}
