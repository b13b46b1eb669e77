using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>How well the players in the line-up work together.</summary>
public sealed class ChemistryBar : StackPanel
{
    private const double Least = 50,
        Most = 100;

    private readonly TextBlock name = new()
    {
        Classes = { "t2" },
        Text = Translation.GetText("team-chemistry"),
        VerticalAlignment = VerticalAlignment.Center,
    };
    private readonly FillBar bar = new() { Height = 8, VerticalAlignment = VerticalAlignment.Center };
    private readonly TextBlock number = new() { Classes = { "heading" }, VerticalAlignment = VerticalAlignment.Center };

    public ChemistryBar()
    {
        Node.SetId(this, "TeamChemistry");
        // With a background the tooltip also appears between the parts of the bar.
        Background = Paint.None;
        ToolTip.SetTip(this, Translation.GetText("team-chemistry-text"));
        Orientation = Orientation.Horizontal;
        Spacing = 12;
        HorizontalAlignment = HorizontalAlignment.Right;
        Children.AddRange([name, bar, number]);
    }

    public void Show(int chemistry, bool compact)
    {
        name.IsVisible = !compact;
        bar.Width = compact ? 64 : 150;
        bar.FillAmount = Math.Max(0, (chemistry - Least) / (Most - Least));
        bar.Fill = Bands.Chemistry(chemistry);
        number.Text = chemistry.ToString(AppState.Culture);
    }
}
