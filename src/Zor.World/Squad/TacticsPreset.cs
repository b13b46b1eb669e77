namespace Zor.World;

/// <summary>A way to play as a whole: a value for every instruction of the side.</summary>
public sealed record TacticsPreset
{
    public TacticsPreset(cInstructions cloneFrom)
    {
        Mentality = cloneFrom.mentality.value;
        Tempo = cloneFrom.tempoid.value;
        Width = cloneFrom.width.value;
        formationFluidity = cloneFrom.formationFluidityid.value;
        PassingStyle = cloneFrom.passingstyleid.value;
        AttackingStyle = cloneFrom.attackingstyle.value;
        Forwards = cloneFrom.attforwards.value;
        WidePlay = cloneFrom.attwingers.value;
        Pressing = cloneFrom.pressingid.value;
        TacklingStyle = cloneFrom.tacklingstyle.value;
        BackLine = cloneFrom.backline.value;
        workRate = cloneFrom.workrateid.value;
        creativity = cloneFrom.creativity.value;
        buildUpPlay = cloneFrom.attbuildupplay.value;
        timeWasting = cloneFrom.timewasting.value;
        CounterAttack = cloneFrom.counterattack;
        sweeperKeeper = cloneFrom.sweeperKeeper;
    }

    public byte Mentality { get; init; }
    public byte Tempo { get; init; }
    public byte Width { get; init; }
    public byte formationFluidity { get; init; }
    public byte PassingStyle { get; init; }
    public byte AttackingStyle { get; init; }
    public byte Forwards { get; init; }
    public byte WidePlay { get; init; }
    public byte Pressing { get; init; }
    public byte TacklingStyle { get; init; }
    public byte BackLine { get; init; }
    public byte workRate { get; init; }
    public byte creativity { get; init; }
    public byte buildUpPlay { get; init; }
    public byte timeWasting { get; init; }
    public bool CounterAttack { get; init; }
    public bool sweeperKeeper { get; init; }

    public string PresetNameKey { get; init; } = Translation.Key("strat-custom");

    public string PresetDescKey { get; init; } = Translation.Key("strat-custom-desc");

    /// <summary>Whether a side plays exactly so.</summary>
    public bool IsIn(cInstructions inst) =>
        new TacticsPreset(inst) { PresetNameKey = PresetNameKey, PresetDescKey = PresetDescKey } == this;
}
