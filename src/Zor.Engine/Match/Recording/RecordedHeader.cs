namespace ME;

/// <summary>What a recorded state says of the match: its times, its codes and who has the ball.</summary>
public readonly record struct RecordedHeader
{
    private const int PeriodBit = 1,
        TeamBit = 2,
        NextTeamBit = 4,
        PrevTeamBit = 8;

    public float Time { get; private init; }

    public float NextTime { get; private init; }

    public int Count { get; private init; }

    public float PrevTime { get; private init; }

    public int EngineState { get; private init; }

    public int NextEngineState { get; private init; }

    public int PrevEngineState { get; private init; }

    public int PlayerOnBall { get; private init; }

    public int NextPlayerOnBall { get; private init; }

    public int PrevPlayerOnBall { get; private init; }

    public actions Action { get; private init; }

    public actions PrevAction { get; private init; }

    /// <summary>One bit of the period's number, and the sides that have, get and had the ball.</summary>
    private int Flags { get; init; }

    public static RecordedHeader Of(cState state, float from, float to) =>
        new()
        {
            Time = from,
            NextTime = to,
            Count = state.stateCount,
            PrevTime = state.prevStateTime,
            EngineState = state.engineState,
            NextEngineState = state.nextEngineState,
            PrevEngineState = state.prevEngineState,
            PlayerOnBall = state.playerOnBall,
            NextPlayerOnBall = state.nextPlayerOnBall,
            PrevPlayerOnBall = state.prevPlayerOnBall,
            Action = state.action,
            PrevAction = state.prevAction,
            Flags =
                (state.currentPeriod & PeriodBit)
                | (state.teamInPlay == TeamID.AWAY ? TeamBit : 0)
                | (state.nextTeamInPlay == TeamID.AWAY ? NextTeamBit : 0)
                | (state.prevTeamInPlay == TeamID.AWAY ? PrevTeamBit : 0),
        };

    /// <summary>Leaves out the <see cref="StateInfo"/> that states hand on to each other: the picture does not need it.</summary>
    public void Write(StateWriter stream)
    {
        stream.Float(Time);
        stream.Float(NextTime);
        stream.Word(Count);
        stream.Float(PrevTime);
        stream.Word(Flags);
        foreach (int code in (int[])[EngineState, NextEngineState, PrevEngineState, 0, 0, 0])
            stream.Word(code);
        foreach (int number in (int[])[PlayerOnBall, NextPlayerOnBall, PrevPlayerOnBall, (int)Action, (int)PrevAction])
            stream.Byte(number);
    }

    public static RecordedHeader Read(StateReader stream)
    {
        var header = new RecordedHeader
        {
            Time = stream.unsquishFloat(),
            NextTime = stream.unsquishFloat(),
            Count = stream.unsquish(),
            PrevTime = stream.unsquishFloat(),
            Flags = stream.unsquish(),
            EngineState = stream.unsquish(),
            NextEngineState = stream.unsquish(),
            PrevEngineState = stream.unsquish(),
        };
        for (int i = 0; i < 3; i++)
            stream.unsquishDictionary();
        return header with
        {
            PlayerOnBall = stream.unsquishByte(),
            NextPlayerOnBall = stream.unsquishByte(),
            PrevPlayerOnBall = stream.unsquishByte(),
            Action = (actions)stream.unsquishByte(),
            PrevAction = (actions)stream.unsquishByte(),
        };
    }
}
