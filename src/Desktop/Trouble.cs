namespace Kestova.Desktop;

/// <summary>Something that the person at the keyboard can understand and mend; shown without a stack trace.</summary>
/// <param name="toFamily">The same in a family's words, for a window.</param>
sealed class Trouble(string message, string? toFamily = null) : Exception(message)
{
    public string? ToFamily => toFamily;
}
