using System.Globalization;
using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>
/// Lets a developer choose the culture in which numbers and dates are written. The cultures are listed by their calendar.
/// </summary>
public class DebugCultureInfo : Border
{
    private static readonly (string Path, Type Calendar)[] Lists =
    [
        ("Gregorian", typeof(GregorianCalendar)),
        ("UmAlQura", typeof(UmAlQuraCalendar)),
        ("ThaiBuddhist", typeof(ThaiBuddhistCalendar)),
        ("HijriCalendar", typeof(HijriCalendar)),
    ];

    private string selectedCultureInfo = "";

    public string SelectedCultureInfo
    {
        get => selectedCultureInfo;
        set
        {
            selectedCultureInfo = value;
            Label.Text = value;
        }
    }

    private TextBlock Label => this.Node<TextBlock>("BottomPanel/CurrentCultureInfo");

    /// <summary>Fills the lists and the buttons and shows the culture in force.</summary>
    public void Init()
    {
        SelectedCultureInfo = AppState.Culture.Name;
        foreach (var (path, calendar) in Lists)
            SetupCalendarDropdown(this.Node<ComboBox>($"BottomPanel/Content/Dropdowns/{path}/Dropdown"), calendar);
        this.Node<Button>("BottomPanel/ConfirmBtn").OnPress(ChangeCultureInfo);
        this.Node<Button>("BottomPanel/CancelBtn").OnPress(ResetCultureInfoToDefault);
    }

    private void SetupCalendarDropdown(ComboBox cultureDropdown, Type calendarType)
    {
        var cultures = CultureInfo
            .GetCultures(CultureTypes.AllCultures)
            .Where(culture => culture.Calendar.GetType() == calendarType)
            .OrderBy(culture => culture.Name, StringComparer.Ordinal)
            .ToArray();
        cultureDropdown.ItemsSource = cultures.Select(culture => $"{culture.EnglishName} - {culture.Name}").ToArray();
        cultureDropdown.SelectionChanged += (_, _) =>
        {
            if (cultureDropdown.SelectedIndex >= 0)
                SelectedCultureInfo = cultures[cultureDropdown.SelectedIndex].Name;
        };
    }

    private void ChangeCultureInfo()
    {
        Settings.SetString(Constants.PREF_CULTUREINFO_DEBUG, selectedCultureInfo);
        OnCultureInfoChanged();
    }

    private void ResetCultureInfoToDefault()
    {
        Settings.DeleteKey(Constants.PREF_CULTUREINFO_DEBUG);
        Label.Text = "en-GB";
        OnCultureInfoChanged();
    }

    private void OnCultureInfoChanged()
    {
        Settings.DeleteKey(Constants.PREF_LANG);
        Label.Text += " - Restart the App";
        foreach (string path in (ReadOnlySpan<string>)["ConfirmBtn", "CancelBtn", "Content/Dropdowns"])
            this.Node("BottomPanel/" + path).IsVisible = false;
    }
}
