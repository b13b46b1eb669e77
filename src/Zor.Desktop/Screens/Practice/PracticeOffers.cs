using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>The dialogs that a shop with real prices opens by itself after some matches. Without a store there are none.</summary>
public static class PracticeOffers
{
    private const string Engaged = "EngagedWithDiscordPopUp";

    /// <summary>How many seconds an advert stays before the user can close it.</summary>
    private const int ModalCooldownDuration = 5;

    private static readonly ModalRow PromotionRow = new("Modals/PlainModal")
    {
        Name = "CrossPromoModal",
        ClosesByPressBeside = false,
        ClosesByEscape = false,
    };
    private static readonly ModalRow SaleRow = new("Modals/PlainModal") { Name = "SeasonalShopOfferModal" };
    private static readonly ModalRow CommunityRow = new("Modals/PlainModal", "community")
    {
        Name = "SocialChannelModal",
        ClosesByPressBeside = false,
        ClosesByEscape = false,
    };

    /// <summary>Opens at most one of these dialogs after a match, if one is due.</summary>
    public static void LaunchIfRequired(int matches)
    {
        if (OnlineServices.RemoteConfig is not { } config || OnlineServices.Store is not { } store)
            return;
        if (config.PromotionObject is { Promotions.Count: > 0 } promotion && promotion.IsDue(matches))
            Promote(promotion);
        else if (config.SaleObject.SaleActive && config.IsSaleOpen && config.SaleModalObject.IsDue(matches))
            Announce(config.SaleObject);
        else if (config.SpecialOfferModalObject.IsDue(matches))
            OfferBundle();
        else if (
            config.AllVIPSale
            && config.IsSaleOpen
            && config.VIPModalObject.IsDue(matches)
            && !CustomerDataController.CustomerDataHolder.Userdata.VIP
        )
            StoreProducts.OfferEdition(store);
        else if (config.DiscordModalObject.IsDue(matches) && Settings.GetInt(Engaged) == 0)
            Invite(() => { });
    }

    /// <summary>Invites the user to the game's community. This opens by itself only until he has accepted.</summary>
    /// <param name="then">Called when the user has answered.</param>
    public static void Invite(Action then)
    {
        var modal = Poster.Open(
            CommunityRow,
            Translation.GetText("community"),
            Translation.GetText("join-social-description"),
            new TrophyRecipe(TrophyKind.International, 2),
            Poster.Buttons(
                (Translation.GetText("not-now"), "CancelBtn", then),
                (Translation.GetText("social-videos"), "YoutubeBtn", () => Follow("social-videos", "Youtube")),
                (Translation.GetText("social-chat"), "DiscordBtn", () => Follow("social-chat", "Discord"))
            )
        );
        HoldOpen(modal);

        void Follow(TextKey channel, string name)
        {
            AnalyticsController.LogEvent("discordModalInteract");
            AnalyticsController.LogEvent($"socialButton{name}");
            Settings.SetInt(Engaged, 1);
            Helpers.ShowToast(Translation.GetText("practice-link", ("Name", Translation.GetText(channel))));
            then();
        }
    }

    private static void Promote(PromotionData promotion)
    {
        string name = promotion.Current;
        HoldOpen(
            Poster.Open(
                PromotionRow,
                HouseAdverts.Title(name),
                HouseAdverts.Text(name),
                HouseAdverts.PictureOf(name),
                Poster.Buttons(
                    (Translation.GetText("not-now"), "CancelBtn", () => { }),
                    (promotion.StateText, "ConfirmBtn", () => Explain(name))
                )
            )
        );
    }

    /// <summary>Shows a countdown in place of the button that closes the advert.</summary>
    private static void HoldOpen(Border advert)
    {
        advert.Node("TopPanel/CloseBtn").IsVisible = false;
        var leave = advert.Node<Button>("BottomPanel/CancelBtn");
        object? words = leave.Content;
        leave.IsEnabled = false;
        Routines.Current.Start(Count(), advert);

        IEnumerable<Wait> Count()
        {
            for (int second = ModalCooldownDuration; second > 0; second--)
            {
                leave.Content = second.ToString(AppState.Culture);
                yield return Wait.RealSeconds(1);
            }
            (leave.Content, leave.IsEnabled) = (words, true);
        }
    }

    /// <summary>Opens the handbook at the topic of an advert, because what it advertises is already part of the game.</summary>
    public static void Explain(string promotion) =>
        ManagerHandbookModal.Open(
            promotion switch
            {
                "training" => "training",
                "academy" => "youth",
                _ => "competitions",
            }
        );

    private static void Announce(SaleData sale) =>
        Poster.Open(
            SaleRow,
            Translation.GetText(TextKey.Unchecked(sale.Header)),
            Translation.GetText(TextKey.Unchecked(sale.Description)),
            StoreProducts.PictureOf(sale.ProductImage),
            Timed(
                sale.ShowTimer ? StoreProducts.SaleClock() : null,
                Poster.Buttons(
                    (Translation.GetText("not-now"), "CancelBtn", () => { }),
                    (
                        Translation.GetText("go-to-shop"),
                        "ConfirmBtn",
                        () =>
                            ShopModalController.Open(
                                Enum.TryParse(sale.ShopDestination, ignoreCase: true, out ShopModalController.ScreenTypes page)
                                    ? page
                                    : default
                            )
                    )
                )
            )
        );

    private static Control Timed(Countdown? clock, Control foot) => clock == null ? foot : Pose.Column(8, clock, foot);

    private static void OfferBundle()
    {
        if (SpecialOffer.Current is not { } offer || Game.CurrentUserClub == null)
            return;
        var price = ProductPanel.Price(offer.Cost, offer.Bundle.Cost);
        price.HorizontalAlignment = HorizontalAlignment.Left;
        Poster.Open(
            SaleRow,
            Translation.GetText(offer.Header),
            Translation.GetText(
                "offer-description",
                ("Product", ShopBundles.NameOf(offer.ProductID)),
                ("Contents", ShopBundles.Describe(offer.Bundle))
            ),
            ShopBundles.PictureOf(offer.ProductID),
            Timed(
                new Countdown("offer-ends-in", offer.End, ModalController.Instance.CloseModal, "offer-ends-in-days"),
                new Grid
                {
                    Children =
                    {
                        price,
                        Poster.Buttons(
                            (Translation.GetText("not-now"), "CancelBtn", () => { }),
                            (
                                Translation.GetText("go-to-shop"),
                                "ConfirmBtn",
                                () => ShopModalController.Open(ShopModalController.ScreenTypes.Bundles)
                            )
                        ),
                    },
                }
            )
        );
    }
}
