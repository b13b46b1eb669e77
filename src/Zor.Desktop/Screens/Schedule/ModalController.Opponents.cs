using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

public sealed partial class ModalController
{
    private static readonly ModalRow Opponents = new("Modals/ClubPickerModal");

    /// <summary>Lets the user choose a club out of many.</summary>
    public void ShowClubPickerToSelectOpponent(IReadOnlyList<Club> clubs, Action<short> clubSelectedClick)
    {
        var modal = DisplayModal(Opponents, Translation.GetText("choose-opponent"));
        var all = clubs.Select(OpponentView.Of).ToArray();
        var table = new Table<OpponentView>([
            Columns.Of<OpponentView, Picture>(
                "Country",
                "",
                24,
                (cell, club) => cell.Recipe = new FlagRecipe(club.Country),
                0,
                isFixed: true,
                make: () => new Picture { Width = 21, Height = 14 }
            ),
            Columns.Of<OpponentView, ClubCell>(
                "Club",
                "Squad-Club",
                220,
                (cell, club) => cell.Show(club.Club),
                0,
                club => club.Club.Name,
                HorizontalAlignment.Left,
                make: () => new ClubCell { BadgeSize = 28, IsBold = true }
            ),
            Columns.Text<OpponentView>("League", "league", 170, club => club.League, 0, look: "t2"),
            Columns.Of<OpponentView, StarRow>(
                "Strength",
                "team-strength",
                90,
                (cell, club) => cell.Stars = club.Stars,
                0,
                club => club.Stars,
                isFixed: true
            ),
        ])
        {
            Items = all,
        };
        table.OnRowPress<OpponentView>(club => clubSelectedClick((short)club.Club.Id));
        modal.Node<Panel>("BottomPanel").Children.Add(table);
        var search = modal.Node<TextBox>("Search");
        search.PlaceholderText = Translation.GetText("picker-find");
        search.TextChanged += (_, _) =>
        {
            string wanted = Helpers.RemoveDiacritics(search.Text?.Trim() ?? "");
            table.Items = Array.FindAll(
                all,
                club => Helpers.RemoveDiacritics(club.Club.Name).Contains(wanted, StringComparison.CurrentCultureIgnoreCase)
            );
        };
        search.Focus();
    }
}
