namespace Kestova.Desktop;

/// <summary>Something that the person at the keyboard can understand and mend; shown without a stack trace.</summary>
sealed class Trouble(string message) : Exception(message);
