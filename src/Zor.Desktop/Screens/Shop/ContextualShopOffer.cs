namespace Zor.Desktop;

/// <summary>At the start of some months, suggests a product of the shop that would help the user's club now.</summary>
public static class ContextualShopOffer
{
    public static void Open()
    {
        // Nobody is disturbed who has to see to his side before a match, or watches what fills the window and passes only once, as a draw.
        if (
            UI.Current is { } hub
            && (
                hub.Registry.IsFullWindow(hub.g_currentscreen)
                || hub.g_currentscreen is Constants.TACTICS_SCREEN or Constants.MATCH_PREVIEW_SCREEEN
            )
        )
            return;
        // So do the last results, but they are soon over.
        if (UI.Current is { Frame.HasResults: true } reading)
        {
            reading.Frame.AfterResults(() => reading.Look(Open));
            return;
        }
        var offers = ContextualOfferData.GetEligibleOffers();
        if (offers.Count == 0 || ModalController.Instance.IsModalDisplayed)
            return;
        switch (offers.RandomElement())
        {
            case ContextualOffer.LowCashHighOutgoings:
                string pack = ContextualOfferData.RecommendedCash!;
                Show(
                    Translation.GetText("contextual-offer-cash-outgoings", ("Amount", ShopPacks.NameOfCash(pack))),
                    Translation.GetText("visit-shop"),
                    () => ShopPacks.OfferCash(pack)
                );
                break;
            case ContextualOffer.CaCHighCredits:
                Show(
                    Translation.GetText("contextual-offer-credit-cac"),
                    Translation.GetText("visit-club-store"),
                    () => EditClub.Open(UI.GetInstance())
                );
                break;
            case ContextualOffer.HighCashLowFacilities:
                Show(
                    Translation.GetText("contextual-offer-cash-facility"),
                    Translation.GetText("visit-facilities"),
                    () => UI.Current?.ChangeScreen(Constants.FACILITIES_OVERVIEW_SCREEN)
                );
                break;
            case ContextualOffer.HighCreditsLowTeamRating:
                Show(
                    Translation.GetText("contextual-offer-low-team-rating"),
                    Translation.GetText("visit-spotlight"),
                    () => ShopModalController.Open(ShopModalController.ScreenTypes.Spotlight)
                );
                break;
        }
    }

    private static void Show(string text, string button, Action go) =>
        ModalController.Instance.ShowConfirmModal(
            Translation.GetText("contextual-sale-title"),
            text,
            () =>
            {
                ModalController.Instance.CloseModal();
                go();
            },
            button
        );
}
