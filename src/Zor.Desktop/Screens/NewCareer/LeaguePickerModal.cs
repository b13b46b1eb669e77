/*
 * Edits a working list of country ids and hands it to the ClubChoice when the user confirms. Show
 * opens the modal and at once calls SetupCountryPickerModal, which fills both fields and wires the
 * buttons before Draw reads them. Select-all and deselect-all change the list and rebuild the
 * rows, whereas a press on a row updates that row alone.
 */
using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>Lets the user leave out countries that his career need not play.</summary>
public class LeaguePickerModal : Border
{
    private static readonly ModalRow Row = new("Modals/LeaguePickerModal", "selected-countries");

    /// <summary>
    /// The ids ticked now. They are copied from the choice, so closing without a confirmation
    /// leaves the choice as it was.
    /// </summary>
    private readonly List<int> countries = [];
    private ClubChoice? choice;

    /// <param name="confirmed">After the choice has changed.</param>
    public static void Show(ClubChoice choice, Action confirmed) =>
        ModalController.Instance.Show<LeaguePickerModal>(Row).SetupCountryPickerModal(choice, confirmed);

    private void SetupCountryPickerModal(ClubChoice choice, Action confirmed)
    {
        this.choice = choice;
        countries.AddRange(choice.Countries);
        Bind("SelectAll", "select-all", () => SelectDeselectAll(true));
        Bind("DeselectAll", "deselect", () => SelectDeselectAll(false));
        Bind(
            "Confirm",
            "confirm",
            () =>
            {
                // Confirm receives a fresh copy of the list and returns false to refuse it; the
                // modal then stays open with its ticks.
                if (!choice.Confirm([.. countries]))
                {
                    ToastController.Instance.ShowToast(Translation.GetText("at-least-country-selected"), ToastKind.Bad);
                    return;
                }
                // Closing comes before the callback, so that a modal opened by the callback is not
                // the one closed.
                ModalController.Instance.CloseModal();
                confirmed();
            }
        );
        Draw();
    }

    private void SelectDeselectAll(bool selecting)
    {
        // Except adds just the missing ids: with 1, 2 and 3 offered and 2 ticked, 1 and 3 are
        // appended. A duplicate would break the toggle in Draw, where Remove takes out a single
        // occurrence.
        if (selecting)
            countries.AddRange(choice!.Offered.Except(countries).ToList());
        else
            countries.Clear();
        Draw();
    }

    private void Draw()
    {
        var panel = this.Node<Panel>("CountryList");
        panel.Children.Clear();
        foreach (int id in choice!.Offered)
        {
            var country = Game.countryData(id)!;
            var box = new Button
            {
                Classes = { "choice" },
                HorizontalAlignment = HorizontalAlignment.Stretch,
                HorizontalContentAlignment = HorizontalAlignment.Left,
                Content = new StackPanel
                {
                    Orientation = Orientation.Horizontal,
                    Spacing = 10,
                    Children =
                    {
                        new Picture(new FlagRecipe(country.Code), 24, 16) { VerticalAlignment = VerticalAlignment.Center },
                        new TextBlock { Text = CountryData.GetName(id) },
                    },
                },
            }.Id("CountryBox" + panel.Children.Count);
            box.Classes.Set("chosen", countries.Contains(id));
            box.OnPress(() =>
            {
                // Remove returns false when the id was not ticked, and then it is added, so a
                // press toggles it.
                if (!countries.Remove(id))
                    countries.Add(id);
                box.Classes.Set("chosen", countries.Contains(id));
            });
            panel.Children.Add(box);
        }
    }

    private void Bind(string name, TextKey key, Action press)
    {
        var button = this.Node<Button>("ButtonsPanel/" + name);
        button.Content = Translation.GetText(key);
        button.OnPress(press);
    }
}
