namespace Zor.Desktop;

/// <summary>The user comes to a national team or leaves it, once he has said yes.</summary>
public static class NationalJobs
{
    public static void Accept(InternationalTeam team) =>
        ModalController.Instance.ShowConfirmModal(
            Translation.GetText("confirm"),
            Written.Sentences(Translation.GetText("take-country-confirm", ("Team", team.Name)), Farewell()),
            () => Take(team.AssociationID),
            Translation.GetText("take-control")
        );

    /// <summary>A better team than his name is good for wants credits.</summary>
    public static void Buy(InternationalTeam team)
    {
        int cost = team.CreditCost;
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
            Written.Sentences(Translation.GetText("buy-country-confirm", ("Team", team.Name)), Farewell())
        );
    }

    /// <summary>What becomes of the country that he leads now.</summary>
    private static string Farewell() =>
        Game.GetInstance().CurrentManagedInternationalTeam is { } left
            ? Translation.GetText("int-leaves-country", ("Team", left.Name))
            : "";

    /// <summary>Nobody leaves in the middle of a tournament.</summary>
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

    /// <summary>The new job is saved with the career, behind a sign.</summary>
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
