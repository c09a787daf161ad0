using System.Runtime.CompilerServices;

namespace Kestova.Camps;

/// <summary>Fox knows a hundred riddles and has forgotten all the answers. They live in the house, and Owl laughs at midnight.</summary>
public sealed partial class C10_L15 : Lesson
{
    public override (string Title, string Emoji) Cover => ("What am I?", "😂");

    public override Place[] Places =>
    [
        Place.Park,
        Place.LivingRoom,
        Place.SchoolYard,
        Place.Circus,
        Place.Library,
        Place.Beach,
        Place.Theatre,
        Place.Room,
        Place.Garden,
    ];

    public override string[] Hosts => ["fox", "pip", "jun", "zarir", "mouse", "pip", "mouse", "fox", "bear"];

    public override Word[] Words =>
    [
        new("joke", Joke),
        new("guess", Guess),
        new("bite", Bite),
        new("clever", Clever),
        new("giggle", Giggle),
        new("give up", GiveUp),
    ];

    public override Phrase[] Phrases => [("What has hands but can't clap?", "❓"), ("A clock!", "⏰"), "I give up. Tell me!"];

    public override Phrase[] Tale => ["Fox knows a hundred riddles and has forgotten all the answers.", "Pip finds them in the house."];

    const string Joke = "joke",
    Bite = "bite",
    Clever = "clever",
    Giggle = "giggle",
    GiveUp = "give up",
    Bottle = "green bottle",
    Table = "wooden table",
    Stairs = "stairs",
        Clock = "clock 10:10", Comb = "🪮", Needle = "🪡", Guess = "🤔", Crumb = "few-crumbs", Flag = "🏳️";

    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint(Joke, () =>
        [
            Pic(Doing("bear", Pose.Lie), 0, -110, 760),
            Pic("🤣", 0, 165, 290),
        ]);
        Sprite.Paint(Bite, () =>
        [
            Pic("🍎", 0, 0, 580),
            Pill("bite", 215, 60, 140, 140, "#FFF0C8"),
            Pill("bite", 185, -40, 140, 140, "#FFF0C8"),
            Pill("bite", 210, -120, 120, 110, "#FFF0C8"),
        ]);
        Sprite.Paint(Clever, () =>
        [
            Pic("📚", 0, -170, 330),
            Pic("🦉", 0, 100, 380),
            Pic("👓", 0, 130, 250),
        ]);
        Sprite.Paint(Giggle, () => [Pic(Doing("mouse", Pose.Mouth), -50, -30, 720), Pic("🤭", 190, 180, 230)]);
        Sprite.Paint(GiveUp, () => [Pic(Doing("fox", Pose.Shoulders), -70, -30, 680), Pic(Flag, 180, 150, 330)]);
        Sprite.Paint(Bottle, () =>
        [
            Flat("neck", 0, 170, 110, 240, "#3E9E55", 26),
            Flat("lid", 0, 275, 130, 50, "#8A5A3C", 14),
            Flat("body", 0, -90, 250, 400, "#57C568", 80),
            Flat("shine", -70, -70, 36, 280, "#A9E8B2", 18),
            Flat("label", 0, -110, 250, 150, "#FFF6E0", 6),
        ]);
        Sprite.Paint(Table, () =>
        [
            Flat("leg", -230, -90, 56, 340, "#A9704A", 14),
            Flat("leg", 230, -90, 56, 340, "#A9704A", 14),
            Flat("leg", -130, -40, 44, 260, "#8F5C3B", 12),
            Flat("leg", 130, -40, 44, 260, "#8F5C3B", 12),
            Flat("top", 0, 110, 590, 90, "#D9A06B", 34),
        ]);
        Sprite.Paint(Crumb, () =>
        [
            Pill("crumb", -130, -120, 230, 170, "#C9853F"),
            Pill("crumb", 140, -60, 170, 140, "#D99A55"),
            Pill("crumb", 0, 120, 120, 100, "#B8742F"),
        ]);
    }

    static Node House(params IEnumerable<IPiece?> with) => Page(Place.LivingRoom, with);

    public Node V1() => Story(
        ([("fox proud", "I know a hundred riddles. I'm so clever!")],
            Page(Place.Park,
                Friend("fox", -60, Pose.Cheer, 1.25f),
                Friend("bear", 560, Pose.Hold, 1.05f, holds: "🎂"),
                Pic("❔", -560, 200, 230),
                Pic("❔", -380, 330, 170))),
        ([("fox", "What has hands but can't clap?")],
            Page(Place.Park,
                Friend("fox", -420, Pose.PointUp, 1.3f),
                Pic("🙌", 60, 250, 270).Turns(10, .4f, .5f).Turns(-10, .9f, .5f),
                Friend("bear", 480, Pose.Hold, 1.2f, holds: "🎂").Feels(Feeling.Surprised))),
        ([("bear proud", "I do, when I'm carrying two cakes!")],
            View(Place.Park, 1.5f, Mood.Day, Friend("bear", 160, Pose.Shrug, 1.35f, -430), Pic("🎂", -130, 60, 270).Floating(), Pic("🎂", 450, 60, 270).Floating(), Friend("fox", -640, Pose.Head, 1.15f, -410))),
        ([("bear tired", "Is it wrong? Then I give up. Tell me!")],
            Page(Place.Park,
                Friend("bear", 180, Pose.SitOnTheGround, 1.35f),
                Pic(Flag, 500, 60, 330).Turns(14, .3f, .5f).Turns(-8, .8f, .5f),
                Friend("fox", -480, Pose.Think, 1.2f))),
        ([("fox worried", "The answer is … it's … oh. I forgot it.")],
            View(Place.Park, 1.8f, Mood.Day, Friend("fox", -60, Pose.Think, 1.55f, -520), Pic("💭", 480, 230, 430).Floating())),
        ([("fox cries", "I forgot all hundred answers!")],
            View(Place.Park, 1.3f, Mood.Day,
                Scenic.Oval(60, -330, 1150, 260, "#9FDBFF", "#5DB5F2"),
                Friend("fox", 60, Pose.Cry, 1.3f, -380),
                Friend("🦆", 480, Pose.Stand, .9f, -390),
                Friend("pip", -800, Pose.Run, 1.1f).Walks(-560, .4f))),
        ([("pip friendly", "Don't cry! Things like that live in a house.")],
            Page(Place.Park, Together("pip", Pose.Hug, "fox", -180, 1.25f), Pic("🏠", 560, -30, 560))),
        ([("pip happy", "Tick, tock! Two hands, and they never clap. A clock!")],
            House(Clock(10, 10, 330, 180, 430), Friend("pip", -340, Pose.Listen, 1.3f).FacingRight(), Friend("fox", 780, Pose.Cheer, .95f))),
        ([("fox happy", "Yes! And what has teeth but can't bite?"), ("mouse", "Ouch! My comb!")],
            House(Friend("fox", -460, Pose.Jump, 1.2f), Friend("mouse", 320, Pose.Comb, 2))),
        ([("mei", "And my needle has an eye, but it can't see.")],
            House(Pic("🧵", 460, -190, 430), Scenic.Stroke("M 0 0 C 200 260 420 -160 620 120", 12, "#3D8BFF").At(-130, 60), Friend("mei", -330, Pose.Hold, 1.4f, holds: Needle))),
        ([("pip laughs", "Don't giggle, guess! What has a hundred riddles and no answers?")],
            House(
                Friend("pip", -60, Pose.PointUp, 1.35f),
                Friend("mouse", -560, Pose.Mouth, 1.4f),
                Friend("mei", 460, Pose.Mouth, 1.1f),
                Friend("bear", 790, Pose.Think, .95f))),
        ([("bear laughs", "That's easy. A fox!")],
            House(Friend("bear", -420, Pose.Point, 1.3f), Friend("fox", 180, Pose.Laugh, 1.45f), Friend("mouse", 660, Pose.Laugh, 1.4f))));

    static Node Stage(params IEnumerable<IPiece?> with) => Page(Place.Theatre, with);

    static Node Dancing(Sprite thing, float x, float y, float size) =>
        Pic(thing, x, y, size).Turns(12, 0, .5f).Turns(-12, .5f, .6f).Turns(12, 1.1f, .6f).Turns(-12, 1.7f, .6f).Turns(0, 2.3f, .5f);

    public Node V7() => Song("mouse",
        ("What has two hands but can't clap, can't clap?", Stage(Friend("mouse", -440, Pose.Clap, 1.8f), Pic(Clock, 330, 40, 560).Floating().Lit("#2B2440"))),
        ("Guess it, guess it, tap, tap, tap!",
            Stage(Friend("mouse", -440, Pose.Dance, 1.8f), Friend("fox", 120, Pose.Think, 1.2f), Friend("bear", 580, Pose.Think, 1.15f))),
        ("Tick, tock, tick, tock, that's not hard!", Stage(Dancing(Clock, 0, 40, 620), Friend("mouse", -620, Pose.Dance, 1.6f))),
        ("I'm the clock, and I stand guard!", Stage(Dancing(Clock, -260, 40, 520), Friend("jun", 380, Pose.Dance, 1.2f))),
        ("What has eight teeth but can't bite, can't bite?", Stage(Friend("mouse", -440, Pose.PointUp, 1.8f), Pic(Comb, 330, 40, 560).Floating().Lit("#2B2440"))),
        ("Guess it by day and guess it by night!",
            Stage(Pic("☀️", -600, 260, 260), Pic("🌙", 600, 260, 240), Friend("fox", -180, Pose.Dance, 1.2f), Friend("mouse", 300, Pose.Dance, 1.8f))),
        ("Up and down through your hair I go!", Stage(Friend("mouse", -300, Pose.Comb, 2), Dancing(Comb, 420, 60, 430))),
        ("I'm the comb, and now you know!",
            Stage(Dancing(Comb, 0, 40, 560), Friend("mouse", -620, Pose.Cheer, 1.6f), Friend("fox", 620, Pose.Cheer, 1.1f))),
        ("Do you give up? No, no, no!",
            Stage(
                Pic(Flag, 420, 60, 460).Moves(1300, 400, .8f, 1),
                Friend("mouse", -440, Pose.Shoulders, 1.8f),
                Friend("fox", 60, Pose.Dance, 1.1f))),
        ("One more riddle, and off we go!",
            Stage(
                Friend("mouse", -620, Pose.Dance, 1.6f),
                Dancing(Clock, -240, 0, 330),
                Friend("fox", 120, Pose.Dance, 1.1f),
                Dancing(Comb, 440, 0, 290),
                Friend("bear", 760, Pose.Dance, 1))));
}
