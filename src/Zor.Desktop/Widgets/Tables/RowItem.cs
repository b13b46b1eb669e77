using Avalonia;
using Avalonia.Automation;
using Avalonia.Automation.Peers;
using Avalonia.Controls;
using Avalonia.VisualTree;

namespace Zor.Desktop;

/// <summary>A row of a list. Screen readers first say whom it is about, and then everything else in it.</summary>
public sealed class RowItem : ListBoxItem
{
    protected override Type StyleKeyOverride => typeof(ListBoxItem);

    protected override AutomationPeer OnCreateAutomationPeer() => new Peer(this);

    /// <param name="told">A part that has been read already.</param>
    private static IEnumerable<string> Read(Visual part, Visual? told = null)
    {
        if (!part.IsVisible || part.Opacity == 0 || part == told)
            yield break;
        if (part is TextBlock text)
        {
            string words = text.Inlines is { Count: > 0 } inlines ? inlines.Text ?? "" : text.Text ?? "";
            if (words is not ("" or Columns.Missing))
                yield return words;
            yield break;
        }
        bool hasWords = false;
        foreach (string words in Parts(part).SelectMany(child => Read(child, told)))
        {
            hasWords = true;
            yield return words;
        }
        // Moods and bars have no text, so their names for screen readers are read. Buttons are read by themselves.
        if (!hasWords && part is Control and not Button && AutomationProperties.GetName((Control)part) is { Length: > 0 } name)
            yield return name;
    }

    private static IEnumerable<Visual> Parts(Visual part) => part is DockPanel docked ? docked.InReadingOrder() : part.GetVisualChildren();

    // Only made while a screen reader is running.
    private sealed class Peer(RowItem row) : ListItemAutomationPeer(row)
    {
        protected override string GetNameCore()
        {
            // The name is read first, even if a place in the table or a position stands before it.
            var who = row.GetVisualDescendants().FirstOrDefault(part => part is PlayerNameCell or ClubCell);
            return Written.List(who == null ? Read(row) : Read(who).Concat(Read(row, who)));
        }
    }
}
