namespace Zor.Desktop;

/// <summary>A player of another club, and all talks about him.</summary>
public sealed class DealsGalleryPage() : CareerPage("Deals", Constants.PLAYER_PROFILE_SCREEN, 234)
{
    public override IReadOnlyList<GalleryScene> Scenes =>
        [
            new("bid", () => TransferBidsModal.Open(Wanted)),
            new("contract", () => OfferContractModal.Open(Own, ContractTalks.Open(Own)!)),
            new("contract of a newcomer", () => OfferContractModal.Open(Wanted, ContractTalks.Open(Wanted)!)),
            new("contract of a free agent", () => OfferContractModal.Open(Free, ContractTalks.Open(Free)!)),
            new("signed", () => ContractResultModal.Open(Own, TalksResult.Signed)),
            new("loan", () => LoanOfferModal.Open(Spare)),
            new(
                "loan request",
                () =>
                    LoanResponseModal.Open(
                        Own,
                        new LoanBid
                        {
                            PlayerId = Own.Id,
                            ClubBidFromId = Wanted.ClubId,
                            ClubBidToId = Own.ClubId,
                        }
                    )
            ),
            new("not for sale", () => TransferUnavailableModal.Open(Wanted)),
        ];

    protected override object? Subject => Wanted.Id;

    /// <summary>The last player of the line-up whose contract can be renewed.</summary>
    private static PlayerData Own =>
        Game.GetInstance().CurrentManagedClub.currentTactics.lineUp[..11].Select(Game.playerData).Last(player => player.CanExtendContract);

    private static PlayerData Free =>
        Game.GetInstance().g_PlayerData.Values.First(player => player is { IsFreeAgent: true, IsRetired: false, SignsNowhere: false });

    /// <summary>A man whom another club lends, and sells afterwards.</summary>
    private static PlayerData Spare =>
        Game.GetInstance()
            .g_PlayerData.Values.First(player =>
                player is { HasClub: true, IsAtUserClub: false, LoanOptionToBuyFee: > 1_000_000 }
                && player.ClubData!.IsWillingToLoanPlayer(player) == eBidStatus.LoanBidAccepted
            );

    /// <summary>A good man of the next club in the league.</summary>
    private static PlayerData Wanted
    {
        get
        {
            var user = Game.CurrentUserClubData!;
            var club = Game.clubData(user.League.ClubIDs.First(id => id != user.ID))!;
            return club
                .squad.playerData.Where(player => player is { IsOnLoan: false, IsTransferBanned: false })
                .OrderByDescending(player => player.Rating)
                .ElementAt(5);
        }
    }
}
