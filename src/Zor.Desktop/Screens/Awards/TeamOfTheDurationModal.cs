using Avalonia.Controls;
using Avalonia.LogicalTree;
using Avalonia.Media;

namespace Zor.Desktop;

/// <summary>The best eleven of a month or a season, who take their places from the keeper to the forwards.</summary>
public sealed class TeamOfTheDurationModal : AwardShow
{
    private const double Entrance = 1.5;

    /// <summary>Eleven players leave room in the window to be drawn larger.</summary>
    private const double Nearness = 1.2;

    public void Draw(List<PlayerForBestTeam> team)
    {
        var pitch = new BestEleven(team, Compact);
        var ground = this.Node<LayoutTransformControl>("BottomPanel");
        ground.Child = pitch;
        ground.LayoutTransform = Compact ? null : new ScaleTransform(Nearness, Nearness);
        var men = pitch.GetLogicalDescendants().OfType<Button>().ToList();
        Play(
            Entrance,
            part =>
            {
                foreach (var (place, man) in men.Index())
                {
                    double own = Math.Clamp(part * (men.Count + 2) - place, 0, 3) / 3;
                    (man.OpacityMask, man.RenderTransform) = (Paint.Faint(own), new TranslateTransform(-40 * (1 - own), 0));
                }
            }
        );
    }
}
