using static Zor.Core.Translation;

namespace Zor.World;

/// <summary>The ready-made styles of play. Each sets all instructions in one step.</summary>
public static class TacticsPresetController
{
    /// <summary>
    /// The seven ready-made styles, then the team's own instructions. Where a style has no value, the one of the given instructions is
    /// kept.
    /// </summary>
    public static IReadOnlyList<TacticsPreset> InitPresetInstructions(cInstructions toClone) =>
        [
            new(toClone)
            {
                PresetNameKey = "strat-playchannels",
                PresetDescKey = "strat-playchannels-descrip-1",
                mentality = 3,
                tempoid = 2,
                width = 3,
                formationFluidity = 1,
                passingstyleid = 3,
                attackingstyle = 2,
                attforwards = 1,
                attwingers = 2,
                pressingid = 3,
                tacklingstyle = 4,
                backline = 2,
            },
            new(toClone)
            {
                PresetNameKey = "strat-fromback",
                PresetDescKey = "strat-fromback-descrip",
                mentality = 3,
                tempoid = 2,
                width = 2,
                formationFluidity = 1,
                passingstyleid = 1,
                attackingstyle = 5,
                attforwards = 1,
                attwingers = 4,
                tacklingstyle = 3,
                backline = 3,
                buildUpPlay = 1,
            },
            new(toClone)
            {
                PresetNameKey = "strat-highpress",
                PresetDescKey = "strat-highpress-descrip",
                mentality = 3,
                tempoid = 3,
                width = 2,
                passingstyleid = 2,
                attackingstyle = 1,
                attforwards = 2,
                attwingers = 1,
                pressingid = 3,
                tacklingstyle = 3,
                backline = 3,
                workRate = 3,
                buildUpPlay = 2,
                sweeperKeeper = true,
            },
            new(toClone)
            {
                PresetNameKey = "strat-holdball",
                PresetDescKey = "strat-holdball-descrip",
                mentality = 3,
                tempoid = 1,
                width = 1,
                formationFluidity = 1,
                attackingstyle = 1,
                attforwards = 1,
                attwingers = 1,
                pressingid = 2,
                tacklingstyle = 4,
                backline = 2,
                creativity = 2,
                buildUpPlay = 2,
            },
            new(toClone)
            {
                PresetNameKey = "strat-counter",
                PresetDescKey = "strat-counter-descrip",
                mentality = 2,
                tempoid = 2,
                width = 1,
                formationFluidity = 1,
                passingstyleid = 2,
                attackingstyle = 1,
                attforwards = 1,
                attwingers = 3,
                pressingid = 1,
                tacklingstyle = 4,
                backline = 1,
                buildUpPlay = 3,
                counterattack = true,
            },
            new(toClone)
            {
                PresetNameKey = "strat-bus",
                PresetDescKey = "strat-bus-descrip",
                mentality = 1,
                tempoid = 2,
                width = 1,
                formationFluidity = 1,
                passingstyleid = 4,
                attforwards = 2,
                attwingers = 1,
                pressingid = 2,
                tacklingstyle = 4,
                backline = 1,
                creativity = 1,
                buildUpPlay = 3,
                timeWasting = 2,
            },
            new(toClone)
            {
                PresetNameKey = "strat-allattack",
                PresetDescKey = "strat-allattack-descrip",
                mentality = 5,
                tempoid = 3,
                width = 3,
                formationFluidity = 2,
                passingstyleid = 2,
                attackingstyle = 1,
                attforwards = 3,
                attwingers = 1,
                pressingid = 3,
                tacklingstyle = 4,
                backline = 2,
                creativity = 3,
                buildUpPlay = 2,
                timeWasting = 1,
                sweeperKeeper = true,
            },
            new(toClone),
        ];
}
