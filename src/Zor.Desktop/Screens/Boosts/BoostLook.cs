/*
 * Turns a kind of boost into what the screens show for it: an icon, a name, the effect of one
 * boost, and the value that a player would reach. No state is kept, and each call works out its
 * answer anew. Injuries have no arm of their own but use the last one of each switch, so a new
 * BoostType would look like an injury boost until it gets its own arms.
 */
namespace Zor.Desktop;

/// <summary>How the kinds of boosts are named and shown.</summary>
public static class BoostLook
{
    public static string IconOf(BoostType kind) =>
        kind switch
        {
            BoostType.Fitness => "HeartPulse",
            BoostType.Morale => "EmoticonHappyOutline",
            BoostType.Chemistry => "AccountGroupOutline",
            BoostType.Suspension => "Card",
            _ => "MedicalBag",
        };

    public static string NameOf(BoostType kind) =>
        Translation.GetText(
            kind switch
            {
                BoostType.Fitness => "fitness-title",
                BoostType.Morale => "Squad-Mor",
                BoostType.Chemistry => "team-chemistry",
                BoostType.Suspension => "suspension",
                _ => "boost-injury",
            }
        );

    /// <summary>What one boost of the kind does.</summary>
    public static string EffectOf(BoostType kind) =>
        Translation.GetText(
            kind switch
            {
                BoostType.Fitness => "boost-fitness-effect",
                BoostType.Morale => "boost-morale-effect",
                BoostType.Chemistry => "boost-chemistry-effect",
                BoostType.Suspension => "boost-suspension-effect",
                _ => "boost-injury-effect",
            }
        );

    /// <summary>The value that a player would have after some boosts, as text.</summary>
    public static string After(PlayerData player, BoostType kind, int count)
    {
        // PlayerBoosts does the reckoning, and only the wording is chosen here. BoostStepper also
        // calls this with a count of 0, before anything is chosen.
        int value = PlayerBoosts.After(player, kind, count);
        // The arms are tried in order, so the suspensions of 0 and 1 must stand before the general
        // one: 1 gives the text for one match, 3 the text for several with the number 3. Fitness
        // and injuries both end in the percentage.
        return kind switch
        {
            BoostType.Morale => $"{value} / {PlayerData.MoraleMax}",
            BoostType.Chemistry => value.ToString(AppState.Culture),
            // An injured player cannot play even without a suspension.
            BoostType.Suspension when value == 0 => Translation.GetText(player.IsInjured ? "no-suspension" : "can-play"),
            BoostType.Suspension when value == 1 => Translation.GetText("misses-one-match"),
            BoostType.Suspension => Translation.GetText("misses-matches", ("Number", value.ToString(AppState.Culture))),
            _ => Written.Percent(value),
        };
    }

    /// <summary>
    /// Read anew at each use; a text that has already been set from it does not follow later
    /// changes.
    /// </summary>
    public static string Owned =>
        Translation.GetText("boosts-left", ("Number", CustomerDataController.Boosts.ToString("N0", AppState.Culture)));
}
