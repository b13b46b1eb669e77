using Avalonia;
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
                "Squad-Nat",
                40,
                (cell, club) => cell.Recipe = new FlagRecipe(club.Country),
                0,
                club => club.Country,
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
        int country = 0,
            league = 0;
        var search = modal.Node<TextBox>("Search");
        search.PlaceholderText = Translation.GetText("picker-find");
        search.TextChanged += (_, _) => Fill();
        var leagues = new Decorator { Child = Leagues() };
        var countries = SearchEditors.OneOf(
            "country",
            [.. all.Select(club => club.CountryId).Distinct().OrderBy(CountryData.GetName, StringComparer.Create(AppState.Culture, true))],
            ChoiceView.Country,
            country,
            id =>
            {
                (country, league) = (id, 0);
                leagues.Child = Leagues();
                Fill();
            }
        );
        var places = SearchEditors.Pair(SearchEditors.Named("country", Wide(countries)), SearchEditors.Named("league", leagues));
        (places.Margin, places[DockPanel.DockProperty]) = (new Thickness(24, 0, 24, 12), Dock.Top);
        modal.Node<Panel>("BottomPanel").Children.Add(new DockPanel { Children = { places, table } });
        search.Focus();

        // The leagues of the chosen country.
        ChoiceBox Leagues()
        {
            var box = SearchEditors.OneOf(
                "league",
                [.. all.Where(club => club.CountryId == country).Select(club => club.LeagueId).Distinct().Order()],
                id => LeagueData.GetName(id),
                league,
                id =>
                {
                    league = id;
                    Fill();
                }
            );
            box.IsEnabled = country > 0;
            return Wide(box);
        }

        void Fill()
        {
            string wanted = Helpers.ForSearch(search.Text?.Trim() ?? "");
            table.Items = Array.FindAll(
                all,
                club =>
                    (country == 0 || club.CountryId == country)
                    && (league == 0 || club.LeagueId == league)
                    && Helpers.ForSearch(club.Club.Name).Contains(wanted, StringComparison.Ordinal)
            );
        }

        static ChoiceBox Wide(ChoiceBox box)
        {
            (box.Width, box.HorizontalAlignment) = (double.NaN, HorizontalAlignment.Stretch);
            return box;
        }
    }
}
