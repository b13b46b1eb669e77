using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>The chosen member of the staff: his picture, and what the club pays him.</summary>
public sealed class StaffPeek : Border
{
    public StaffPeek(StaffView member, bool compact)
    {
        Classes.Add("panel");
        double height = compact ? 196 : 300;
        var picture = new Panel
        {
            Height = height,
            [DockPanel.DockProperty] = Dock.Top,
            Children =
            {
                new PitchLines
                {
                    Ground = Paint.Club,
                    Stripes = 6,
                    LineStrength = .25,
                    Circle = 86,
                    Box = 0,
                },
                new Picture(member.Face, height - 4) { VerticalAlignment = VerticalAlignment.Bottom },
            },
        };
        var words = Pose.Column(
            compact ? 8 : 16,
            Pose.Column(2, Pose.Text(member.Name, "heading", "name"), Pose.Text(member.Job, "t2", "name")),
            new TitleValueList
            {
                RowHeight = compact ? 30 : 40,
                Facts =
                [
                    new(Translation.GetText("country"), CountryData.GetName(CountryData.GetCountryIDFromCode(member.Country))),
                    new(Translation.GetText("wage-a-week"), MonetaryHelpers.GetValueText(member.Wage, true)),
                ],
            }
        );
        words.Margin = new Thickness(16);
        Child = new DockPanel { Children = { picture, words } };
    }
}
