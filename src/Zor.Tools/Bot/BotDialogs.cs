using System.Globalization;
using System.Text.RegularExpressions;
using Avalonia.Controls;
using Avalonia.Input;
using Avalonia.VisualTree;
using Zor.Core;
using Zor.Desktop;

namespace Zor.Tools;

/// <summary>Answers the dialogs of the game like a player who wants to get on.</summary>
public sealed partial class BotDialogs(Driver driver, BotReport report, BotAlbum album)
{
    /// <summary>The buttons that lead on in most dialogs, the best one first.</summary>
    private static readonly string[] Answers =
    [
        "AcceptBtn",
        "JoinBtn",
        "AutoPick",
        "Submit",
        "ConfirmBtn",
        "SkipBtn",
        "WaitBtn",
        "CloseBtn",
        "CancelBtn",
    ];

    /// <summary>After so many offers the bot gives up.</summary>
    private const int MostOffers = 8;

    private const string Advert = "HouseAdvertModal";

    /// <summary>The most seconds that an advert can last.</summary>
    private const int LongestAdvert = 60;

    private readonly Dictionary<string, int> tries = [];

    /// <summary>Answers the dialog on top.</summary>
    /// <returns>False when none is open.</returns>
    public bool AnswerTop()
    {
        CloseMenu();
        if (driver.Look(NameOfTop) is not { } name)
        {
            tries.Clear();
            return false;
        }
        album.Visit();
        int before = tries.GetValueOrDefault(name);
        tries[name] = before + 1;
        bool isDone = name switch
        {
            "TransferBidsModal" when before < MostOffers => Bid(before),
            "TransferBidsReceivedModal" => Sell(before),
            "OfferContractModal" when before < MostOffers => OfferContract(before),
            "InternationalSquadSelectionModal" => driver.TryClick("ConfirmBtn") || driver.TryClick("AutoPick"),
            Advert => WatchAdvert(),
            "JobOffersModal" => driver.TryClick("RejectBtn"),
            "SquadModal" => driver.TryClick("SelectBtn"),
            "PreSeasonCompModal" => before == 0 && driver.TryClick("FreeInvitations"),
            "InvestorModal" => driver.TryClick($"InvestorPanel{before % 3 + 1}") && driver.TryClick("ConfirmButton"),
            _ => false,
        };
        if (!isDone)
            LeadOn(name, before);
        return true;
    }

    /// <summary>Answers dialogs until none is open.</summary>
    public void AnswerAll()
    {
        for (int answer = 0; answer < 40 && AnswerTop(); answer++) { }
    }

    /// <summary>Closes all open dialogs and menus, and confirms that where a dialog asks first.</summary>
    public void CloseAll()
    {
        CloseMenu();
        for (int dialog = 0; dialog < 8 && driver.Look(() => ModalController.Instance.IsModalDisplayed); dialog++)
        {
            int open = driver.Look(() => ModalController.Instance.numModals);
            if (driver.Look(NameOfTop) == Advert)
                WatchAdvert();
            else if (!driver.TryClick("CloseBtn") && !driver.TryClick("CancelBtn"))
                driver.Strike(Key.Escape);
            // One more is open now: the question whether this one may close.
            if (driver.Look(() => ModalController.Instance.numModals) > open)
                driver.TryClick("ConfirmBtn");
        }
    }

    private void CloseMenu()
    {
        if (driver.Look(() => Driver.Menu != null))
            driver.Strike(Key.Escape);
        if (driver.Look(() => Driver.Menu != null))
            driver.PressBeside();
    }

    private static string? NameOfTop() => ModalController.Instance.Top is { } top ? Node.GetId(top) ?? top.GetType().Name : null;

    private void LeadOn(string name, int before)
    {
        // If an answer has not closed the dialog after two tries, the next one is tried.
        foreach (string answer in Answers.Skip(before / 2))
        {
            if (driver.TryClick(answer))
                return;
        }
        if (before > 2 * Answers.Length)
            report.Find($"the dialog {name} cannot be closed");
        else if (driver.Find(button => button.Classes.Contains("primary")) is { } main && driver.Click(main))
            return;
        else if (driver.Find(_ => true) is { } any && driver.Click(any))
            return;
        driver.Strike(Key.Escape);
    }

    /// <summary>Watches an advert to its end, for the reward.</summary>
    private bool WatchAdvert()
    {
        for (int second = 0; second < LongestAdvert && driver.Look(NameOfTop) == Advert; second++)
            driver.Pass(1, frame: 1);
        return driver.Look(NameOfTop) != Advert;
    }

    /// <summary>Bids the price that the selling club has named, and more in each round.</summary>
    private bool Bid(int round)
    {
        if (driver.IsInteractable("SubmitBid") && driver.Look(() => Driver.Scope.FindShown("NumPad") is { IsEffectivelyEnabled: false }))
            return driver.TryClick("SubmitBid");
        if (driver.Look(() => AmountsIn("Saying")).LastOrDefault() is not (> 0 and var price))
            return driver.TryClick("CloseBtn");
        driver.Type((price * (10 + round) / 10).ToString(CultureInfo.InvariantCulture));
        return driver.TryClick("SubmitBid") || driver.TryClick("CloseBtn");
    }

    /// <summary>Asks for more money once, and then accepts a bid.</summary>
    private bool Sell(int round) =>
        round == 0 && driver.TryClick("DemandMore")
        || driver.Find(button => Node.GetId(button)?.StartsWith("Accept", StringComparison.Ordinal) == true) is { } accept
            && driver.Click(accept)
        || driver.TryClick("DemandMore")
        || driver.TryClick("EndAuction")
        || driver.TryClick("CloseBtn");

    /// <summary>Offers the wage that the player wants, and a little more in each round.</summary>
    private bool OfferContract(int round)
    {
        string wants = Translation.GetText("wants", ("Wish", ""));
        long wage = driver.Look(() =>
            Driver
                .Scope.GetVisualDescendants()
                .OfType<TextBlock>()
                .Where(text => text.Text?.StartsWith(wants, StringComparison.Ordinal) == true)
                .SelectMany(text => Numbers(text.Text!))
                .DefaultIfEmpty()
                .Max()
        );
        if (wage == 0)
            return false;
        driver.Type((wage * (10 + round) / 10).ToString(CultureInfo.InvariantCulture));
        return driver.TryClick("SubmitBtn");
    }

    private static IEnumerable<long> AmountsIn(string part) =>
        Driver.Scope.FindShown(part) is RichText { Text: { } words } ? Numbers(words) : [];

    /// <summary>All amounts in a sentence, without their separators.</summary>
    private static IEnumerable<long> Numbers(string text) =>
        Amount().Matches(text).Select(match => long.Parse(string.Concat(match.Value.Where(char.IsDigit)), CultureInfo.InvariantCulture));

    [GeneratedRegex(@"\d[\d,.\u00a0\u202f ]*")]
    private static partial Regex Amount();
}
