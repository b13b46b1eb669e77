using Avalonia;
using Avalonia.Controls;
using Avalonia.Input;
using Avalonia.VisualTree;

namespace Zor.Desktop;

/// <summary>Keeps the open dialogs as a stack over the page: one dimming, which always lies right below the top one.</summary>
public sealed partial class ModalController
{
    private const string Copy = "(Clone)";

    private readonly Stage stage;
    private readonly List<OpenModal> activeModals = [];
    private readonly Dimming activeModalPanel = new();
    private Control? screenBehindModal;
    private Routine? ajaxWaitOverride;

    public ModalController(Stage stage)
    {
        this.stage = stage;
        KeyboardNavigation.SetTabNavigation(stage.Modals, KeyboardNavigationMode.Cycle);
        activeModalPanel.PointerPressed += (_, e) =>
        {
            e.Handled = true;
            ModalBackgroundOnclickHandler();
        };
    }

    /// <summary>The controller of the open window.</summary>
    public static ModalController Instance =>
        Stage.Current?.ModalController ?? throw new InvalidOperationException("No window is open that could show a dialog");

    /// <summary>Whether a dialog that the player has not asked for may open: the window is still there and shows no other dialog.</summary>
    public static bool IsWindowFree => Stage.Current?.ModalController is { IsModalDisplayed: false };

    public bool IsModalDisplayed => activeModals.Count > 0;

    public int numModals => activeModals.Count;

    /// <summary>Set while a dialog waits for a reply; until then it cannot be closed.</summary>
    public bool waitingForAjaxRequest { get; private set; }

    /// <summary>The dialog on top.</summary>
    public Control? Top => activeModals.Count > 0 ? activeModals[^1].View : null;

    /// <summary>Whether a dialog lies over a part of the window.</summary>
    public bool Covers(Visual part) => Top is { } top && !top.IsVisualAncestorOf(part);

    /// <summary>The dimming under the top dialog. Pages use it to single out a control, which shines through.</summary>
    public Dimming Dimming => activeModalPanel;

    /// <summary>Opens a dialog over everything that is open.</summary>
    /// <param name="title">Replaces the layout's title; an empty text blanks it, null keeps it.</param>
    public Control DisplayModal(ModalRow row, string? title)
    {
        var modal = Layouts.Create(row.Path);
        Node.SetId(modal, row.Name);
        KeyboardNavigation.SetIsTabStop(modal, false);
        // A press on the dialog must not reach what lies behind, even if no control of the dialog handles it.
        modal.AddHandler(InputElement.PointerPressedEvent, (_, e) => e.Handled = true);
        if (modal.TryNode("TopPanel") is { } head)
        {
            if (title != null && head.TryNode<TextBlock>("Text") is { } label)
                label.Text = Caption.Of(title);
            head.TryNode<Button>("CloseBtn")?.OnPress(CloseModal);
        }
        if (modal.TryNode("TopPanel") is { } named && named.TryNode<TextBlock>("Text")?.Text is { Length: > 0 } called)
            Avalonia.Automation.AutomationProperties.SetName(modal, called);
        var focus = TopLevel.GetTopLevel(stage)?.FocusManager?.GetFocusedElement();
        // A tutorial gives way to what a button opens at which it points. Whatever that dialog closes afterwards lies right below.
        if (Top is TutorialHolderPanel { IsKeyboardFocusWithin: false } tutorial)
            tutorial.Close();
        activeModals.Add(new OpenModal(row, modal, focus, focus.IsRinged()));
        stage.Modals.Children.Add(modal);
        LayDimming();
        AudioController.Instance.PlayModalShow();
        TakeFocus(modal);
        ModalMotion.Enter(modal);
        screenBehindModal?.SetCurrentValue(Visual.IsVisibleProperty, false);
        return modal;
    }

    /// <summary>Opens a dialog with the title that its row names.</summary>
    public T Show<T>(ModalRow row)
        where T : Control => (T)DisplayModal(row, row.TitleKey == null ? null : Translation.GetText(row.TitleKey));

    public Control Show(ModalRow row) => Show<Control>(row);

    /// <summary>Closes the dialog on top, unless it waits for a reply.</summary>
    public void CloseModal()
    {
        if (activeModals.Count == 0 || waitingForAjaxRequest)
            return;
        var closed = activeModals[^1];
        // As if by Tab, a ring shows where it is. Who has not used the keyboard does not need it, and keys such as Space would then be meant
        // for that button.
        bool isRinged = closed.WasRinged || TopLevel.GetTopLevel(stage)?.FocusManager?.GetFocusedElement().IsRinged() == true;
        activeModals.RemoveAt(activeModals.Count - 1);
        ModalMotion.Leave(closed.View, stage, dims: activeModals.Count == 0 && closed.Row.Dims);
        LayDimming();
        closed.FocusBefore?.Focus(isRinged ? NavigationMethod.Tab : NavigationMethod.Unspecified);
        if (activeModals.Count == 0)
        {
            ShowBackgroundScreen();
            return;
        }
        var top = activeModals[^1];
        if (top.Row.IsShop)
        {
            top.View.IsVisible = true;
            ToggleShopCurrencyBar(true);
        }
    }

    /// <summary>Closes every dialog on the way to a page.</summary>
    /// <returns>The dialog to open again when the user comes back from the page, or null.</returns>
    internal OpenModal? LeaveForPage()
    {
        var left = activeModals is [{ Row.ComesBack: true } only] ? only : null;
        CloseAllModals();
        return left;
    }

    /// <summary>Opens a dialog again as it was left.</summary>
    internal void Reopen(OpenModal modal)
    {
        activeModals.Add(modal);
        // It may have been left while it was still coming in.
        (modal.View.Opacity, modal.View.RenderTransform) = (1, null);
        stage.Modals.Children.Add(modal.View);
        LayDimming();
        TakeFocus(modal.View);
    }

    /// <summary>Closes every dialog, waiting or not, and brings back the page behind.</summary>
    public void CloseAllModals()
    {
        Debug.Log("CloseAllModals()");
        ReplyArrived();
        var first = activeModals.FirstOrDefault();
        for (int i = activeModals.Count - 1; i >= 0; i--)
            stage.Modals.Children.Remove(activeModals[i].View);
        activeModals.Clear();
        LayDimming();
        first?.FocusBefore?.Focus();
        ShowBackgroundScreen();
    }

    /// <summary>A press beside the dialog on top.</summary>
    public void ModalBackgroundOnclickHandler()
    {
        if (activeModals.Count > 0 && activeModals[^1].Row.ClosesByPressBeside)
            CloseModal();
    }

    /// <summary>Closes the dialog on top unless it wants an answer. One with a cross may ask first, as it does after a press on that.</summary>
    /// <returns>False when no dialog is open, so that the page may go back instead.</returns>
    public bool OnEscape()
    {
        if (!IsModalDisplayed)
            return false;
        var (row, view, _, _) = activeModals[^1];
        if (!row.ClosesByEscape)
            return true;
        if (view.TryNode("TopPanel/CloseBtn") is Button { IsVisible: true } cross)
            cross.Press();
        else
            CloseModal();
        return true;
    }

    /// <summary>Keeps the dialogs open until the reply is there, or for as long as it may take at most.</summary>
    public void WaitForReply(double atMostSeconds)
    {
        waitingForAjaxRequest = true;
        ajaxWaitOverride?.Stop();
        ajaxWaitOverride = Routines.Current.After(atMostSeconds, ReplyArrived);
    }

    public void ReplyArrived()
    {
        waitingForAjaxRequest = false;
        ajaxWaitOverride?.Stop();
        ajaxWaitOverride = null;
    }

    public bool IsModalActive(string modalName) => Find(modal => modal.Row.Name == Plain(modalName)) != null;

    /// <summary>The open dialog with this name; null if there is none.</summary>
    public Control? FindModal(string modalName) => Find(modal => modal.Row.Name == Plain(modalName))?.View;

    /// <summary>Puts the open shop on top of all others instead of opening a second one.</summary>
    /// <returns>The shop, or null when none is open.</returns>
    public Control? BringShopToFront()
    {
        if (Find(modal => modal.Row.IsShop) is not { } shop)
            return null;
        activeModals.Remove(shop);
        activeModals.Add(shop);
        shop.View.IsVisible = true;
        LayDimming();
        TakeFocus(shop.View);
        return shop.View;
    }

    public void ToggleShopCurrencyBar(bool visible)
    {
        if (Find(modal => modal.Row.IsShop)?.View.TryNode("CurrencyBar") is { } bar)
            bar.IsVisible = visible;
    }

    /// <summary>Hides a page for as long as dialogs are open.</summary>
    public void HideWhileOpen(Control screen)
    {
        screenBehindModal = screen;
        if (IsModalDisplayed)
            screen.IsVisible = false;
    }

    public void ShowBackgroundScreen()
    {
        screenBehindModal?.SetCurrentValue(Visual.IsVisibleProperty, true);
        screenBehindModal = null;
    }

    private OpenModal? Find(Predicate<OpenModal> fits) => activeModals.Find(fits);

    private static string Plain(string name) => name.EndsWith(Copy, StringComparison.Ordinal) ? name[..^Copy.Length] : name;

    private void LayDimming()
    {
        stage.SecondPress.BeginPause();
        var layer = stage.Modals.Children;
        layer.Remove(activeModalPanel);
        // Neither Tab nor the arrows lead to what lies behind the top dialog.
        XYFocus.SetNavigationModes(stage.Page, IsModalDisplayed ? XYFocusNavigationModes.Disabled : XYFocusNavigationModes.Keyboard);
        foreach (var modal in activeModals)
        {
            bool isTop = modal == activeModals[^1];
            KeyboardNavigation.SetTabNavigation(modal.View, isTop ? KeyboardNavigationMode.Continue : KeyboardNavigationMode.None);
            XYFocus.SetNavigationModes(modal.View, isTop ? XYFocusNavigationModes.Keyboard : XYFocusNavigationModes.Disabled);
        }
        if (activeModals.Count == 0)
        {
            (activeModalPanel.IsHitTestVisible, activeModalPanel.Top) = (true, null);
            return;
        }
        var top = activeModals[^1];
        (activeModalPanel.IsVisible, activeModalPanel.Top) = (top.Row.Dims, top.View);
        int at = layer.IndexOf(top.View);
        if (at != layer.Count - 1)
            layer.Move(at, layer.Count - 1);
        layer.Insert(layer.Count - 1, activeModalPanel);
    }

    // Moves the focus to the dialog itself, so that keys no longer reach the page behind.
    private static void TakeFocus(Control modal)
    {
        modal.Focusable = true;
        modal.FocusAdorner = null;
        modal.Focus();
    }
}
