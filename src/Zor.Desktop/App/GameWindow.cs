using System.Diagnostics;
using Avalonia;
using Avalonia.Controls;
using Avalonia.VisualTree;

namespace Zor.Desktop;

/// <summary>The game's one window.</summary>
public sealed class GameWindow : Window
{
    /// <summary>
    /// How long the question must have stood before closing the window again means that it goes. A double click on its cross does not, nor
    /// do Alt and F4 held too long.
    /// </summary>
    private static readonly TimeSpan timeToRead = TimeSpan.FromSeconds(1);

    private readonly Stage stage = new();
    private ConfirmModal? question;
    private long lastAsked;

    /// <param name="no3D">Why the window goes without 3D, if it does.</param>
    public GameWindow(Control page, string? no3D = null)
    {
        stage.Scene.Allow3D(no3D);
        Comfort.Apply(stage);
        Title = "Pitchvane";
        Icon = Mark;
        Background = Paint.Bg;
        MinWidth = StageScale.LeastWidth / 2;
        MinHeight = StageScale.LeastHeight / 2;
        // The window fills the screen. The desktop is asked for that below; the size serves where no desktop answers.
        if ((Screens.Primary ?? Screens.All.FirstOrDefault()) is { } screen)
        {
            Width = screen.WorkingArea.Width / screen.Scaling;
            Height = screen.WorkingArea.Height / screen.Scaling;
            Position = screen.WorkingArea.Position;
        }
        WindowState = Comfort.StateOfWindow;
        Content = stage;
        stage.Page.Show(page);
        SpareMemory.ClearAfterPresses(stage);
        Rescue = new Rescue(this, new FrameDriver(this, Routines.Current));
    }

    public static WindowIcon Mark => new(Pictures.Get(new ProgramIcon(), 64, 64));

    public Rescue Rescue { get; }

    /// <summary>
    /// Asks before the window closes over an open career or a club that is being founded, so that a slip does not cost an evening's work.
    /// Closed again while the question stands, the window goes.
    /// </summary>
    protected override void OnClosing(WindowClosingEventArgs e)
    {
        base.OnClosing(e);
        bool isByPlayer = e.CloseReason == WindowCloseReason.WindowClosing || (!e.IsProgrammatic && MacQuit.IsByPlayer);
        // Neither the player nor the game closes the window: the player logs out, or the machine shuts down.
        if (!isByPlayer && !e.IsProgrammatic)
            LastSave.Make();
        // A dialog that was closed still counts as visible.
        bool isAsked = question is { IsEffectivelyVisible: true } && question.IsAttachedToVisualTree();
        bool isAtStake = UI.Current != null || CreateClubScreen.AtStake != null;
        if (e.Cancel || !isByPlayer || !isAtStake || (isAsked && Stopwatch.GetElapsedTime(lastAsked) > timeToRead))
            return;
        e.Cancel = true;
        lastAsked = Stopwatch.GetTimestamp();
        if (!isAsked)
            question = stage.ModalController.ConfirmCloseApp();
    }

    protected override void OnOpened(EventArgs e)
    {
        base.OnOpened(e);
        // The first frame after this one is the first that the player sees.
        RequestAnimationFrame(_ =>
            Debug.Log(
                $"The window was shown {(DateTime.Now - Process.GetCurrentProcess().StartTime).TotalMilliseconds:0} ms after the start"
            )
        );
    }
}
