using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>The month and the year in which the user was born.</summary>
public sealed class DateOfBirthPicker : Grid
{
    public DateOfBirthPicker()
    {
        ColumnDefinitions = new ColumnDefinitions("Auto,*,Auto");
        ColumnSpacing = 8;
        var label = Pose.Text(Translation.GetText("date-of-birth"), "t2");
        label.VerticalAlignment = VerticalAlignment.Center;
        Children.Add(label);
        Add(
            1,
            "Month",
            new ChoiceBox(
                Translation.GetText("month-of-birth"),
                Enumerable.Range(1, 12).Select(month => new ChoiceView(TimeDateHelpers.GetFullMonthName(month))),
                DateOfBirth.Month,
                month => DateOfBirth.Month = month
            )
        );
        Add(
            2,
            "Year",
            new ChoiceBox(
                Translation.GetText("year-of-birth"),
                Enumerable
                    .Range(0, DateOfBirth.LastYear - DateOfBirth.FirstYear + 1)
                    .Select(past => new ChoiceView($"{DateOfBirth.LastYear - past}")),
                DateOfBirth.Year,
                year => DateOfBirth.Year = year
            )
        );

        void Add(int column, string id, ChoiceBox box)
        {
            box.Width = column == 1 ? double.NaN : 92;
            box.HorizontalAlignment = HorizontalAlignment.Stretch;
            SetColumn(box, column);
            Children.Add(box.Id(id));
        }
    }
}
