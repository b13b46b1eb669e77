using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>The people who work for the club besides its players, and their wages.</summary>
[Screen(Constants.ASSISTANT_SCREEN, IsOfOwnClub = true)]
public sealed class StaffPage : GamePage
{
    private static readonly IReadOnlyList<Column<StaffView>> Shown =
    [
        Columns.Of<StaffView, Picture>(
            "Face",
            "",
            40,
            (cell, member) => cell.Recipe = member.Face,
            2,
            isFixed: true,
            make: () => new Picture { Width = 40, Height = 40 }
        ),
        Columns.Of<StaffView, DockPanel>(
            "Name",
            "staff-name",
            200,
            ShowName,
            0,
            member => member.Name,
            HorizontalAlignment.Left,
            make: () =>
                new DockPanel
                {
                    HorizontalSpacing = 8,
                    Children =
                    {
                        new Picture
                        {
                            Width = 21,
                            Height = 14,
                            VerticalAlignment = VerticalAlignment.Center,
                            [DockPanel.DockProperty] = Dock.Right,
                        },
                        new TextBlock { Classes = { "bold", "name" } },
                    },
                }
        ),
        Columns.Text<StaffView>("Job", "staff-job", 130, member => member.Job, 0, member => member.Type),
        Columns.Money<StaffView>("Wage", "wage-a-week", 90, member => member.Wage, 0),
    ];

    private Decorator peek = new();
    private int chosen = -1;

    protected override void LetGo() => peek = new Decorator();

    protected override Control Draw(bool compact)
    {
        var members = Club.GetStaff(Game.GetCurrentUserClubID(), Staff.TYPE_ALL)
            .ConvertAll(StaffView.Of)
            .OrderBy(member => member.Type)
            .ToList();
        var table = new Table<StaffView>(Shown) { Items = members, RowHeights = (compact ? 32 : 44, 50) };
        table.Chosen += member => Peek(member, compact);
        table.Selected = members.Find(member => member.Id == chosen) ?? members.FirstOrDefault();
        Peek(table.Selected, compact);
        string sum = Translation.GetText(
            "staff-cost",
            ("Number", members.Count.ToString(AppState.Culture)),
            ("Amount", MonetaryHelpers.GetValueText(members.Sum(member => member.Wage), true))
        );
        var head = Pose.Column(
            compact ? 2 : 4,
            new Snug { Child = Pose.Text(sum, "t2", "name"), Height = compact ? 20 : 24 },
            Pose.Text(Translation.GetText("staff-hired"), "small", "t2", "wrap")
        );
        head.Margin = new Thickness(16, compact ? 10 : 16);
        DockPanel.SetDock(head, Dock.Top);
        return new TableWithSide(head, table, peek, compact, 400);
    }

    private static void ShowName(DockPanel cell, StaffView member)
    {
        ((Picture)cell.Children[0]).Recipe = new FlagRecipe(member.Country);
        ((TextBlock)cell.Children[1]).Text = member.Name;
    }

    private void Peek(StaffView? member, bool compact)
    {
        chosen = member?.Id ?? -1;
        peek.Child = member == null ? null : new StaffPeek(member, compact);
    }
}
