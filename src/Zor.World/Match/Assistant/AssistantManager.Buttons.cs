using ME;

namespace Zor.World;

/// <remarks>The buttons below the assistant's remarks.</remarks>
public sealed partial class AssistantManager
{
    /// <summary>Adds a button that opens the user's tactics. If the remark has a button already, this becomes the second.</summary>
    internal void OfferTactics(AssistantManagerAction advice)
    {
        string name = Translation.GetText("am-open-tactics");
        if (advice.HasPrimaryAction)
            advice.SetSecondaryAction(name, Open);
        else
            advice.SetPrimaryAction(name, Open);

        void Open() => Window?.OpenTactics(null);
    }

    /// <summary>Adds a button that shows the problem on a small pitch.</summary>
    internal void OfferPicture(AssistantManagerAction advice, PitchIssue issue) =>
        advice.SetPrimaryAction(Translation.GetText("assistantmanager-showme"), () => Window?.ShowIssue(issue));

    /// <summary>Adds a button that opens the user's tactics with one instruction already changed.</summary>
    /// <param name="choose">Computes the new value from the present one.</param>
    internal void OfferChange(AssistantManagerAction advice, Func<cInstructions, TacticsOption> option, Func<byte, byte> choose)
    {
        byte now = option(Sight.Orders.inst!).value;
        if (choose(now) == now)
        {
            OfferTactics(advice);
            return;
        }
        advice.SetPrimaryAction(Translation.GetText("am-make-change"), () => Window?.OpenTactics(Change));

        void Change()
        {
            var changed = option(TacticsController.Current.inst!);
            changed.value = choose(changed.value);
        }
    }

    /// <summary>Adds a button that opens the user's tactics with a more attacking or more defensive mentality.</summary>
    internal void OfferMentality(AssistantManagerAction advice, int steps) =>
        OfferChange(
            advice,
            inst => inst.mentality,
            now => (byte)Math.Clamp(now + steps, Tactics.MentalityVeryDef, Tactics.MentalityVeryAtt)
        );

    /// <summary>
    /// Adds a button that opens the user's tactics with a player replaced. If no substitute suits, the tactics open unchanged, and also for
    /// one who was promised that he stays on, unless he is hurt or about to be sent off.
    /// </summary>
    internal void OfferSwap(AssistantManagerAction advice, SeenMan man)
    {
        bool staysOn =
            advice.warningContent is not (ShoutContent.Injury or ShoutContent.Card) && EventSystemController.HasToStayOn(man.Info.id);
        if (staysOn || fitness.FindSub(man) is not { } substitute)
        {
            OfferTactics(advice);
            return;
        }
        advice.Substitute = Array.IndexOf(Sight.Match.fixtureInfo.Side(Sight.Own).players, substitute);
        advice.SetPrimaryAction(Translation.GetText("am-swap-players"), () => Window?.OpenTactics(Swap));

        void Swap()
        {
            int[] lineUp = TacticsController.Current.lineUp;
            int place = Array.IndexOf(lineUp, man.Info.id),
                bench = Array.IndexOf(lineUp, substitute.id);
            // The user may have moved either player since the remark was made.
            if (place is >= 0 and < Team.Starters && bench >= Team.Starters)
                TacticsController.SwapPlayer(place, bench);
        }
    }
}
