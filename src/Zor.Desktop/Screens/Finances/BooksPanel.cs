using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;
using Avalonia.Media;

namespace Zor.Desktop;

/// <summary>The club's income or its outgoings: each kind with its amount this season and in the latest week.</summary>
public sealed class BooksPanel : Border
{
    /// <param name="isClosed">Whether the season is over; then there is no column for the week.</param>
    private BooksPanel(string title, IBrush colour, bool compact, bool isClosed, (TextKey Name, double Season, double Week)[] lines)
    {
        Classes.Add("panel");
        Padding = new Thickness(compact ? 12 : 16, compact ? 10 : 14);
        var table = new Grid
        {
            ColumnDefinitions = new ColumnDefinitions(
                isClosed
                    ? compact
                        ? "*,84,Auto"
                        : "*,160,Auto"
                    : compact
                        ? "*,12,Auto,Auto"
                        : "*,80,Auto,Auto"
            ),
            ColumnSpacing = compact ? 6 : 12,
        };
        Child = new SnugBlock { Child = table };
        table.AddLine(
            2,
            Pose.Text(title, "panelTitle"),
            null,
            Pose.Text(Translation.GetText("gn-Season"), "caption"),
            isClosed ? null : new Snug { Child = Pose.Text(Translation.GetText("this-week"), "caption") }
        );
        double most = Math.Max(1, lines.Max(line => line.Season));
        foreach (var (name, total, week) in lines)
        {
            var words = Pose.Text(Translation.GetText(name), "t2", "name");
            ToolTip.SetTip(words, Glossary.Explain(name));
            table.AddLine(
                2,
                new Snug { Child = words },
                new FillBar
                {
                    FillAmount = total / most,
                    Fill = colour,
                    Height = 6,
                    VerticalAlignment = VerticalAlignment.Center,
                },
                Money(total, "bold"),
                Week(Money(week), "t2")
            );
        }
        table.AddLine(
            2,
            new Snug { Child = Pose.Text(Translation.GetText(colour == Paint.Pos ? "total-income" : "total-expenditure"), "bold", "name") },
            null,
            Money(lines.Sum(line => line.Season), "bold"),
            Week(Money(lines.Sum(line => line.Week)), "bold")
        );

        TextBlock? Week(string text, string look) => isClosed ? null : Pose.Text(text, look);
    }

    public static BooksPanel OfIncome(ClubBooks books, bool compact) => Of("income", Paint.Pos, books, BookKind.Income, compact);

    public static BooksPanel OfOutgoings(ClubBooks books, bool compact) => Of("outgoings", Paint.Neg, books, BookKind.Outgoings, compact);

    private static BooksPanel Of(TextKey title, IBrush colour, ClubBooks books, IEnumerable<BookKind> kinds, bool compact) =>
        new(
            Translation.GetText(title),
            colour,
            compact,
            books.IsClosed,
            [.. kinds.Select(kind => (kind.Name, kind.Amount(books.Report.SeasonSheet), kind.Amount(books.Report.LatestSheet)))]
        );

    private static TextBlock Money(double amount, string look) => Pose.Text(Money(amount), look);

    private static string Money(double amount) =>
        amount == 0 ? Columns.Missing : MonetaryHelpers.GetValueTextPrecise(Math.Round(amount), true);
}
