namespace ME;

/// <summary>The steps of a throw-in.</summary>
public enum eThrowInAction
{
    Start,
    StepBack,
    RunUp,
    FakeThrow,
    FindSpace,
    Throw,
    RunDone,
    Pause,
    Finished,
}
