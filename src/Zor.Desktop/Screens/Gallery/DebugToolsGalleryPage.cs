namespace Zor.Desktop;

/// <summary>What F11 opens in a career that was started with --dev.</summary>
public sealed class DebugToolsGalleryPage() : CareerPage("Developer", Constants.DEBUG_TOOLS_PANEL, 299);
