/*
 * Writes one fixed date and number, first in the culture in force and then in each available
 * language. The left column also has a button that opens the same dialog as the scene.
 */
using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>The culture switcher, with numbers and dates written in the culture in force.</summary>
public sealed class CulturePage : IGalleryPage
{
    /// <summary>
    /// A day above 12 cannot be mistaken for a month, and an afternoon time shows whether a culture
    /// counts 12 or 24 hours: 17:30 becomes 5:30 PM in American English.
    /// </summary>
    private static readonly DateTime Day = new(2026, 11, 14, 17, 30, 0);

    public string Name => "Culture";

    public int Order => 900;

    public IReadOnlyList<GalleryScene> Scenes => [new("switcher", Open)];

    public Control Wide() => new ScrollViewer { Content = Make() };

    private static Grid Make() =>
        Pose.Page(
            [
                Pose.Box(
                    "Written in " + AppState.Culture.Name,
                    Pose.Text(Day.ToString("D", AppState.Culture), "heading"),
                    Pose.Text(Day.ToString("g", AppState.Culture)),
                    Pose.Text(1234567.89.ToString("N2", AppState.Culture)),
                    Pose.Button("Change it", Open)
                ),
            ],
            [
                Pose.Box(
                    "As each language writes it",
                    new TitleValueList
                    {
                        RowHeight = 40,
                        Facts =
                        [
                            .. Constants.AVAILABLE_LANGUAGES.Select(language => new Fact(
                                language.Value,
                                string.Join(
                                    "    ",
                                    Day.ToString("D", Cultures.Of(language.Key)),
                                    1234567.89.ToString("N2", Cultures.Of(language.Key))
                                )
                            )),
                        ],
                    }
                ),
            ]
        );

    /// <summary>
    /// DisplayModal returns the dialog's control, and Init is called on it once it is displayed.
    /// The cast needs the row's path to lead to a DebugCultureInfo.
    /// </summary>
    private static void Open() =>
        ((DebugCultureInfo)ModalController.Instance.DisplayModal(new ModalRow("Modals/DebugCultureInfo"), "Change Culture Info")).Init();
}
