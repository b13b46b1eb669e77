/*
 * Asks for the manager type in a modal that offers no way out but a choice. Open hides the close
 * button and lays out one card for each entry of Types; Card builds the face, the text and the
 * traits that the type begins with. Pressing a card stores the type, closes the modal and then
 * calls the chosen callback, which Open has passed through.
 */
using Avalonia;
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>With his first level the user decides what kind of manager he wants to be.</summary>
public class ManagerTypeModal : Border
{
    /// <summary>
    /// Given to all three faces, so that age does not set the types apart.
    /// </summary>
    private const int Age = 43;

    /// <summary>
    /// Pressing beside the modal and Escape are both switched off, which together with the hidden
    /// close button keeps the user here until he has pressed a card.
    /// </summary>
    private static readonly ModalRow Row = new("Modals/ManagerTypeModal", Translation.Key("choose-manager-type"))
    {
        ClosesByPressBeside = false,
        ClosesByEscape = false,
    };

    /// <summary>
    /// The order sets the columns from left to right. Open creates three columns, so a fourth entry
    /// needs a fourth column there.
    /// </summary>
    private static readonly (ManagerType Type, string Text)[] Types =
    [
        (ManagerType.SuitManager, Translation.Key("mantype-suit-text")),
        (ManagerType.TacticalManager, Translation.Key("mantype-tact-text")),
        (ManagerType.TrainingManager, Translation.Key("mantype-train-text")),
    ];

    public static void Open(Action chosen)
    {
        var modal = ModalController.Instance.Show<ManagerTypeModal>(Row);
        modal.Node("TopPanel/CloseBtn").IsVisible = false;
        var cards = new Grid { ColumnDefinitions = new ColumnDefinitions("*,*,*"), ColumnSpacing = 16 };
        foreach (var (column, (type, text)) in Types.Index())
        {
            var card = modal.Card(type, Translation.GetText(text), chosen);
            Grid.SetColumn(card, column);
            cards.Children.Add(card);
        }
        modal.Node<Panel>("BottomPanel").Children.Add(cards);
    }

    private Button Card(ManagerType type, string text, Action chosen)
    {
        string name = UserManagerProfileController.GetManagerTypeName(type);
        // The face depends on the numeric value of the type, so renumbering ManagerType would
        // change the faces. The training manager wears a tracksuit, the other two a suit.
        var face = new Panel
        {
            Height = 232,
            Children =
            {
                new PitchLines
                {
                    Ground = Paint.Club,
                    Stripes = 6,
                    StripeStrength = .05,
                    LineStrength = .2,
                },
                new Picture
                {
                    Recipe = new FaceRecipe(
                        (int)type + 3,
                        Age,
                        Club: Looks.Club(Game.GetCurrentUserClubID()),
                        Dress: type == ManagerType.TrainingManager ? FaceDress.Tracksuit : FaceDress.Suit
                    ),
                    Width = 224,
                    Height = 224,
                    HorizontalAlignment = HorizontalAlignment.Center,
                    VerticalAlignment = VerticalAlignment.Bottom,
                },
            },
        };
        var gifts = new StackPanel { Spacing = 8 };
        // Lists the traits that belong to this type and are marked as base traits; other traits of
        // the type are left out, so the card promises just what he starts with.
        foreach (var trait in UserManagerProfileController.StaticTraits.Where(trait => trait.Type == type && trait.BaseTrait))
            gifts.Children.Add(
                new DockPanel
                {
                    HorizontalSpacing = 10,
                    Children =
                    {
                        new GameIcon
                        {
                            Icon = ManagerTraitLevelDrawable.GetImageString(trait.TraitID),
                            Size = 20,
                            Foreground = Paint.Gold,
                            VerticalAlignment = VerticalAlignment.Top,
                        },
                        Pose.Text(Translation.GetText(trait.TraitName), "bold", "name"),
                    },
                }
            );
        // The minimum height of the text keeps the caption below it level across the cards, as
        // long as no text grows taller than 62.
        var words = Pose.Column(
            10,
            Pose.Text(name, "title"),
            new TextBlock
            {
                Classes = { "t2", "wrap" },
                Text = text,
                MinHeight = 62,
            },
            Pose.Text(Translation.GetText("begins-with"), "caption"),
            gifts
        );
        words.Margin = new Thickness(20, 16, 20, 20);
        var card = new Button
        {
            Classes = { "bare", "card" },
            Background = Paint.Raise,
            HorizontalAlignment = HorizontalAlignment.Stretch,
            VerticalAlignment = VerticalAlignment.Stretch,
            Content = Pose.Column(0, face, words),
        }.Id($"{type}");
        // The button's content is a layout and not a text, so its name is set for assistive tools.
        AutomationProperties.SetName(card, name);
        // The order matters: the type is stored and the modal closed before chosen runs, so the
        // callback can read the new type and go on to the next step.
        card.OnPress(() =>
        {
            UserManagerProfileController.SetUserManagerType(type);
            ModalController.Instance.CloseModal();
            chosen();
        });
        return card;
    }
}
