using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>
/// Contract talks with a player. The user offers a place in the squad, years and a wage, until the player signs or runs out of patience.
/// </summary>
public class OfferContractModal : DealModal
{
    private const int WeeksInYear = 52;

    private static readonly ModalRow Row = new("Modals/OfferContractModal") { ClosesByPressBeside = false };

    private readonly PatienceGauge patience = new();
    private readonly MoodIcon statusMood = new() { Size = 24 },
        lengthMood = new() { Size = 24 },
        wageMood = new() { Size = 24 };
    private readonly TextBlock length = new() { Classes = { "sub" }, HorizontalAlignment = HorizontalAlignment.Center },
        lastDay = new TextBlock { Classes = { "small", "t2" }, HorizontalAlignment = HorizontalAlignment.Center }.Id("LastDay"),
        wageWish = Note(),
        offered = new() { Classes = { "sub" }, VerticalAlignment = VerticalAlignment.Center };
    private readonly AmountPad pad = new(Translation.GetText("wage-a-week"));
    private readonly TitleValueList costs = new() { RowHeight = 32 };
    private readonly Button shorter = Step("Minus", "range-less"),
        longer = Step("Plus", "range-more");
    private readonly Border saying = Saying("");
    private readonly Button submit;
    private PlayerData player = new();
    private ContractTalks talks = null!;

    public OfferContractModal()
    {
        Main = submit = Make("make-offer", "SubmitBtn", Submit, "primary");
        submit.IsEnabled = false;
        pad.Keys.OnValueChanged += wage =>
        {
            talks.SetWage(wage);
            submit.IsEnabled = wage > 0;
            Refresh();
        };
        shorter.OnPress(() => SetLength(-1));
        longer.OnPress(() => SetLength(1));
    }

    public static void Open(PlayerData player, ContractTalks talks) =>
        ModalController.Instance.Show<OfferContractModal>(Row).PopulateModal(player, talks);

    private static Button Step(string icon, TextKey name)
    {
        var button = new Button
        {
            Classes = { "icon" },
            Content = new GameIcon { Icon = icon, Size = 18 },
        }.Id(icon);
        Avalonia.Automation.AutomationProperties.SetName(button, Translation.GetText(name));
        return button;
    }

    private void PopulateModal(PlayerData about, ContractTalks begun)
    {
        (player, talks) = (about, begun);
        bool isOwn = talks.Mode == PlayerSquadStatus.Mode.OwnPlayer;
        pad.Keys.SetMaximumValue(talks.HighestWage);
        ShowPlayer(player, Terms(player), patience);
        Say(Opening(isOwn));

        var status = new SquadStatusDropdown();
        status.Init(
            talks.Statuses,
            talks.Terms.SquadStatus,
            chosen =>
            {
                talks.SetStatus(chosen);
                Refresh();
            }
        );
        DockPanel.SetDock(longer, Dock.Right);
        var years = new DockPanel
        {
            Children =
            {
                shorter,
                longer,
                new StackPanel { VerticalAlignment = VerticalAlignment.Center, Children = { length, lastDay } },
            },
        }.Id("Length");
        var wage = new Border
        {
            Background = Paint.Raise,
            CornerRadius = new CornerRadius(4),
            Height = 40,
            Padding = new Thickness(13, 0),
            Child = offered,
        };
        var content = new StackPanel
        {
            Children =
            {
                saying,
                Term(
                    Translation.GetText("squad-status"),
                    Note(Translation.GetText("wants", ("Wish", PlayerSquadStatus.GetStatusString(talks.WantedStatus)))),
                    status,
                    statusMood
                ),
                Line(),
                Term(
                    Translation.GetText("contract-expiry"),
                    Note(Translation.GetText("wants", ("Wish", Seasons(talks.WantedLength)))),
                    years,
                    lengthMood
                ),
                Line(),
                Term(Translation.GetText("wage-a-week"), wageWish, wage, wageMood),
            },
        };
        // Without the money he could agree to everything and still not sign.
        var lack = ContractTalks.FindLackOfMoney(player);
        if ((lack is { } reason ? Translation.GetText(reason) : WhatSigningMeans) is { } words)
        {
            var note = Pose.Text(words, "small", lack == null ? "t2" : "neg", "wrap").Id("Note");
            note.Margin = new Thickness(0, 12, 0, 0);
            content.Children.AddRange([Line(), note]);
        }
        ShowOffer(
            Translation.GetText("contract-offer"),
            content,
            Make(isOwn ? "cancel" : "break-off-talks", "CancelBtn", Cancel, "quiet"),
            submit
        );
        ShowFigures(pad, costs);
        Refresh();
        pad.Keys.Focus();
    }

    /// <summary>
    /// Tells the user, before he signs a player of another club outside the transfer window, when that player will come. For a player
    /// without a club, there was no bid that told when he can be sold.
    /// </summary>
    private string? WhatSigningMeans =>
        player.IsFreeAgent ? Written.Sentences(Translation.GetText("free-agent-note"), WhenHeCanBeSold(Game.GetInstance().CurrentDate))
        : player is { HasClub: true, IsOwnedByManagedClub: false } && Game.CurrentUserClubData is { IsTransferWindowOpen: false } own
            ? Translation.GetText(
                "msg-outgoing-pending-transfer-created-a",
                ("Player Name", player.Name),
                ("Club Name", own.Name),
                ("Date", TimeDateHelpers.Write(own.Association.NextTransferWindowStartDate, "d MMMM"))
            )
        : null;

    private static string Seasons(int length) => Counted.Seasons(PlayerContract.SeasonsToPlay(length));

    private static Border Line() => new() { Classes = { "rule" } };

    private string Opening(bool isOwn) =>
        Translation.GetText(
            !isOwn || !player.HasNonWageConcern ? "contract-player-opening-demands"
                : player.WillPlayerRenewContract() ? "playerdemand-criticalconcerns"
                : "playerdemand-criticalconcern-salary",
            ("Player Name", player.Name),
            ("PlayerName", player.Name)
        );

    private void Say(string words) => saying.Node<RichText>("Saying").Text = Written.Spoken(words);

    private void SetLength(int step)
    {
        talks.SetLength(talks.Terms.ContractLength + step);
        Refresh();
    }

    private void Refresh()
    {
        int years = talks.Terms.ContractLength;
        length.Text = Seasons(years);
        lastDay.Text = TimeDateHelpers.FormatShortDateForVersion(talks.LastDay);
        (shorter.IsEnabled, longer.IsEnabled) = (years > talks.ShortestLength, years < talks.LongestLength);
        wageWish.Text = Translation.GetText("wants", ("Wish", Money(talks.WantedWage)));
        offered.Text = MonetaryHelpers.GetLongValueText(talks.OfferedWage, false);
        pad.Note = Translation.GetText(
            "amount-a-year",
            ("Amount", MonetaryHelpers.GetValueTextPrecise(talks.OfferedWage * WeeksInYear, false))
        );
        ShowCosts();
        patience.Show(talks.Patience.CurrentPatience);
        // Each offer costs patience, and the next one is another matter.
        submit.Tag = talks.Patience.CurrentPatience;
        Show(statusMood, talks.Patience.SquadStatusPatience);
        Show(lengthMood, talks.Patience.ContractLengthPatience);
        Show(wageMood, talks.Patience.WagePatience);
    }

    /// <summary>What his signature costs. Until the user has offered a wage, the one that he asks for counts.</summary>
    private void ShowCosts()
    {
        double wage = talks.OfferedWage > 0 ? talks.OfferedWage / AppState.CurrencyConversionRate : talks.WantedWage;
        Fact[] fee = talks.TransferFee > 0 ? [new(Translation.GetText("transfer-fee"), Money(talks.TransferFee))] : [];
        costs.Facts =
        [
            .. fee,
            new(Translation.GetText("signing-on-fee"), Money(talks.Terms.SigningFee)),
            new(Translation.GetText("club-balance"), MonetaryHelpers.GetValueTextPrecise(Game.CurrentUserClub!.Balance, true)),
            LowestBalance(player, (double)talks.TransferFee + talks.Terms.SigningFee, wage),
        ];
    }

    /// <summary>Shows what the player thinks of one part of the offer. He smiles only if he would sign it.</summary>
    private static void Show(MoodIcon icon, double patience) =>
        icon.Morale =
            patience > 4 ? 10
            : patience > 2 ? 5
            : 0;

    private void Submit()
    {
        var result = talks.Submit();
        pad.Keys.StartAnew();
        Refresh();
        if (result == TalksResult.GoOn)
        {
            Say(
                Translation.GetText(
                    talks.LastAnswer switch
                    {
                        eContractRejectReason.Wages => "talks-answer-wage",
                        eContractRejectReason.ContractTooLong => "talks-answer-too-long",
                        eContractRejectReason.ContractTooShort => "talks-answer-too-short",
                        _ => "talks-answer-status",
                    }
                )
            );
            return;
        }
        End(result);
    }

    private void Cancel()
    {
        if (talks.Mode == PlayerSquadStatus.Mode.OwnPlayer)
        {
            ModalController.Instance.CloseModal();
            return;
        }
        talks.BreakOff();
        End(TalksResult.BrokenOff);
    }

    private void End(TalksResult result)
    {
        ModalController.Instance.CloseModal();
        PlayerProfileHelpers.Refresh();
        ContractResultModal.Open(player, result);
    }
}
