using Avalonia;
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Controls.Templates;
using Avalonia.Input;
using Avalonia.Interactivity;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>
/// A drop-down list of texts with pictures. The closed box can show something that is not in the list, such as an old choice that is no
/// longer possible.
/// </summary>
public class ChoiceBox : Panel
{
    private readonly ComboBox box = new Box { HorizontalAlignment = HorizontalAlignment.Stretch };
    private readonly Decorator face = new() { Margin = new Thickness(13, 0, 40, 0), IsHitTestVisible = false };
    private IReadOnlyList<ChoiceView> choices = [];
    private bool silent;

    public ChoiceBox()
    {
        Width = 168;
        HorizontalAlignment = HorizontalAlignment.Left;
        box.ItemTemplate = new FuncDataTemplate<ChoiceView>((choice, _) => choice?.Line());
        box.SelectionBoxItemTemplate = new FuncDataTemplate<ChoiceView>((_, _) => new Panel());
        box.SelectionChanged += (_, _) =>
        {
            if (silent || box.SelectedIndex < 0)
                return;
            ShowLabel(choices[box.SelectedIndex]);
            // The page may be drawn anew now. It returns the focus to this box, but not to its list.
            IsOpen = false;
            Chosen?.Invoke(box.SelectedIndex);
        };
        Children.Add(box);
        Children.Add(face);
    }

    public ChoiceBox(string name, IEnumerable<ChoiceView> choices, int selected = 0, Action<int>? chosen = null)
        : this()
    {
        Announce(name);
        Choices = [.. choices];
        SetSilently(selected);
        Chosen += chosen;
    }

    /// <summary>Raised when the user has made a choice, or <see cref="Choose"/> has made it for him.</summary>
    public event Action<int>? Chosen;

    public IReadOnlyList<ChoiceView> Choices
    {
        get => choices;
        set
        {
            choices = value;
            Silently(() => box.ItemsSource = value);
        }
    }

    public int SelectedIndex => box.SelectedIndex;

    public bool IsOpen
    {
        get => box.IsDropDownOpen;
        set => box.IsDropDownOpen = value;
    }

    /// <summary>Sets the name of the box for screen readers, whose users can't see what stands beside it.</summary>
    public void Announce(string name) => AutomationProperties.SetName(box, name);

    /// <summary>Shows a choice without raising <see cref="Chosen"/>.</summary>
    public void SetSilently(int index)
    {
        Silently(() => box.SelectedIndex = index);
        ShowLabel(index >= 0 && index < choices.Count ? choices[index] : "");
    }

    /// <summary>Makes a choice as if the user had made it.</summary>
    public void Choose(int index) => box.SelectedIndex = index;

    /// <summary>Shows something in the closed box that is not in the list.</summary>
    public void ShowLabel(ChoiceView choice) => face.Child = choice.Line("Label");

    private void Silently(Action change)
    {
        silent = true;
        change();
        silent = false;
    }

    /// <summary>
    /// A box that leaves the wheel to the page, since the toolkit's own would choose something else while it has the focus. Whoever has
    /// opened and closed its list by keys finds the ring on it again, so that Space opens the list once more and does not let the days pass.
    /// </summary>
    private sealed class Box : ComboBox
    {
        private bool wasRinged,
            isClosedByKey;

        public Box()
        {
            AddHandler(KeyDownEvent, (_, e) => isClosedByKey = e.Key is Key.Enter or Key.Space or Key.Escape, RoutingStrategies.Tunnel);
            DropDownClosed += (_, _) =>
            {
                if (!wasRinged || !isClosedByKey)
                    return;
                // The toolkit has brought the focus back as if by the mouse, and only a change of it brings the ring.
                TopLevel.GetTopLevel(this)?.FocusManager?.Focus(null);
                Focus(NavigationMethod.Tab);
            };
        }

        protected override Type StyleKeyOverride => typeof(ComboBox);

        protected override void OnPropertyChanged(AvaloniaPropertyChangedEventArgs change)
        {
            // The list then takes the focus.
            if (change.Property == IsDropDownOpenProperty && IsDropDownOpen)
                (wasRinged, isClosedByKey) = (this.IsRinged(), false);
            base.OnPropertyChanged(change);
        }

        protected override void OnPointerWheelChanged(PointerWheelEventArgs e)
        {
            if (IsDropDownOpen)
                base.OnPointerWheelChanged(e);
        }
    }
}
