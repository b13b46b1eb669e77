namespace Zor.Desktop;

/// <summary>The inbox of the sample career.</summary>
public sealed class InboxGalleryPage() : CareerPage("Inbox", Constants.INBOX_SCREEN, 207);
