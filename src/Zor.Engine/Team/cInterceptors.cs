namespace ME;

/// <summary>The men who could step into a straight path of the ball, and which of the candidates is best placed.</summary>
public sealed class cInterceptors
{
    public float bestRatio;
    public readonly List<cInterceptor> interceptors = [];
}
