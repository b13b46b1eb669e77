using Avalonia;
using Avalonia.Controls;
using Avalonia.Media;
using Avalonia.Media.Imaging;
using Avalonia.Threading;
using SkiaSharp;

namespace Zor.Desktop;

/// <summary>
/// The background of the window while a page shows a scene: in 3D, or on a pitch from above where there is no 3D. While no page needs it,
/// it is hidden and asks for no frames.
/// </summary>
public sealed class SceneHost : Panel
{
    /// <summary>Seconds after which the game goes on without 3D. The toolkit does not say when it gets no context to draw in.</summary>
    private const double Patience = .6;

    /// <summary>Seconds until the player is told that there is no 3D. A slow card may still begin to draw before that.</summary>
    private const double Doubt = 2;

    /// <summary>For how many seconds the speed is measured, and how many seconds before that are left for loading.</summary>
    private const double MeasuredSeconds = 3,
        LoadSeconds = 1;

    /// <summary>How many rows of pixels a processor draws at the lowest level: usually, and when one man fills the picture.</summary>
    private const double LeastLines = 432,
        CloseUpLines = 648;

    /// <summary>How long a hidden scene is kept, for a player who only looks at another page for a moment.</summary>
    private static readonly TimeSpan kept = TimeSpan.FromSeconds(20);

    private readonly PitchView flat = new() { IsVisible = false };
    private readonly Labels labels = new();

    /// <summary>Drawn half as fine as the window, so that it is ready soon. It is only seen for a moment.</summary>
    private readonly Picture firstLook = new()
    {
        Coarseness = 2,
        IsThereAtOnce = true,
        IsVisible = false,
    };
    private ScenePainter? painter;
    private Control? view;
    private Scene? scene;
    private Routine? frames;
    private IDisposable? leaving;
    private bool isPlaying = true,
        isSoftware;
    private int drawn;
    private double since;

    public SceneHost()
    {
        IsVisible = false;
        ClipToBounds = true;
        Children.Add(flat);
        Children.Add(labels);
        Children.Add(firstLook);
    }

    /// <summary>Raised when the picture changes between 3D and the view from above.</summary>
    public event Action? Changed;

    /// <summary>Why scenes are shown from above; null while there is or may be 3D.</summary>
    public string? WhyFlat { get; private set; } = Translation.GetText("no-3d-window");

    /// <summary>
    /// The size in which the picture is drawn, as a part of its place. Without a graphics card, just copying a full picture takes as long
    /// as a frame may.
    /// </summary>
    public double Detail { get; private set; } = 1;

    /// <summary>Whether time passes in the scene.</summary>
    public bool IsPlaying
    {
        get => isPlaying;
        set
        {
            isPlaying = value;
            Run();
        }
    }

    /// <summary>Lets the host use the graphics card of its window, unless there is a reason against it.</summary>
    public void Allow3D(string? reasonAgainst) => WhyFlat = reasonAgainst;

    /// <summary>Lets a worker draw the first look of a scene before the page opens that shows it.</summary>
    public void DrawAhead(PictureRecipe look)
    {
        if (WhyFlat == null)
            firstLook.DrawAhead(look, Stage.Current!.Bounds.Size);
    }

    public void Show(Scene shown)
    {
        leaving?.Dispose();
        scene = shown;
        scene.HasShadows = SettingsToggles.ShadowsAreOn;
        scene.Quality = SceneController.CurrentQualityLevel;
        IsVisible = true;
        flat.Picture = shown.DrawFlat;
        if (WhyFlat is { } reason)
            ShowFlat(reason);
        else if (view == null)
            // The window does not respond while it prepares for 3D for the first time, so the page is shown before that.
            Dispatcher.UIThread.Post(Start, DispatcherPriority.Input);
        (firstLook.Recipe, firstLook.IsVisible) = (shown.FirstLook, WhyFlat == null && shown != painter?.Scene);
        painter?.Scene = shown;
        labels.Scene = shown;
        InvalidateMeasure();
        isPlaying = true;
        Run();
    }

    public void Hide()
    {
        scene = null;
        IsVisible = false;
        Run();
        leaving?.Dispose();
        // A match takes a hundred megabytes, which the pages after it don't need.
        leaving = DispatcherTimer.RunOnce(
            () =>
            {
                painter?.Scene = null;
                labels.Scene = null;
                flat.Picture = null;
                if (TopLevel.GetTopLevel(this) is { } window)
                    leaving = new QuietMoment(window, () => Core.Background.Run(SpareMemory.GiveBackAll));
            },
            kept
        );
    }

    /// <summary>Takes a square picture of a scene, which the receiver must copy; false where there is no 3D.</summary>
    public bool Photograph(Scene of, int size, Action<SKBitmap> taken)
    {
        if (WhyFlat != null || painter == null)
            return false;
        painter.Photograph(of, size, taken);
        return true;
    }

    /// <summary>
    /// Goes on without 3D after an error of the toolkit, which cannot bring its picture into the window and would fail with every frame.
    /// </summary>
    public void Abandon3D()
    {
        if (view is not { } failing)
            return;
        (view, painter) = (null, null);
        Children.Remove(failing);
        ShowFlat(Translation.GetText("no-3d-card"));
    }

    /// <summary>Draws the scene once more, for changes while time stands still.</summary>
    public void Redraw()
    {
        if (flat.IsVisible)
            flat.InvalidateVisual();
        else
            painter?.Redraw();
        labels.InvalidateVisual();
    }

    protected override void OnAttachedToVisualTree(VisualTreeAttachmentEventArgs e)
    {
        base.OnAttachedToVisualTree(e);
        SettingsToggles.ShadowsChanged += SwitchShadows;
        SceneController.QualityChanged += ChangeQuality;
    }

    protected override void OnDetachedFromVisualTree(VisualTreeAttachmentEventArgs e)
    {
        base.OnDetachedFromVisualTree(e);
        SettingsToggles.ShadowsChanged -= SwitchShadows;
        SceneController.QualityChanged -= ChangeQuality;
    }

    protected override Size MeasureOverride(Size availableSize)
    {
        Detail = (isSoftware, SceneController.CurrentQualityLevel) switch
        {
            (true, QualityLevel.LOW) => Math.Clamp((scene?.IsCloseUp == true ? CloseUpLines : LeastLines) / availableSize.Height, .5, 1),
            (true, QualityLevel.MEDIUM) or (false, QualityLevel.LOW) => .75,
            _ => 1,
        };
        if (view is ProcessorView processor)
            processor.Detail = Detail;
        else
            view?.RenderTransform = new ScaleTransform(1 / Detail, 1 / Detail);
        flat.Measure(availableSize);
        labels.Measure(availableSize);
        view?.Measure(PlaceOf(view, availableSize));
        return default;
    }

    protected override Size ArrangeOverride(Size finalSize)
    {
        flat.Arrange(new Rect(finalSize));
        labels.Arrange(new Rect(finalSize));
        firstLook.Arrange(new Rect(finalSize));
        view?.Arrange(new Rect(PlaceOf(view, finalSize)));
        return finalSize;
    }

    /// <summary>
    /// The size of the view. A graphics card's view is small and is stretched later; a processor's view stretches its picture itself.
    /// </summary>
    private Size PlaceOf(Control view, Size size) => view is ProcessorView ? size : size * Detail;

    private void SwitchShadows(bool on)
    {
        if (scene == null)
            return;
        scene.HasShadows = on;
        Redraw();
    }

    private void ChangeQuality()
    {
        InvalidateMeasure();
        if (scene == null)
            return;
        scene.Quality = SceneController.CurrentQualityLevel;
        Redraw();
    }

    private void Start()
    {
        if (view != null || scene == null)
            return;
        painter = new ScenePainter();
        isSoftware = LinuxDisplay.DrawsInSoftware;
        view = isSoftware ? new ProcessorView(painter) : new CardView(painter);
        if (!isSoftware)
            DriverTrial.Scene?.Begin();
        view.RenderTransformOrigin = RelativePoint.TopLeft;
        // The simplest way to stretch a small picture would show each pixel as a block, and save a processor only a tenth of its time.
        RenderOptions.SetBitmapInterpolationMode(view, BitmapInterpolationMode.MediumQuality);
        painter.Started += renderer =>
        {
            Debug.Log($"3D is drawn by {(renderer.IsSoftware ? "the processor" : "the graphics card")}: {renderer.Card}");
            (isSoftware, SceneController.Card) = (renderer.IsSoftware, renderer.Card);
            SceneController.Start(isSoftware);
            ChangeQuality();
            view.IsVisible = labels.IsVisible = true;
            flat.IsVisible = false;
            if (WhyFlat == null)
                return;
            WhyFlat = null;
            Changed?.Invoke();
        };
        painter.Failed += fault =>
        {
            Debug.LogWarning(fault);
            ShowFlat(LinuxNeeds.MissingFor3D() ?? Translation.GetText("no-3d-card"));
        };
        painter.Lost += AwaitContext;
        painter.Drawn += CountFrames;
        painter.Revealed += () =>
        {
            DriverTrial.Scene?.Pass();
            if (drawn >= 0)
                (drawn, since) = (0, Routines.Current.RealTime + LoadSeconds);
            // The picture only reaches the window with the next frame, so the first look stays until then.
            Routines.Current.After(0, () => firstLook.IsVisible = false, this);
        };
        Children.Insert(0, view);
        painter.Scene = scene;
        AwaitContext();
    }

    private void AwaitContext()
    {
        Routines.Current.Start(GiveUp(), this);

        IEnumerable<Wait> GiveUp()
        {
            yield return Wait.RealSeconds(Patience);
            if (view is CardView && painter is { CanPaint: false } && WhyFlat == null)
                ShowFlat(LinuxNeeds.MissingFor3D() ?? Translation.GetText("no-3d-context"));
        }
    }

    private IEnumerable<Wait> SayWhyFlat()
    {
        yield return Wait.RealSeconds(Doubt);
        if (WhyFlat is { } reason)
            ToastController.Instance.ShowToast(Translation.GetText("matches-from-above", ("Reason", reason)));
    }

    private void ShowFlat(string reason)
    {
        DriverTrial.Scene?.Pass();
        if (WhyFlat == null)
            Routines.Current.Start(SayWhyFlat(), this);
        if (!flat.IsVisible)
            Debug.Log(Translation.GetText("matches-from-above", ("Reason", reason)));
        WhyFlat = reason;
        flat.IsVisible = true;
        labels.IsVisible = firstLook.IsVisible = false;
        if (view != null)
            view.IsVisible = false;
        Changed?.Invoke();
    }

    private void Run()
    {
        bool needed = scene != null && isPlaying;
        if (needed == (frames != null))
            return;
        frames?.Stop();
        frames = needed ? Routines.Current.Start(Frames(), this) : null;
    }

    private IEnumerable<Wait> Frames()
    {
        while (true)
        {
            Redraw();
            yield return Wait.NextFrame;
            scene?.Advance(Routines.Current.FrameTime);
        }
    }

    // One line in the log tells how fast a player's machine is.
    private void CountFrames(PixelSize size)
    {
        double seconds = Routines.Current.RealTime - since;
        if (seconds < 0 || drawn < 0)
            return;
        drawn++;
        if (seconds < MeasuredSeconds)
            return;
        Debug.Log($"3D runs at {drawn / seconds:0.0} frames a second in {size.Width}x{size.Height}");
        drawn = -1;
    }
}
