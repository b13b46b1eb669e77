using Avalonia;
using Avalonia.Controls;
using Avalonia.Threading;

namespace Zor.Desktop;

/// <summary>The names of the club and its ground, and the club's abbreviation. An invalid name is explained below its field.</summary>
public sealed class NameStep : StackPanel
{
    private readonly TextBox abbreviation,
        stadium;

    public NameStep(ClubDesign design, bool compact)
    {
        Spacing = compact ? 12 : 20;
        var club = design.Club;
        var name = Field("ClubName", "club-name-title", club.ClubName, 28, CreatedClubCheck.FindNameFault, design.NameClub);
        (abbreviation, stadium) = (
            Field(
                "AbbrClubName",
                "abbreviated-name",
                club.ClubAbbrName,
                CreatedClubData.AbbreviationLength,
                CreatedClubCheck.FindAbbreviationFault,
                design.Abbreviate
            ),
            Field("StadiumName", "stadium-name-title", club.StadiumName, 40, CreatedClubCheck.FindNameFault, design.NameStadium)
        );
        // Abbreviation and ground follow the club's name until the user changes them himself.
        name.TextChanged += (_, _) => (abbreviation.Text, stadium.Text) = (club.ClubAbbrName, club.StadiumName);
        name.AttachedToVisualTree += (_, _) => name.Focus();
        // Selects the proposed name, so that typing replaces it. Posted, because the press that gives the focus still moves the caret.
        foreach (var proposal in (TextBox[])[abbreviation, stadium])
            proposal.GotFocus += (_, _) => Dispatcher.UIThread.Post(proposal.SelectAll);
    }

    private TextBox Field(string id, TextKey title, string text, int longest, Func<string, string?> findFault, Action<string> typed)
    {
        var field = new TextBox
        {
            Text = text,
            CaretIndex = text.Length,
            MaxLength = longest,
            FontSize = 18,
            MinHeight = 48,
        }.Id(id);
        field.TextChanged += (_, _) =>
        {
            string now = field.Text ?? "";
            if (findFault(now) == null)
                DataValidationErrors.ClearErrors(field);
            if (field.IsFocused)
                typed(now);
        };
        // A name is checked when the user leaves the field, not while he types.
        field.LostFocus += (_, _) =>
        {
            if (field.Text is { Length: > 0 } now && findFault(now) is { } fault)
                DataValidationErrors.SetErrors(field, [fault]);
        };
        Children.Add(Pose.Column(6, Pose.Text(Translation.GetText(title), "t2"), field));
        return field;
    }
}
