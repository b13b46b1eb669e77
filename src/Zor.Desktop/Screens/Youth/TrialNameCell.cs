using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>The name of a boy on trial, and below it his age and his better foot.</summary>
public class TrialNameCell : StackPanel
{
    private readonly PlayerNameCell name = new() { HorizontalAlignment = HorizontalAlignment.Left };
    private readonly TextBlock note = new() { Classes = { "small", "t2", "name" } };

    public TrialNameCell()
    {
        Spacing = 2;
        HorizontalAlignment = HorizontalAlignment.Left;
        Children.Add(name);
        Children.Add(note);
    }

    public void Show(PlayerView player)
    {
        name.Show(player);
        string age = Translation.GetText("age-in-years", ("Number", player.Age.ToString(AppState.Culture)));
        note.Text = $"{age} · {Helpers.GetPreferredFootInWords(player.Foot)}";
    }
}
