using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;
using Avalonia.Media;

namespace Zor.Desktop;

/// <summary>Shows what the user has been given, while it flies to his counters.</summary>
public sealed class BonusModal : Border
{
    private const double Show = .6;

    private static readonly ModalRow Row = new("Modals/BonusModal") { ClosesByPressBeside = false };

    /// <summary>Opens the pack that waits every few hours.</summary>
    /// <param name="isForAdvert">Whether the pack is the reward for watching an advert.</param>
    public static void OpenFreePack(Action opened, bool isForAdvert = false) =>
        CustomerDataController.OpenFreePack(
            reward =>
            {
                if (reward == null)
                    return;
                opened();
                Open(Translation.GetText("free-bonus"), "", reward);
            },
            isForAdvert
        );

    /// <summary>Gives a new user the present for his first match, and shows what he can buy with it. He can get it only once.</summary>
    public static void OpenStarterPack() =>
        CustomerDataController.ConsumeNewUserReward(
            CustomerDataController.NewUserReward,
            reward =>
            {
                if (reward != null)
                    Open(
                        Translation.GetText("free-starter-pack"),
                        Translation.GetText("starter-pack-text"),
                        reward,
                        () => ShopModalController.Open(ShopModalController.ScreenTypes.Spotlight)
                    );
            }
        );

    public static void Open(string title, string text, DailyLoginRewardsContents reward, Action? closed = null)
    {
        var modal = (BonusModal)ModalController.Instance.DisplayModal(Row, title);
        modal.Populate(text, reward, closed);
    }

    private void Populate(string text, DailyLoginRewardsContents reward, Action? closed)
    {
        var things = Pose.Row(28);
        things.HorizontalAlignment = HorizontalAlignment.Center;
        Add(ProductKind.Credits, reward.Credits, Math.Clamp((int)reward.Credits / 15, 1, 5), Cultures.More($"{reward.Credits}"), "credits");
        Add(
            ProductKind.Boosts,
            reward.Boosts,
            Math.Clamp((int)reward.Boosts / 2, 0, 4),
            Cultures.More($"{reward.Boosts}"),
            reward.Boosts == 1 ? "boost" : "boosts"
        );
        Add(
            ProductKind.Cash,
            reward.CashToAdd,
            4,
            Game.CurrentUserClub == null ? "" : Cultures.More(MonetaryHelpers.GetValueText(Shop.GetCashAmount(reward.CashToAdd), true)),
            "club-money"
        );
        var next = Pose.Button(Translation.GetText("continue"), () => { }, "primary", "large").Id("ConfirmBtn");
        next.HorizontalAlignment = HorizontalAlignment.Right;
        next.OnPress(() =>
        {
            ModalController.Instance.CloseModal();
            closed?.Invoke();
        });
        var stage = new Border
        {
            CornerRadius = new CornerRadius(6),
            ClipToBounds = true,
            Height = 272,
            Child = new Panel
            {
                Children =
                {
                    new PitchLines
                    {
                        Ground = Paint.ClubWash,
                        Stripes = 10,
                        Box = 0,
                        LineStrength = .14,
                    },
                    things,
                },
            },
        };
        var content = Pose.Column(20, stage);
        if (text != "")
            content.Children.Add(Pose.Text(text, "t2", "wrap"));
        content.Children.Add(next);
        this.Node<Panel>("BottomPanel").Children.Add(content);
        next.Focus();
        AudioController.Instance.PlayRewardsSound();
        if (!Motion.Less)
            Routines.Current.Animate(
                Show,
                Easing.In,
                part => things.RenderTransform = new ScaleTransform(.5 + .5 * part, .5 + .5 * part),
                this
            );
        // Before the layout the dialog has no place from which the rewards could fly.
        Loaded += (_, _) => Rewards.Fly(things, reward);

        void Add(ProductKind kind, long amount, int size, string words, TextKey name)
        {
            if (amount <= 0)
                return;
            var amountText = Pose.Text(words, "title");
            var nameText = Pose.Text(Translation.GetText(name), "small", "t2");
            amountText.HorizontalAlignment = nameText.HorizontalAlignment = HorizontalAlignment.Center;
            var thing = Pose.Column(
                0,
                new Picture(new ProductRecipe(kind, size), 150, 140) { Margin = new Thickness(0, 0, 0, 10) },
                amountText,
                nameText
            );
            thing.VerticalAlignment = VerticalAlignment.Center;
            things.Children.Add(thing);
        }
    }
}
