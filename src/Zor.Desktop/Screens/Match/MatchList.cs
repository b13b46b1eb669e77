using Avalonia.Controls;
using Avalonia.Input;
using Avalonia.Interactivity;

namespace Zor.Desktop;

/// <summary>Matches under their headings. The arrow keys go from one to the next, and Enter opens it.</summary>
public sealed class MatchList : RowList<MatchLine>
{
    public MatchList(IEnumerable<MatchLine> lines)
        : base(() => new MatchRow())
    {
        var all = lines.ToList();
        // The user's own matches are marked, unless the list has no others.
        bool isMixed = all.Exists(line => line.View?.IsOwn == false);
        IsOwn = line => isMixed && line.View?.IsOwn == true;
        ItemsSource = all;
        AddHandler(KeyDownEvent, OnKey, RoutingStrategies.Tunnel);
    }

    private void OnKey(object? sender, KeyEventArgs e)
    {
        if (e.Key != Key.Enter || SelectedItem is not MatchLine line)
            return;
        e.Handled = true;
        MatchRow.Open(line);
    }
}
