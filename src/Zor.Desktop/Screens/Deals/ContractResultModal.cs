using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;
using Avalonia.Media;

namespace Zor.Desktop;

/// <summary>Tells how contract talks have ended.</summary>
public class ContractResultModal : Border
{
    private const double Show = .6;

    private static readonly ModalRow Row = new("Modals/ContractResultModal") { ClosesByPressBeside = false };

    public ContractResultModal() => (Width, ClipToBounds) = (720, true);

    /// <param name="onClose">Called when the dialog closes; null opens the squad instead, at the player.</param>
    public static void Open(PlayerData player, TalksResult result, Action? onClose = null) =>
        ModalController.Instance.Show<ContractResultModal>(Row).Populate(player, result, onClose);

    private void Populate(PlayerData player, TalksResult result, Action? onClose)
    {
        bool signed = result == TalksResult.Signed;
        var paint = ClubPaint.Of(Looks.Club(Game.GetCurrentUserClubID()));
        var face = new Picture(Looks.Player(player), 300)
        {
            HorizontalAlignment = HorizontalAlignment.Center,
            VerticalAlignment = VerticalAlignment.Bottom,
        };
        // A player who has signed stands beside his new manager.
        var user = new Picture(Looks.User(), 240)
        {
            IsVisible = signed,
            HorizontalAlignment = HorizontalAlignment.Right,
            VerticalAlignment = VerticalAlignment.Bottom,
            Margin = new Thickness(0, 0, 24, 0),
        };
        var badge = new Picture(new BadgeRecipe(Looks.Club(Game.GetCurrentUserClubID())), 76)
        {
            HorizontalAlignment = HorizontalAlignment.Left,
            VerticalAlignment = VerticalAlignment.Top,
            Margin = new Thickness(24),
        };
        var close = new Button
        {
            Classes = { "primary" },
            Content = Translation.GetText("continue"),
            Height = 52,
            MinWidth = 200,
            HorizontalAlignment = HorizontalAlignment.Right,
        }.Id("CloseBtn");
        close.OnPress(
            onClose
                ?? (
                    () =>
                    {
                        ModalController.Instance.CloseAllModals();
                        UI.Current?.ChangeScreen(Constants.SQUAD_LIST_SCREEN, player.Id, forceRedraw: true);
                    }
                )
        );
        TextKey key = result switch
        {
            // The player stays with his old club until the transfer window opens.
            TalksResult.Signed when !player.IsOwnedByManagedClub => "contract-success-later",
            TalksResult.Signed when player is { IsAtUserClub: true, IsFirstTeam: false } && !player.ClubData!.CheckMaxFirstTeam() =>
                "contract-success-reserves",
            TalksResult.Signed => "contract-success",
            TalksResult.NoMoney => "contract-no-money",
            _ => "contract-fail",
        };
        var words = new StackPanel
        {
            Spacing = 8,
            Margin = new Thickness(28, 22, 28, 28),
            Children =
            {
                new TextBlock { Classes = { "title", "wrap" }, Text = player.FullName },
                new TextBlock
                {
                    Classes = { "t2", "wrap" },
                    FontSize = 16,
                    Text = Translation.GetText(key, ("Player Name", player.Name)),
                }.Id("Text"),
                close,
            },
        };
        Child = new StackPanel
        {
            Children =
            {
                new Border
                {
                    Height = 310,
                    CornerRadius = new CornerRadius(10, 10, 0, 0),
                    ClipToBounds = true,
                    Child = new Panel
                    {
                        Children =
                        {
                            new PitchLines
                            {
                                Ground = signed ? paint.Fill : Paint.Raise,
                                Stripes = 12,
                                LineStrength = .25,
                                Box = .14,
                            },
                            badge,
                            user,
                            face,
                        },
                    },
                },
                words,
            },
        };
        close.Focus();
        if (!signed)
            return;
        AudioController.Instance.PlayPlayerReveal();
        if (!Motion.Less)
            Routines.Current.Animate(Show, Easing.In, part => face.RenderTransform = new TranslateTransform(0, 120 * (1 - part)), face);
    }
}
