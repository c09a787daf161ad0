/*
 * Builds eight pages of a night story in which animals are first seen as dark shapes and then in
 * their own colours. V2 sets three animal calls and eight lines on the part, then lists the pages
 * in the order of those lines. Shadow makes the change by laying two copies of a picture on one
 * spot: the dark one leaves at LightOn and the coloured one comes at the same moment. InTheBarn
 * gives the barn pages their tinted boards, and the small helpers below add windows, straw and
 * doors.
 */
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// A night in the barn: one hears somebody and sees a shadow, and then the light goes on.
public sealed partial class C1_L13
{
    /// <summary>
    /// Shared by whatever leaves and whatever comes, so that no gap or overlap arises between them.
    /// The milk follows .5 later, at 3.7.
    /// </summary>
    const float LightOn = 3.2f;

    public Node V2()
    {
        var part = new C1_L13_V2
        {
            clipCow = Spoken("Moo! Moo!", "bear"),
            clipHorse = Spoken("Neigh! Neigh!", "dad"),
            clipCat = Spoken("Meow! Meow!", "mouse"),
        };
        // Eight lines for eight pages, matched by position: "Who runs so fast?" is the fifth, and
        // the fifth page has the horse jumping before the moon.
        Tell(part,
            "Listen! Who is in the barn?", "Who says that?", "And who says that?", "Who is soft and small?", "Who runs so fast?",
            "Who wants some milk?", "And who has the milk?", "Thank you, Cow!");
        // Within a page, later pieces cover earlier ones, which is why the straw, basket, half
        // door and barn door follow the shadow they partly hide. The sixth page does without
        // Shadow because its two cats differ: a dark one of 900 behind the shelf and a real one of
        // 260 on top of it.
        return Scene(part,
            Page(new Backdrop(Place.Hills, Mood.Night),
                Pic("🌕", -20, 350, 210).Floating(),
                InLight("#A9A4E8", Pic("scenery/barn", 420, 70, 980)),
                Friend("pip", 40, Pose.Listen, .8f, -350).FacingRight(),
                Friend("fox", -560, Pose.Hush, 1.7f, -760).FacingRight(),
                Flowers(840, -420)),
            InTheBarn("#7C78D8",
                MoonInTheWindow(150, 130, 800),
                Shadow("🐄", 150, -40, 820),
                Straw(),
                Friend("pip", -690, Pose.Mouth, 1.2f, -560).FacingRight().Feels(Feeling.Surprised)),
            InTheBarn("#5FA0B8",
                MoonInTheWindow(-130, 130, 800),
                Shadow("🐎", -130, 30, 860),
                Plank(340, 0, 330, 1200, "#C25A4A"),
                HalfDoor(-130, -400, 900),
                Friend("fox", 650, Pose.Hold, 1.25f, -560, "🥕")),
            InTheBarn("#E09A5C",
                Pic("soft light", 60, 60, 1500).Floating(),
                Shadow("🐈", 60, 30, 520),
                Straw(),
                Pic("🧺", 60, -210, 700),
                Friend("🐁", -640, Pose.Stand, 1.3f, -390).FacingRight().Feels(Feeling.Surprised),
                Pic("🧶", 650, -300, 230)),
            Page(new Backdrop(Place.Mountains, Mood.Night),
                Pic("🌕", 130, 110, 900).Floating(),
                Shadow("horse jumps", 130, 130, 720),
                Friend("fox", -650, Pose.Fall, .9f, -380).Feels(Feeling.Surprised),
                Pic("scenery/white fence", -420, -360, 1050).Floating(),
                Pic("scenery/white fence", 560, -360, 1050).Floating()),
            // What a large shadow for such a small cat!
            InTheBarn("#C77FB4",
                Pic("soft light", 200, 100, 1700).Floating(),
                InLight("#5548A0", Pic("🐈", 260, 120, 900).Floating()).Leaves(LightOn),
                Plank(0, -400, 1960, 330),
                Pic("🐈", 330, -130, 260).Floating().Comes(LightOn),
                Pic("glass of milk", -330, -60, 430)),
            Page(new Backdrop(Place.Farm, Mood.Evening),
                Pic("soft light", 120, 60, 1700).Floating(),
                Oval(120, 60, 860, 860, "#FFF2B8", "#FFB765"),
                Shadow("🐄", 120, -20, 780),
                Pic("🥛", 560, -220, 260).Comes(LightOn + .5f),
                Friend("fox", -600, Pose.Beg, 1.35f, -600).FacingRight().Feels(Feeling.Hungry),
                BarnDoor()),
            Page(Place.Farm,
                Cow(30, Pose.Laugh, 1.9f, -800),
                Friend("fox", -620, Pose.Hold, 1.15f, -440, "glass of milk").WithMoustache().FacingRight(),
                Friend("🐱", 690, Pose.Hold, 1.1f, -470, "glass of milk").WithMoustache()));
    }

    /// <summary>
    /// The light tints only the boards; whatever is handed in keeps its own colours and is drawn in
    /// front of them.
    /// </summary>
    static Node InTheBarn(Color light, params IEnumerable<Node> with) => Page(new Backdrop(Place.Paper),
    [
        InLight(light, Stretched("scenery/boards", 0, 0, 1960, 1300)),
        .. with,
    ]);

    /// <summary>Somebody against the light, and then in it.</summary>
    static Node Shadow(Sprite who, float x, float y, float size) => AsOne(
        InLight("#5548A0", Pic(who, x, y, size).Floating()).Leaves(LightOn),
        Pic(who, x, y, size).Floating().Comes(LightOn));

    /// <summary>
    /// The dark oval is 70 larger and drawn first, so a frame 35 wide shows all around the moon:
    /// 870 behind 800.
    /// </summary>
    static Node MoonInTheWindow(float x, float y, float size) => AsOne(
        Oval(x, y, size + 70, size + 70, "#5B3A4A", "#3E2740"),
        Oval(x, y, size, size, "#FFF3C4", "#F7C77E"));

    /// <summary>
    /// The path closes far below its wavy upper edge, so the straw fills the foreground and hides
    /// the feet of whoever was listed before it.
    /// </summary>
    static Node Straw() => Cut("M -1000 300 V 40 Q -800 -60 -560 20 T -100 0 T 380 10 T 1000 -20 V 300 Z", 20, "#F7D272", "#C98F3C").At(0, -380);

    /// <summary>
    /// The posts are spaced by the width: 900 gives 290, so the four span 870, and with their own
    /// 28 they reach 898, just inside the plank. The rail is 50 wider than the plank and sits
    /// across its upper edge.
    /// </summary>
    static Node HalfDoor(float x, float y, float width) => AsOne(
    [
        Plank(x, y, width, 500, "#C25A4A"),
        .. SideBySide(4, width / 3 - 10).Select(post => Box(x + post, y, 28, 500, 8, "#FFE9CF")),
        Box(x, y + 240, width + 50, 50, 16, "#FFE9CF"),
    ]);

    // One looks out of it.
    static Node BarnDoor() => AsOne(
        Plank(-900, 0, 200, 1200, "#8A4A4A"),
        Plank(900, 0, 200, 1200, "#8A4A4A"),
        Plank(0, 510, 1960, 120, "#8A4A4A"));

    static Node Flowers(float x, float y) => Pic("scenery/wildflowers", x, y, 620).Floating();

    /// <summary>
    /// Changes the node it is given and hands the same one back, so calls such as Leaves can
    /// follow. The node must have a Picture of its own, as those from Pic and Stretched do here; a
    /// group without one would fail on the next line.
    /// </summary>
    static Node InLight(Color light, Node piece)
    {
        piece.Get<Picture>()!.Color = light;
        return piece;
    }
}
