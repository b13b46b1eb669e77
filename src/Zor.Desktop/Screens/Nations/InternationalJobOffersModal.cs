using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>National teams that offer the user a job, and a better one that costs credits. Closing the dialog declines them.</summary>
public class InternationalJobOffersModal : Border
{
    private static readonly ModalRow Row = new("Modals/InternationalJobOffersModal", "joboffers");

    public static void Open()
    {
        var managers = InternationalController.Instance.ManagerController;
        var modal = ModalController.Instance.Show<InternationalJobOffersModal>(Row);
        var cards = new Grid { ColumnSpacing = 12 }.Id("Offers");
        List<InternationalTeam> offers = [.. managers.CurrentJobOffers, managers.CurrentPremiumJobOffer];
        AnalyticsController.LogEvent("visitJobOffer", ("offers", string.Join(':', offers.Select(team => team.Name))));
        foreach (var team in offers)
        {
            var card = NationalJobs.CardOf(team, isLarge: false, "accept-offer", "AcceptBtn");
            Grid.SetColumn(card, cards.ColumnDefinitions.Count);
            cards.ColumnDefinitions.Add(new ColumnDefinition(1, GridUnitType.Star));
            cards.Children.Add(card);
        }
        modal.Node<Panel>("BottomPanel").Children.Add(cards);
    }
}
