/*
 * Shows and changes one entry of a BoostPlan: how many boosts of one kind a player is to get. It
 * keeps no count of its own. A button changes the plan and then calls changed, and Refresh reads
 * the count back to set the text and the buttons. A press does not redraw the stepper by itself,
 * so changed has to lead to Refresh, as it does in BoostSquadModal.
 */
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>One kind of boost for one player: his value now and after the chosen boosts, and buttons for one boost less or more.</summary>
public sealed class BoostStepper : DockPanel
{
    private readonly BoostPlan plan;
    private readonly PlayerData player;
    private readonly BoostType kind;
    private readonly TextBlock value = new() { Classes = { "name" }, VerticalAlignment = VerticalAlignment.Center };
    private readonly Button minus,
        plus;

    /// <param name="changed">Called when the user has chosen a boost or taken one back.</param>
    public BoostStepper(BoostPlan plan, PlayerData player, BoostType kind, Action changed)
    {
        (this.plan, this.player, this.kind) = (plan, player, kind);
        HorizontalSpacing = 4;
        string name = BoostLook.NameOf(kind);
        minus = Step("Minus", Translation.GetText("less-of", ("Attribute", name)), () => plan.Remove(player, kind)).Id($"{kind}Minus");
        plus = Step("Plus", Translation.GetText("more-of", ("Attribute", name)), () => plan.Add(player, kind)).Id($"{kind}Plus");
        ToolTip.SetTip(plus, BoostLook.EffectOf(kind));
        // Both buttons dock to the right in this order, so the user sees the value, then minus,
        // then plus at the edge.
        Children.AddRange([plus, minus, value]);
        Refresh();

        Button Step(string icon, string name, Action press)
        {
            var button = new Button
            {
                Classes = { "icon", "small" },
                Content = new GameIcon { Icon = icon, Size = 16 },
                VerticalAlignment = VerticalAlignment.Center,
                [DockProperty] = Dock.Right,
            };
            AutomationProperties.SetName(button, name);
            button.OnPress(() =>
            {
                // The plan must change first, because changed reads it to redraw.
                press();
                changed();
            });
            return button;
        }
    }

    public void Refresh()
    {
        int count = plan.CountOf(player, kind);
        value.Text = BoostLook.After(player, kind, count);
        value.Foreground = count > 0 ? Paint.Pos : Paint.Chalk;
        value.FontWeight = count > 0 ? Avalonia.Media.FontWeight.Bold : Avalonia.Media.FontWeight.Normal;
        minus.IsEnabled = count > 0;
        plus.IsEnabled = plan.CanAdd(player, kind);
        // Needs the line above to have run. The buttons vanish only when nothing is chosen and
        // nothing can be added; with one boost chosen and no more possible, plus is disabled but
        // minus stays usable to take it back.
        minus.IsVisible = plus.IsVisible = count > 0 || plus.IsEnabled;
    }
}
