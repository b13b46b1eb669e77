using ME;

namespace Zor.World;

/// <remarks>What the user can do at a press about what he is told.</remarks>
public sealed partial class AssistantManager
{
    /// <summary>The user's side, as it is; beside what the advice offers already.</summary>
    internal void OfferTactics(AssistantManagerAction advice)
    {
        string name = Translation.GetText("am-open-tactics");
        if (advice.HasPrimaryAction)
            advice.SetSecondaryAction(name, Open);
        else
            advice.SetPrimaryAction(name, Open);

        void Open() => Window?.OpenTactics(null);
    }

    /// <summary>The problem, drawn on a small pitch.</summary>
    internal void OfferPicture(AssistantManagerAction advice, PitchIssue issue) =>
        advice.SetPrimaryAction(Translation.GetText("assistantmanager-showme"), () => Window?.ShowIssue(issue));

    /// <summary>The user's side with one instruction changed.</summary>
    /// <param name="choose">The new value, from the one in force.</param>
    internal void OfferChange(AssistantManagerAction advice, Func<cInstructions, TacticsOption> option, Func<byte, byte> choose)
    {
        byte now = option(Sight.Squad.getCurrentInst()).value;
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

    /// <summary>One step more daring, or more careful.</summary>
    internal void OfferMentality(AssistantManagerAction advice, int steps) =>
        OfferChange(
            advice,
            inst => inst.mentality,
            now => (byte)Math.Clamp(now + steps, Tactics.MentalityVeryDef, Tactics.MentalityVeryAtt)
        );

    /// <summary>The user's side with another man in his place, or as it is where nobody on the bench suits it.</summary>
    internal void OfferSwap(AssistantManagerAction advice, SeenMan man)
    {
        if (fitness.FindSub(man) is not { } substitute)
        {
            OfferTactics(advice);
            return;
        }
        advice.SetPrimaryAction(Translation.GetText("am-swap-players"), () => Window?.OpenTactics(Swap));

        void Swap()
        {
            int[] lineUp = TacticsController.Current.lineUp;
            int place = Array.IndexOf(lineUp, man.Info.id),
                bench = Array.IndexOf(lineUp, substitute.id);
            // Either may have moved since.
            if (place is >= 0 and < Team.Starters && bench >= Team.Starters)
                TacticsController.SwapPlayer(place, bench);
        }
    }
}
