using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;
using Avalonia.Media;

namespace Zor.Desktop;

/// <summary>Shows the new shirt when a sponsor has been signed.</summary>
public sealed class SponsorSignedModal : Border
{
    private const double Show = .6;

    private static readonly ModalRow Row = new("Modals/SponsorSignedModal");

    public SponsorSignedModal() => (Width, ClipToBounds) = (720, true);

    public static void Open(Sponsor sponsor) => ModalController.Instance.Show<SponsorSignedModal>(Row).Populate(sponsor);

    private void Populate(Sponsor sponsor)
    {
        var club = Looks.Club(Game.GetCurrentUserClubID());
        string name = SponsorUIData.GetName(sponsor.ID);
        var shirt = new SponsorShirt(sponsor.ID, club, 340);
        var close = new Button
        {
            Classes = { "primary" },
            Content = Translation.GetText("continue"),
            Height = 52,
            MinWidth = 200,
            HorizontalAlignment = HorizontalAlignment.Right,
        }.Id("CloseBtn");
        close.OnPress(ModalController.Instance.CloseModal);
        var words = Pose.Column(
            12,
            Pose.Text(Translation.GetText("sponsor-signed", ("Sponsor", name)), "title", "wrap"),
            new TitleValueList { RowHeight = 40, Facts = SponsorTexts.Facts(sponsor) },
            close
        );
        words.Margin = new Thickness(28, 22, 28, 28);
        Child = Pose.Column(
            0,
            new Border
            {
                Height = 330,
                CornerRadius = new CornerRadius(10, 10, 0, 0),
                ClipToBounds = true,
                Child = new Panel
                {
                    Children =
                    {
                        new PitchLines
                        {
                            Ground = Paint.ClubWash,
                            Stripes = 12,
                            LineStrength = .2,
                            Box = .14,
                        },
                        shirt,
                    },
                },
            },
            words
        );
        close.Focus();
        AudioController.Instance.PlayRewardsSound();
        if (!Motion.Less)
            Routines.Current.Animate(Show, Easing.In, part => shirt.RenderTransform = new TranslateTransform(0, 120 * (1 - part)), shirt);
    }
}
