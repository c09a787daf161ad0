/*
 * Supplies one lesson's title, places, words and phrases, and draws its picture story. The
 * overrides hand plain data to the base class, while V1 returns the whole story as a single Node.
 * Pictures for the word list are registered by name in Sprite when the module loads, and Words
 * refers to them by those same names. V1 draws its wide scenes with Tree and Bat, and its
 * close-ups with large single pictures, so the two kinds are sized separately.
 */
namespace Kestova.Camps;

/// <summary>The bird club doesn't take bats. So the bat makes a club for all who are different, and in the end the birds stand in line for it.</summary>
public sealed partial class C9_L03 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Is a bat a bird?", "🦇");

    public override Place[] Places =>
    [
        Place.Forest,
        Place.Classroom,
        Place.Park,
        Place.Street,
        Place.CampSite,
        Place.Library,
        Place.Sea,
        Place.Farm,
        Place.Forest,
    ];

    /// <summary>
    /// Nine names, as many as there are entries in Places; Forest and owl each come up more than
    /// once, so neither list can be searched by value to find a position.
    /// </summary>
    public override string[] Hosts => ["owl", "owl", "jun", "pip", "owl", "owl", "panda", "bear", "fox"];

    /// <summary>
    /// The second string is the name of a picture painted in Paint below. The two must agree letter
    /// for letter: a name changed here alone no longer matches what was registered.
    /// </summary>
    public override Word[] Words =>
    [
        new("mammal", "cow and her calf"),
        new("reptile", "three reptiles"),
        new("lay eggs", "hen on her nest"),
        new("breathe", "Jun's breath"),
        new("different", "one yellow T-shirt"),
    ];

    /// <summary>
    /// Plain strings and pairs stand side by side because each converts to Phrase. Only the two
    /// whale lines bring a picture of their own, since they are about whales and not the bat.
    /// </summary>
    public override Phrase[] Phrases => ["Is a bat a bird?", "No, it isn't.", ("Are whales fish?", "🐋"), ("No, they aren't.", "🐋")];

    public override Phrase[] Tale => ["The bird club says no to Bat.", "So he starts a club for animals that are different.", "Whale and Penguin are the first to join."];

    // Parents and the speaking practice see the words so.
    [ModuleInitializer]
    internal static void Paint()
    {
        // Each picture is passed as a lambda, so registering a name doesn't itself build the
        // nodes. Pieces are listed from back to front: the cow at 500 comes before her calf at
        // 260.
        Sprite.Paint("cow and her calf", () => [Pic("🐄", 50, 60, 500), Pic("🐄", -150, -150, 260), Pic("🍼", 70, -200, 170).Turned(40)]);
        Sprite.Paint("three reptiles", () => [Pic("🐊", 0, 130, 330), Pic("🐢", -150, -140, 290), Pic("🐍", 150, -130, 290)]);
        Sprite.Paint("hen on her nest", () => [Pic("🪺", 0, -150, 430), Pic("🐔", 0, 80, 400)]);
        // The breath grows as it leaves him: Jun stands at 90, the near cloud at -60 is 110 wide
        // and the far one at -180 is 230.
        Sprite.Paint("Jun's breath", () => [Friend("jun", 90, Pose.Sing, 1.15f, -420), Pic("☁️", -180, 60, 230), Pic("☁️", -60, 20, 110)]);
        // The index chooses the colour: shirts 0, 1 and 3 are Blue and shirt 2 is Yellow, so just
        // one stands out. With fewer than three shirts none would be yellow.
        Sprite.Paint("one yellow T-shirt", () => [.. InRows(4, 2, 290, 290, 0, 0).Select((at, i) => Pic(i == 2 ? Yellow : Blue, at.X, at.Y, 270))]);
    }

    /// <summary>
    /// Both shirts come from one emoji and differ only in dye, so colour is the single thing that
    /// sets the odd one apart. Being static, they are made once and used again for each shirt.
    /// </summary>
    static readonly Sprite Blue = Dyed("👕", "#4F9BF0"), Yellow = Dyed("👕", "#FFC93C");

    // A club in a tree.
    static Node Tree(float x, string sign, bool isOpen = false, float tilt = 0) => Group("tree", x, 0, 0, 0,
        // Its roots spread on the ground.
        Cut("M -190 -420 C -190 -60 -215 170 -360 340 Q -250 330 -190 370 Q 0 330 190 370 Q 250 330 360 340 C 215 170 190 -60 190 -420 Z", 20, "#A06C48", "#6E4429").At(0, -30),
        AsOne(new[] { -150, 150 }.Select(side => Stroke("M 0 -240 C 10 -60 -10 90 -20 250", 12, "#7C4F33").At(side, 30))),
        AsOne(new[] { -440f, 440, -170, 170 }.Select((x, i) => Near("bush", x, 380 + i / 2 * 30, 720).Turned(180))),
        Oval(0, -120, 320, 500, "#4A2C1C"),
        isOpen ? Oval(0, -130, 270, 450, "#FFE7A0", "#FFC864") : Oval(0, -130, 270, 450, "#D59A64", "#A9704A"),
        isOpen ? null : Oval(80, -150, 34, 34, "#FFD54A"),
        Flat("board", 0, 200, sign.Length > 10 ? 690 : 450, 140, "#FFF3D6", 24).With(Text(sign, sign.Length < 6 ? 96 : sign.Length > 10 ? 74 : 54, 0, 0, sign.Length > 10 ? 670 : 420, 120, weight: 800)).Turned(tilt));

    /// <summary>
    /// Used for the wide scenes, where the calls in V1 each give their own size; the close-ups call
    /// Pic directly.
    /// </summary>
    static Node Bat(float x, float y, float size = 300) => Pic("🦇", x, y, size);

    /// <summary>
    /// Each beat pairs its spoken lines with a scene: Page for the wide ones with a tree, View with
    /// a zoom of 1.5 to 1.8 for the close-ups. The last two numbers of Moves are start and
    /// duration, so chained moves must add up: the brush starts at .3, .8 and 1.3 for .5 each, and
    /// the tear falls from 1 for .8 and leaves at 1.8. The sign's length sizes its board in Tree:
    /// "BIRD CLUB" has 9 characters and gets 450 with type 54, "DIFFERENT CLUB" has 14 and gets 690
    /// with type 74.
    /// </summary>
    public Node V1() => Story(
        ([("🦇", "Good evening! I can fly, so I'm a bird. Can I come in?")],
            Page(Place.Forest, Mood.Evening,
                Tree(420, "BIRD CLUB"),
                Bat(-700, 300, 620).Moves(-130, 20, .2f, 1.6f))),
        ([("🐓", "One moment. Where are your feathers?")],
            // From close by: the glass is larger than the bat.
            View(Place.Forest, Mood.Evening, 1.8f, -200, 120,
                Pic("🦇", -330, 40, 760),
                Pic("🐓", 560, -60, 900).Floating(),
                Pic("🔍", 40, 60, 560).Floating().Moves(40, -20, .4f, .8f))),
        ([("🦇 shy", "I haven't got any. But I've got soft fur!")],
            View(Place.Forest, Mood.Evening, 1.6f, 200, 100,
                Pic("🦇", 130, 10, 940).Wobbles(4, .4f),
                Friend("pip", -600, Pose.Hold, 1.25f, -430, "🪶"))),
        ([("owl", "Do you lay eggs?")],
            Page(Place.Forest, Mood.Evening,
                Tree(600, "BIRD CLUB", isOpen: true),
                Friend("owl", 280, Pose.Read, 1.15f),
                Bat(-220, 20, 600),
                Nest(-680, -250, 460, Pic("🐔", -680, -30, 420), Pic("🥚", -860, -130, 150)))),
        ([("🦇 surprised", "Me? No! My babies drink milk.")],
            // At home, where they wait for him.
            View(Place.Forest, Mood.Night, 1.5f, 200, 60,
                Pic("🌕", 60, 60, 800),
                Bough(480),
                Pic("🦇", 60, 40, 860).Turned(180),
                Pic("🦇", -620, 150, 560).Turned(180),
                Pic("🍼", -530, 20, 240),
                Pic("🦇", 700, 150, 560).Turned(180),
                Pic("🍼", 790, 20, 240))),
        ([("🐓", "Then you're a mammal, and this is the bird club.")],
            Page(Place.Forest, Mood.Evening,
                Tree(420, "BIRD CLUB", isOpen: true),
                Pic("🐓", 420, -180, 330),
                Flat("door", 640, -140, 250, 420, "#C98E5C", 110).Moves(420, -140, 1.4f, 2),
                Bat(-220, 0, 640))),
        ([("🦇 sad", "I'm different. Where's the club for me?")],
            View(Place.Forest, Mood.Night, 1.5f, 0, 80,
                Pic("🌕", 200, 120, 780),
                Pic("🦇", 200, 60, 860),
                Pic("💧", 90, 130, 130).Moves(90, -230, 1, .8f).Leaves(1.8f),
                Near("bush", -700, -400, 620), Near("bush", 840, -420, 520))),
        ([("🦇", "I know! I'll make one!")],
            Page(Place.Forest, Mood.Evening,
                Tree(320, "DIFFERENT CLUB", isOpen: true, tilt: 180),
                Bat(-280, 130, 600),
                Pic("🖌️", 0, 160, 170).Moves(40, 210, .3f, .5f).Moves(0, 150, .8f, .5f).Moves(40, 210, 1.3f, .5f),
                Pic("🔨", -420, -280, 170))),
        ([("🐋", "Can I join? I live in the sea, but I'm not a fish.")],
            Page(Place.Forest, Mood.Evening,
                Tree(-560, "DIFFERENT CLUB", isOpen: true, tilt: 180),
                Bat(-90, 270, 360),
                Group("bath", 1300, 0, 0, 0,
                    Pic("🐋", 0, 10, 470),
                    Pic("🛁", 0, -170, 560),
                    Pic("🛞", -150, -330, 110),
                    Pic("🛞", 150, -330, 110),
                    Pic("💦", 330, -250, 200)).Moves(330, 0, .1f, 1.8f))),
        ([("🐧", "I'm a bird, and I can't fly. Is that different enough?")],
            View(Place.Forest, Mood.Evening, 1.7f, 100, 110,
                Pic("🐋", 560, 70, 560),
                Pic("🛁", 560, -150, 680).Floating(),
                Pic("🦇", -620, 130, 460).Bobs(0, 40, .3f),
                Pic("🐧", -70, -20, 800),
                Pic("🎂", 190, -210, 330))),
        ([("pip", "Your music is great! Can we come in, too?")],
            Page(Place.Forest, Mood.Evening,
                Tree(-560, "DIFFERENT CLUB", isOpen: true, tilt: 180),
                Pic("🎶", -300, 90, 170),
                Friend("pip", -190, Pose.Wave, 1.1f),
                Friend("owl", 130, Pose.Dance, 1),
                Pic("🐓", 400, -210, 280),
                Pic("🐾🦚", 620, -200, 290),
                Pic("🦆", 840, -230, 240))),
        ([("🦇 happy", "Everybody is different! Hang up your coats … and turn upside down!")],
            View(Place.Forest, Mood.Night, 1.6f, 0, 60,
                Pic("🌕", 40, 60, 900),
                Bough(490),
                AsOne(new[] { -330f, 330 }.Select(x => Cord("#7A4E2E", 10, new(x, 470), new(x, 20)))),
                Pic("🧥", -330, 290, 380), Pic("🧥", 330, 290, 380),
                // Each by its feet, and the whale by its tail.
                Pic("🦇", -640, 110, 760).Turned(180).Shining().Comes(.2f),
                Pic("🐧", 20, 130, 760).Floating().Turned(180).Shining().Comes(.5f),
                Pic("🐋", 650, 205, 620).Turned(80).Shining().Comes(.8f),
                Pic("🏮", -330, -60, 230), Pic("🏮", 330, -60, 230))));

    // What is true gets this on his painting.
    static Node Tick(float at) => Group("tick", 520, 300, 0, 0,
        Flat("short", -42, -14, 30, 90, Color.Green, 15).Turned(42),
        Flat("long", 18, 12, 30, 160, Color.Green, 15).Turned(-38)).Comes(at);
}
