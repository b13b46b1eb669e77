namespace Zor.Core;

/// <summary>What the game server adds to the error handler's own rules.</summary>
public sealed record ServerErrorSettings(
    IReadOnlyList<string> ErrorIgnoreList,
    IReadOnlyList<string> ErrorsReportBugModalToggleList,
    bool ForceErrorModal
);
