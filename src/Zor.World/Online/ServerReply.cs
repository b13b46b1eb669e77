namespace Zor.World;

/// <param name="Error">Why no answer came; empty when one did.</param>
/// <param name="Body">JSON text.</param>
public readonly record struct ServerReply(int Status, string Error, string Body);
