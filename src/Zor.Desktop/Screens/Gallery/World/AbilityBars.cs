using Avalonia.Controls;
using Avalonia.Controls.Primitives;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>A player's abilities as bars. Each of them sums up several attributes.</summary>
public sealed class AbilityBars : UniformGrid
{
    public AbilityBars() => Columns = 1;

    public void Show(PlayerAttributes attributes, ClubPaint paint)
    {
        Children.Clear();
        foreach (var (title, value) in Ability.Of(attributes))
        {
            var name = Pose.Label(title, "t2");
            var number = Pose.Text(value.ToString("0", AppState.Culture), "bold");
            number.TextAlignment = Avalonia.Media.TextAlignment.End;
            var bar = new FillBar
            {
                Height = 8,
                FillAmount = value / 100,
                Fill = paint.Line,
                VerticalAlignment = VerticalAlignment.Center,
            };
            Grid.SetColumn(bar, 1);
            Grid.SetColumn(number, 2);
            Children.Add(
                new Grid
                {
                    ColumnDefinitions = new ColumnDefinitions("116,*,36"),
                    VerticalAlignment = VerticalAlignment.Center,
                    Children = { name, bar, number },
                }
            );
        }
    }
}
