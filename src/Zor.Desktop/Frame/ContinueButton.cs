using Avalonia.Input;
using Avalonia.Layout;
using Avalonia.Threading;

namespace Zor.Desktop;

/// <summary>The button that lets time pass. It is always in the same place.</summary>
public sealed class ContinueButton : CornerButton
{
    private readonly LoadSpinner spinner = new()
    {
        Width = 24,
        Height = 24,
        IsVisible = false,
        VerticalAlignment = VerticalAlignment.Center,
    };

    private readonly UI hub;

    /// <summary>
    /// Runs for as long as a double click may take, from each press and from each page that the days have brought. Presses that a slow
    /// machine has not dealt with yet come before its end.
    /// </summary>
    private readonly DispatcherTimer pause = new(DispatcherPriority.Background);

    /// <summary>The questions that the user had read when he last let time pass. He need not stop at them again.</summary>
    private List<Message> known = [];

    public ContinueButton(UI hub)
    {
        this.hub = hub;
        Node.SetId(this, "ContinueBtn");
        End.Children.Add(spinner);
        // A tutorial would cover what comes next, so it closes.
        AddHandler(PointerPressedEvent, (_, _) => TutorialHolderPanel.Leave(), Avalonia.Interactivity.RoutingStrategies.Tunnel);
        pause.Tick += (_, _) => pause.Stop();
        this.OnPress(() =>
        {
            bool isInOneGo = pause.IsEnabled;
            BeginPause();
            // Whoever presses on and on to let time pass, by mouse or by key, stops where it would be too late to turn back.
            if (isInOneGo && IsLastChance)
                return;
            if (!hub.IsBusy)
                known = Questions.FindAll(letter => letter.Read);
            _ = Core.Background.Watch(hub.ContinueButtonClick());
        });
    }

    public bool IsBusy
    {
        get => spinner.IsVisible;
        set
        {
            spinner.IsVisible = value;
            End.Children[0].IsVisible = !value;
            Classes.Set("primary", !value);
            if (value)
                return;
            int before = hub.g_currentscreen;
            // A page that has waited for the days opens right after this, or the inbox, already open, shows another letter.
            Dispatcher.UIThread.Post(() =>
            {
                if ((before != hub.g_currentscreen || before == Constants.INBOX_SCREEN) && Stage.Current != null)
                    BeginPause();
            });
        }
    }

    /// <summary>
    /// Whether a match begins from this page, a letter lies here that has just come and wants an answer, or another man would take the
    /// place of one whom the user has picked.
    /// </summary>
    private bool IsLastChance =>
        hub.g_currentscreen switch
        {
            Constants.MATCH_PREVIEW_SCREEEN => true,
            Constants.TACTICS_SCREEN => !hub.IsBusy && hub.StepOfPage != null,
            Constants.INBOX_SCREEN => !hub.IsBusy && (Questions.Except(known).Any() || Messages.LastCalls.Count > 0),
            _ => false,
        };

    private static List<Message> Questions => Game.LastUserClub?.messages.FindAll(letter => letter.HasResponses) ?? [];

    public void Refresh() => (Word, Next) = hub.ContinueState;

    private void BeginPause()
    {
        pause.Stop();
        pause.Interval = Stage.Current!.SecondPress.DoubleClickOf(PointerType.Mouse);
        pause.Start();
    }
}
