/*
 * Holds the lesson's lists and two of its parts. In V7 the learner picks a paint and then a blank
 * thing, and the thing starts to live once it has its colour. In V8 things are found by riddle
 * while a framed house grows piece by piece, and TheDoorOpens shows the same house large at the
 * end. House builds the pieces anew for both places, so a change there alters the small picture
 * and the ending together.
 */
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

/// <summary>Fox paints Pip, and his tail is the brush.</summary>
public sealed partial class C3_L11 : Lesson
{
    public override (string Title, string Emoji) Cover => ("I can paint!", "🎨");

    /// <summary>
    /// Position for position with Hosts: the seventh is Meadow, where V7 plays, and the eighth
    /// LivingRoom, where V8 does.
    /// </summary>
    public override Place[] Places => [Place.LivingRoom, Place.Classroom, Place.Garden, Place.Museum, Place.Museum, Place.Museum, Place.Meadow, Place.LivingRoom];

    public override string[] Hosts => ["fox", "mei", "panda", "owl", "rabbit", "bear", "fox", "pip"];

    /// <summary>
    /// "white paper", "cat in a frame" and "artist at work" are names given in PaintTools, and must
    /// be changed there too.
    /// </summary>
    public override Word[] Words =>
    [
        new("paint", "🖌️"),
        new("draw", "✍🏻"),
        new("cut", "✂️"),
        new("paper", "white paper"),
        new("picture", "cat in a frame"),
        new("artist", "artist at work"),
    ];

    public override Phrase[] Phrases => [("I can draw a cat.", "doing/mei/Draw"), ("Where is my brush?", "paint"), ("Can you cut the paper?", "✂️")];

    public override Phrase[] Tale => ["Fox paints Pip, but he paints with his tail.", "Now there is paint on the wall, on Pip and on Fox.", "What a picture!"];

    // The world is white like paper, and whatever gets its colour begins to live.
    public Node V7()
    {
        var yellowSun = Dyed("☀️", "#FFE83D");
        (string Name, Sprite Picture, string Colour, float X, float Y, float Size, Node Lives)[] things =
        [
            ("sun", yellowSun, "yellow", 0, 330, 300, Pic(yellowSun, 0, 0, 300).Turns(90, 0, 3)),
            ("tree", "🌳", "green", 610, 110, 560, AsOne(Pic("🌳", 0, 0, 560), Pic("🐦", -120, 120, 130).Comes(.3f).Floating(), Pic("🍎", 90, 60, 90).Comes(.5f).Floating(), Pic("🍎", -30, 10, 90).Comes(.6f).Floating())),
            ("car", "🚗", "red", 100, 10, 330, AsOne(Friend("🐁", 10, Pose.Wave, .8f, 15).Floating(), Pic("🚗", 0, 0, 330)).Bobs(0, 30, .2f).Bobs(0, 30, .7f)),
            ("fish", "🐟", "blue", 400, -5, 230, AsOne(Pic("💦", 0, -50, 170).Comes(.2f).Floating(), Pic("🐟", 0, 0, 210).Bobs(0, 150, .1f, .4f).Floating())),
            ("umbrella", "☂️", "purple", -310, 150, 330, AsOne(Pic("☂️", 0, 0, 330).Wobbles(8, .2f).Wobbles(8, .8f).Floating())),
        ];
        // Six paints for five things: nothing wants orange, so the last choice isn't given away.
        string[] paints = ["red", "orange", "yellow", "green", "blue", "purple"];
        // An answer is colour, comma, name, such as "yellow,sun". The sentences told below come
        // from the same list in the same order, so the two stay in step.
        var part = new C3_L11_V7 { answerList = [.. things.Select(t => $"{t.Colour},{t.Name}")], brushTrans = Brush(paints) };
        Tell(part, [.. things.Select(t => $"Paint the {t.Name} {t.Colour}.")]);
        var pots = Pots(paints);
        // Turns plain pots into tins. The colour must be read for the tin before the shape is made
        // clear, or the paint would be clear as well. Index 0 puts the tin behind whatever else
        // the pot holds.
        foreach (var pot in pots)
        {
            var shape = pot.Get<Shape>()!;
            pot.Add(Tin(shape.Color, 0, 0, 235)).Index = 0;
            (shape.Color, shape.Border, shape.Lip, shape.Shadow) = (Color.Clear, 0, 0, 0);
        }
        // The order is what covers what. Six white veils, from nearly solid to clear, lie over the
        // meadow and the pond but under the friends and things, so only the background is
        // bleached. There is one more veil than there are things. The name of a thing's group is
        // the second half of its answer, so they must agree. The brush comes last and passes over
        // everything.
        return On(Place.Meadow, Scene(part,
        [
            Landscape(new(Place.Meadow), 1.25f, 100, 100),
            Pic("scenery/pond", 400, -65, 440).Floating(),
            AsOne([new PagesOfLines(), .. new[] { "#FFFFFFD8", "#FFFFFFB0", "#FFFFFF80", "#FFFFFF50", "#FFFFFF28", "#FFFFFF00" }.Select(white => Box(0, 0, 1960, 1120, 0, white))]),
            Friend("fox", -740, Pose.Point, 1.05f, -420, wears: "beret"),
            Friend("mouse", -300, Pose.Hold, .75f, -110),
            .. things.Select(t => Group(t.Name,
                t.X, t.Y, t.Size, t.Size,
                new Picture(t.Picture) { IsBlank = true },
                Later("right", t.Lives),
                WrongSign(t.Size * .6f)).Calls(part.ClickItem)),
            .. pots.Select(pot => pot.Calls(part.ClickColor)),
            part.brushTrans,
        ]));
    }

    /// <summary>A painted house: so much of it is there.</summary>
    static Node[] House() =>
    [
        Box(0, 0, 800, 560, 0, "#FFC9DC", "#FFF0C4"),
        Box(-60, -90, 380, 300, 10, "#6FC3FF", "#4EA5EE"),
        Cut("M -290 0 L -60 -190 L 170 0 Z", 8, "#FF7A6B", "#E8543F").At(0, 60),
        Box(-60, -160, 100, 160, 12, "#FFD257", "#F0AE2E"),
        Box(-180, -70, 80, 90, 10, "#FFF9DC", "#FFE9A0").Edged(10, Color.White),
        Box(60, -70, 80, 90, 10, "#FFF9DC", "#FFE9A0").Edged(10, Color.White),
        Box(70, 190, 56, 130, 8, "#B9654E", "#95483A"),
        AsOne(Pic("❤️", 110, 235, 60), Pic("❤️", 180, 225, 46)),
        AsOne(SideBySide(6, 110).Where(x => MathF.Abs(x + 60) > 60).Select((x, i) => Pic(i % 2 == 0 ? "🌷" : "🌻", x, -215, 110))),
        Pic("cat sits", 290, -150, 260),
    ];

    // A house is painted meanwhile, and in the end its door opens.
    public Node V8()
    {
        // Kept in a variable because WithCounter needs the part as well as the scene made from it.
        var part = new C3_L03_V8();
        // House has ten pieces and there are ten riddles. Piece i is marked with answer i + 1, so
        // the wall goes with the first right answer and the cat with the tenth. Add or take away a
        // riddle, and the number of pieces should follow. Six things serve ten riddles: pencil and
        // scissors are asked for once, the other four twice.
        return WithCounter(part.LooksFor(Place.LivingRoom,
            [
                Landscape(new(Place.LivingRoom), 1.2f, 0, 60),
                Golden(-330, 170, 690, 460, [Box(0, 0, 820, 580, 0, "#FFFFFF", "#EEF1FA"), .. House().Select((piece, i) => Named($"piece {i}", AsOne(piece).Sized(.87f)).With(answer: i + 1))]),
                Friend("pip", -800, Pose.Clap, .95f, -400),
            ],
            [
                Playing("artist", 330, -80, 260, 560,
                    Artist(330, Pose.Think, .92f, -360),
                    Artist(330, Pose.Paint, .92f, -360).AtIt()).Nearer(),
                Playing("picture", "🖼️", 765, 190, 360,
                    picture => picture.Grows(1.15f, 0, .4f),
                    Pic("☀️", 765, 250, 130).Comes(.3f).Moves(530, 400, .4f, .8f).Floating()).Nearer(),
                Playing("brush", -560, -230, 220, 280, AsOne(Pic("🖌️", -520, -150, 270).Floating(), Tin(Color.Blue, -570, -260, 230)),
                    Tin(Color.Blue, -570, -260, 230), Pic("🌈", -340, -140, 420).Comes(.4f).Floating(), Pic("🖌️", -520, -150, 270).Moves(-240, -150, .1f, .7f).Floating()).Nearer(),
                Playing("paper", PictureOf("paper"), -290, -240, 270,
                    paper => paper.Leaves(.3f),
                    Friend("🐈", -290, Pose.Cheer, .8f, -370, wears: "top hat").Comes(.3f)).Nearer(),
                Playing("scissors", "✂️", -30, -240, 250,
                    scissors => scissors.Wobbles(24, 0).Wobbles(24, .7f).Floating(),
                    Pic("cut from paper/cat waves", -230, -80, 230).Comes(.4f).Floating(), Pic("cut from paper/cat waves", -60, -40, 230).Comes(.6f).Floating(), Pic("cut from paper/cat waves", 110, -80, 230).Comes(.8f).Floating()).Nearer(),
                Playing("pencil", "✏️", 770, -220, 290,
                    pencil => pencil.Moves(570, 20, 0, .3f).Moves(860, 30, .3f, .8f).Floating(),
                    Sheet(710, -40, 420, 220), Text("Pip", 150, 710, -40, 400, 200, weight: 800)).Nearer(),
            ],
            ("It has soft hair, and it likes paint.", "brush"),
            ("It's long and thin. Write your name with it!", "pencil"),
            ("Snip, snip! Be careful with them.", "scissors"),
            ("It's thin and white. Don't drop paint on it!", "paper"),
            ("Who can make a picture of you?", "artist"),
            ("Hang it on the wall!", "picture"),
            ("I have a pencil. What can I draw on?", "paper"),
            ("Where is my brush? My hand is already blue!", "brush"),
            ("She paints all day, and she loves it.", "artist"),
            ("The sun and a green hill are in it.", "picture")).Bare(), part, TheDoorOpens()).Ends("pip", "Come in! Mind the wet paint!");
    }

    /// <summary>
    /// At 2.5 times its size, the door of the house comes to -60 * 2.5 + 60 = -90 across and is 250
    /// by 400. The dark box, 290 by 460 at -90, therefore hides it and looks like the open doorway.
    /// Pip is added after the box so that he stands in front of the dark. If the house is moved or
    /// resized, the box must be worked out again.
    /// </summary>
    static Node TheDoorOpens() => View(new(Place.LivingRoom), 2, 0, 0,
        new Confetti(),
        Group("house", 60, 130, 0, 0, House()).Sized(2.5f),
        Box(-90, -250, 290, 460, 20, "#5A3550", "#2E1F44"),
        Friend("pip", -60, Pose.Beckon, 1.15f, -430).Feels(Feeling.Happy).OnFace(Splat(Color.Blue, 0, 0, 100), .28f, .3f),
        Fox(-620, Pose.Eyes, 1.3f, -440).Feels(Feeling.Surprised),
        Splat(Color.Yellow, -560, -130, 190));
}
