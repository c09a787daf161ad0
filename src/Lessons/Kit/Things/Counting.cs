using static Kestova.Lessons.Kit;
using static Kestova.Engine.Make;

namespace Kestova.Lessons;

public static class Counting
{
    public static readonly string[] Numbers = ["One.", "Two.", "Three.", "Four.", "Five.", "Six.", "Seven.", "Eight.", "Nine.", "Ten."];
}
