/*
 * Holds the words for one to ten, with n at index n - 1.
 */
namespace Kestova.Camps;

public static class Counting
{
    public static readonly string[] Numbers = ["One.", "Two.", "Three.", "Four.", "Five.", "Six.", "Seven.", "Eight.", "Nine.", "Ten."];
}
