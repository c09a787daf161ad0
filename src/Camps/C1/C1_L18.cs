/*
 * Holds what the whole lesson shares: its cover, places, hosts, words and phrases, the picture
 * constants that the games use, and the Teacher figure.
 */
namespace Kestova.Camps;

/// <summary>Off to school! Fox packs his bag, and packs, and packs.</summary>
public sealed partial class C1_L18 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Off to school!", "🏫");

    public override Place[] Places =>
    [
        Place.Classroom,
        Place.SchoolYard,
        Place.Classroom,
        Place.Bedroom,
        Place.Bedroom,
        Place.Classroom,
        Place.Street,
        Place.SchoolYard,
    ];

    public override string[] Hosts => ["fox", "pip"];

    /// <summary>
    /// Changing a picture here changes it in the word list and in all the scenes that use the
    /// constant.
    /// </summary>
    const string School = "🏫", Pencil = "✏️", Pen = "🖊️", TheRuler = "📏", TheCrayon = "🖍️", Scissors = "✂️";

    public override Word[] Words =>
    [
        new("school", School),
        new("teacher", "👩🏻‍🏫"),
        new("pencil", Pencil),
        new("pen", Pen),
        new("ruler", TheRuler),
        new("crayon", TheCrayon),
        new("scissors", Scissors),
    ];

    public override Phrase[] Phrases => [("Good morning, children!", "🌅"), "Good morning, teacher!", "I see a ruler.", ("Put the pencil in the bag.", "🎒")];

    /// <summary>She speaks as Mum does.</summary>
    internal static Node Teacher(float x, Pose pose = Pose.Stand, float size = 1, Sprite? holds = null, float y = Ground)
    {
        // The voice can only be set once Friend has made the figure, and the line below fails if
        // it has no Actor. Her figure uses another picture than the word "teacher" does.
        var teacher = Friend("👩🏻‍💼", x, pose, size, y, holds);
        teacher.Get<Actor>()!.Voice = "mum";
        return teacher;
    }
}
