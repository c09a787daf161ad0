/*
 * Holds the lesson's cover, words and phrases, paints its own sprites and builds the scenes V1 to
 * V3: a story, a photo wall and sentences with a word to fill in. Paint runs when the module is
 * loaded and registers the sprites under the constants below, and words and scenes later ask for
 * them by these names. Small helpers such as Little, Lifts and Mouth return ready groups that the
 * scenes place and set in motion. Times in the scenes are a start and a length, so a movement that
 * follows another has to start no earlier than the first one ends.
 */
using static Kestova.Camps.Alive;

namespace Kestova.Camps;

/// <summary>Fox never brushes his teeth, and a germ phones its cousins. In the end they look for a new home, and Bear laughs: something tickles him.</summary>
public sealed partial class C7_L13 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Healthy and strong", "💪");

    /// <summary>
    /// One place for each of the eight scenes, in their order. From the fourth on they repeat what
    /// the methods themselves name, from the school yard in V4 to the market in V8, so a scene that
    /// moves has to be changed in both places.
    /// </summary>
    public override Place[] Places =>
    [
        Place.Kitchen, Place.Garden, Place.SchoolYard, Place.SchoolYard, Place.Bathroom, Place.Playground, Place.Restaurant, Place.Market,
    ];

    /// <summary>
    /// As many as there are places, in the same order. V2, V4, V6 and V8 name their host again when
    /// they build their scene: "rabbit", "owl", "bear" and "mouse" stand here second, fourth, sixth
    /// and eighth.
    /// </summary>
    public override string[] Hosts => ["fox", "rabbit", "jun", "owl", "pip", "bear", "fox", "mouse"];

    /// <summary>
    /// The text on the left is also the key by which V2 teaches a word and V3 expects it as an
    /// answer, so it has to be spelt alike there. On the right stands the name of the sprite, which
    /// needn't be the same: the word is "germs", and its picture is "germ".
    /// </summary>
    public override Word[] Words =>
    [
        new("habit", Habit),
        new("exercise", Exercise),
        new("germs", Germ),
        new("snack", Snack),
        new("fresh air", FreshAir),
    ];

    /// <summary>
    /// A phrase comes with the name of a picture, either an emoji or a longer name for a figure in
    /// a pose. The first two return in V5, as its first question and as the sentence built from
    /// "I", "always" and "brush my teeth".
    /// </summary>
    public override Phrase[] Phrases => [("Do you brush your teeth?", "🪥"), ("I always brush my teeth.", "doing/jun/BrushTeeth"), ("I never eat vegetables.", "🥦")];

    /// <summary>
    /// Tells the story of V1 only as far as the hard banana and leaves its end open.
    /// </summary>
    public override Phrase[] Tale => ["Fox eats only sweets for a week.", "On Sunday he can't even bite a banana."];

    /// <summary>
    /// Names under which sprites are painted and looked up. Paint registers all of them but Waiter,
    /// which is an emoji and serves as the name of a figure and of a speaker. Germ also speaks in
    /// V1. They are constants, so a misspelt one doesn't compile, while a misspelt text would only
    /// show when the picture is looked up.
    /// </summary>
    const string Waiter = "🤵🏻", Germ = "germ", Greedy = "greedy germ", Lazy = "lazy germ", Frightened = "frightened germ", Habit = "habit", Exercise = "exercise", Snack = "snack", FreshAir = "fresh air", Weights = "weights";

    /// <summary>
    /// The runtime calls this once, before other code of the module is used, so no scene has to ask
    /// for it; for that the method must stay static, without parameters and reachable within the
    /// assembly. Each drawing is handed over as a function together with its name and the size of
    /// its image. Fresh air gets 1024 instead of 512, as the scenes show it up to 860 wide.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        // The body fills 490 of 500 and leaves 5 free on each side. The three moods below use the
        // same body at the same place and change only eyes and mouth, so one can stand in for
        // another at the same size. Little shows only those three; this one is the picture of the
        // word and of the speaker.
        Sprite.Paint(Germ, 512, () => Group("", 0, 0, 500, 500,
            Pic("🦠", 0, 0, 490),
            Face(0, 40, 490)));
        // At the sweets, on holiday, and before the brush.
        Sprite.Paint(Greedy, 512, () => Group("", 0, 0, 500, 500, Pic("🦠", 0, 0, 490), Eyes(0), Cut("M -95 0 Q 0 150 95 0 Z", 12, "#4A3B4F").At(0, -40), Oval(0, -85, 84, 46, "#FF8FA8")));
        // The lids are listed after the eyes and lie over them at the same -69 and 69. They cover
        // the heights from 46 to 110, while the whites end at 101 and the pupils at 69, so the
        // eyes look half shut. They have the green of the body; if Eyes moves, they have to move
        // with it.
        Sprite.Paint(Lazy, 512, () => Group("", 0, 0, 500, 500, Pic("🦠", 0, 0, 490), Eyes(0), AsOne(new[] { -69, 69 }.Select(x => Box(x, 78, 130, 64, 20, "#3FC98A"))), Stroke("M -60 0 Q 0 44 60 0", 20, "#4A3B4F").At(0, -45)));
        // Wider eyes with smaller pupils, a wavy mouth and a drop of sweat. Little takes this face
        // by itself for a germ with a suitcase unless a mood is given, and Slips uses it directly.
        Sprite.Paint(Frightened, 512, () => Group("", 0, 0, 500, 500, Pic("🦠", 0, 0, 490), Eyes(14), Stroke("M -70 14 Q -46 -22 -23 4 T 23 4 T 70 14", 20, "#4A3B4F").At(0, -62), Pic("💧", 150, 130, 90)));
        // Seven stars at steps of 64 need 384 from the first to the last, and with their own width
        // of 66 they take 450 of the calendar's 480. The row lies just under the red band, which
        // ends at 130. V4 lets a star fly to this row, so moving the week here means moving its
        // goal there.
        Sprite.Paint(Habit, 512, () => Group("", 0, 0, 500, 500,
            Flat("calendar", 0, 0, 480, 480, Color.White, 50),
            Flat("month", 0, 185, 480, 110, "#F2647A", 50),
            Group("week", 0, 70, 0, 0, SideBySide(7, 64).Select(x => Pic("⭐", x, 0, 66))),
            Pic("🪥", 0, -95, 280)));
        // The two sides come from one drawing with -1 and 1. The outer weight goes from 200 to
        // 250, exactly to the edge of the picture, and the inner one ends at 205, so the two
        // overlap by 5 and no gap shows.
        Sprite.Paint(Weights, 512, () => Group("", 0, 0, 500, 500,
        [
            Flat("bar", 0, 0, 440, 40, "#8796B5", 16),
            .. new[] { -1, 1 }.SelectMany(side => new[] { Flat("weight", side * 170, 0, 70, 230, "#3B4A66", 26), Flat("weight", side * 225, 0, 50, 150, "#53658A", 20) }),
        ]));
        // This group is 640 wide instead of 500, because the weights alone take 560 at size 1.
        // Bear's feet go to -290, near the lower edge at -320, and the bar lies 240 above them, at
        // -50. The drawing uses the sprite Weights, which is registered just before.
        Sprite.Paint(Exercise, 512, () => Group("", 0, 0, 640, 640, Lifts(0, 1, -290)));
        // The fruit is listed first so that the box can hide its lower part. The top of the box is
        // at 0, and the apple reaches from -65 to 205, so most of it looks out. The edge is 30
        // wider than the box and covers the line where they meet; the star comes last, on the
        // front.
        Sprite.Paint(Snack, 512, () => Group("", 0, 0, 500, 500,
            Pic("🍎", -80, 70, 270),
            Pic("🍌", 110, 60, 230),
            Flat("box", 0, -110, 440, 220, "#58BFFF", 44),
            Flat("edge", 0, -20, 470, 50, "#8AD5FF", 24),
            Pic("⭐", 0, -125, 120)));
        // One wing stands open, and the wind blows the curtain into the room.
        Sprite.Paint(FreshAir, 1024, () => Group("", 0, 0, 640, 640,
            Box(-10, 45, 380, 430, 22, "#FFFFFF", "#D9E4F1"),
            Box(-10, 45, 330, 380, 10, "#7CCBFF", "#DDF5FF"),
            Pic("☁️", -80, 170, 150),
            Box(-10, -105, 330, 80, 10, "#8ADB70", "#57B55A"),
            Pic("🌳", -40, 10, 220), Pic("🌷", 70, -70, 80),
            Cut("M 0 -215 L -125 -250 L -125 250 L 0 215 Z", 0, "#FFFFFF", "#D9E4F1").At(-185, 45),
            Cut("M -20 -187 L -105 -212 L -105 -16 L -20 -12 Z", 0, "#BFE8FF", "#E6F7FF").At(-185, 45),
            Cut("M -20 187 L -105 212 L -105 16 L -20 12 Z", 0, "#D2EFFF", "#EEFAFF").At(-185, 45),
            Box(-10, -182, 450, 38, 14, "#FFFFFF", "#C9D6E6"),
            Blown(292).Mirrored(),
            Box(50, 296, 520, 24, 12, "#C98E5C", "#A9704A"),
            Gust(-130, 120), Gust(-60, 20)));
    }

    /// <summary>
    /// The path begins at 0 0, so x and y say where the gust starts. Fresh air draws two of them
    /// after the curtain, which lets them blow over it into the room.
    /// </summary>
    static Node Gust(float x, float y) => Stroke("M 0 0 C 60 -36 110 26 180 -8 C 226 -34 200 -78 170 -60 C 152 -46 170 -28 184 -38", 13, Color.White).At(x, y);

    // The wind lifts it to the side.
    static Node Blown(float x) => Group("curtain", x, 80, 270, 430,
        new Form("M38 0 L100 0 C97 34 86 62 62 86 C42 102 16 98 0 86 C16 74 24 60 27 44 C30 28 34 14 38 0 Z", "#FFA3C2") { Bottom = "#F06A9B" },
        Group("fold", 20, 0, 150, 410, new Form("M44 0 L66 0 C66 40 52 70 16 100 C30 70 40 40 44 0 Z", "#FFC4D8") { Bottom = "#FF8FB8" }),
        Group("fold", 82, 20, 90, 365, new Form("M60 0 L90 0 C88 40 60 80 10 100 C40 66 56 36 60 0 Z", "#FFC4D8") { Bottom = "#FF8FB8" }));

    /// <summary>
    /// The weights lie in front of Bear instead of being held, because they are wider than he is,
    /// and their height and width grow with him: at 1.3 they are 312 above his feet and 728 wide.
    /// As both are one group, Bobs moves them together and the bar stays in his hands.
    /// </summary>
    static Node Lifts(float x, float size, float y = Ground) => AsOne(Friend("bear", x, Pose.Hold, size, y).Feels(Feeling.Effort), Pic(Weights, x, y + 240 * size, 560 * size));

    /// <summary>
    /// The number makes the whites larger and the pupils smaller at once. With 0 the whites are 112
    /// by 122 and the pupils 62 by 70; with 14 they are 126 by 136 and 34 by 42. It has to stay
    /// below 31, where no width would be left for the pupils. Both pupils are shifted by 8 to the
    /// same side, so the two eyes look one way.
    /// </summary>
    static Node Eyes(float wide) => AsOne(new[] { -69, 69 }.Select(x => AsOne(Oval(x, 40, 112 + wide, 122 + wide, Color.White), Oval(x + 8, 34, 62 - wide * 2, 70 - wide * 2, "#24406B"))));

    /// <summary>Who has packed is frightened, and the others are greedy.</summary>
    static Node Little(float x, float y = -300, float size = 130, Sprite? with = null, string? mood = null) => Group("little germ", x, y, size, size,
        Pic(mood ?? (with?.Name == "🧳" ? Frightened : Greedy), 0, 0, size),
        // Each has a hat of its own, or none.
        ((int)MathF.Abs(x + size) / 10 % 6) switch
        {
            0 => Pic("🎩", 0, size * .47f, size * .46f),
            1 => Pic("👒", 0, size * .42f, size * .56f),
            2 => Pic("🧢", 0, size * .42f, size * .5f),
            3 => Pic("🎀", 0, size * .33f, size * .4f),
            _ => null,
        },
        with is null ? null : Pic(with, size * .6f, -size * .2f, size * .62f));

    /// <summary>A look into somebody's mouth.</summary>
    static Node Mouth(params IEnumerable<IPiece?> inside) => Page(Place.Paper,
    [
        Flat("gums", 0, 0, 1960, 1120, "#E8647A", 0),
        Flat("throat", 0, 30, 1500, 760, "#A9304E", 330),
        Pill("tongue", 0, -430, 1500, 420, "#FF8FA0"),
        .. SideBySide(7, 270).Select(x => Flat("tooth", x, 440, 250, 300, Color.White, 70)),
        .. SideBySide(7, 270).Select(x => Flat("tooth", x, -480, 250, 270, Color.White, 70)),
        .. inside,
    ]);

    // Everybody is so near that one sees what they think.
    static Node Close(Place place, Mood hour, params IEnumerable<IPiece?> with) => View(place, hour, 1.4f, AsOne(with).Sized(1.18f));

    /// <summary>
    /// Thirteen pages, each with what is said and the scene to it. Germs who arrive with a suitcase
    /// are given Greedy, since Little would otherwise make anyone with a suitcase frightened, as it
    /// does with those who flee. When Fox brushes, each of them jumps out and then runs off: the
    /// first moves from .4 to 1.5 and goes on at 1.6, and the others start at 1 and 1.7, so they
    /// leave one by one. Germ is no figure with a voice, so it speaks with that of the mouse.
    /// </summary>
    public Node V1() => Story(
        ([("fox", "I never eat vegetables. Today is Sweet Monday!")],
            Close(Place.Kitchen, Mood.Day,
                Friend("fox", -480, Pose.Eat, 1.1f, holds: "🍭").Feels(Feeling.Yummy),
                Friend("rabbit", 480, Pose.Stand, 1.15f).Does(Pose.Cheer, 2.2f),
                Table(0, Ground, 620, 190, "#FFF3D6"),
                AsOne(Oval(0, -150, 330, 50, "#FFFFFF", "#D5DCEB"), Pic("🥕", -60, -90, 150), Pic("🥕", 60, -90, 150)).Moves(120, 0, 1.2f, .9f))),
        ([("rabbit", "Do you brush your teeth?"), ("fox", "Why? On Tuesdays I only eat soft sweets.")],
            Close(Place.Kitchen, Mood.Day,
                Friend("rabbit", -640, Pose.Hold, 1.05f, holds: "🪥"),
                Friend("fox", -130, Pose.Eat, 1.15f, holds: "🍬").FacingRight(),
                Pill("closer", 480, 60, 640, 640, Color.White,
                    Pill("gum", 0, 0, 590, 590, "#E8647A"),
                    Pic("🦷", 0, -90, 440),
                    Pic("⛱️", 110, 190, 230),
                    Little(-30, 140, 170, mood: Lazy)).Comes(2))),
        ([(Germ, "Hello, cousins! There's sugar here. Come quickly!")],
            Mouth(
                Little(-560, -30, 560, "📱"),
                Pic("🍬", -120, -240, 230),
                Little(1150, -90, 400, "🧳", Greedy).Moves(130, -90, 1, 2),
                Little(1350, 110, 330, "🧳", Greedy).Moves(470, 110, 1.3f, 2),
                Little(1550, -110, 380, "🧳", Greedy).Moves(760, -110, 1.6f, 2))),
        ([("bear", "Exercise! One, two, up!"), ("fox", "I can't. My legs are made of jelly.")],
            Close(Place.Playground, Mood.Day,
                Friend("bear", -360, Pose.Jump, 1.1f),
                Friend("pip", -665, Pose.Jump, .85f),
                Friend("fox", 330, Pose.SitOnTheGround, 1.2f).Feels(Feeling.Tired),
                Pic("red jelly", 660, -260, 190))),
        ([("panda", "Come out! Fresh air is good for you."), ("fox", "This door is too heavy.")],
            Close(Place.LivingRoom, Mood.Day,
                Doorway(-160),
                Friend("panda", -150, Pose.Wave, .95f),
                Box(190, 20, 130, 780, 14, "#D39A68", "#A9704A"),
                Pill("handle", 160, -20, 40, 40, Color.Yellow),
                Friend("fox", 430, Pose.Push, 1.05f).AtIt().Feels(Feeling.Effort))),
        ([("fox", "One more sweet … or not.")],
            Close(Place.LivingRoom, Mood.Evening,
                Friend("fox", -150, Pose.SitOnTheGround, 1.35f).Feels(Feeling.Sick),
                Pic("🍭", -560, -250, 190),
                Pic("🍬", 230, -290, 130),
                Pic("🍫", 400, -280, 150),
                Little(560, -200, 230),
                Little(720, -240, 170))),
        ([("fox", "Just a banana, please. Ouch! It's too hard!")],
            Close(Place.Garden, Mood.Day,
                Friend("fox", -330, Pose.Stand, 1.2f).Does(Pose.Mouth, 1.8f).Feels(Feeling.Cries, 1.8f),
                Friend("mouse", 330, Pose.Cheer, .95f).Does(Pose.Laugh, 2.6f),
                Pic("💥", -70, 190, 230).Comes(1.6f).Leaves(2.6f),
                Pic("🍌", 330, 170, 380).Floating().Moves(-70, 60, .5f, .8f).Moves(90, -150, 2.6f, .7f))),
        ([("owl", "Oh! They have a swimming pool in there!")],
            Mouth(
                // She looks in from outside.
                Group("outside", 0, 40, 1460, 700, new Mask { Radius = 320 }, Flat("sky", 0, 0, 1460, 700, "#BDE8FF", 0), Friend("owl", 130, Pose.Stand, 2.1f, -610).Feels(Feeling.Surprised).Meant()),
                Pill("pool", -60, -230, 1300, 290, "#58BFFF"),
                Pic("⛱️", -690, 20, 470),
                Little(-420, -40, 380, mood: Lazy),
                Little(-40, -90, 330, mood: Lazy),
                Pic("🛟", -40, -190, 360),
                Little(330, -20, 390, mood: Lazy),
                Pic("🎶", -300, 250, 200))),
        ([("fox", "Out! Out! Out!")],
            Close(Place.Bathroom, Mood.Day,
                Friend("fox", -330, Pose.BrushTeeth, 1.2f),
                Pic("🫧", -330, 190, 260),
                Pic("🫧", -110, 60, 200),
                Little(0, 40, 150, "🧳").Moves(420, -290, .4f, 1.1f).Moves(1200, -290, 1.6f, 2),
                Little(-60, 60, 130, "🧳").Moves(330, -300, 1, 1.1f).Moves(1200, -300, 2.2f, 2),
                Little(-100, 80, 170, "🧳").Moves(240, -280, 1.7f, 1.1f).Moves(1200, -280, 2.9f, 2))),
        ([("fox", "Crunch! Listen to that! I can bite again!")],
            Close(Place.Playground, Mood.Day,
                Friend("bear", 420, Pose.Jump, 1.1f),
                Friend("fox", -260, Pose.Eat, 1.15f, holds: "🥕")
                    .Moves(-260, -240, 2, .4f).Moves(-260, Ground, 2.4f, .4f)
                    .Moves(-260, -240, 3, .4f).Moves(-260, Ground, 3.4f, .4f),
                Friend("rabbit", -650, Pose.Clap))),
        ([("fox", "I always brush my teeth now. It's my new habit.")],
            Close(Place.Bathroom, Mood.Day,
                Friend("fox", -350, Pose.Hold, 1.2f, holds: "🪥").Feels(Feeling.Proud),
                Pic("✨", -190, 250, 130),
                Big(Habit, 330, 30, 560))),
        ([("bear", "Fox? Something is tickling me.")],
            View(Place.Bedroom, Mood.Evening, 1.4f, 0, 60,
                Friend("fox", -620, Pose.Hold, 1.2f, -420, "🪥").Feels(Feeling.Surprised),
                Friend("bear", 60, Pose.Mouth, 1.5f, -480).Feels(Feeling.Worried),
                Little(900, -260, 260, "🧳").Moves(330, -60, .2f, 1.2f).Moves(160, 170, 1.5f, .7f),
                Little(1150, -280, 240, "🧳").Moves(480, -260, .4f, 1.4f),
                Little(1400, -270, 270, "🧳").Moves(740, -270, .6f, 1.4f))),
        // They look into his mouth from outside, and he has room.
        ([(Germ, "Good evening. Is there a room free?")],
            Mouth(
                Little(-430, -100, 520, "🧳", Greedy).Bobs(0, 40, .3f).Bobs(0, 40, 1.1f),
                Little(110, -170, 400, "🧳", Greedy).Bobs(0, 40, .5f),
                Little(540, -140, 440, "🧳", Greedy).Bobs(0, 40, .7f))))
        .Speaks(Germ, with: "mouse");

    /// <summary>
    /// The five words and the five photos below them are in the same order, so a new word needs a
    /// photo at the same place. Each photo has a line and a second picture that carries the joke
    /// on. In the kitchen the germs stand between two rows of foam, one listed before them and one
    /// after, so they slide through it. The heap of snacks has rows of four, three, two and one,
    /// which makes the ten that the line speaks of.
    /// </summary>
    public Node V2() => PhotoWall("rabbit", Place.Kitchen,
        [
            Taught("habit", "Washing your hands is a good habit.", "Clean hands, every day before lunch! What do we call that?"),
            Taught("exercise", "Your heart likes exercise. Look, it's dancing!", "Your heart beats fast, and your arms get strong. What is that?"),
            Taught("germs", "Germs are so small that you can't see them.", "Soap and water send them away."),
            Taught("snack", "A snack is a little food between meals.", "It's only ten o'clock, but you're a bit hungry."),
            Taught("fresh air", "Open the window! Your room needs fresh air.", "You can't see it or eat it, but you need it."),
        ],
        (Page(Place.Bathroom,
            Friend("fox", -130, Pose.Wash, 1.25f),
            AsOne(SideBySide(7, 150).Select((x, i) => Pic("⭐", x + 250, 440, 140).Comes(.2f + i * .2f))),
            Pic("🫧", 230, 100, 300).Comes(.4f),
            Pic("🫧", -560, 230, 260).Comes(.8f),
            Pic("🧼", 520, -230, 330)).Bare(),
            "A good habit! Now they all want to do it.", Page(Place.Bathroom,
                Friend("bear", -430, Pose.Wash, 1.15f), Friend("mouse", 130, Pose.Cheer, 1.1f), Friend("panda", 560, Pose.Explain, 1.15f), Pic("🫧", -60, 330, 230).Comes(.4f)).Bare()),
        (Page(Place.Park,
            Lifts(-230, 1.3f).Bobs(0, 70, .2f).Bobs(0, 70, .9f),
            Pic("❤️", 230, 230, 230).Grows(1.5f, .2f, .4f).Grows(.85f, .6f, .4f).Grows(1.5f, 1, .4f)),
            "One, two, three! Now he can lift an elephant.", Page(Place.Park,
                Friend("bear", 0, Pose.Head, .95f).Feels(Feeling.Effort), Friend("🐘", 0, Pose.Cheer, .65f, 160).Floating().Meant().Bobs(0, 40, .3f).Bobs(0, 40, 1))),
        (Page(Place.Kitchen,
            Friend("owl", -530, Pose.Point, 1.3f).FacingRight().Feels(Feeling.Surprised),
            Box(-230, -40, 330, 80, 40, "#C98E5C", "#A9704A").Turned(14),
            Oval(280, 60, 820, 820, "#8796B5", "#5C6A88"), Oval(280, 60, 740, 740, "#EAF7FF", "#CBE6F7"),
            Little(130, 150, 310).Bobs(0, 30, .2f), Little(430, 90, 270).Bobs(0, 30, .5f), Little(240, -140, 250).Bobs(0, 30, .8f)).Bare(),
            "Here comes the soap. Run, germs, run!", Page(Place.Kitchen,
                Foam(-160), Pic("🫧", -330, 330, 260).Bobs(0, 50, .2f), Pic("🧼", -1000, -90, 600).Moves(-560, -90, .1f, 1),
                Slips(-130, -150, 330, -50, "🎩"), Slips(270, -90, 390, 35, "👒"), Slips(660, -190, 290, -25, "🧢"), Foam(-330)).Bare()),
        (Page(Place.Classroom,
            Friend("rabbit", -430, Pose.Cheer, 1.25f).Feels(Feeling.Hungry),
            Big(Snack, 330, -60, 640)).Bare(),
            "Just a little snack! Well, ten little snacks.", Page(Place.Classroom,
                Friend("rabbit", -430, Pose.Eat, 1.3f, holds: "🥕").Feels(Feeling.Yummy), AsOne(Enumerable.Range(0, 4).SelectMany(row => SideBySide(4 - row, 205).Select((x, i) => Pic((row + i) % 2 == 0 ? "🍎" : "🥕", 330 + x, -250 + row * 165, 230))))).Bare()),
        (Page(new Backdrop(Place.Bedroom) { Without = Furnishing.Window },
            Pic(FreshAir, -250, 90, 860),
            Friend("mei", 430, Pose.Cheer, 1.3f),
            AsOne(Enumerable.Range(0, 3).Select(i => Pic("🧦", 180 - i * 60, -280, 190).Moves(-330 + i * 130, -90 + i * 130, .2f + i * .2f, 1.2f).Turns(330 + i * 30, .2f + i * .2f, 1.2f)))),
            "Fresh air for the room, and three birds!", Page(new Backdrop(Place.Bedroom) { Without = Furnishing.Window },
                Pic(FreshAir, 330, 80, 860), Friend("mei", -430, Pose.Head, 1.25f).FacingRight().Feels(Feeling.Surprised), AsOne(new[] { (60f, 30f), (400, 130), (700, -60) }.Select((at, i) => Friend("🐦", at.Item1, Pose.Fly, .75f, at.Item2).Floating().Bobs(0, 60, .2f + i * .2f))))));

    /// <summary>
    /// Twelve ovals, 270 wide at steps of 180, overlap by 90 and make one band 2250 wide. Their
    /// heights come in threes and their sizes in twos, so the pattern repeats only after six and
    /// looks uneven. The given y lies 90 above the middle of the highest ones.
    /// </summary>
    static Node Foam(float y) => AsOne(SideBySide(12, 180).Select((x, i) => Oval(x, y - 90 - i % 3 * 14, 270, 130 + i % 2 * 40, "#FFFFFF", "#D6ECFA")));

    // Its hat flies off, and its suitcase runs ahead.
    static Node Slips(float x, float y, float size, float turned, string hat) => AsOne(
        Pic(Frightened, x, y, size).Turned(turned).Bobs(30, 50, .2f), Pic(hat, x, y + size * .45f, size * .5f).Moves(x + 50, y + size * .95f, .2f, .5f).Turns(30, .2f, .5f),
        Pic("🧳", x + size * .3f, y - size * .2f, size * .5f).Moves(x + size * .62f, y - size * .3f, .2f, .6f));

    /// <summary>
    /// Each question has its sentence, the right word, the wrong ones with commas between them, the
    /// reply, the room and a function that draws the scene. The function is called with done false
    /// while the word is open and with true once it is found, and it makes new nodes each time; a
    /// null in the list stands for nothing to draw. In the first question the germs keep x and size
    /// in both states, and so each keeps its hat. The bedroom has no window of its own, since the
    /// closed and the open one are drawn here.
    /// </summary>
    public Node V3() => MissingWords.Ask(new NamedHere(), Place.Garden,
        new("Ten times up and ten times down! Bear loves …", "exercise", "snacks, fresh air", "Exercise! Even the germs are jumping.", new(Place.Playground), done =>
        [
            done ? Lifts(-480, 1.3f).Bobs(0, 70, .1f).Bobs(0, 70, .8f) : Friend("bear", -500, Pose.Stand, 1.3f),
            .. Enumerable.Range(0, 3).Select(i => done ? Little(0 + i * 230, -60, 250).Bobs(0, 130, .1f + i * .2f).Bobs(0, 130, 1 + i * .2f) : Little(0 + i * 230, -190, 250)),
        ]),
        new("They love dirty hands, and they hate soap. They are …", "germs", "snacks, teeth", "The germs are packing. Goodbye!", new(Place.Bathroom), done =>
        [
            done ? AsOne(Friend("fox", -560, Pose.Wash, 1.25f), Pic("🫧", -640, 330, 230), Pic("🫧", -230, 240, 260))
                : AsOne(Friend("fox", -480, Pose.Shoulders, 1.35f).Feels(Feeling.Surprised), Oval(-715, 95, 76, 66, "#8A5A3C", "#6B4228"), Oval(-240, 90, 76, 66, "#8A5A3C", "#6B4228"), Oval(-480, -60, 130, 100, "#8A5A3C", "#6B4228")),
            .. new[] { (-60f, 150f, 250f), (130, -90, 290), (-130, -170, 220) }.Select((at, i) => done ? Little(at.Item1, at.Item2, at.Item3, "🧳").Moves(130 + i * 210, i % 2 * 190 - 120, .3f + i * .2f, 1) : Little(at.Item1, at.Item2, at.Item3)),
        ]),
        new("An apple fits into every pocket. It's a good …", "snack", "habit, toy", "Crunch! The germ doesn't like this snack!", new(Place.Park), done =>
        [
            Friend("rabbit", done ? -560 : -400, done ? Pose.Laugh : Pose.Think, 1.15f),
            done ? AsOne(Pic("🍎", -60, -120, 380), Little(330, 30, 330).Bobs(30, 0, .1f).Bobs(30, 0, .5f), Pic("💦", 130, 190, 170)) : Little(160, -150, 310),
        ]),
        new("Open the window and take a deep breath! In comes …", "fresh air", "exercise, music", "Whoosh! The fresh air is taking the germs for a ride.", new(Place.Bedroom) { Without = Furnishing.Window }, done =>
        [
            done ? Pic(FreshAir, -430, 60, 800) : AsOne(Box(-380, 170, 560, 540, 26, "#FFFFFF", "#D9E4F1"), Box(-380, 170, 500, 480, 16, "#7C8FB8", "#A3B1CE"), Box(-380, 170, 30, 500, 8, "#FFFFFF", "#D9E4F1"), Pic("🧦", -690, -260, 210)),
            Friend("fox", 130, done ? Pose.Cheer : Pose.Nose, 1.15f),
            .. Enumerable.Range(0, 3).Select(i => done ? Little(400, -220 + i * 60, 190).Moves(-560 + i * 170, 60 + i * 110, .2f + i * .25f, 1).Turns(360, .2f + i * .25f, 1) : Little(420 + i % 2 * 130, -240 + i * 120, 190)),
        ]),
        new("Brush, brush, every morning and every evening! It's Fox's new …", "habit", "exercise, snack", "What a good habit! Now the germ needs sunglasses.", new(Place.Bathroom), done =>
        [
            Friend("fox", -480, done ? Pose.Cheer : Pose.BrushTeeth, 1.35f),
            done ? AsOne(Pic("✨", -300, 150, 270).Comes(.1f), Pic("✨", -690, 230, 190).Comes(.3f)) : null,
            Little(270, -90, 430), done ? Pic("🕶️", 270, -45, 330) : null,
        ]));
}
