using System.Globalization;
using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>A tutorial of several pages. What a page points at stays bright and can be pressed, and the text stands beside it.</summary>
public class TutorialHolderPanel : Panel
{
    /// <summary>Set on controls that are pressed by themselves when a page points at them.</summary>
    public static readonly AttachedProperty<bool> PressedByItselfProperty = AvaloniaProperty.RegisterAttached<
        TutorialHolderPanel,
        Control,
        bool
    >("PressedByItself");

    private readonly List<Control> highlightedObjects = [];
    private IReadOnlyList<TutorialStep?> data = [];
    private string titleText = "";

    public TutorialHolderPanel() =>
        LayoutUpdated += (_, _) =>
        {
            // A press on a part may draw its page anew, and the part with it.
            if (highlightedObjects.Exists(part => TopLevel.GetTopLevel(part) == null))
                HighlightObjects();
        };

    /// <summary>True while a tutorial is open.</summary>
    public static bool TutorialPanelActive { get; private set; }

    /// <summary>Closes an open tutorial, because the user has left the page that it explains.</summary>
    public static void Leave()
    {
        if (TutorialPanelActive && ModalController.Instance.Top is TutorialHolderPanel open)
            open.Close();
    }

    /// <summary>Number of the page that is shown, from 0.</summary>
    public int Index { get; private set; }

    public static bool GetPressedByItself(Control control) => control.GetValue(PressedByItselfProperty);

    public static void SetPressedByItself(Control control, bool value) => control.SetValue(PressedByItselfProperty, value);

    public void Initialise(IReadOnlyList<TutorialStep?> tutorialData, string title)
    {
        data = tutorialData;
        titleText = title;
        TutorialPanelActive = true;
        // Over another dialog there are none, since that one still waits for an answer.
        ModalController.Instance.Dimming.Exits = ModalController.Instance.numModals == 1 && UI.Current is { } hub ? hub.Frame.WaysOn : [];
        TutorialController.TutorialOpen();
        ShowStep(0);
    }

    public void ShowStep(int index)
    {
        DeactivateHighlightedObjects();
        index = Math.Max(0, index);
        if (index >= data.Count)
        {
            Close();
            return;
        }
        Index = index;
        if (data[index] is not { } step)
            return;
        var page = (Border)Children[0];
        Place(page, step.Position);
        page.Node<TextBlock>("TopPanel/Text").Text = titleText;
        page.Node<Button>("TopPanel/CloseBtn").OnPress(Close);
        page.Node<TextBlock>("TopPanel/ScreenNumber").Text = string.Format(CultureInfo.InvariantCulture, "{0}/{1}", index + 1, data.Count);
        page.Node<RichText>("BottomPanel/Content/Text").Text = step.Text;
        bool isLast = index == data.Count - 1;
        var next = page.Node<Button>("BottomPanel/Panel/SkipButton");
        next.Node<TextBlock>("Text").Text = Caption.Of(Translation.GetText(isLast ? "finish" : "next"));
        next.OnPress(() => ShowStep(index + 1));
        // Enter leads through all pages.
        next.Focus();
        var previous = page.Node<Button>("BottomPanel/Panel/PreviousButton");
        previous.Node<TextBlock>("Text").Text = Caption.Of(Translation.GetText("previous"));
        previous.IsEnabled = index > 0;
        previous.OnPress(() => ShowStep(index - 1));
        HighlightObjects();
        foreach (var part in highlightedObjects.ToArray())
        {
            part.BringIntoView();
            if (part is Button button && GetPressedByItself(part))
                button.Press();
        }
    }

    public void Close()
    {
        TutorialPanelActive = false;
        ModalController.Instance.Dimming.Exits = [];
        DeactivateHighlightedObjects();
        ModalController.Instance.CloseModal();
        TutorialController.TutorialClose();
    }

    protected override void OnDetachedFromVisualTree(VisualTreeAttachmentEventArgs e)
    {
        base.OnDetachedFromVisualTree(e);
        // Also called when Escape or another action closes the dialog, because the marks on the page have to go.
        if (!TutorialPanelActive)
            return;
        TutorialPanelActive = false;
        Stage.Current?.ModalController.Dimming.Exits = [];
        DeactivateHighlightedObjects();
        TutorialController.TutorialClose();
    }

    private void HighlightObjects()
    {
        DeactivateHighlightedObjects();
        foreach (string path in data[Index]?.HighlightPaths ?? [])
        {
            if (Node.Find(path) is not { } found)
                continue;
            highlightedObjects.Add(found);
            ModalController.Instance.Dimming.SingleOut(found);
            if (found.TryNode("Tutorial") is { } hint)
                hint.IsVisible = true;
        }
    }

    private void DeactivateHighlightedObjects()
    {
        foreach (var control in highlightedObjects)
        {
            if (control.TryNode("Tutorial") is { } hint)
                hint.IsVisible = false;
        }
        highlightedObjects.Clear();
        Stage.Current?.ModalController.Dimming.ForgetSingled();
    }

    private void Place(Border page, TutorialPosition position)
    {
        string name = position.ToString();
        bool isSmall = name.EndsWith("Small", StringComparison.Ordinal);
        page.Padding = new Thickness(isSmall ? 20 : 24);
        Node.SetId(page, name);
        page.HorizontalAlignment =
            name.Contains("Left") ? HorizontalAlignment.Left
            : name.Contains("Right") ? HorizontalAlignment.Right
            : HorizontalAlignment.Center;
        // In a small window the margin is narrow, or the box would cover what it explains.
        double edge = Stage.GetCompact(this) ? 16 : 32,
            // The rail at the side stays free, so that the user can leave through it.
            rail = UI.Current?.Frame.Rail is { IsEffectivelyVisible: true } exit ? exit.Bounds.Width : 0;
        Margin = new Thickness(page.HorizontalAlignment == HorizontalAlignment.Left ? rail + edge : edge, edge, edge, edge);
        page.VerticalAlignment =
            name.StartsWith("Top", StringComparison.Ordinal) ? VerticalAlignment.Top
            : name.StartsWith("Bottom", StringComparison.Ordinal) ? VerticalAlignment.Bottom
            : VerticalAlignment.Center;
        page.Width =
            isSmall ? 352
            : name.EndsWith("Thin", StringComparison.Ordinal) ? 720
            : 480;
    }
}
