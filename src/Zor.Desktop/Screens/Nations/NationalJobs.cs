namespace Zor.Desktop;

/// <summary>Lets the user take over a national team or resign, after he has confirmed it.</summary>
public static class NationalJobs
{
    private static InternationalManagerController Managers => InternationalController.Instance.ManagerController;

    /// <summary>A card of a team with the button that takes it over. The price is the same on every page.</summary>
    public static NationCard CardOf(InternationalTeam team, bool isLarge, TextKey take, string id)
    {
        int price = Managers.PriceOf(team);
        var button = Pose.Button(
                price > 0 ? Translation.GetText("accept-for-credits", ("Credits", BuyNow.Credits(price))) : Translation.GetText(take),
                () => Ask(team),
                isLarge ? ["primary"] : []
            )
            .Id(id);
        button.IsEnabled = !team.IsUserManaged;
        return new NationCard(team, isLarge, team == Managers.CurrentPremiumJobOffer ? PremiumNote : null, button);
    }

    /// <summary>What is said of the premium offer. It is nothing special to a user who is good enough for every team.</summary>
    public static string? PremiumNote =>
        InternationalManagerController.IsManagerAtHighestExpectation() ? null : Translation.GetText("int-premium-offer");

    /// <summary>Asks the user to confirm that he wants this team, or tells him why he cannot have it.</summary>
    public static void Ask(InternationalTeam team)
    {
        if (Game.GetInstance().CurrentManagedInternationalTeam is { HasMatchesLeft: true })
            Helpers.ShowToast(Translation.GetText("int-noresign-tournament"), ToastKind.Bad);
        else if (Managers.PriceOf(team) is > 0 and var price)
            Buy(team, price);
        else
            Accept(team);
    }

    private static void Accept(InternationalTeam team) =>
        ModalController.Instance.ShowConfirmModal(
            Translation.GetText("confirm"),
            Written.Sentences(Translation.GetText("take-country-confirm", ("Team", team.Name)), Farewell()),
            () => Take(team.AssociationID),
            Translation.GetText("take-control")
        );

    /// <summary>Asks the user to pay for a team that is better than his reputation allows.</summary>
    private static void Buy(InternationalTeam team, int cost) =>
        ShopPurchase.Ask(
            Translation.GetText("buy-country-question", ("Team", team.Name)),
            cost,
            () =>
                CustomerDataController.ConsumeItem(
                    0,
                    cost,
                    "premiumInternationalJobOffer",
                    () =>
                    {
                        AnalyticsController.LogInGamePurchaseEvent("premiumInternationalJobOffer", cost);
                        Take(team.AssociationID);
                    }
                ),
            // Countries that he chooses himself cost nothing, so he hears of them before he pays.
            Written.Sentences(
                PremiumNote == null ? "" : Translation.GetText("buy-country-confirm", ("Team", team.Name)),
                Farewell(),
                Translation.GetText("int-pick-yourself")
            )
        );

    /// <summary>Says that the user leaves the national team that he manages now.</summary>
    private static string Farewell() =>
        Game.GetInstance().CurrentManagedInternationalTeam is { } left
            ? Translation.GetText("int-leaves-country", ("Team", left.Name))
            : "";

    /// <summary>Asks the user to confirm that he resigns. During a tournament he cannot.</summary>
    public static void Resign(InternationalTeam team)
    {
        if (team.CurrentlyInComp())
        {
            Helpers.ShowToast(Translation.GetText("int-noresign-tournament"), ToastKind.Bad);
            return;
        }
        ModalController.Instance.ShowConfirmModal(
            Translation.GetText("int-resign-title"),
            Translation.GetText("int-resign-confirm", ("Teamname", team.Name)),
            () =>
            {
                ModalController.Instance.CloseAllModals();
                team.Manager!.LeaveTeam();
                UI.GetInstance().ChangeScreen(Constants.CLUB_OVERVIEW_SCREEN, forceRedraw: true);
            },
            Translation.GetText("int-resign-title"),
            isDanger: true
        );
    }

    /// <summary>Starts the new job and saves the career, while a sign covers the window.</summary>
    private static void Take(short country)
    {
        ModalController.Instance.CloseAllModals();
        _ = Core.Background.Watch(Begin());

        async Task Begin()
        {
            var hub = UI.GetInstance();
            await hub.Work(() => InternationalJobController.TakeInternationalJob(country), Translation.GetText("saving-please-wait"));
            hub.ChangeScreen(Constants.INTERNATIONAL_OVERVIEW_SCREEN, forceRedraw: true);
        }
    }
}
