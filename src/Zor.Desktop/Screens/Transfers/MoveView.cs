namespace Zor.Desktop;

/// <summary>A transfer as tables show it.</summary>
public sealed record MoveView(
    PlayerView Player,
    ClubLook? From,
    string FromName,
    ClubLook? To,
    string ToName,
    double? Fee,
    string FeeText,
    DateTime Date
)
{
    public static MoveView Of(Transfer move)
    {
        double? fee =
            move.Type is eType.Transfer or eType.Respawn or eType.PreContractAgreement ? move.Amount
            : move.Type == eType.FreeAgent ? 0
            : null;
        string text = move.Type switch
        {
            eType.Loan or eType.LoanReturn => Translation.GetText("loan"),
            eType.Retired => Translation.GetText("retired"),
            eType.NewContract => Columns.Missing,
            _ => fee > 0 ? MonetaryHelpers.GetValueTextPrecise(fee.Value, true) : Translation.GetText("free-move"),
        };
        return new MoveView(
            PlayerViews.Briefly(Game.playerData(move.PlayerId)),
            Look(move.ClubBidToId),
            Name(move.ClubBidToId),
            Look(move.ClubBidFromId),
            Name(move.ClubBidFromId),
            fee,
            text,
            move.Date
        );
    }

    private static ClubLook? Look(short club) => club > 0 ? Looks.Club(club) : null;

    private static string Name(short club) => Club.GetName(club, false, false);
}
