using static Zor.Core.Translation;

namespace Zor.World;

/// <summary>Offers ready-made ways to play and puts them into a side's instructions in one step.</summary>
public static class TacticsPresetController
{
    /// <summary>The seven ways to play, then the side's own. What a way leaves open stays as it is in the instructions given.</summary>
    public static IReadOnlyList<TacticsPreset> InitPresetInstructions(cInstructions toClone) =>
        [
            new(toClone)
            {
                PresetNameKey = Key("strat-playchannels"),
                PresetDescKey = Key("strat-playchannels-descrip-1"),
                Mentality = 3,
                Tempo = 2,
                Width = 3,
                formationFluidity = 1,
                PassingStyle = 3,
                AttackingStyle = 2,
                Forwards = 1,
                WidePlay = 2,
                Pressing = 3,
                TacklingStyle = 3,
                BackLine = 2,
            },
            new(toClone)
            {
                PresetNameKey = Key("strat-fromback"),
                PresetDescKey = Key("strat-fromback-descrip"),
                Mentality = 3,
                Tempo = 2,
                Width = 3,
                formationFluidity = 3,
                PassingStyle = 1,
                AttackingStyle = 5,
                Forwards = 2,
                WidePlay = 4,
                TacklingStyle = 3,
                BackLine = 2,
                buildUpPlay = 1,
            },
            new(toClone)
            {
                PresetNameKey = Key("strat-highpress"),
                PresetDescKey = Key("strat-highpress-descrip"),
                Mentality = 3,
                Tempo = 2,
                Width = 2,
                PassingStyle = 2,
                AttackingStyle = 1,
                Forwards = 1,
                WidePlay = 1,
                Pressing = 3,
                TacklingStyle = 3,
                BackLine = 3,
                workRate = 3,
                buildUpPlay = 3,
                sweeperKeeper = true,
            },
            new(toClone)
            {
                PresetNameKey = Key("strat-holdball"),
                PresetDescKey = Key("strat-holdball-descrip"),
                Mentality = 1,
                Tempo = 1,
                Width = 1,
                formationFluidity = 1,
                AttackingStyle = 1,
                Forwards = 2,
                WidePlay = 4,
                Pressing = 1,
                TacklingStyle = 3,
                BackLine = 1,
                creativity = 1,
                buildUpPlay = 1,
            },
            new(toClone)
            {
                PresetNameKey = Key("strat-counter"),
                PresetDescKey = Key("strat-counter-descrip"),
                Mentality = 2,
                Tempo = 3,
                Width = 1,
                formationFluidity = 3,
                PassingStyle = 3,
                AttackingStyle = 1,
                Forwards = 3,
                WidePlay = 3,
                Pressing = 1,
                TacklingStyle = 3,
                BackLine = 1,
                buildUpPlay = 3,
                CounterAttack = true,
            },
            new(toClone)
            {
                PresetNameKey = Key("strat-bus"),
                PresetDescKey = Key("strat-bus-descrip"),
                Mentality = 1,
                Tempo = 3,
                Width = 1,
                formationFluidity = 2,
                PassingStyle = 4,
                Forwards = 3,
                WidePlay = 3,
                Pressing = 1,
                TacklingStyle = 5,
                BackLine = 1,
                creativity = 1,
                buildUpPlay = 1,
                timeWasting = 2,
            },
            new(toClone)
            {
                PresetNameKey = Key("strat-allattack"),
                PresetDescKey = Key("strat-allattack-descrip"),
                Mentality = 5,
                Tempo = 3,
                Width = 3,
                formationFluidity = 3,
                PassingStyle = 3,
                AttackingStyle = 2,
                Forwards = 3,
                WidePlay = 3,
                Pressing = 3,
                TacklingStyle = 4,
                BackLine = 3,
                creativity = 3,
                buildUpPlay = 3,
                timeWasting = 1,
                sweeperKeeper = true,
            },
            new(toClone),
        ];

    /// <summary>Each option remembers what it was before somebody first changed it this way.</summary>
    public static void ApplyInstructions(TacticsPreset toApply, cInstructions inst)
    {
        inst.mentality.ModifyValue(toApply.Mentality);
        inst.tempoid.ModifyValue(toApply.Tempo);
        inst.width.ModifyValue(toApply.Width);
        inst.formationFluidityid.ModifyValue(toApply.formationFluidity);
        inst.passingstyleid.ModifyValue(toApply.PassingStyle);
        inst.attackingstyle.ModifyValue(toApply.AttackingStyle);
        inst.attforwards.ModifyValue(toApply.Forwards);
        inst.attwingers.ModifyValue(toApply.WidePlay);
        inst.pressingid.ModifyValue(toApply.Pressing);
        inst.tacklingstyle.ModifyValue(toApply.TacklingStyle);
        inst.backline.ModifyValue(toApply.BackLine);
        inst.counterattack = toApply.CounterAttack;
        inst.sweeperKeeper = toApply.sweeperKeeper;
        inst.workrateid.ModifyValue(toApply.workRate);
        inst.creativity.ModifyValue(toApply.creativity);
        inst.attbuildupplay.ModifyValue(toApply.buildUpPlay);
        inst.timewasting.ModifyValue(toApply.timeWasting);
    }
}
