using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>National teams that would like to have the user, and a better one that wants credits. Closing it turns them down.</summary>
public class InternationalJobOffersModal : Border
{
    private static readonly ModalRow Row = new("Modals/InternationalJobOffersModal", "joboffers");

    public static void Open()
    {
        var managers = InternationalController.Instance.ManagerController;
        var modal = ModalController.Instance.Show<InternationalJobOffersModal>(Row);
        var cards = new Grid { ColumnSpacing = 12 }.Id("Offers");
        foreach (var team in managers.CurrentJobOffers)
            Add(new NationCard(team, isLarge: false, null, Accept(Translation.GetText("accept-offer"), () => NationalJobs.Accept(team))));
        var premium = managers.CurrentPremiumJobOffer;
        AnalyticsController.LogEvent(
            "visitJobOffer",
            ("offers", string.Join(':', managers.CurrentJobOffers.Append(premium).Select(team => team.Name)))
        );
        Add(
            new NationCard(
                premium,
                isLarge: false,
                Translation.GetText("int-premium-offer"),
                Accept(
                    Translation.GetText("accept-for-credits", ("Credits", BuyNow.Credits(premium.CreditCost))),
                    () => NationalJobs.Buy(premium),
                    "PremiumBtn"
                )
            )
        );
        modal.Node<Panel>("BottomPanel").Children.Add(cards);

        void Add(NationCard card)
        {
            Grid.SetColumn(card, cards.ColumnDefinitions.Count);
            cards.ColumnDefinitions.Add(new ColumnDefinition(1, GridUnitType.Star));
            cards.Children.Add(card);
        }
    }

    private static Button Accept(string words, Action press, string id = "AcceptBtn") => Pose.Button(words, press).Id(id);
}
