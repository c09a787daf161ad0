/*
 * Holds what the lesson about a loud owl in a quiet library has to say: its cover, places, hosts,
 * words, phrases and a tale of two lines. These are overrides that only return values, and each
 * list is built anew whenever it is read.
 */
using static Kestova.Camps.Shelves;

namespace Kestova.Camps;

/// <summary>Owl wants it quiet in her library, so she shouts, and all the shelves fall over.</summary>
public sealed partial class C6_L22 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Shh! The library", "🤫");

    public override Place[] Places =>
        [Place.Library, Place.LivingRoom, Place.Classroom, Place.Library, Place.Library, Place.Bedroom, Place.Sea, Place.Night];

    /// <summary>
    /// Eight hosts to eight places; keep both lists equally long.
    /// </summary>
    public override string[] Hosts => ["owl", "mouse", "rabbit", "owl", "panda", "mei", "pip", "fox"];

    public override Word[] Words =>
    [
        new("library", Library),
        new("borrow", Borrow),
        new("bring back", BringBack),
        new("comic", Comic),
        new("whisper", Whisper),
        new("library card", LibraryCard),
    ];

    public override Phrase[] Phrases => ["Can I borrow this book?", "You must whisper here."];

    public override Phrase[] Tale => ["Owl works in the library.", ("\"Shh!\" she says so loudly that all the books fall off the shelf.", "whisper")];
}
