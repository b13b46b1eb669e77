using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>Here the user spends attribute points. Nothing counts until he confirms it.</summary>
public class ManagerAttributeModal : Border
{
    private const int RowsOfTheLeft = 7;

    private static readonly ModalRow Row = new("Modals/ManagerAttributeModal", "manager-attributes");

    private readonly int[] AttrChanges = new int[UserManagerProfileController.StaticAttributes.Count];
    private readonly List<AttributeRow> rows = [];
    private readonly TextBlock pointsText = new TextBlock { Classes = { "sub" }, VerticalAlignment = VerticalAlignment.Center }.Id(
        "PointsAvailableText"
    );
    private Action changed = () => { };
    private int attrPointsAvailable;

    public static void Open(Action changed)
    {
        var modal = ModalController.Instance.Show<ManagerAttributeModal>(Row);
        modal.changed = changed;
        modal.LayOut();
    }

    private void LayOut()
    {
        attrPointsAvailable = UserManagerProfileController.GetUserManagerProfileCurrent().AttributePoints;
        var columns = new Grid { ColumnDefinitions = new ColumnDefinitions("*,*"), ColumnSpacing = 48 };
        var (left, right) = (new StackPanel(), new StackPanel { [Grid.ColumnProperty] = 1 });
        columns.Children.AddRange([left, right]);
        for (int place = 0; place < AttrChanges.Length; place++)
        {
            int attribute = place;
            var row = new AttributeRow((ManagerAttributes)attribute, change => Change(attribute, change));
            rows.Add(row);
            (place < RowsOfTheLeft ? left : right).Children.Add(row);
        }
        this.Node<Panel>("BottomPanel").Children.Add(Pose.Column(20, columns, Foot()));
        Refresh();
    }

    private DockPanel Foot()
    {
        var confirm = new Button
        {
            Classes = { "primary", "large" },
            Content = Translation.GetText("confirm"),
            [DockPanel.DockProperty] = Dock.Right,
        }.Id("ConfirmButton");
        confirm.OnPress(ConfirmChanges);
        var reset = new Button
        {
            Classes = { "large", "quiet" },
            Content = Translation.GetText("reset-attributes-for", ("Credits", $"{UserManagerProfileController.AttributeResetCost}")),
            [DockPanel.DockProperty] = Dock.Right,
        }.Id("ResetButton");
        reset.IsEnabled = Enum.GetValues<ManagerAttributes>()
            .Any(attribute => UserManagerProfileController.GetAttributeLevel(attribute) > 0);
        reset.OnPress(ResetAttributes);
        return new DockPanel { HorizontalSpacing = 12, Children = { confirm, reset, pointsText } };
    }

    private void Change(int attribute, int change)
    {
        AttrChanges[attribute] += change;
        attrPointsAvailable -= change;
        Refresh();
    }

    private void Refresh()
    {
        pointsText.Text = Translation.GetText("attribute-points-left", ("Number", $"{attrPointsAvailable}"));
        foreach (var (attribute, row) in rows.Index())
            row.Show(AttrChanges[attribute], attrPointsAvailable > 0);
    }

    private void ConfirmChanges()
    {
        UserManagerProfileController.SpendAttributePoints(AttrChanges);
        ModalController.Instance.CloseModal();
        changed();
    }

    private void ResetAttributes() =>
        ShopPurchase.Ask(
            Translation.GetText("reset-attributes-question"),
            UserManagerProfileController.AttributeResetCost,
            () =>
                UserManagerProfileController.ResetAttributes(() =>
                {
                    ModalController.Instance.CloseModal();
                    changed();
                })
        );
}
